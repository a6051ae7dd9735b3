import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import { openLink } from '@/services/externalLinks'

import { Text } from '../text'

type LinkProps = { url: string; style?: StyleProp<TextStyle>; children?: ReactNode }

/** A text, also inside running text, that opens an outside address. */
export function Link({ url, style, children }: LinkProps) {
  return (
    <Text role="link" style={style} onPress={() => void openLink(url).catch(() => {})}>
      {children}
    </Text>
  )
}
