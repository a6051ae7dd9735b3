import type { HostInstance } from 'react-native'

/** The place of a view in the window, in points. */
export type MeasuredRect = { x: number; y: number; width: number; height: number }

export const NO_RECT: MeasuredRect = { x: 0, y: 0, width: 0, height: 0 }

/** The platform never answers for a view that has gone. */
const PATIENCE = 500

export function measureInWindow(view: HostInstance | null): Promise<MeasuredRect | null> {
  return new Promise((resolve) => {
    if (!view) return resolve(null)
    const timer = setTimeout(() => resolve(null), PATIENCE)
    view.measureInWindow((x, y, width, height) => {
      clearTimeout(timer)
      resolve({ x, y, width, height })
    })
  })
}
