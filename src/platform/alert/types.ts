export interface AlertButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export interface AlertOptions {
  /** Whether a touch outside closes it without a choice (the phones' own default: no on iOS, yes on Android). */
  cancelable?: boolean
}

/** Buttons show in the order given; without any there is one "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => void
