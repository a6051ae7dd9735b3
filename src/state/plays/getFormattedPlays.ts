import isEqual from 'lodash/isEqual'
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { HOCKEY } from '@/rules'
import { getMaxSequence } from '@/services/maxSequences'
import type { PlayEntity } from './playEntity'
import { countScores } from './runningScores'

interface ReceivedPlay {
  /** By statistic, the sequence of the row that set it: rows can arrive late. */
  sequences: Readonly<Record<string, Maybe<number>>>
  /** Without the scores, which come from the plays before it. */
  play: PlayEntity
  /** Nothing for a play that isn't listed. */
  place?: readonly [period: number, clock: number, number: number]
}

export interface FormattedPlays {
  /** In the order in which the plays are listed. */
  ids: readonly string[]
  entities: Readonly<Record<string, PlayEntity>>
  /** All plays, those that aren't listed too: forgotten, a withdrawn one would come back with its next row. */
  received: ReadonlyMap<string, ReceivedPlay>
}

export const NO_PLAYS: FormattedPlays = { ids: [], entities: {}, received: new Map() }

type Rows = Maybe<readonly StatisticRow[]>
type Values = Record<string, unknown>

/** The plays that the rows change, each copied once. A play that a row once made inactive stays so. */
function collectChanges(held: FormattedPlays['received'], rows: Rows): Map<string, ReceivedPlay> {
  const changes = new Map<string, ReceivedPlay>()
  for (const row of rows ?? []) {
    if (!row?.idty || !row.stat) continue
    const { idty, stat, val, sequence } = row
    const before = changes.get(idty) ?? held.get(idty)
    const act = before?.play.act !== false && row.act !== false
    const heldSequence = before?.sequences[stat]
    const isLate = typeof heldSequence === 'number' && typeof sequence === 'number' && heldSequence > sequence
    const isKnown = before && (isLate || (heldSequence === sequence && before.play[stat] === val))
    if (isKnown && before.play.act === act) continue

    let change = changes.get(idty)
    if (!change) {
      change = { play: { ...before?.play, id: idty, act }, sequences: { ...before?.sequences } }
      changes.set(idty, change)
    }
    if (!isLate) {
      ;(change.play as Values)[stat] = val
      ;(change.sequences as Values)[stat] = sequence
    }
    change.play.act = act
  }
  return changes
}

const isScored = (value: unknown): boolean => value !== undefined && value !== null && value !== ''

function shapeBasketballPlay(play: PlayEntity): void {
  const points = Number(isScored(play.fieldgoal_points) ? play.fieldgoal_points : play.freethrow_points)
  play.period = (play.quarter || play.half) as string | undefined
  play.points_made = Number.isNaN(points) ? 0 : points
  play.is_scoring_play = play.fieldgoal_made === 'true' || play.freethrow_made === 'true'
}

/** The period's own first play, which the service numbers out of order. */
const PERIOD_START = 5002

const readNumber = (value: unknown, whenMissing: number): number => (value ? Number(value) || 0 : whenMissing)

/** The clock runs down. A play that lacks clock or number stands behind those that have them. */
function toPlace({ period, clock, number }: PlayEntity): ReceivedPlay['place'] {
  const order = readNumber(number, Infinity)
  return [
    readNumber(period, 0),
    -readNumber(clock && String(clock).replace(':', ''), -Infinity),
    order === PERIOD_START ? -Infinity : order,
  ]
}

type Listed = Required<ReceivedPlay>

/** Never by arrival, which is another order for somebody who opens the game later. */
function comparePlaces(a: Listed, b: Listed): number {
  for (let level = 0; level < a.place.length; level++) {
    if (a.place[level] !== b.place[level]) return a.place[level] < b.place[level] ? -1 : 1
  }
  return a.play.id < b.play.id ? -1 : 1
}

function listPlays(
  lid: Maybe<number>,
  spid: Maybe<number>,
  before: FormattedPlays,
  received: FormattedPlays['received'],
): FormattedPlays {
  const listed = [...received.values()].filter((each): each is Listed => each.place !== undefined).sort(comparePlaces)
  const countScore = countScores(lid, spid)
  const ids: string[] = []
  const entities: Record<string, PlayEntity> = {}
  for (const { play } of listed) {
    const { id } = play
    const score = countScore(play)
    const entity = before.entities[id]
    const isSame = entity && before.received.get(id)?.play === play && isEqual(entity.scores, score.scores)
    ids.push(id)
    entities[id] = isSame ? entity : { ...play, ...score }
  }
  return { ids, entities, received }
}

/**
 * Folds rows of basketball or hockey into the plays to list, with the score after each. Only plays that the rows name
 * are read anew, and a play that stays the same keeps its identity, so that its row doesn't draw again.
 */
export function getFormattedPlays(
  lid: Maybe<number>,
  spid: Maybe<number>,
  held: Maybe<FormattedPlays>,
  rows: Rows,
): FormattedPlays {
  const before = held ?? NO_PLAYS
  const changes = collectChanges(before.received, rows)
  if (!changes.size) return before

  const isHockey = spid === HOCKEY
  const received = new Map(before.received)
  for (const [id, change] of changes) {
    const { play } = change
    play.id = id
    if (!isHockey) shapeBasketballPlay(play)
    const heldPlay = before.received.get(id)?.play
    if (isEqual(heldPlay, play)) change.play = heldPlay!
    if (play.act && play.period && !(isHockey && play.event_type === 'substitution')) change.place = toPlace(play)
    received.set(id, change)
  }
  return listPlays(lid, spid, before, received)
}

/**
 * Folds in the rows of a whole load. Plays that it doesn't name were withdrawn while nobody listened, unless their rows
 * came after it. An answer without any row is no reason to clear the page.
 */
export function reloadPlays(
  lid: Maybe<number>,
  spid: Maybe<number>,
  held: FormattedPlays,
  rows: readonly StatisticRow[],
): FormattedPlays {
  if (!rows.length) return held
  const named = new Set(rows.map(({ idty }) => idty))
  const newest = getMaxSequence(rows) ?? 0
  const isKept = (id: string, { play, sequences }: ReceivedPlay): boolean =>
    named.has(id) || !play.act || Object.values(sequences).some((sequence) => (sequence ?? 0) > newest)
  const received = new Map([...held.received].filter(([id, play]) => isKept(id, play)))
  const kept = received.size === held.received.size ? held : listPlays(lid, spid, held, received)
  return getFormattedPlays(lid, spid, kept, rows)
}
