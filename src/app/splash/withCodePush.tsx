import type { ComponentType } from 'react'
import { useUpdateSync, type UpdateStatus } from '@/platform/updates'

export interface UpdateProps {
  codePushStatus?: UpdateStatus
  /** Share of the newer script that has arrived, in percent. */
  codePushProgress?: number
}

/** Looks for a newer script of the app when the component first shows, and tells it how far that is. */
export function withCodePush<Props extends UpdateProps>(Component: ComponentType<Props>) {
  return function UpdateWrapper(props: Omit<Props, keyof UpdateProps>) {
    const { status, progress } = useUpdateSync()
    const percentage = progress && (progress.receivedBytes / progress.totalBytes) * 100
    return <Component {...(props as Props)} codePushStatus={status} codePushProgress={percentage} />
  }
}
