import { useSelector } from 'react-redux'
import { StyleSheet, View } from 'react-native'
import { zonedMoment } from '@/platform/zonedDates'
import type { Conference, Division } from '@/state/collegeDivisions'
import type { RootState } from '@/state/store'
import { Calendar, type GetEnabledDays, type SeasonWeek } from '@/ui/calendar'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { STICKY_TABS_HEIGHT } from '@/ui/scaffolds'
import { GoThisWeekOrToday, Selector } from '../leagueTabKit'
import { findWeek } from '../period'
import type { MarketGroup, MarketType } from '../types'
import { getConferenceEntries } from './conferenceEntries'
import type { ConferenceSelectorEntry, ListTabArgs } from './types'

const FIRST_YEAR = 2016
const LAST_YEAR = zonedMoment(Date.now()).add(1, 'month').year()
const YEARS = Array.from({ length: LAST_YEAR - FIRST_YEAR + 1 }, (_, index) => FIRST_YEAR + index)

type HeaderProps = {
  args: ListTabArgs
  predominantLID: number
  setDate: (date: number) => void
  setSeason: (week: SeasonWeek) => void
  setMarketType: (marketType: MarketType) => void
  setMarketGroup: (marketGroup: MarketGroup) => void
  onSelectDivision: (entry: ConferenceSelectorEntry) => void
  getEnabledDays: GetEnabledDays
}

/** What the list shows, to choose from. It stays below the strip. */
export function Header(props: HeaderProps) {
  const { args, predominantLID, setDate, setSeason, setMarketType, setMarketGroup, getEnabledDays } = props
  const { date, season, marketType, marketGroup, calendarDate, isLeagueBySeason } = args
  return (
    <View style={styles.header}>
      <View style={styles.selectors}>
        <Selector
          title="SELECT AN ODDS TYPE"
          data={args.marketTypes}
          label={(marketType.name ?? '').toUpperCase()}
          getSelected={({ name }) => name === marketType.name}
          fontColor="black"
          bolder
          style={styles.selector}
          onPress={setMarketType}
        />
        <Selector
          title="SELECT A PERIOD TYPE"
          data={args.marketGroups}
          label={marketGroup.name.toUpperCase()}
          getSelected={({ name }) => name === marketGroup.name}
          fontColor="black"
          bolder
          style={styles.selector}
          onPress={setMarketGroup}
        />
        {args.isCollageLeague && (
          <ConferenceSelector args={args} lid={predominantLID} onSelect={props.onSelectDivision} />
        )}
      </View>
      <View style={styles.dates}>
        <GoThisWeekOrToday
          date={date}
          season={season}
          setDate={setDate}
          setSeason={setSeason}
          initialDate={args.initialDate}
          initialSeason={args.initialSeason}
          isLeagueBySeason={isLeagueBySeason}
          label={calendarDate}
        />
        <Calendar
          date={date}
          years={YEARS}
          season={season}
          setDate={setDate}
          setSeason={setSeason}
          label={calendarDate}
          predominantLID={predominantLID}
          getEnabledDays={getEnabledDays}
          isLeagueBySeason={isLeagueBySeason}
          displayNewStyle
        />
      </View>
    </View>
  )
}

type ConferenceSelectorProps = {
  args: ListTabArgs
  lid: number
  onSelect: (entry: ConferenceSelectorEntry) => void
}

function ConferenceSelector({ args, lid, onSelect }: ConferenceSelectorProps) {
  const { division, conference, season, seasons } = args
  const hierarchy = useSelector(({ conferences }: RootState) => conferences.conferencesByLeague[lid])
  const label = conference.shortName || division.name
  if (!label) return null
  const { divisions = {}, conferences = {} } = hierarchy ?? {}
  const entries = getConferenceEntries(
    { divisions: divisions as Record<string, Division>, conferences: conferences as Record<string, Conference> },
    findWeek(seasons, season)?.egnam,
  )
  const isSelected = ({ isConference, conferenceID, divisionID }: ConferenceSelectorEntry) =>
    conference.id === undefined ? !isConference && divisionID === division.id : conferenceID === conference.id
  return (
    <Selector
      title="SELECT A CONFERENCE"
      data={entries}
      label={label.toUpperCase()}
      getSelected={isSelected}
      fontColor="black"
      bolder
      style={styles.conference}
      onPress={onSelect}
    />
  )
}

const selector = {
  minWidth: 0,
  maxWidth: wp(80),
  paddingHorizontal: fs(7),
  borderColor: palette.mercury,
  backgroundColor: palette.white,
}

const styles = StyleSheet.create({
  header: {
    height: fs(55),
    marginTop: STICKY_TABS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: fs(12),
    borderBottomWidth: 1,
    borderColor: palette.mercury,
    backgroundColor: palette.white,
  },
  selectors: { flexDirection: 'row', gap: fs(6), flexShrink: 1 },
  selector,
  // Conferences have long names, and the smallest phone no room for three selectors.
  conference: { ...selector, flexShrink: 1 },
  dates: { flexDirection: 'row', alignItems: 'center' },
})
