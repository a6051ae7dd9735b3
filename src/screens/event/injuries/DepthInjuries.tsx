import type { InjuryReport } from 'corvane-data-formatter'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { USE_PLAYER_DETAIL_SCREEN } from '@/platform/featureFlags'
import { NFL, type EventGridRow, type ParticipantGridRow } from '@/rules'
import { useNavigate } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { InjuryDetailModal, LoadingContent } from '@/ui/components'
import { fs } from '@/ui/responsiveSize'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail, useGameLoad } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import { tabContainerStyles, toContainer } from '../pages/tabContainerStyles'
import { Chart } from './Chart'
import { Injuries } from './Injuries'
import { getDepthChart, NO_DEPTH_CHART } from './loadDepthChart'
import { getInjuries, NO_INJURIES } from './loadInjuries'
import { RosterNotice } from './RosterNotice'
import { getTeamInjuries } from './teamInjuries'
import { TeamSwitch } from './TeamSwitch'

const toTeam = ({ tmid, partid, participant, shortName }: ParticipantGridRow) => ({
  id: Number(tmid || partid),
  name: typeof participant === 'string' ? participant : shortName,
  shortName,
})

const NOBODY = {}

function Teams({ event }: { event: EventGridRow }) {
  const { offSeason, usePreviousSeason } = useEventDetail()
  const { navigate } = useNavigate()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const { spid, seid, dt, participants } = event
  const lid = event.lid ?? 0
  // A live game brings new rows of its sides ten times a second, but never other teams.
  const [teams] = useState(() => [toTeam(event.top), toTeam(event.bottom)])
  const [selected, setSelected] = useState(teams[0].id)
  const [player, setPlayer] = useState<Partial<InjuryReport>>(NOBODY)

  const tmid = (participants ?? []).flatMap(({ source }) => source?.tmid ?? [])
  const { data: lists, ...injuriesLoad } = useGameLoad('getInjuries', NO_INJURIES, (cancelToken) =>
    getInjuries({ lid, spid, seid, tmid, timezone, eventDate: dt }, cancelToken),
  )
  const { data: chart, ...chartLoad } = useGameLoad('getDepthChart', NO_DEPTH_CHART, (cancelToken) =>
    getDepthChart({ lid, seid, tmid, offSeason, isPreviousSeason: usePreviousSeason }, cancelToken),
  )
  const chartOfTeam = chart.teams[selected]
  // Where one of them can't be had yet, the other is shown.
  const hasNothing = injuriesLoad.loading && (lid !== NFL || chartLoad.loading)
  const isWaiting = injuriesLoad.waiting || chartLoad.waiting || hasNothing

  const onOpenDetail = (report: InjuryReport) => {
    if (USE_PLAYER_DETAIL_SCREEN) navigate('player', { pid: report.pid ?? 0, seid })
    else setPlayer({ ...report, teamName: teams.find(({ id }) => id === selected)?.name })
  }

  return (
    <>
      {lid === NFL && usePreviousSeason && <RosterNotice />}
      <TeamSwitch teams={teams} selected={selected} onSelect={setSelected} />
      {isWaiting ? (
        <LoadingContent style={tabContainerStyles.loading} />
      ) : (
        <>
          {chartLoad.loading && <LoadingContent style={styles.part} />}
          {lid === NFL && !chartLoad.loading && (
            <Chart
              // Another team's rows appear anew.
              key={selected}
              players={chart.players[selected]}
              statistics={chart.statistics}
              injuries={lists.injuries[selected]}
              onOpenDetail={onOpenDetail}
            />
          )}
          {injuriesLoad.loading ? (
            <LoadingContent style={styles.part} />
          ) : (
            <Injuries
              lid={lid}
              {...getTeamInjuries(lists, selected, (pid) => Boolean(chartOfTeam?.[pid]))}
              onOpenDetail={onOpenDetail}
            />
          )}
        </>
      )}
      {!USE_PLAYER_DETAIL_SCREEN && (
        <InjuryDetailModal spid={spid} seid={seid} player={player} onClose={() => setPlayer(NOBODY)} />
      )}
    </>
  )
}

/** Who is hurt in either team and, in the NFL, who plays in which place. */
export function DepthInjuries({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  const { formattedEvent } = useEventDetail()
  return (
    <ScrollTab ref={ref} onScroll={onScroll} contentContainerStyle={toContainer(contentContainerStyle)}>
      {formattedEvent && <Teams event={formattedEvent} />}
    </ScrollTab>
  )
}

const styles = StyleSheet.create({ part: { marginTop: fs(24) } })
