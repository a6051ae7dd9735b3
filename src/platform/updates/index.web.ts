import type { UpdateSync } from './types'

export type { UpdateStatus, UpdateSync } from './types'

const upToDate: UpdateSync = { status: 'UP_TO_DATE' }

/** A browser loads the newest script by itself. */
export function useUpdateSync(): UpdateSync {
  return upToDate
}
