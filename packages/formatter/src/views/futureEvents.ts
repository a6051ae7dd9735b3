/*
 * Turns events and their lines into the rows of a futures table. The three line lists are first
 * indexed by nested ids, then `toParticipant` looks up the best, opening and current line of each
 * participant and `toCell` words them. Participants are filtered by whether a listed book has the
 * best price and sorted by it; events left without participants drop out, and the rest are sorted
 * by title.
 */
import { groupByPath } from '../core/collections'
import { compareTexts } from '../core/compareTexts'
import { NFL } from '../core/constants/leagueIds'
import { formatPitcherName } from '../core/gameState/baseball'
import { getLineText } from '../core/odds'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments, text } from '../core/schema'
import type { LineRecord, Maybe, ParticipantRecord, ParticipantSource } from '../wire'

export interface FutureLineCell {
  label: string
  raw: LineRecord | undefined
}

export interface FutureParticipantRow {
  name: string
  imageurl: Maybe<string>
  partid: Maybe<number>
  /**
   * The name is missing when there is no best line or when its account is not among the
   * sportsbooks; the filter below goes by it.
   */
  bestLine: FutureLineCell & { sportsbookName: Maybe<string> }
  openerLine: FutureLineCell
  /** By sportsbook account. */
  currentLines: Record<string, FutureLineCell>
}

export interface FutureEventRow {
  eid: number
  title: Maybe<string>
  participants: FutureParticipantRow[]
}

export interface FutureEvent {
  eid: number
  des?: Maybe<string>
  lid?: Maybe<number>
  participants?: Maybe<readonly ParticipantRecord[]>
}

export interface FutureEventsArguments {
  lines?: {
    currentLines: readonly LineRecord[]
    openingLines: readonly LineRecord[]
    bestLines: readonly LineRecord[]
  }
  events: readonly FutureEvent[]
  sportsbooks: readonly { paid?: Maybe<number>; nam?: Maybe<string> }[]
  marketType: { nam: string; format: string; mtid: number }
  oddsFormatType: string
  /** Keeps participants that none of the sportsbooks prices. */
  showEmptyLines?: boolean
}

/**
 * Without an `imageurl`, the `hsurl` is used for NFL events alone.
 */
function getPicture({ imageurl, hsurl }: ParticipantSource, lid: Maybe<number>): Maybe<string> {
  return imageurl || (lid === NFL ? hsurl : undefined)
}

/** Labels that are no number, such as "-" or a fraction, keep their order behind the priced ones. */
function readPrice({ bestLine }: FutureParticipantRow): number {
  // Number accepts a leading plus, so "+400" is 400 and "-120" is -120: sorting upwards puts the
  // favourite first. A label such as "5/2" is NaN and gets the largest number; two of those differ
  // by 0, and the stable sort leaves them in order.
  const price = Number(bestLine.label)
  return Number.isNaN(price) ? Number.MAX_VALUE : price
}

/** The futures of one market type: who may win, best price first. */
export const getFutureEvents = validateArguments(
  recordArguments({
    lines: record({
      currentLines: list().required(),
      openingLines: list().required(),
      bestLines: list().required(),
    }),
    events: list().required(),
    sportsbooks: list().required(),
    marketType: record({
      nam: text().required(),
      format: text().required(),
      mtid: number().required(),
    }).required(),
    oddsFormatType: text().required(),
  }),
)(({
  lines,
  events,
  sportsbooks,
  marketType,
  oddsFormatType,
  showEmptyLines = false,
}: FutureEventsArguments): FutureEventRow[] => {
  // The lookups in `toParticipant` must follow the order of these paths. Current lines go by
  // account before participant, and just the best lines are told apart by market type.
  const currentLines = groupByPath(lines?.currentLines, ['eid', 'paid', 'partid'], true)
  const openingLines = groupByPath(lines?.openingLines, ['eid', 'partid'], true)
  const bestLines = groupByPath(lines?.bestLines, ['eid', 'partid', 'mtid'], true)

  const toCell = (line: LineRecord | undefined): FutureLineCell => ({
    label: getLineText({ line, oddsFormat: oddsFormatType, marketFormat: marketType.format }).label,
    raw: line,
  })

  const toParticipant = ({ eid, lid }: FutureEvent, participant: ParticipantRecord): FutureParticipantRow => {
    const partid = String(participant.partid)
    const source = participant.source ?? {}
    // The optional steps let an event or participant without lines pass as undefined, which
    // `toCell` accepts.
    const best = bestLines[eid]?.[partid]?.[marketType.mtid]
    // Teams have a `nam`; a player without one is named from the name parts, such as "A. Vale".
    // `currentLines` gets a cell for each sportsbook, with or without a line, so the columns match
    // in all rows.
    return {
      name: source.nam || formatPitcherName(source),
      imageurl: getPicture(source, lid),
      partid: participant.partid,
      bestLine: {
        ...toCell(best),
        sportsbookName: best && sportsbooks.find(({ paid }) => paid === best.paid)?.nam,
      },
      openerLine: toCell(openingLines[eid]?.[partid]),
      currentLines: Object.fromEntries(
        sportsbooks.map(({ paid }) => [paid, toCell(currentLines[eid]?.[String(paid)]?.[partid])]),
      ),
    }
  }

  // The inner sort works on the new array made by `map` and `filter`, so the participants passed
  // in keep their order. The outer filter must come after the inner one, which may have emptied an
  // event.
  return events
    .map((event) => ({
      eid: event.eid,
      title: event.des,
      participants: (event.participants ?? [])
        .map((participant) => toParticipant(event, participant))
        .filter(({ bestLine }) => showEmptyLines || bestLine.sportsbookName)
        .sort((a, b) => readPrice(a) - readPrice(b)),
    }))
    .filter(({ participants }) => participants.length > 0)
    .sort((a, b) => compareTexts(a.title, b.title))
})
