import { AWAY, HOME, pointsOf, type Score, type Side } from '../season/course'
import { NCAAF } from '../season/leagues'
import { rowMaker, teamsOf, type GameView, type Row } from './rows'
import { clockAt, durationText } from './clock'

interface Play {
  type: 'kick' | 'rush' | 'pass' | 'punt' | 'fieldgoal' | 'extrapoint' | 'conversion'
  /** Place in the quarter. */
  at: number
  down: number
  toFirst: number
  /** Yards from the own goal line before the play. */
  spot: number
  yards: number
  isScore: boolean
}

export interface Drive {
  number: number
  period: number
  from: number
  to: number
  side: Side
  end: 'PUNT' | 'TOUCHDOWN' | 'FIELD GOAL' | 'INTERCEPTION' | 'DOWNS' | 'END OF HALF'
  plays: Play[]
}

const TYPICAL_LENGTH = 0.17

/** All drives of the game: those that score end where the game's course says, the others fill the time between. */
export function drivesOf(view: GameView): Drive[] {
  const { game, course } = view
  const drives: Drive[] = []
  let side: Side = game.eid % 2 ? HOME : AWAY
  const add = (period: number, from: number, to: number, by: Side, end: Drive['end'], extra?: Score): void => {
    const number = drives.length + 1
    drives.push({ number, period, from, to, side: by, end, plays: createPlays(view, number, from, to, end, extra) })
    side = by === HOME ? AWAY : HOME
  }
  const fill = (period: number, from: number, to: number, until: Side | undefined): number => {
    const length = to - from
    let count = Math.max(0, Math.round(length / TYPICAL_LENGTH))
    // The side that scores next must have the ball then.
    if (until !== undefined && (count % 2 === 0 ? side : 1 - side) !== until) count = length > 0.08 ? count + 1 : 0
    for (let index = 0; index < count; index++) {
      const random = view.random('drive end', game.eid, drives.length)
      const isLast = until === undefined && index === count - 1 && period % 2 === 0
      const end = isLast ? 'END OF HALF' : random.pick(['PUNT', 'PUNT', 'PUNT', 'INTERCEPTION', 'DOWNS'] as const)
      add(period, from + (length * index) / count, from + (length * (index + 1)) / count, side, end)
    }
    return to
  }
  for (const period of course.periods) {
    const scores = course.scores.filter((score) => score.period === period)
    let place = 0
    for (const score of scores) {
      if (score.kind !== 'touchdown' && score.kind !== 'fieldgoal') continue
      const start = Math.max(place, score.at - TYPICAL_LENGTH)
      fill(period, place, start, score.side)
      const extra = scores.find(
        ({ at, side: by, points }) => by === score.side && points < 3 && at > score.at && at < score.at + 0.003,
      )
      add(period, start, score.at, score.side, score.kind === 'touchdown' ? 'TOUCHDOWN' : 'FIELD GOAL', extra)
      place = score.at
    }
    fill(period, place, 1, undefined)
  }
  return drives
}

function createPlays(
  view: GameView,
  number: number,
  from: number,
  to: number,
  end: Drive['end'],
  extra?: Score,
): Play[] {
  const random = view.random('drive plays', view.game.eid, number)
  const count = random.int(end === 'PUNT' ? 3 : 4, end === 'PUNT' ? 5 : 9)
  const start = random.int(18, 40)
  const target =
    end === 'TOUCHDOWN' ? 100 : end === 'FIELD GOAL' ? random.int(68, 88) : Math.min(75, start + random.int(2, 30))
  const plays: Play[] = []
  const step = (to - from) / (count + 2)
  const add = (type: Play['type'], at: number, rest: Partial<Play> = {}): void => {
    plays.push({ type, at, down: 0, toFirst: 0, spot: start, yards: 0, isScore: false, ...rest })
  }
  if (random.chance(0.5)) add('kick', from + step * 0.5, { spot: 35 })
  let spot = start
  let down = 1
  let toFirst = 10
  for (let index = 0; index < count; index++) {
    const isLast = index === count - 1
    const yards = isLast ? target - spot : Math.round(((target - spot) / (count - index)) * random.between(0, 2))
    add(random.chance(0.55) ? 'pass' : 'rush', from + step * (index + 1), {
      down,
      toFirst: Math.min(toFirst, 100 - spot),
      spot,
      yards,
      isScore: isLast && end === 'TOUCHDOWN',
    })
    spot += yards
    toFirst -= yards
    down = toFirst <= 0 ? 1 : Math.min(4, down + 1)
    if (toFirst <= 0) toFirst = 10
  }
  if (end === 'PUNT') add('punt', to - step * 0.1, { down: 4, toFirst, spot })
  if (end === 'FIELD GOAL') add('fieldgoal', to, { down: 4, toFirst, spot, isScore: true })
  if (end === 'TOUCHDOWN')
    add(extra?.points === 2 ? 'conversion' : 'extrapoint', to, { spot: 85, isScore: Boolean(extra) })
  return plays
}

export function currentPlay(view: GameView): { drive: Drive; play: Play } | undefined {
  const { period, at } = view.moment
  const drives = drivesOf(view).filter((drive) => drive.period === period)
  const drive = drives.find(({ to }) => to > at) ?? drives[drives.length - 1]
  if (!drive) return undefined
  const downs = drive.plays.filter(({ down }) => down)
  return { drive, play: downs.find((play) => play.at > at) ?? downs[downs.length - 1] }
}

