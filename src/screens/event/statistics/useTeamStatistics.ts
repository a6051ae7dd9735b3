/*
 * Brings together two independent loads: the game's team figures, which live rows keep current,
 * and the teams' season records, which are only loaded. useEventIdentities supplies the markets
 * and the week that the two requests need. The flags returned for the screen cover both loads or
 * the figures alone, depending on the status of the game.
 */
import type { EventRecord, Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getTeamStatisticsGroup, isFinal, isLive } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import { useEffectWithoutMount, useLiveRows, useLoad } from '@/state/hooks'
import { mergeEventStatistics } from '@/state/live/mergeEventStatistics'
import { hasOwnFigures } from '@/ui/event/statistics/TeamStatistics'
import { useWhileShown } from '@/ui/scaffolds'
import { requestAtsStatistics } from './requestAtsStatistics'
import { requestTeamStatistics, type TeamStatistics } from './requestTeamStatistics'
import { useEventIdentities } from './useEventIdentities'

/**
 * One shared array keeps the starting value the same object from render to render.
 */
const NO_ROWS: StatisticRow[] = []
const NO_STATISTICS: TeamStatistics = { statisticsByGroups: NO_ROWS, maxSequences: {} }

type TeamStatisticsInput = {
  rawEvent: EventRecord
  /** The season whose records the screen shows. */
  offSeason: Maybe<number>
}

/** Both teams' figures of a game, kept live while it is played, and their records against the bookmakers. */
export function useTeamStatistics({ rawEvent, offSeason }: TeamStatisticsInput) {
  const { eid, es, lid, spid } = rawEvent
  const { marketTypes, eventGroupIdty } = useEventIdentities(rawEvent)

  // Asks for the season on show, which needn't be the game's own. A participant without a source
  // adds no team id.
  const ats = useLoad('getAtsStatistics', NO_ROWS, (cancelToken) =>
    requestAtsStatistics(
      {
        eid,
        seid: offSeason,
        tmid: rawEvent.participants?.flatMap(({ source }) => source?.tmid ?? []) ?? [],
        marketIds: marketTypes,
      },
      cancelToken,
    ),
  )
  const team = useLoad('onRequestTeamStats', NO_STATISTICS, (cancelToken) =>
    requestTeamStatistics(rawEvent, eventGroupIdty, cancelToken),
  )

  // The channel uses the group that requestTeamStatistics asks for once a game has begun, so
  // pushed rows match the loaded ones. Outside live play the list of channels is empty.
  useLiveRows({
    key: '🤼♂️ TeamStatistics',
    request: { statistics: isLive(es) ? createChannels([eid], [getTeamStatisticsGroup(lid, spid)]) : [] },
    maxSequences: team.data.maxSequences,
    onRows: ({ statisticsV2 }) =>
      team.change((held) => {
        const statisticsByGroups = mergeEventStatistics(held.statisticsByGroups, statisticsV2 ?? [])
        // An unchanged merge hands back the held object, so its identity stays.
        return statisticsByGroups === held.statisticsByGroups ? held : { ...held, statisticsByGroups }
      }),
    onReconnect: (isGapTooLong) => void (isGapTooLong && team.refresh()),
  })
  // The last figures can come after the word that the game is over, when nobody listens any more.
  const isOver = isFinal(es)
  useEffectWithoutMount(() => {
    if (isOver) void team.refresh()
  }, [isOver])

  // The records count only for a game without figures of its own. While they load, 'scheduled'
  // reports loading and waiting, but 'in-progress' reports neither once the team figures are in.
  const needsRecords = !hasOwnFigures(es)
  return {
    atsStatistics: { game: ats.data },
    teamStatistics: useWhileShown(team.data),
    loadingStatistics: team.loading || (needsRecords && ats.loading),
    waitingStatistics: team.waiting || (needsRecords && ats.waiting),
  }
}
