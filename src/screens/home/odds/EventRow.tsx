import isEqual from 'lodash/isEqual'
import { memo, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { formatInZone } from '@/platform/zonedDates'
import {
  COLOR_BY_EVENT_STATUS,
  DAY_NAME_FORMAT,
  getEventGridFormat,
  HOME_SCREEN,
  isFinal,
  isLeagueWithGroups,
  isScheduled,
  LEAGUE_SCREEN,
  type EventGridRow,
} from '@/rules'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { EventStateTitle } from '@/ui/event/eventState'
import { StarredGame } from '@/ui/event/StarredGame'
import { withCoachMark, type TooltipAnchorProps } from '@/ui/hocs'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'
import type { MarketType } from '../types'
import { Participant } from './Participant'
import { rowStyles } from './rowStyles'
import type { PressedEvent } from './useCallbacks'

type EventRowProps = Partial<Pick<TooltipAnchorProps, 'tooltipReference' | 'onTooltipReferred' | 'onTooltipBlur'>> & {
  eid: number
  lid: number
  isLast: boolean
  marketType: MarketType | undefined
  timezone: string
  oddsFormat: string
  sportsbooks: readonly Sportsbook[]
  onPressEvent: (event: PressedEvent) => void
}

const STAR_SIZE = 16
const LAST_ROW = [rowStyles.row, rowStyles.last]

const Title = memo(EventStateTitle, isEqual)

/** Formats the event anew when it changed, which a live update's stamp tells, or when the user's settings did. */
function useGridRow({ eid, lid, marketType, timezone, oddsFormat, sportsbooks }: EventRowProps) {
  const event = useShownSelector(({ oddsScreen }: RootState) => oddsScreen.eventsByLeague[lid]?.[eid])
  const { mtid, format: marketFormat } = marketType ?? {}
  return useMemo(
    () =>
      event &&
      getEventGridFormat({
        event,
        mtid,
        marketFormat,
        oddsFormat,
        timezone,
        sportsbooks,
        currentScreen: LEAGUE_SCREEN,
      }),
    [event, mtid, marketFormat, oddsFormat, timezone, sportsbooks],
  )
}

/** One game: its state, and a price for each side. */
export function EventRow(props: EventRowProps) {
  const { eid, lid, isLast, timezone, onPressEvent, tooltipReference, onTooltipReferred, onTooltipBlur } = props
  const row = useGridRow(props)
  // Its league's next load takes a game away that has left the store.
  if (!row) return <PlainView style={rowStyles.row} />

  const { dt, spid, seid, status, winner, eventSerie } = row
  const side = { status, spid }
  const onPress = () => {
    onTooltipBlur?.()
    onPressEvent({ dt, eid, lid, spid, seid })
  }
  return (
    <StarredGame
      ref={tooltipReference}
      eid={eid}
      date={dt ?? 0}
      starSize={STAR_SIZE}
      starStyle={styles.star}
      testID={testIds.concatIds(testIds.EVENT_CONTAINER, eid)}
      onLayout={onTooltipReferred}
      style={[isLast ? LAST_ROW : rowStyles.row, onTooltipBlur && styles.marked]}
      onPress={onPress}
    >
      <PlainView style={FIRST_LINE}>
        <EventTime row={row} timezone={timezone} />
        <PlainView style={styles.title}>
          <Title title={row.title} />
        </PlainView>
      </PlainView>
      <Participant {...row.top} {...side} isWinner={winner.topWins} />
      <Participant {...row.bottom} {...side} isWinner={winner.bottomWins} />
      {row.draw && <Participant {...row.draw} {...side} isWinner={winner.drawWins} isDraw />}
      {eventSerie ? (
        <Text bolder color="gray" align="center" numberOfLines={1} style={rowStyles.series}>
          {eventSerie}
        </Text>
      ) : null}
    </StarredGame>
  )
}

function EventTime({ row, timezone }: { row: EventGridRow; timezone: string }) {
  const { dt, lid, status, displayState } = row
  const hasTime = dt && (isScheduled(status) || (isFinal(status) && isLeagueWithGroups(lid)))
  return (
    <>
      {displayState ? (
        <Text bold color={COLOR_BY_EVENT_STATUS[status ?? '']} testID={testIds.EVENT_STATUS} style={styles.text}>
          {displayState}
        </Text>
      ) : null}
      {hasTime ? (
        <>
          <Text bold testID={testIds.EVENT_DATE} style={styles.text}>
            {formatInZone(dt, DAY_NAME_FORMAT, timezone).toUpperCase()}
          </Text>
          <Text color="charcole" testID={testIds.EVENT_TIME}>
            {formatInZone(dt, 'h:mm a', timezone).toUpperCase()}
          </Text>
        </>
      ) : null}
    </>
  )
}

const CoachMarkedRow = withCoachMark({
  step: '1/2',
  width: '95%',
  height: 140,
  title: 'Select the Game',
  description: 'Once in the league, tap on any game to open the event details and find the available odds.',
})(EventRow)

/** The row to which the app's tour points. A mark costs each row a window of its own, so no other has one. */
export function MarkedEventRow(props: EventRowProps) {
  const isReadyToFocus = useSelector(({ screen }: RootState) => screen.name === HOME_SCREEN)
  return <CoachMarkedRow {...props} mark={1} indicated isReadyToFocus={isReadyToFocus} />
}

const styles = StyleSheet.create({
  // Its copy lies on the dimmed screen.
  marked: { backgroundColor: palette.white },
  besideStar: { paddingLeft: fs(STAR_SIZE + 8) },
  star: {
    top: rowStyles.row.paddingVertical,
    left: rowStyles.row.paddingHorizontal,
    height: rowStyles.firstLine.height,
  },
  text: { marginRight: fs(6) },
  title: { flex: 1, alignItems: 'flex-end' },
})

const FIRST_LINE = [rowStyles.firstLine, styles.besideStar]
