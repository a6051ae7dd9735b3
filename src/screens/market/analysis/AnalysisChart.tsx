/*
 * Lets the user narrow a player's past games by season and opponent, and shows the results of that
 * choice. The two selections live here as state, start at the first option of each list, and are
 * merged into the query given to the results.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { BasicTeam, MarketResultsQuery } from '@/services/eventData/details'
import type { Season } from '@/state/slices/seasonsReducer'
import { Header, Row, Table } from '@/ui/designSystem/table'
import { fs } from '@/ui/responsiveSize'
import type { AnalysedPlayer } from './chartData'
import { ChartResults } from './ChartResults'
import { Filter } from './Filter'
import { getSeasonsDropdownOptions, getTeamsDropdownOptions } from './filters'

type AnalysisChartProps = {
  query: MarketResultsQuery
  player: AnalysedPlayer
  seasons: readonly Season[]
  teams: readonly BasicTeam[]
}

/** A player's past games as bars against the current line. */
export function AnalysisChart({ query, player, seasons, teams }: AnalysisChartProps) {
  const seasonOptions = getSeasonsDropdownOptions({ seasons })
  const teamOptions = getTeamsDropdownOptions({ teams, playerTmid: player.teamRoster?.tmid })
  // Only the first render sets the starting option. The option lists are rebuilt on each render,
  // so teams that arrive later join the list without changing the selection.
  const [season, setSeason] = useState(seasonOptions[0])
  const [team, setTeam] = useState(teamOptions[0])
  // A key of 0 sets no limit, as spreading 0 adds nothing: season 100 with team 0 puts seid 100 in
  // the query, leaves tmid out, and gives the results the key "100 0".
  return (
    <Table style={styles.table}>
      <Header style={styles.filters}>
        <Filter options={seasonOptions} selected={season} onSelect={setSeason} />
        <Filter options={teamOptions} selected={team} onSelect={setTeam} />
      </Header>
      <Row>
        <ChartResults
          // Another choice begins anew: what was asked for the one before never lands in it.
          key={`${season.key} ${team.key}`}
          player={player}
          query={{ ...query, ...(season.key && { seid: season.key }), ...(team.key && { tmid: team.key }) }}
        />
      </Row>
    </Table>
  )
}

const styles = StyleSheet.create({
  table: { minHeight: fs(350) },
  filters: { gap: fs(8) },
})
