import { AWAY, HOME, pointsOf, type Side } from '../season/course'
import { NCAAF } from '../season/leagues'
import { clockAt, durationText } from './clock'
import { actorsOf, drivesOf, hasBegun, sideOf, type Drive, type Play } from './footballDrives'
import { rowMaker, teamsOf, type GameView, type Row } from './rows'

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

const driveId = (eid: number, number: number): number => eid * 100 + number

function describePlay(view: GameView, drive: Drive, play: Play): string {
  const { by, to } = actorsOf(view, drive, play)
  const name = `${by.fn.slice(0, 1)}.${by.lnam}`
  const yards = `${Math.abs(play.yards)} ${Math.abs(play.yards) === 1 ? 'yard' : 'yards'}`
  const receiver = to && `${to.fn.slice(0, 1)}.${to.lnam}`
  switch (play.type) {
    case 'kick':
      return `${name} kicks off.`
    case 'punt':
      return `${name} punts.`
    case 'fieldgoal':
      return `${name} kicks a field goal of ${117 - play.spot} yards.`
    case 'extrapoint':
      return `${name} ${play.isScore ? 'kicks the extra point' : 'misses the extra point'}.`
    case 'conversion':
      return `${name} runs for two points${play.isScore ? '' : ' and is stopped'}.`
    case 'rush':
      return `${name} runs for ${yards}${play.isScore ? ' and a touchdown' : ''}.`
    case 'sack':
      return `${name} is sacked for a loss of ${yards}.`
    case 'interception':
      return `${name} throws an interception.`
    default:
      if (!play.yards) return `${name} passes incomplete to ${receiver}.`
      return `${name} passes to ${receiver} for ${yards}${play.isScore ? ' and a touchdown' : ''}.`
  }
}

/** The sides' letters, by which the plays name them. */
export const participantRows = (view: GameView): Row[] => {
  const row = rowMaker(view, 'event-participant')
  return [row('alias', view.game.away.abbr, AWAY), row('alias', view.game.home.abbr, HOME)]
}

export function driveRows(view: GameView): Row[] {
  const { game, moment } = view
  const isCollege = game.league.lid === NCAAF
  const row = rowMaker(view, 'event-play-drive')
  const rows: Row[] = []
  for (const drive of drivesOf(view)) {
    if (!hasBegun(view, drive.period, drive.from)) break
    const isOver = hasBegun(view, drive.period, drive.to)
    const scores = moment.scores.filter(
      ({ period, at }) => period < drive.period || (period === drive.period && at <= drive.to + 0.003),
    )
    const isScoring = isOver && (drive.end === 'TOUCHDOWN' || drive.end === 'FIELD GOAL')
    const plays = drive.plays.filter(({ at, down }) => down && hasBegun(view, drive.period, at))
    const last = plays[plays.length - 1]
    const end = isOver ? drive.to : (last?.at ?? drive.from)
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
      ['duration', durationText(game.league, drive.period, end - drive.from)],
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
  const rows: Row[] = []
  for (const drive of drivesOf(view)) {
    drive.plays.forEach((play, index) => {
      if (!hasBegun(view, drive.period, play.at)) return
      const [minutes, seconds] = clockAt(game.league, drive.period, play.at)
      const by = sideOf(drive, play)
      const [side, yardline] = placeOnField(view, by, play.spot)
      const values: [string, string | number][] = [
        ['type', play.type === 'sack' ? 'pass' : play.type],
        [isCollege ? 'summary' : 'alt-description', describePlay(view, drive, play)],
        ['clock', `${minutes}:${seconds}`],
        ['down', play.down],
        ['yfd', play.toFirst],
        ['side', side],
        [isCollege ? 'yard_line' : 'yardline', yardline],
        ['scoring_play', String(play.isScore)],
        ['alias', teamsOf(view)[by].abbr],
      ]
      // An incomplete pass has no yards, not even 0.
      if (play.type === 'rush' || (play.type === 'pass' && play.yards)) values.push(['yards', play.yards])
      if (play.type === 'sack') values.push(['sack_yards', -play.yards])
      const idty = String(drive.number * 100 + index)
      const more = { entrid: driveId(game.eid, drive.number) }
      for (const [stat, val] of values) rows.push(row(stat, val, undefined, idty, more))
    })
  }
  return rows
}
