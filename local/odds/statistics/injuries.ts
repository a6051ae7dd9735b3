import type { Sample } from '../sample'
import { DAY, HOUR } from '../season/calendar'
import { AMERICAN_FOOTBALL, BASEBALL } from '../season/leagues'
import type { Player } from '../season/players'

type Injury = readonly [status: string, priority: number, daysOut: number]

const STATUSES: Record<number, readonly Injury[]> = {
  [AMERICAN_FOOTBALL]: [
    ['QUESTIONABLE', 2, 3],
    ['PROBABLE', 1, 1],
    ['DOUBTFUL', 3, 9],
    ['Out', 4, 12],
    ['IR', 4, 50],
    ['PUP-R', 4, 40],
  ],
  [BASEBALL]: [
    ['10-Day IL', 4, 8],
    ['60-Day IL', 4, 45],
    ['Day-To-Day', 1, 2],
    ['7-Day IL', 2, 5],
    ['Paternity', 4, 2],
  ],
}
const OTHERS: readonly Injury[] = [
  ['Day-To-Day', 1, 2],
  ['Out', 4, 14],
  ['QUESTIONABLE', 2, 3],
  ['Out', 4, 60],
]

const PARTS = ['Ankle', 'Knee', 'Shoulder', 'Hamstring', 'Wrist', 'Back', 'Groin', 'Hip', 'Foot', 'Calf', 'Illness']

/** About one player in eight is hurt; a new week brings new injuries. */
export function injuryOf(sample: Sample, player: Player) {
  const { world } = sample
  const week = Math.floor(world.startedAt / (7 * DAY))
  const random = world.random('injury', player.pid, week)
  if (!random.chance(0.13)) return undefined
  const [stt, prio, days] = random.pick(STATUSES[player.team.spid] ?? OTHERS)
  const part = random.pick(PARTS)
  const newsdate = world.startedAt - random.int(1, 90) * HOUR
  return {
    pid: player.pid,
    tmid: player.team.partid,
    typ: part,
    stt,
    loc: part,
    prio,
    not: `${player.fn} ${player.lnam} is listed with a problem of the ${part.toLowerCase()}.`,
    hl: `${player.lnam} (${part.toLowerCase()}) ${stt === 'PROBABLE' ? 'should play' : 'on the report'}`,
    det: part,
    side: random.chance(0.5) ? 'Left' : 'Right',
    newsdate,
    retdt: world.startedAt + days * DAY,
    disch: newsdate,
  }
}
