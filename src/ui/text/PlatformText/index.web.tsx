import { createContext, useContext } from 'react'
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'
import { toShrinking } from './shrinkToFit'

const InsideText = createContext(false)

/** What a text can have without being more than a text. */
const PLAIN = new Set([
  'children',
  'style',
  'testID',
  'numberOfLines',
  'accessibilityLabel',
  'aria-hidden',
  'allowFontScaling',
  'adjustsFontSizeToFit',
])

const isPlain = (props: TextProps) => {
  for (const name in props) if (!PLAIN.has(name) && props[name as keyof TextProps] !== undefined) return false
  return true
}

/**
 * The toolkit's text listens for touches and measures itself. Lists draw hundreds of texts while they scroll, and nearly
 * all of them only stand there.
 */
export function PlatformText(props: TextProps) {
  const isInside = useContext(InsideText)
  if (!isPlain(props)) return <Text {...props} />

  const { children, style, testID, numberOfLines, accessibilityLabel } = props
  const element = createElement(isInside ? 'span' : 'div', {
    ref: props.adjustsFontSizeToFit && numberOfLines ? toShrinking(children) : undefined,
    children,
    testID,
    'aria-label': accessibilityLabel,
    'aria-hidden': props['aria-hidden'],
    dir: isInside ? undefined : 'auto',
    style: [
      isInside ? styles.inside : styles.text,
      numberOfLines === 1 && styles.oneLine,
      numberOfLines !== undefined && numberOfLines > 1 && [styles.lines, { WebkitLineClamp: numberOfLines }],
      style,
    ],
  })
  const isNested = isInside || typeof children === 'string' || typeof children === 'number'
  return isNested ? element : <InsideText value>{element}</InsideText>
}

const base = {
  margin: 0,
  padding: 0,
  borderWidth: 0,
  boxSizing: 'border-box',
  position: 'relative',
  textDecorationLine: 'none',
  display: 'inline',
}

const styles = StyleSheet.create({
  text: { ...base, whiteSpace: 'pre-wrap', wordWrap: 'break-word' } as unknown as TextStyle,
  // Without a place of its own, which costs the browser a layer for each.
  inside: { ...base, position: 'static', whiteSpace: 'inherit' } as unknown as TextStyle,
  oneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  } as unknown as TextStyle,
  lines: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'clip',
    WebkitBoxOrient: 'vertical',
  } as unknown as TextStyle,
})
