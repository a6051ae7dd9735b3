import { noteFailure, type CancelToken } from '@/platform/http'
import { readAnswered } from '@/services/eventData/client'

/** As `readAnswered`, for loads that answer a failure with what is held: whoever tries again learns of it by the token. */
export function readOwnList<Row>(
  answer: Parameters<typeof readAnswered>[0],
  root: string,
  cancelToken?: CancelToken,
): Row[] {
  try {
    return readAnswered<Row[]>(answer, root) ?? []
  } catch (error) {
    noteFailure(cancelToken)
    throw error
  }
}
