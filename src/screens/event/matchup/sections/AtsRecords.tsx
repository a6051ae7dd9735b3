import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AM_FOOTBALL, BASEBALL, FOOTBALL, HOCKEY, NBA, NCAAB } from '@/rules'
import { useShownSelector } from '@/state/hooks'
import { Selector } from '@/ui/components'
import { StatisticsTable } from '@/ui/designSystem/StatisticsTable'
import { ParticipantsLabel } from '@/ui/kit/ParticipantsLabel'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { buildAtsRows } from '../atsRows'
import { MARKET_GROUPS_BY_LID, MARKET_GROUPS_BY_SPID, type AtsPeriodGroup } from '../atsStructure'
import type { MatchupEvent } from '../matchupEvent'
import type { AtsStatistics } from '../useMatchupData'
import { toLabelSide } from './TeamMatchup'

type AtsRecordsProps = {
  event: MatchupEvent
  atsStatistics: AtsStatistics
  getAtsStatistics: (name: string) => void
  usePreviousSeason: boolean
}

const LEAGUES: readonly unknown[] = [NBA, NCAAB]
const SPORTS: readonly unknown[] = [AM_FOOTBALL, BASEBALL, FOOTBALL, HOCKEY]

/** How both teams did against the bookmakers this season. */
export function AtsRecords(props: AtsRecordsProps) {
  const { lid, spid } = props.event
  return LEAGUES.includes(lid) || SPORTS.includes(spid) ? <Records {...props} /> : null
}

const getMarketGroups = ({ lid, spid }: MatchupEvent): readonly AtsPeriodGroup[] =>
  MARKET_GROUPS_BY_LID[lid ?? ''] ??
  MARKET_GROUPS_BY_SPID[spid as keyof typeof MARKET_GROUPS_BY_SPID] ??
  MARKET_GROUPS_BY_SPID.DEFAULT

function Records({ event, atsStatistics, getAtsStatistics, usePreviousSeason }: AtsRecordsProps) {
  const marketGroups = getMarketGroups(event)
  const [marketGroup, setMarketGroup] = useState(marketGroups[0])
  const marketTypes = useShownSelector(
    ({ types }) => types.data[event.lid ?? '']?.marketGroups?.[marketGroup.name]?.marketTypes,
  )
  const rows = buildAtsRows({
    event,
    marketGroup: marketGroup.name,
    marketTypes,
    statistics: atsStatistics[marketGroup.name],
    usePreviousSeason,
  })
  return (
    <View style={styles.section}>
      {usePreviousSeason && <PreviousStatsTitle />}
      <ParticipantsLabel title="ATS RECORDS" left={toLabelSide(event.top)} right={toLabelSide(event.bottom)} />
      <Selector
        title="SELECT A PERIOD"
        data={marketGroups}
        getKey={({ name }) => name}
        getLabel={({ label }) => label}
        getSelected={({ label }) => label === marketGroup.label}
        selected={marketGroup.label}
        onPress={(group) => {
          setMarketGroup(group)
          getAtsStatistics(group.name)
        }}
        style={styles.selector}
      />
      <StatisticsTable data={rows} />
    </View>
  )
}

/** Stands over the last season's records until the new one has some. */
function PreviousStatsTitle() {
  const [year] = useState(() => new Date().getFullYear())
  return (
    <View style={styles.notice}>
      <Text bold size={28} spacing={fs(1)} align="center">
        {year} STATS
      </Text>
      <View style={styles.band}>
        <Text bold size={22} align="center">
          WILL BE AVAILABLE
        </Text>
      </View>
      <Text bold size={17} align="center">
        Once The Season Begins
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', marginBottom: fs(20) },
  selector: { marginVertical: fs(16) },
  notice: { alignItems: 'center', marginBottom: fs(30) },
  band: { width: fs(235), backgroundColor: palette.inchWorm },
})
