import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

import { EVENT_SCREEN, LEAGUE_SCREEN, type LabelText } from '@/rules'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

type LabelStyles = Record<LabelText['style'], TextStyle> & { container: ViewStyle; diamond: ViewStyle }

const text: TextStyle = { color: palette.white, fontSize: fs(14, 0.8) }

const base: LabelStyles = {
  container: { flexDirection: 'row' },
  time: text,
  inning: { ...text, marginRight: 4 },
  spacer: text,
  outs: { ...text, marginLeft: 4 },
  down: text,
  diamond: { width: fs(20), height: fs(15) },
}

const listText: TextStyle = { color: palette.charcole, fontSize: fs(14) }
const listStrongText: TextStyle = { color: palette.black, fontSize: fs(14) }

const defaultStyles = StyleSheet.create(base)

const stylesByScreen: Record<string, LabelStyles | undefined> = {
  [EVENT_SCREEN]: StyleSheet.create({
    ...base,
    inning: { ...base.inning, marginRight: 0 },
    outs: { ...base.outs, marginLeft: 0 },
  }),
  [LEAGUE_SCREEN]: StyleSheet.create({
    ...base,
    time: { ...base.time, ...listText },
    inning: { ...base.inning, ...listText },
    outs: { ...base.outs, ...listStrongText },
    down: { ...base.down, ...listStrongText, marginLeft: 8 },
  }),
}

/** The label's styles on a screen: dark on the league list, white elsewhere. */
export const getStyles = (screenName?: string | null): LabelStyles => stylesByScreen[screenName ?? ''] ?? defaultStyles
