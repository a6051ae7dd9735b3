import { sendQueryFailure } from '@/services/queryFailure'

/** What a failure report tells: the arguments, the function's name and the query's. */
type Report = readonly [queryArguments: unknown, functionName: string, queryName: string]

/** For reads that never reject: a failure is reported, and the neutral value is the answer. */
export async function orNeutral<Result>(
  neutral: Result,
  [queryArguments, functionName, queryName]: Report,
  work: () => Promise<Result>,
): Promise<Result> {
  try {
    return await work()
  } catch (error) {
    sendQueryFailure(queryArguments, error, functionName, queryName)
    return neutral
  }
}
