/** How far the look for a newer script of the app has come. */
export type UpdateStatus =
  | 'UP_TO_DATE'
  | 'UNKNOWN_ERROR'
  | 'UPDATE_IGNORED'
  | 'AWAITING_USER_ACTION'
  | 'UPDATE_INSTALLED'
  | 'SYNC_IN_PROGRESS'
  | 'INSTALLING_UPDATE'
  | 'DOWNLOADING_PACKAGE'
  | 'CHECKING_FOR_UPDATE'

export interface UpdateSync {
  status?: UpdateStatus
  /** Of the download, while it runs. */
  progress?: { receivedBytes: number; totalBytes: number }
}