/** Where a spot lies as the field is read: the side's letters and the yards from its goal. */
export function placeOnField(view: GameView, side: Side, spot: number): [alias: string, yardline: number] {
  const teams = teamsOf(view)
  return spot <= 50 ? [teams[side].abbr, spot] : [teams[1 - side].abbr, 100 - spot]
}

export const driveId = (eid: number, number: number): number => eid * 100 + number

const hasBegun = ({ moment }: GameView, period: number, at: number): boolean =>
  period < moment.period || (period === moment.period && at <= moment.at)

function describePlay(view: GameView, { side, number }: Drive, play: Play): string {
  const random = view.random('who', view.game.eid, number, Math.round(play.at * 1000))
  const roster = view.rosterOf(teamsOf(view)[side])
  const named = (...positions: string[]): string => {
    const player = random.pick(roster.filter(({ position }) => positions.includes(position.sn)))
    return `${player.fn.slice(0, 1)}.${player.lnam}`
  }
  switch (play.type) {
    case 'kick':
      return `${named('K')} kicks off.`
    case 'punt':
      return `${named('P')} punts.`
    case 'fieldgoal':
      return `${named('K')} kicks a field goal of ${Math.max(19, 117 - play.spot)} yards.`
    case 'extrapoint':
      return `${named('K')} ${play.isScore ? 'kicks the extra point' : 'misses the extra point'}.`
    case 'conversion':
      return `${named('QB')} runs for two points.`
    case 'rush':
      return `${named('RB', 'QB')} runs for ${play.yards} yards.`
    default:
      return `${named('QB')} passes to ${named('WR', 'TE')} for ${play.yards} yards.`
  }
}

const participantRows = (view: GameView): Row[] => {
  const row = rowMaker(view, 'event-participant')
  return [row('alias', view.game.away.abbr, AWAY), row('alias', view.game.home.abbr, HOME)]
}

export function driveRows(view: GameView): Row[] {
  const { game, course, moment } = view
  const isCollege = game.league.lid === NCAAF
  const row = rowMaker(view, 'event-play-drive')
  const rows = participantRows(view)
  for (const drive of drivesOf(view)) {
    if (!hasBegun(view, drive.period, drive.from)) break
    const isOver = moment.status === 'complete' || hasBegun(view, drive.period, drive.to)
    const scores = course.scores.filter(
      ({ period, at }) => period < drive.period || (period === drive.period && at <= drive.to + 0.003),
    )
    const isScoring = isOver && (drive.end === 'TOUCHDOWN' || drive.end === 'FIELD GOAL')
    const plays = drive.plays.filter(({ at, down }) => down && (isOver || hasBegun(view, drive.period, at)))
    const last = plays[plays.length - 1]
    const [minutes, seconds] = clockAt(game.league, drive.period, drive.from)
    const values: [string, string | number][] = [
      ['id', driveId(game.eid, drive.number)],
      ['quarter', drive.period],
      ['clock', `${minutes}:${seconds}`],
      [isCollege ? 'type' : 'end_reason', isOver ? drive.end : 'UNKNOWN'],
      ['scoring_drive', String(isScoring)],
      ['home_points', pointsOf(scores, HOME)],
      ['away_points', pointsOf(scores, AWAY)],
      ['alias', teamsOf(view)[drive.side].abbr],
      ['play_count', plays.length],
      ['gain', last ? last.spot + last.yards - plays[0].spot : 0],
      ['duration', durationText(game.league, drive.period, drive.to - drive.from)],
      [isCollege ? 'alt_description' : 'alt-description', isScoring && last ? describePlay(view, drive, last) : ''],
      ['deleted', 'false'],
    ]
    const more = { entgid: driveId(game.eid, drive.number) }
    for (const [stat, val] of values) rows.push(row(stat, val, undefined, String(drive.number), more))
  }
  return rows
}

export function driveDetailRows(view: GameView): Row[] {
  const { game } = view
  const isCollege = game.league.lid === NCAAF
  const row = rowMaker(view, 'event-play-drive-detail')
  const rows = participantRows(view)
  for (const drive of drivesOf(view)) {
    drive.plays.forEach((play, index) => {
      if (!hasBegun(view, drive.period, play.at)) return
      const [minutes, seconds] = clockAt(game.league, drive.period, play.at)
      const [side, yardline] = placeOnField(view, drive.side, play.spot)
      const values: [string, string | number][] = [
        ['type', play.type],
        [isCollege ? 'summary' : 'alt-description', describePlay(view, drive, play)],
        ['clock', `${minutes}:${seconds}`],
        ['down', play.down],
        ['yfd', play.toFirst],
        ['side', side],
        [isCollege ? 'yard_line' : 'yardline', yardline],
        ['scoring_play', String(play.isScore)],
        ['alias', teamsOf(view)[drive.side].abbr],
      ]
      if (play.type === 'rush' || play.type === 'pass') values.push(['yards', play.yards])
      const idty = String(drive.number * 100 + index)
      const more = { entrid: driveId(game.eid, drive.number) }
      for (const [stat, val] of values) rows.push(row(stat, val, undefined, idty, more))
    })
  }
  return rows
}
