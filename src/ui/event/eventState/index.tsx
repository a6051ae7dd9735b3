import type { ReactNode } from 'react'
import { View } from 'react-native'

import { buildEventStateLabel, EVENT_SCREEN, type EventTitle } from '@/rules'
import { BaseballDiamondIcon } from '@/ui/kit/BaseballDiamondIcon'
import { palette } from '@/ui/palette'
import { EVENT_STATE } from '@/ui/testIds'
import { Text } from '@/ui/text'

import { getStyles } from './styles'

export { getStyles }

/** The title of an event card, `title` or `summaryTitle` of its row: where the game stands, or when it starts. */
export function EventStateTitle({ title }: { title: EventTitle }) {
  if (typeof title === 'string') return title ? <FutureEventState>{title}</FutureEventState> : null
  const label = buildEventStateLabel(title)
  if (!label) return null

  const styles = getStyles(title.currentScreen)
  const parts = label.parts.map((part) =>
    part.style === 'diamond' ? (
      <BaseballDiamondIcon
        key={part.style}
        diamondStyle={styles.diamond}
        onFirstBase={Boolean(part.onFirstBase)}
        onSecondBase={Boolean(part.onSecondBase)}
        onThirdBase={Boolean(part.onThirdBase)}
        baseColor={palette.jungleGreen}
        baseColorEmpty={palette.mercury}
      />
    ) : (
      <Text key={part.style} bold={part.bold} style={styles[part.style]}>
        {part.text}
      </Text>
    ),
  )
  return label.isLiveLabel ? <TaggedRow>{parts}</TaggedRow> : <>{parts}</>
}

/** The title of a futures page. */
export function FutureEventState({ children }: { children?: ReactNode }) {
  return (
    <TaggedRow>
      <Text bold style={getStyles(EVENT_SCREEN).time}>
        {children}
      </Text>
    </TaggedRow>
  )
}

function TaggedRow({ children }: { children: ReactNode }) {
  return (
    <View style={getStyles().container} testID={EVENT_STATE} accessibilityLabel={EVENT_STATE}>
      {children}
    </View>
  )
}
