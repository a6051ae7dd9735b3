/*
 * Styles the bet modal: a centred card over a dimmed backdrop that fills the screen and takes the
 * presses beside it.
 */
import { StyleSheet } from 'react-native'
import { isIOS } from '@/platform/build'
import { opacityColor, palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { FONT_LATO } from '@/ui/text'

/**
 * The labels and the pill below them have to line up. Both rows give `risk` 55% of the width, and
 * the labels' padding of 17 stands for the pill's padding of 16 and its border of 1. `minWidth: 0`
 * lets the input shrink inside its column, and `zIndex` keeps the cross above the content that is
 * drawn after it.
 */
export const betModalStyles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: opacityColor('black', 0.4) },
  card: {
    width: wp(88),
    gap: fs(16),
    padding: fs(20),
    borderRadius: fs(10),
    backgroundColor: palette.white,
  },
  close: { position: 'absolute', top: fs(12), right: fs(12), zIndex: 1 },
  title: {
    alignSelf: 'center',
    paddingHorizontal: fs(8),
    paddingVertical: fs(4),
    backgroundColor: palette.inchWorm,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  labels: { paddingHorizontal: fs(17) },
  pill: {
    marginTop: fs(4),
    paddingHorizontal: fs(16),
    borderWidth: 1,
    borderRadius: fs(20),
    borderColor: palette.azureRadiance,
  },
  risk: { width: '55%' },
  win: { flex: 1 },
  field: {
    flex: 1,
    minWidth: 0,
    height: fs(isIOS ? 38 : 40),
    paddingVertical: 0,
    paddingHorizontal: fs(4),
    fontFamily: FONT_LATO.regular,
    fontSize: fs(14),
    color: palette.azureRadiance,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  save: {
    width: '100%',
    height: fs(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(20),
    backgroundColor: palette.azureRadiance,
  },
  disabled: { opacity: 0.4 },
})
