declare module 'react-native-web' {
  import type { ReactElement } from 'react'

  /** Makes a node of the page that takes the phone toolkit's styles. */
  export function unstable_createElement(tag: string, props: Record<string, unknown>): ReactElement
}
