import { StyleSheet, View } from 'react-native'
import { isTennis } from '@/rules'
import { Icon } from '@/ui/icons'
import { NewParticipantLogo } from '@/ui/kit/NewParticipantLogo'
import { PlainView } from '@/ui/kit/PlainView'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { UpcomingScheduleData } from '../loaders'
import type { MatchupEvent, MatchupSide } from '../matchupEvent'
import type { UpcomingScheduleRow } from '../scheduleRows'
import { Header, NoGames, Strip, toEvent, type Column } from './gameTable'

/**
 * One loading flag serves both sides, though each has a list of its own.
 */
type UpcomingScheduleProps = { data: UpcomingScheduleData; loading: boolean; event: MatchupEvent }

// Dates are wide on a narrow phone.
const COLUMNS = [
  { label: 'Matchup', width: '46%', align: 'left' },
  { label: 'Date', width: '29%', align: 'left' },
  { label: 'Time', width: '25%', align: 'left' },
] as const satisfies readonly Column[]

/** The next games of either side. */
export function UpcomingSchedule({ data: { topEvents, bottomEvents }, loading, event }: UpcomingScheduleProps) {
  // Leaving here drops the title and the margins too, so no empty section remains.
  if (isTennis(event.spid)) return null
  return (
    <View style={styles.section}>
      <Text size={18} spacing={2} align="center" style={styles.title}>
        UPCOMING SCHEDULE
      </Text>
      <ParticipantEvents participant={event.top} events={topEvents} loading={loading} />
      <ParticipantEvents participant={event.bottom} events={bottomEvents} loading={loading} />
    </View>
  )
}

type ParticipantEventsProps = { participant: MatchupSide; events?: readonly UpcomingScheduleRow[]; loading: boolean }

const ParticipantEvents = ({ participant: side, events = [], loading }: ParticipantEventsProps) => (
  <View style={styles.side}>
    <PlainView style={styles.team}>
      <NewParticipantLogo image={side.image} isHome={side.isHome} participant={side.participant} />
      <Text size={18} spacing={2} textTransform="uppercase" style={styles.name}>
        {side.participant}
      </Text>
    </PlainView>
    <Header columns={COLUMNS} />
    <Strip />
    {events.length === 0 && <NoGames loading={loading} />}
    {events.map((row, place) => (
      <Event key={row.key} row={row} isLast={place === events.length - 1} />
    ))}
  </View>
)

/**
 * The row's height is fixed by toEvent, so the opponent and the channels are each cut to one line
 * instead of pushing the row taller. The date and time cells take their widths by place + 1, as
 * column 0 is the matchup: the date gets 29% and the time 25%. A change in the order of COLUMNS
 * has to be made in that pair as well.
 */
function Event({ row, isLast }: { row: UpcomingScheduleRow; isLast: boolean }) {
  const { isHome, participantName, tvChannels, date, time } = row
  return (
    <PlainView style={[toEvent(isLast), styles.row]}>
      <PlainView style={styles.matchup}>
        <Text size={14} numberOfLines={1}>
          {isHome ? 'at' : 'vs'} {participantName}
        </Text>
        {tvChannels !== '' && (
          <PlainView style={styles.channels}>
            <Icon name="icon-modern-tv" size={12} color="gray" />
            <Text numberOfLines={1} style={styles.name}>
              {tvChannels}
            </Text>
          </PlainView>
        )}
      </PlainView>
      {[date, time].map((text, place) => (
        <PlainView key={place} style={{ width: COLUMNS[place + 1].width }}>
          <Text size={13}>{text}</Text>
        </PlainView>
      ))}
    </PlainView>
  )
}

/**
 * In a game's row these styles come after the shared ones and win where both set a property: the
 * cells start at the top instead of stretching. The name style also serves the channels, where
 * shrinking keeps a long text beside its icon.
 */
const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', marginBottom: fs(20) },
  title: { marginBottom: fs(30) },
  side: { marginBottom: fs(20) },
  team: { flexDirection: 'row', alignItems: 'center', marginBottom: fs(16) },
  name: { flexShrink: 1, marginLeft: fs(5) },
  row: { alignItems: 'flex-start', paddingTop: fs(8) },
  matchup: { width: COLUMNS[0].width, paddingRight: fs(4) },
  channels: { flexDirection: 'row', alignItems: 'center' },
})
