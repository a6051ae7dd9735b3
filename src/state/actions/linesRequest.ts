import type { ConsensusRecord, LineRecord, Maybe } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { services } from '@/services/clients'
import { ODDS_V2 } from '@/services/serviceNames'

export interface LinesAnswer {
  consensus?: Maybe<ConsensusRecord[]>
  bestLines?: Maybe<LineRecord[]>
  liveLines?: Maybe<LineRecord[]>
  currentLines?: Maybe<LineRecord[]>
}

const LISTS = ['consensus', 'bestLines', 'liveLines', 'currentLines'] as const

const FAILURE = 'Lines query failed or responded with errors'

/** Asks for the lines of all chunks of events at once and joins the answers; one failed chunk fails them all. */
export async function requestLinesOfChunks(
  chunks: readonly (readonly number[])[],
  template: string,
  variables: object,
  cancelToken?: CancelToken,
): Promise<LinesAnswer> {
  const requests = chunks.map((eid) =>
    services.oddsv2.graphiqlGet<LinesAnswer>(ODDS_V2, template, { ...variables, eid }, { cancelToken }),
  )
  const joined: Record<string, unknown[]> = {}
  for (const outcome of await Promise.allSettled(requests)) {
    if (outcome.status === 'rejected' || (outcome.value.data as { error?: unknown })?.error) throw new Error(FAILURE)
    const data = outcome.value.data?.data
    for (const name of LISTS) joined[name] = (joined[name] ?? []).concat(data?.[name] ?? [])
  }
  return joined as LinesAnswer
}
