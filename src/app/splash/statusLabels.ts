import type { UpdateStatus } from '@/platform/updates'

export const STATUS_LABELS: Record<UpdateStatus, string> = {
  UP_TO_DATE: 'Loading...',
  UNKNOWN_ERROR: 'Loading...!',
  UPDATE_IGNORED: 'Loading...!!',
  AWAITING_USER_ACTION: 'Loading...!!!',
  UPDATE_INSTALLED: 'Update installed!',
  SYNC_IN_PROGRESS: 'Update in progress...',
  INSTALLING_UPDATE: 'Installing updates...',
  DOWNLOADING_PACKAGE: 'Downloading package...',
  CHECKING_FOR_UPDATE: 'Checking for updates...',
}

const SETTLED: readonly UpdateStatus[] = ['UP_TO_DATE', 'UNKNOWN_ERROR', 'UPDATE_IGNORED', 'AWAITING_USER_ACTION']

/** Whether the look for an update is over and this script goes on running. */
export const isSettled = (status: UpdateStatus | undefined): status is UpdateStatus =>
  status !== undefined && SETTLED.includes(status)
