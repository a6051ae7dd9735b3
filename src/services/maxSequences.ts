import type { Maybe } from 'corvane-data-formatter/wire'

export const MAX_SEQUENCES_TYPE = {
  EVENTS: 'events',
  SCORES: 'scores',
  CONSENSUS: 'consensus',
  STATISTICS: 'statisticsV2',
  CURRENT_LINES: 'currentLines',
} as const

/** The service's field for each update name. */
export const MAX_SEQUENCES_QUERY = {
  events: 'eventsMaxSequence',
  scores: 'scoresMaxSequence',
  consensus: 'consensusMaxSequence',
  statisticsV2: 'statisticsByGroupsMaxSequence',
  currentLines: 'linesMaxSequence',
} as const

export type MaxSequencesResponse = {
  [Field in (typeof MAX_SEQUENCES_QUERY)[keyof typeof MAX_SEQUENCES_QUERY]]?: Maybe<number>
}

/**
 * The highest sequence held of each update name; the live service sends what came after it. Null or absent: the name is
 * wanted but no number is known, and the socket doesn't join.
 */
export type MaxSequences = Record<string, { maxSequence?: Maybe<number> }>

/** For the statistics of a game: before its first there is no number, and the socket wouldn't join. */
export const FROM_FIRST_STATISTIC: MaxSequences = { statisticsV2: { maxSequence: 0 } }

export function formatMaxSequencesQuery(response?: Maybe<MaxSequencesResponse>): MaxSequences {
  const maxSequences: MaxSequences = {}
  for (const name of Object.values(MAX_SEQUENCES_TYPE)) {
    const maxSequence = response?.[MAX_SEQUENCES_QUERY[name]]
    if (maxSequence) maxSequences[name] = { maxSequence }
  }
  return maxSequences
}

export function getMaxSequence(rows?: Maybe<readonly { sequence?: Maybe<number> }[]>): number | undefined {
  let highest: number | undefined
  for (const { sequence } of rows ?? []) {
    if (sequence != null && (highest === undefined || sequence > highest)) highest = sequence
  }
  return highest
}

/** Every name of both records, with the first record's number where it has one; 0 is a number. */
export function chooseMaxSequence(first: MaxSequences, second: MaxSequences): MaxSequences {
  const chosen: MaxSequences = {}
  for (const name of [...Object.keys(first), ...Object.keys(second)]) {
    chosen[name] = { maxSequence: first[name]?.maxSequence ?? second[name]?.maxSequence ?? null }
  }
  return chosen
}
