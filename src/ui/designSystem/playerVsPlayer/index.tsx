/*
 * Draws up to two sides with a separator between them, and under them an optional line with date
 * and time. Parts that are absent leave no gap, because the margins depend on what is there. The
 * styles at the end are built once for the module and not on each render.
 */
import { View } from 'react-native'

import { hasTeamLogo } from '../../kit/imageUrl'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import { BettingOptionLogo } from '../BettingOptionLogo'
import { toFlex, toSeparator } from './styles'

export type Player = { name?: string | null; logo?: string | null }

export type GameDate = { monthAndDate?: string | null; timeAndTimezone?: string | null }

type PlayerVsPlayerProps = {
  playerA?: Player | null
  playerB?: Player | null
  playerSeparator?: string
  date?: GameDate | null
}

/**
 * In design points. toSeparator does the scaling, so a number already passed through fs would be
 * scaled twice here.
 */
const GAP = 4

/** Two sides on one line, the game's time under them. */
export function PlayerVsPlayer({ playerA, playerB, playerSeparator, date }: PlayerVsPlayerProps) {
  // With only playerB, as in the game log, the separator gets no left margin and 4 points on the
  // right. Strings are tested with a conditional ending in null: an empty string left over from &&
  // would stand directly in a View, and React Native accepts strings only inside Text.
  return (
    <View>
      <View style={sidesStyle}>
        {playerA && <Side {...playerA} />}
        {playerSeparator ? (
          <Text
            bold
            size={12}
            lineHeight={16}
            style={toSeparator({ left: playerA ? GAP : 0, right: playerB ? GAP : 0 })}
          >
            {playerSeparator}
          </Text>
        ) : null}
        {playerB && <Side {...playerB} />}
      </View>
      {date && (
        <View style={dateStyle}>
          {date.monthAndDate ? (
            <Text bold size={12} lineHeight={16} color="doveGray" style={monthStyle}>
              {date.monthAndDate}
            </Text>
          ) : null}
          {date.timeAndTimezone ? (
            <Text size={12} lineHeight={16} color="doveGray" numberOfLines={1} adjustsFontSizeToFit style={timeStyle}>
              {date.timeAndTimezone}
            </Text>
          ) : null}
        </View>
      )}
    </View>
  )
}

/**
 * The name keeps to one line. When hasTeamLogo turns the logo down, its margin goes with it and
 * the name starts at the edge.
 */
function Side({ name, logo }: Player) {
  return (
    <View style={sideStyle}>
      {hasTeamLogo(logo) && <BettingOptionLogo type="team" image={logo} name={name} style={logoStyle} />}
      <Text bold size={12} lineHeight={16} numberOfLines={1}>
        {name}
      </Text>
    </View>
  )
}

/**
 * Aligned to the bottom, so that sides and separator share a lower edge if their heights differ.
 */
const sidesStyle = toFlex('row', 'flex-end')
const sideStyle = toFlex('row', 'center')
const dateStyle = toFlex()
const monthStyle = { marginRight: fs(2) }
// A late start in a zone with a long name is wider than the game log's column on small phones.
const timeStyle = { flexShrink: 1 }
const logoStyle = { width: fs(20), height: fs(16), marginRight: fs(2) }
