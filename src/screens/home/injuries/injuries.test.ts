/*
 * Checks the two pure parts of the injuries tab: how teams, reports and filters become rows, and
 * which arguments each kind of league sends. The row tests share one fixture and override single
 * fields by spreading it, so a change to the fixture touches several expectations.
 */
import type { InjuryReport } from 'corvane-data-formatter'
import { ENGLISH_PREMIER_LEAGUE, FOOTBALL, NBA, NCAAF } from '@/rules'
import type { BasicTeam } from '@/services/eventData'
import { ALL_POSITIONS, getAllTeams } from './filters'
import { toInjuriesRows, type InjuriesRow } from './injuryRows'
import { toInjuriesArguments } from './useInjuries'

const GUARD = { ppid: 1, name: 'Guard', shortName: 'G' }

/**
 * The cast lets a report carry just the player and position ids, which is all that the row builder
 * reads from it.
 */
const hurt = (pid: number, ppid: number) => ({ pid, ppid }) as InjuryReport
/**
 * Each team covers a case: 7 has players in two positions and a nickname, 8 has one player, and 9
 * has no entry at all.
 */
const injuries = {
  teams: [
    { tmid: 7, nam: 'Ashvale City', sn: 'Ashvale', nn: 'Owls' },
    { tmid: 8, nam: 'Oakford', sn: 'Oakford' },
    { tmid: 9, nam: 'Elmside', sn: 'Elmside' },
  ] as BasicTeam[],
  injuriesByTeam: { 7: [hurt(70, 1), hurt(71, 2)], 8: [hurt(80, 2)] },
  team: getAllTeams(NBA),
  position: ALL_POSITIONS,
  showFullName: false,
}

const toTexts = (rows: InjuriesRow[]) =>
  rows.map((row) => {
    if (row.kind === 'team') return row.team.tmid
    if (row.kind === 'player') return `player ${row.report.pid}`
    return row.kind === 'nobody' ? row.text : row.kind
  })

test('a filter takes players away, but leaves their team with a word about it', () => {
  expect(toTexts(toInjuriesRows(injuries))).toEqual([
    ...[7, 'player 70', 'player 71'],
    ...[8, 'player 80'],
    ...[9, 'No Elmside Injuries'],
  ])
  // Player 80 has position 2, so the filter for position 1 empties team 8, yet its header stays.
  const ofGuards = { ...injuries, position: GUARD }
  expect(toTexts(toInjuriesRows({ ...ofGuards, team: { tmid: 8, name: 'Oakford' } }))).toEqual([
    8,
    'No Oakford Injuries',
  ])
  // The one report left has position 2 and is filtered out, but it still counts as an injury in
  // the league, so rows appear. Index 1 is the line right after the first team's header.
  const withoutGuards = { ...ofGuards, injuriesByTeam: { 7: [hurt(71, 2)] } }
  expect(toTexts(toInjuriesRows(withoutGuards))[1]).toBe('No Ashvale Owls Injuries')
  expect(toTexts(toInjuriesRows({ ...withoutGuards, showFullName: true }))[1]).toBe('No Ashvale City Injuries')
})

test('without any injury there is no row, whatever teams there are', () => {
  // An empty array counts the same as a missing team.
  expect(toInjuriesRows({ ...injuries, injuriesByTeam: { 7: [] } })).toEqual([])
})

test('each kind of league asks in its own way', () => {
  expect(toInjuriesArguments({ lid: NBA, spid: 5, seid: 1 })).toEqual({ seid: 1 })
  expect(toInjuriesArguments({ lid: NCAAF, spid: 4, seid: 1 })).toEqual({ seid: 1, topLimit: 25, istmlhrchy: true })
  expect(toInjuriesArguments({ lid: ENGLISH_PREMIER_LEAGUE, spid: FOOTBALL, seid: 1 })).toEqual({
    seid: 1,
    useTeams: true,
    virtual: false,
  })
})
