import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { withGenericTooltip, type TooltipAnchorProps } from '@/ui/hocs'
import { Icon } from '@/ui/icons'
import { material, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { ICON_TOOLTIP_QUESTION } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { getTableHeader } from './tableHeaders'
import { rememberExplained, useExplainOnce } from './useExplainOnce'

type ExplainedTitleProps = Partial<TooltipAnchorProps> & {
  right: string
  isFocused: boolean
  storageKey?: string
}

const ExplainedTitle = withGenericTooltip(function ExplainedTitle({
  right,
  isFocused,
  storageKey,
  visibleTooltip,
  onTooltipFocus,
  onTooltipBlur,
  tooltipReference,
  onTooltipReferred,
}: ExplainedTitleProps) {
  useExplainOnce({ isFocused, storageKey, tooltipReference, onTooltipFocus })
  return (
    <Touchable
      ref={tooltipReference}
      onLayout={onTooltipReferred}
      hitSlop={fs(8)}
      style={styles.explained}
      onPress={visibleTooltip ? onTooltipBlur : onTooltipFocus}
    >
      <Text bold size={10} numberOfLines={1}>
        {right}
      </Text>
      <Icon name="coach-question-mark" size={14} color="azureRadiance" testID={ICON_TOOLTIP_QUESTION} />
    </Touchable>
  )
})

type TableHeaderProps = {
  /** The key of a home tab. */
  tab: string
  /** Whether that tab is shown. */
  isFocused: boolean
  /** The chosen market of the standings. */
  marketType?: { name?: string | null }
  /** The league of the rankings. */
  predominantLID?: number
}

/** The column titles of the rankings and the standings. The last one explains itself until that was closed once. */
export function TableHeader({ tab, isFocused, marketType, predominantLID }: TableHeaderProps) {
  const { left, center, right, title, description, storageKey } = getTableHeader(tab, marketType?.name, predominantLID)
  return (
    <View style={styles.row}>
      <Text bold size={10} style={styles.left}>
        {left}
      </Text>
      <Text bold size={10} align="center" style={styles.center}>
        {center}
      </Text>
      <View style={styles.right}>
        <ExplainedTitle
          right={right}
          isFocused={isFocused}
          storageKey={storageKey}
          tooltipTitle={title}
          tooltipDescription={description}
          onHandleBlur={() => rememberExplained(storageKey)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    height: fs(45),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: fs(16),
    backgroundColor: palette.white,
    ...material.shadow,
  },
  left: { width: '60%' },
  center: { width: '20%' },
  right: { width: '20%', alignItems: 'flex-end' },
  explained: { flexDirection: 'row', alignItems: 'center', gap: fs(4) },
})
