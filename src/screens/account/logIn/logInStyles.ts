/*
 * Holds the styles of the log-in form and two helpers that pick colours from its state. The email
 * box takes its shape and border colours from formStyles, so a change there reaches this form too.
 */
import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { formStyles } from '../formStyles'

/**
 * termsError has a minimum height, so the button below doesn't jump when a short message comes or
 * goes.
 */
export const STYLE = StyleSheet.create({
  providers: { gap: fs(10) },
  provider: {
    height: fs(46),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fs(10),
    borderRadius: fs(12),
    borderWidth: 1,
    borderColor: palette.silver,
  },
  appleButton: { width: '100%', height: fs(46) },
  separator: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fs(10),
    marginVertical: fs(16),
  },
  line: { width: fs(40), height: 1, backgroundColor: palette.silver },
  terms: { flexDirection: 'row', alignItems: 'center', gap: fs(10), marginTop: fs(8) },
  termsText: { flex: 1 },
  check: {
    width: fs(24),
    height: fs(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(12),
    borderWidth: 1,
    borderColor: palette.dustyGray,
  },
  termsError: { minHeight: fs(18), marginVertical: fs(8) },
  switchRow: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    flexWrap: 'wrap',
    marginTop: fs(10),
  },
  switchLink: { padding: fs(6) },
})

export const toInputStyle = (isInOrder: boolean) => [formStyles.box, isInOrder ? formStyles.ordinary : formStyles.wrong]

/**
 * Later entries of a style array win and false ones are skipped. A ticked box therefore looks
 * ticked even during an error, while an unticked one gets the vermilion border.
 */
export const toSelectedCheckIcon = (isTicked: boolean, hasError: boolean) => [
  STYLE.check,
  hasError && { borderColor: palette.vermilion },
  isTicked && { borderColor: palette.azureRadiance, backgroundColor: palette.azureRadiance },
]

export default STYLE
