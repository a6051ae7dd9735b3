import { isCancel, isQuiet, type CancelToken } from '@/platform/http'
import { sendQueryFailure } from '@/services/queryFailure'
import type { Dispatch, SliceAction } from '../slices/createReducer'

interface Load {
  start: SliceAction
  /** Also follows a cancelled load: the slice waits for an end to each start. */
  failure: SliceAction
  /** What a failure report tells: the arguments, the function's name and the query's. */
  report: readonly [queryArguments: unknown, functionName: string, queryName: string]
}

async function attempt<Result>(
  dispatch: Dispatch,
  { start, failure, report }: Load,
  cancelToken: CancelToken,
  work: () => Promise<Result>,
  whenFailed: (error: unknown) => Result,
): Promise<Result> {
  const isHeard = !isQuiet(cancelToken)
  if (isHeard) dispatch(start)
  try {
    return await work()
  } catch (error) {
    if (isHeard) dispatch(failure)
    const [queryArguments, functionName, queryName] = report
    sendQueryFailure(queryArguments, error, functionName, queryName)
    return whenFailed(error)
  }
}

/** Runs a load that never rejects. `work` dispatches its own success, of which alone the slice hears in a quiet load. */
export const runLoad = <Result>(
  dispatch: Dispatch,
  load: Load,
  cancelToken: CancelToken,
  neutral: Result,
  work: () => Promise<Result>,
): Promise<Result> => attempt(dispatch, load, cancelToken, work, () => neutral)

/** As `runLoad`, but later stages have to know of a failure: only a cancelled load resolves to the neutral value. */
export const runStage = <Result>(
  dispatch: Dispatch,
  load: Load,
  cancelToken: CancelToken,
  neutral: Result,
  work: () => Promise<Result>,
): Promise<Result> =>
  attempt(dispatch, load, cancelToken, work, (error) => {
    if (isCancel(error)) return neutral
    throw new Error(String(error))
  })
