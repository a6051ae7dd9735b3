import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

export const legalStyles = StyleSheet.create({
  body: { paddingHorizontal: fs(16), paddingBottom: fs(60) },
  header: { paddingTop: fs(60), alignItems: 'center', justifyContent: 'center' },
  title: { marginBottom: fs(30) },
  centered: { paddingTop: fs(25) },
  text: { marginTop: fs(17) },
  table: { paddingTop: fs(17) },
  list: { paddingHorizontal: fs(10) },
  tableHead: { alignItems: 'center', justifyContent: 'center' },
  headText: { fontSize: fs(10), textAlign: 'center', paddingVertical: fs(7), justifyContent: 'center' },
  tableText: {
    fontSize: fs(10),
    lineHeight: fs(20),
    textAlign: 'center',
    paddingVertical: fs(8),
    justifyContent: 'center',
  },
  linkTable: {
    color: palette.azureRadiance,
    textDecorationLine: 'underline',
    fontSize: fs(9),
    textAlign: 'center',
    justifyContent: 'center',
  },
  link: { color: palette.azureRadiance, fontSize: fs(16), textAlign: 'center', justifyContent: 'center' },
  underline: { textDecorationLine: 'underline' },
  copyright: { justifyContent: 'center', paddingTop: fs(10) },
  phrase: { justifyContent: 'center' },
})
