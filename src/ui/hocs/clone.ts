import omit from 'lodash/omit'

export type CloneProps = {
  /** Names of the caller's properties that the anchor's copy over the dimmed screen does not get. */
  cloneHiddenProps?: readonly string[]
  /** Properties that the copy gets in place of the caller's, or besides them. */
  cloneReplacedProps?: object
}

export function toCloneProps<Props extends object>(props: Props, { cloneHiddenProps, cloneReplacedProps }: CloneProps) {
  return { ...omit(props, cloneHiddenProps ?? []), ...cloneReplacedProps } as Props
}
