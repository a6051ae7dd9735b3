// What the cards of a game have in common on the tabs that tell more of it than its prices.
import type { PicksEvent } from 'corvane-data-formatter'
import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Icon } from '@/ui/icons'
import { ParticipantLogo } from '@/ui/kit/ParticipantLogo'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'

const STAR = 15
const STAR_WIDTH = fs(26)
const DATE_HEIGHT = fs(28)
const LOGO = 26

/** Leaves room for the star, which `toStar` puts there. */
export function CardDate({ day, time }: { day: string; time: string }) {
  return (
    <PlainView style={[styles.date, styles.besideStar]}>
      <Text bold testID={testIds.EVENT_DATE}>
        {day}
      </Text>
      <Text color="tundora" testID={testIds.EVENT_TIME} style={styles.time}>
        {time}
      </Text>
    </PlainView>
  )
}

/** For the game's star, by the distance of its date from the card's edges. */
export const toStar = (top: number, left: number) => ({
  starSize: STAR,
  starStyle: { top, left, width: STAR_WIDTH, height: DATE_HEIGHT },
})

type CardSide = PicksEvent['event']['participants'][number]

type CardTeamProps = {
  team: CardSide
  record: string | null | undefined
  ranking?: CardSide['ranking']
  /** Stands at the right end. */
  children?: ReactNode
}

const NO_RECORD = '0-0'

export function CardTeam({ team, record, ranking, children }: CardTeamProps) {
  const { name, logo, isHome, pitcher } = team
  return (
    <PlainView testID={testIds.concatIds(testIds.PARTICIPANT_NAME, name)} style={styles.team}>
      <ParticipantLogo image={logo} isHome={isHome} participant={name} style={styles.logo} boxStyle={styles.logo} />
      <PlainView style={styles.texts}>
        <Text numberOfLines={1}>
          {ranking ? <Text bold color="dustyGray" testID={testIds.RANKING_VALUE}>{`#${ranking} `}</Text> : null}
          <Text bold size={14} testID={testIds.PARTICIPANT_NAME}>
            {name}
          </Text>
          {pitcher?.name ? (
            <Text color="dustyGray" testID={testIds.PITCHER_INFO}>
              {`  ${pitcher.name}${pitcher.laterality ? ` (${pitcher.laterality})` : ''}`}
            </Text>
          ) : null}
        </Text>
        {record && record !== NO_RECORD ? (
          <Text size={11} testID={testIds.WLP_VALUE}>
            {record}
          </Text>
        ) : null}
      </PlainView>
      {children}
    </PlainView>
  )
}

type GreyBarProps = { width: ViewStyle['width']; style?: StyleProp<ViewStyle> }

/** Stands where a text will be. */
export const GreyBar = ({ width, style }: GreyBarProps) => <PlainView style={[styles.bar, { width }, style]} />

export const GreyDate = () => (
  <PlainView style={styles.date}>
    <PlainView style={styles.star}>
      <Icon name="icon-star-empty" size={STAR} color="silver" />
    </PlainView>
    <GreyBar width={fs(100)} />
  </PlainView>
)

export const GreyTeam = ({ children }: { children?: ReactNode }) => (
  <PlainView style={styles.team}>
    <PlainView style={[styles.logo, styles.disc]} />
    <PlainView style={styles.texts}>
      <GreyBar width={fs(100)} />
      <GreyBar width={fs(40)} style={styles.second} />
    </PlainView>
    {children}
  </PlainView>
)

const styles = StyleSheet.create({
  date: { height: DATE_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  star: { width: STAR_WIDTH },
  besideStar: { paddingLeft: STAR_WIDTH },
  time: { marginLeft: fs(6) },
  team: { height: fs(35), flexDirection: 'row', alignItems: 'center' },
  logo: { width: fs(LOGO), height: fs(LOGO) },
  disc: { borderRadius: fs(LOGO) / 2, backgroundColor: palette.mercury },
  texts: { flex: 1, minWidth: 0, marginLeft: fs(8) },
  bar: { height: fs(12), borderRadius: fs(6), backgroundColor: palette.mercury },
  second: { marginTop: fs(4) },
})
