import * as Updates from 'expo-updates'
import { useEffect, useState } from 'react'
import type { UpdateStatus, UpdateSync } from './types'

export type { UpdateStatus, UpdateSync } from './types'

/** A start doesn't wait longer; a download that is still running serves the next start. */
const PATIENCE = 5000

/** Looks for a newer script, whose signature the service itself checks, and restarts the app with it. */
async function syncUpdate(report: (status: UpdateStatus) => void): Promise<void> {
  let waiting = true
  const timer = setTimeout(() => {
    waiting = false
    report('UPDATE_IGNORED')
  }, PATIENCE)
  const tell = (status: UpdateStatus) => {
    if (waiting) report(status)
  }
  try {
    tell('CHECKING_FOR_UPDATE')
    const found = await Updates.checkForUpdateAsync()
    if (!found.isAvailable && !found.isRollBackToEmbedded) return tell('UP_TO_DATE')
    tell('DOWNLOADING_PACKAGE')
    await Updates.fetchUpdateAsync()
    if (!waiting) return
    tell('INSTALLING_UPDATE')
    clearTimeout(timer)
    await Updates.reloadAsync()
    tell('UPDATE_INSTALLED')
  } catch {
    tell('UNKNOWN_ERROR')
  } finally {
    clearTimeout(timer)
  }
}

const isServed = Updates.isEnabled && !__DEV__

/** Brings the app up to date once, when the calling component first shows, and follows how far that is. */
export function useUpdateSync(): UpdateSync {
  const [status, setStatus] = useState<UpdateStatus | undefined>(isServed ? undefined : 'UP_TO_DATE')
  const { downloadProgress } = Updates.useUpdates()

  useEffect(() => {
    if (isServed) void syncUpdate(setStatus)
  }, [])

  // The service tells a share instead of sizes.
  const isDownloading = status === 'DOWNLOADING_PACKAGE' && downloadProgress !== undefined
  return { status, progress: isDownloading ? { receivedBytes: downloadProgress, totalBytes: 1 } : undefined }
}
