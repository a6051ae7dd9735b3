export interface TimedPlay {
  period?: string
  clock?: string
  number?: string
  sequence?: string
}

interface PlayTime {
  period: number
  clock: number
  sequence: number
  number: number
}

/** Of all that happened at one moment, the play with this number came first. */
const LEADING_PLAY_NUMBER = 5002

function getPlayTime({ period, clock, number, sequence }: TimedPlay): PlayTime | undefined {
  if (!period || !clock || !number) return undefined
  return {
    period: Number(period),
    clock: Number(clock.replaceAll(':', '')),
    sequence: Number(sequence) || 0,
    number: Number(number) === LEADING_PLAY_NUMBER ? -Infinity : Number(number),
  }
}

/** The clock counts down. */
function compareTimes(a: PlayTime, b: PlayTime): number {
  if (a.period !== b.period) return a.period - b.period
  if (a.clock !== b.clock) return b.clock - a.clock
  if (a.sequence && b.sequence) return a.sequence - b.sequence
  return a.number === b.number ? 0 : a.number - b.number
}

/** In the order of play; plays whose time isn't known keep their places. */
export function sortPlays<Play extends TimedPlay>(plays: readonly Play[]): Play[] {
  const times = plays.map(getPlayTime)
  const timed = plays.flatMap((play, index) => {
    const time = times[index]
    return time ? [{ play, time }] : []
  })
  timed.sort((a, b) => compareTimes(a.time, b.time))
  let next = 0
  return plays.map((play, index) => (times[index] ? timed[next++].play : play))
}
