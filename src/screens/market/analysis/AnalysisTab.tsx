/*
 * Loads what the analysis of a player needs and shows his game log above his chart. The tab picks
 * the player and season from the context; the player's details come first, because the log's query
 * takes the next event and the team from them. The log and the chart share one base query, to
 * which each adds its own fields.
 */
import { StyleSheet, View } from 'react-native'
import { getBasicTeams, getPlayerDetails, type BasicTeam } from '@/services/eventData/details'
import { useGameLog, useLoad } from '@/state/hooks'
import type { Season } from '@/state/slices/seasonsReducer'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { PlayerGameLog } from '@/ui/designSystem/playerGameLog'
import { fs } from '@/ui/responsiveSize'
import { StaticPage, type StaticPageProps } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { useMarketDetail } from '../marketDetailContext'
import { AnalysisChart } from './AnalysisChart'
import type { AnalysedPlayer } from './chartData'
import { Title } from './Title'

const NO_PLAYER: AnalysedPlayer = {}
const NO_TEAMS: BasicTeam[] = []

/**
 * Takes the season marked as current, or else the one with the highest seid: of 3, 7 and 5 with
 * none marked it is 7. The list is copied because sort works in place. Without seasons the result
 * is undefined.
 */
const findCurrentSeason = (seasons: readonly Season[]): Season | undefined =>
  seasons.find(({ isCurrent }) => isCurrent) ?? [...seasons].sort((a, b) => a.seid - b.seid).at(-1)

/** How a player has done against the market's line. */
export function AnalysisTab(page: StaticPageProps) {
  const { pid = 0, seasons } = useMarketDetail()
  const seid = findCurrentSeason(Object.values(seasons))?.seid
  // Another player or season changes the key, which mounts the analysis anew with fresh loads.
  return (
    <StaticPage {...page}>
      <Analysis key={`${pid} ${seid}`} pid={pid} seid={seid} />
    </StaticPage>
  )
}

function Analysis(asked: { pid: number; seid: number | undefined }) {
  const { pid, seid } = asked
  const { data: player, loading } = useLoad('getPlayerDetails', NO_PLAYER, async (cancelToken) => {
    return (await getPlayerDetails({ pid, seid }, cancelToken)).playerDetails ?? NO_PLAYER
  })
  // Nothing waits for the teams; until they are there, the chart's opponent filter works with an
  // empty list.
  const { data: teams } = useLoad('getBasicTeams', NO_TEAMS, async (cancelToken) => {
    return (await getBasicTeams({ seid, isSpecial: false }, cancelToken)).teams
  })
  // Results mounts only after the player's load has ended, so the log isn't first asked for
  // without his event and team.
  return loading ? <Waiting /> : <Results pid={pid} player={player} teams={teams} />
}

const Waiting = () => <LoadingContent style={styles.waiting} />

type ResultsProps = { pid: number; player: AnalysedPlayer; teams: BasicTeam[] }

function Results({ pid, player, teams }: ResultsProps) {
  const { market, detailSummary, catid, sportsbooks, seasons, lid, isProps } = useMarketDetail()
  // The log limits its prices to these sportsbooks, in the market's list rather than the user's
  // sorted one.
  const query = { pid, catid, mtid: market.mtid, paid: sportsbooks.map(({ paid }) => paid) }
  const { sections, loading } = useGameLog({
    ...{ lid, market, isProps },
    query: { ...query, eid: player.nextEvent?.eid },
    tmid: player.teamRoster?.tmid,
  })
  // Missing parts are left out before joining, so no stray spaces appear in the titles.
  const { fn, lnam } = detailSummary?.entity ?? {}
  const name = [fn, lnam, market.name].filter(Boolean).join(' ')
  return (
    <>
      {loading && <Waiting />}
      <View style={loading ? styles.hidden : styles.blocks}>
        <Title>{`${name} Game Log`}</Title>
        <PlayerGameLog sections={sections} headerComponent={<EventHead />} style={styles.log} />
        <Title>{`${name} Analysis`}</Title>
        <AnalysisChart query={query} player={player} seasons={Object.values(seasons)} teams={teams} />
      </View>
    </>
  )
}

const EventHead = () => (
  <Text bold size={12}>
    EVENT
  </Text>
)

const styles = StyleSheet.create({
  waiting: { marginTop: '40%' },
  blocks: { width: '100%' },
  // The chart's results load beside the log's.
  hidden: { display: 'none' },
  log: { marginBottom: fs(30) },
})
