import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native'

import { isIOS } from '@/platform/build'

/** Keeps its content above the keyboard where the system doesn't. */
export const KeyboardHandler = isIOS
  ? (props: KeyboardAvoidingViewProps) => <KeyboardAvoidingView behavior="position" {...props} />
  : ({ children }: KeyboardAvoidingViewProps) => children
