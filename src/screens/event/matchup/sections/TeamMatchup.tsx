/*
 * Draws the season's statistics of an event's two sides, as one titled table or as three for
 * baseball. The event's league or sport decides first whether anything is drawn and then which
 * tables. Each table hands the same statistics and its own group to the formatter and passes the
 * rows it gets back to the statistics table. In football a table also keeps an OFF or DEF choice
 * for either side, and a change of choice renders it again with newly formatted rows.
 */
import { getTeamMatchupTableV2, type SideSelection } from 'corvane-data-formatter'
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FOOTBALL, HOCKEY, isFootball, MLB, NBA, NCAAB, NCAAF, NFL } from '@/rules'
import { Switch } from '@/ui/controls/Switch'
import { StatisticsTable } from '@/ui/designSystem/StatisticsTable'
import { ParticipantsLabel } from '@/ui/kit/ParticipantsLabel'
import { fs } from '@/ui/responsiveSize'
import type { MatchupEvent, MatchupSide } from '../matchupEvent'

type TeamMatchupProps = { event: MatchupEvent; data: readonly StatisticRow[] }

/**
 * Being in one of the two lists is enough, so a hockey event passes by its spid whatever its lid
 * is. The element type is unknown so that includes also takes a missing id.
 */
const TEAM_MATCHUP_LEAGUES: readonly unknown[] = [MLB, NFL, NCAAF, NBA, NCAAB]
const TEAM_MATCHUP_SPORTS: readonly unknown[] = [HOCKEY, FOOTBALL]

type Table = { title: string; group?: string }

const ONE_TABLE: readonly Table[] = [{ title: 'TEAM MATCHUP' }]
const BASEBALL_TABLES: readonly Table[] = [
  { title: 'HITTING STATISTICS', group: 'HITTING' },
  { title: 'PITCHING STATISTICS', group: 'PITCHING' },
  { title: 'FIELDING STATISTICS', group: 'FIELDING' },
]

/** The season's figures of both teams side by side. */
export function TeamMatchup({ event, data }: TeamMatchupProps) {
  const { lid, spid } = event
  if (!TEAM_MATCHUP_LEAGUES.includes(lid) && !TEAM_MATCHUP_SPORTS.includes(spid)) return null
  return (lid === MLB ? BASEBALL_TABLES : ONE_TABLE).map(({ title, group }) => (
    <Team key={title} title={title} group={group} event={event} data={data} />
  ))
}

type Choice = Required<SideSelection>

/** What a team did itself, or what its opponents did against it. */
const SWITCHER_OPTIONS: Choice[] = [
  { label: 'OFF', id: 'offensive', value: 'record' },
  { label: 'DEF', id: 'defensive', value: 'opponents' },
]

/**
 * A type guard, so that both sides count as having a numeric partid in the formatter's call. It
 * tests the type and not the truth, so a partid of 0 passes.
 */
const hasId = (side: MatchupSide): side is MatchupSide & { partid: number } => typeof side.partid === 'number'

function Team({ title, group, event, data }: Table & TeamMatchupProps) {
  const { lid, spid, top, bottom } = event
  const [leftSelected, setLeftSelected] = useState(SWITCHER_OPTIONS[0])
  // Kept apart from the left choice: one side's OFF can stand against the other's DEF.
  const [rightSelected, setRightSelected] = useState(SWITCHER_OPTIONS[0])
  const showSwitcher = isFootball(spid)
  // If either side lacks a partid the rows are empty, while the title and the switches still show.
  // Outside football the spread of false adds nothing, so the formatter gets no selections at all.
  const rows =
    hasId(top) && hasId(bottom)
      ? getTeamMatchupTableV2({
          lid: lid ?? 0,
          spid: spid ?? 0,
          group,
          statistics: data,
          participants: [top, bottom],
          ...(showSwitcher && { leftSelected, rightSelected }),
        })
      : []
  return (
    <View style={styles.table}>
      <ParticipantsLabel title={title} left={toLabelSide(top)} right={toLabelSide(bottom)} />
      {showSwitcher && (
        <View style={styles.switcher}>
          <SideSwitch selected={leftSelected} onSelect={setLeftSelected} />
          <SideSwitch selected={rightSelected} onSelect={setRightSelected} />
        </View>
      )}
      <StatisticsTable data={rows} style={styles.rows} />
    </View>
  )
}

export const toLabelSide = ({ image, isHome, participant }: MatchupSide) => ({ image, isHome, name: participant })

/**
 * The chosen option is found by id, so ids must stay distinct among the options. The press handler
 * is built for each option and calls onSelect only when it is run.
 */
const SideSwitch = ({ selected, onSelect }: { selected: Choice; onSelect: (option: Choice) => void }) => (
  <Switch
    data={SWITCHER_OPTIONS}
    isSelected={({ id }) => id === selected.id}
    onPress={(option) => () => onSelect(option)}
    style={styles.side}
  />
)

const styles = StyleSheet.create({
  table: { alignSelf: 'stretch', marginBottom: fs(30) },
  switcher: { flexDirection: 'row', justifyContent: 'space-between', marginTop: fs(16) },
  side: { width: '48%' },
  rows: { marginTop: fs(16) },
})
