/*
 * Picks a league's menu picture by name and selection, and scales it to a square.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import type { Picture } from '../pictures/createPicture'
import * as leagueMenu from '../pictures/leagueMenu'
import { fs } from '../responsiveSize'

type LeagueIconProps = { name?: string; size?: number; isSelected?: boolean; style?: StyleProp<ViewStyle> }

const pictures: Readonly<Record<string, Picture | undefined>> = leagueMenu

export function LeagueIcon({ name, size = 0, isSelected = false, style }: LeagueIconProps) {
  // The name "Golf", when selected, looks up "GolfSelected"; a key without a picture falls back to
  // the unselected general one, even when selected.
  const Figure = pictures[`${name}${isSelected ? 'Selected' : 'Unselected'}`] ?? leagueMenu.OthersUnselected
  return <Figure width={fs(size)} height={fs(size)} style={style} />
}
