import type { StatisticRow } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL, HOCKEY, NFL, NHL } from '@/rules'
import type { ParticipantEvent } from '../statistics/players/participantEvent'
import { formatAsPercentage, formatSavePercentage } from './settings'
import { formatTopPerformers } from './formatTopPerformers'

const toRows = (partid: number, entrid: number, idty: string, values: Record<string, string>): StatisticRow[] =>
  Object.entries(values).map(([stat, val]) => ({ partid, entrid, idty, stat, val }))

const toSide = (partid: number, nam: string, ...erids: number[]) => ({
  eid: 1,
  partid,
  ih: partid === 12,
  source: { nam },
  eventrosters: erids.map((erid) => ({ erid, roster: { fn: 'Player', lnam: String(erid), hsurl: `${erid}.png` } })),
})

const toEvent = (lid: number, spid: number, statisticsByGroups: StatisticRow[]): ParticipantEvent => ({
  eid: 1,
  lid,
  spid,
  statisticsByGroups,
  participants: { 11: toSide(11, 'Portland', 1, 2), 12: toSide(12, 'Charlotte', 3) },
})

const read = ({ statistics }: ReturnType<typeof formatTopPerformers>, section: number, label: string, partid: number) =>
  statistics[section].stats.find((row) => row.label === label)?.statisticsByParticipants?.[partid]

test('the passer with most yards leads, and with as many the one who completed more', () => {
  const pass = (cmp: string, yds: string) => ({ cmp, att: '34', yds, td: '2', jersey: '12.0', position: 'QB' })
  const view = formatTopPerformers(
    toEvent(NFL, AM_FOOTBALL, [
      ...toRows(11, 1, 'passing', pass('20', '250')),
      ...toRows(11, 2, 'passing', pass('25', '250')),
      // Nobody of the game's roster.
      ...toRows(11, 9, 'passing', pass('30', '400')),
    ]),
  )
  expect(read(view, 0, 'Completions/Attempts', 11)).toMatchObject({ erid: '2', stat: '25/34' })
  expect(view.rostersByPartid[11]).toEqual({
    2: { name: 'Player 2', image: '2.png', position: 'Quarterback', jersey: 12 },
  })
  expect(read(view, 0, 'Yards', 12)).toBeUndefined()
  expect(view.participants.map(({ name }) => name)).toEqual(['Portland', 'Charlotte'])
  expect(view.statistics.map(({ title }) => title)).toEqual(['TOP PASSERS', 'TOP RUSHERS', 'TOP RECEIVERS'])
})

test('the goalkeeper with most time on the ice', () => {
  const keep = (total: string) => ({ shots_against: '30', saves: '28', saves_pct: '0.933', total, position: 'G' })
  const rows = [...toRows(11, 1, '0', keep('9:30')), ...toRows(11, 2, '0', keep('58:42'))]
  const view = formatTopPerformers(toEvent(NHL, HOCKEY, rows))
  expect(read(view, 0, 'TOI', 11)).toMatchObject({ erid: '2', stat: '58:42' })
  expect(read(view, 0, 'Saves Percentage', 11)).toMatchObject({ stat: '.933' })
})

test('shares', () => {
  const percentages = ['45.5', '50', 'x'].map((val) => formatAsPercentage([{ val }]))
  expect(percentages).toEqual(['45.50%', '50%', '0%'])
  const saves = ['0.917', '0.05', '0.9', '1', '0'].map((val) => formatSavePercentage([{ val }]))
  expect(saves).toEqual(['.917', '.05', '.9', '1.000', '.000'])
})
