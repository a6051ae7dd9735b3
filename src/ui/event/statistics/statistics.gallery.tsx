import type { StatisticRow } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL, BASEBALL, MLB, NFL } from '@/rules'
import { Specimen, Specimens } from '../../gallery/Specimen'
import { TeamStatistics, type StatisticsEvent } from './TeamStatistics'

export const title = 'Game statistics'

const DAY = 24 * 3_600_000

const toSide = (partid: number, isHome: boolean, participant: string, shortName: string) => ({
  partid,
  isHome,
  participant,
  shortName,
  abbreviatedName: shortName,
  image: '',
  isDoubles: false,
})

const toEvent = (lid: number, spid: number, status: string, days: number): StatisticsEvent => ({
  lid,
  spid,
  status,
  dt: Date.now() + days * DAY,
  eventGroup: {},
  top: toSide(11, false, 'Portland', 'POR'),
  bottom: toSide(12, true, 'Charlotte', 'CHA'),
})

const toRows = (partid: number, grp: string, idty: string, values: Record<string, string>): StatisticRow[] =>
  Object.entries(values).map(([stat, val]) => ({ partid, grp, idty, stat, val }))

const forecast = [
  ...toRows(11, 'participant-est-road', '0', { roadscore: '4.5', roadmoneylineestimate: '+120', roadline: '1.5' }),
  ...toRows(11, 'participant-est', '0', { mledge: '1', rledge: '-', totaledge: 'Over' }),
  ...toRows(12, 'participant-est-home', '0', { homescore: '5.2', homemoneylineestimate: '-120', homeline: '-1.5' }),
  ...toRows(12, 'participant-est', '0', { mledge: '-', rledge: '1', totaledge: '-' }),
]

const records = [11, 12].flatMap((partid) => [
  ...toRows(partid, 'wlp-result-reg', '401', { win: '41', lose: '38', push: '0', rank: String(partid - 8) }),
  ...toRows(partid, 'wlp-result-reg', '83', { win: '45', lose: '34', push: '0', rank: String(partid - 6) }),
  ...toRows(partid, 'wlp-result-over-reg', '402', { count: '40' }),
  ...toRows(partid, 'wlp-result-under-reg', '402', { count: '36' }),
])

export const render = () => (
  <>
    <Specimens title="A baseball game’s forecast">
      <TeamStatistics
        event={toEvent(MLB, BASEBALL, 'scheduled', 1)}
        atsStatistics={{ game: records }}
        teamStatistics={{ statisticsByGroups: forecast }}
      />
    </Specimens>
    <Specimens title="No forecast">
      <Specimen label="10 days before" wide>
        <TeamStatistics event={toEvent(NFL, AM_FOOTBALL, 'scheduled', 10)} />
      </Specimen>
      <Specimen label="The day before" wide>
        <TeamStatistics event={toEvent(MLB, BASEBALL, 'scheduled', 1)} />
      </Specimen>
    </Specimens>
    <Specimens title="A game that is over">
      <TeamStatistics event={toEvent(NFL, AM_FOOTBALL, 'complete', -1)} />
    </Specimens>
  </>
)
