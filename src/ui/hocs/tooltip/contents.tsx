/*
 * Defines two bubble contents and binds each to `withTooltip`, so that a caller supplies just the
 * anchor. The texts arrive as props of the wrapped component, and each content passes its layout
 * callback to its outermost view, so the size reported includes the padding.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { Icon } from '../../icons/Icon'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import { withTooltip, type TooltipAnchorProps, type TooltipContentProps } from './withTooltip'

type GenericContentProps = TooltipContentProps & {
  tooltipTitle?: string
  tooltipDescription?: string
  tooltipStyle?: StyleProp<ViewStyle>
}

/**
 * `tooltipStyle` comes after the fixed style and can override it, the width included. The
 * description wraps within that width, so its length decides the bubble's height.
 */
function GenericContent({ tooltipTitle, tooltipDescription, tooltipStyle, onTooltipLayout }: GenericContentProps) {
  return (
    <View style={[styles.generic, tooltipStyle]} onLayout={onTooltipLayout}>
      <View style={styles.titleLine}>
        <Text size={14} bolder color="white" style={styles.title}>
          {tooltipTitle}
        </Text>
        <Icon name="icon-close" size={14} color="white" />
      </View>
      <Text size={14} color="white">
        {tooltipDescription}
      </Text>
    </View>
  )
}

export type TooltipTip = { label: string; value: string }

type MultilineContentProps = TooltipContentProps & {
  tooltipTitle?: string
  tooltipData?: readonly TooltipTip[]
  tooltipStyle?: StyleProp<ViewStyle>
}

/**
 * An absent `tooltipData` becomes an empty list and leaves just the heading. This content also
 * takes `onTooltipBlur`, for the close button that it draws itself.
 */
function MultilineContent({
  tooltipTitle,
  tooltipData = [],
  tooltipStyle,
  onTooltipBlur,
  onTooltipLayout,
}: MultilineContentProps) {
  // Tips are keyed by position, so two with the same label do not clash.
  return (
    <View style={[styles.multiline, tooltipStyle]} onLayout={onTooltipLayout}>
      <View>
        <Text size={16} bolder color="white" align="center" lineHeight={28}>
          {tooltipTitle}
        </Text>
        <Touchable style={styles.close} onPress={onTooltipBlur} accessibilityLabel="close">
          <Icon name="icon-close" size={14} color="white" />
        </Touchable>
      </View>
      {tooltipData.map(({ label, value }, index) => (
        <View key={`Tip #${index}`}>
          <Text bold color="white" spacing={0.2} lineHeight={14}>
            {label}
          </Text>
          <Text color="white" spacing={-0.1} lineHeight={16}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  )
}

/** A tooltip with a title and a description. */
export const withGenericTooltip = <Props extends Partial<TooltipAnchorProps>>(Anchor: ComponentType<Props>) =>
  withTooltip(Anchor)(GenericContent)

/** A tooltip with a title and a list of tips. */
export const withMultilineTooltip = <Props extends Partial<TooltipAnchorProps>>(Anchor: ComponentType<Props>) =>
  withTooltip(Anchor)(MultilineContent)

/**
 * The multiline close button is positioned absolutely, which keeps it out of the layout: the title
 * stays centred in the full width, and the button spans the title's height to centre its icon.
 */
const styles = StyleSheet.create({
  generic: { width: fs(280), padding: fs(16) },
  titleLine: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: fs(8) },
  title: { flexShrink: 1 },
  multiline: { width: fs(300), padding: fs(16), gap: fs(14) },
  close: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
})
