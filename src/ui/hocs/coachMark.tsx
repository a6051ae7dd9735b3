import { useContext, useEffect, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppTourContext } from '../contexts/AppTourContext'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../icons/Icon'
import { palette } from '../palette'
import { fs, hp, wp } from '../responsiveSize'
import { Text } from '../text'
import { withTooltip, type TooltipAnchorProps, type TooltipContentProps, type TooltipProps } from './tooltip'
import { withProps } from './withProps'

export type CoachMarkConfig = {
  /** Such as "1/2". */
  step: string
  title: string
  description: string
  introduction?: string
  button?: string
  /** In design points, or a percentage of the window. */
  width: number | string
  height: number | string
}

type CoachMarkProps = {
  /** The tour step that this component belongs to. */
  mark: number
  /** Whether this one of several is marked. */
  indicated: boolean
  isReadyToFocus: boolean
  /** The card's button. */
  onPressTooltip?: () => void
}

type TriggerProps = CoachMarkProps & { stepMark: number }

function useMarkTrigger({ mark, stepMark, indicated, isReadyToFocus }: TriggerProps, onTooltipFocus?: () => void) {
  useEffect(() => {
    if (indicated && mark === stepMark && isReadyToFocus) onTooltipFocus?.()
    // A change of `indicated` alone never opens the card: the rows of a list take turns at being the first.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [mark, stepMark, isReadyToFocus])
}

function toCard({ step, title, description, introduction, button, width, height }: CoachMarkConfig) {
  const size = {
    width: typeof width === 'string' ? wp(width) : fs(width),
    height: typeof height === 'string' ? hp(height) : fs(height),
  }
  return function CoachMarkCard({
    onPressTooltip,
    onTooltipBlurTwo,
    onTooltipLayout,
  }: TooltipContentProps & Pick<CoachMarkProps, 'onPressTooltip'>) {
    return (
      <View style={[styles.card, size]} onLayout={onTooltipLayout}>
        <Touchable style={styles.close} onPress={onTooltipBlurTwo} accessibilityLabel="close">
          <Icon name="icon-close" size={14} color="white" />
        </Touchable>
        <View style={styles.message}>
          <View>
            {introduction && <Text color="white">{introduction}</Text>}
            <Text size={20} bold color="white">
              {title}
            </Text>
          </View>
          <Text size={14} color="white">
            {description}
          </Text>
        </View>
        {button && onPressTooltip && (
          <Touchable style={styles.button} onPress={onPressTooltip}>
            <Text size={16} bold color="dodgerBlue">
              {button}
            </Text>
          </Touchable>
        )}
        <Text size={14} color="anakiwa" align="center">
          {step}
        </Text>
      </View>
    )
  }
}

/** Using the marked component moves the tour on; closing its card in any other way ends the tour. */
function withTourContext<Props extends { stepMark: number } & TooltipProps>(Component: ComponentType<Props>) {
  return function TourReader(props: Omit<Props, 'stepMark' | 'onHandleBlur' | 'onHandleBlurTwo'>) {
    const { stepMark, toNextStep, stopTour } = useContext(AppTourContext)
    return (
      <Component
        {...(props as unknown as Props)}
        stepMark={stepMark}
        onHandleBlur={toNextStep}
        onHandleBlurTwo={stopTour}
      />
    )
  }
}

/** Marks a component as a step of the app's tour. */
export function withCoachMark(config: CoachMarkConfig) {
  const Card = toCard(config)

  return function wrap<Props extends Partial<TooltipAnchorProps>>(Component: ComponentType<Props>) {
    type MarkedProps = TriggerProps & TooltipProps & Omit<Props, keyof TooltipAnchorProps>

    function MarkedAnchor(props: TriggerProps & Partial<TooltipAnchorProps>) {
      // The lit copy is drawn when the card is open already, and asks in vain.
      useMarkTrigger(props, props.onTooltipFocus)
      return <Component {...(props as unknown as Props)} />
    }
    const Marked = withTooltip(MarkedAnchor)(Card) as unknown as ComponentType<MarkedProps>
    const Aligned = withProps(() => ({ manualAlignmentX: '2.5%' }))(Marked)
    return withTourContext(Aligned as ComponentType<MarkedProps>) as unknown as ComponentType<
      CoachMarkProps & Omit<Props, keyof TooltipAnchorProps | keyof CoachMarkProps | 'stepMark'>
    >
  }
}

const styles = StyleSheet.create({
  card: { paddingVertical: fs(12), paddingHorizontal: fs(16) },
  close: { alignSelf: 'flex-end' },
  message: { flex: 1, justifyContent: 'space-between', marginBottom: fs(8) },
  button: {
    alignSelf: 'center',
    width: fs(200),
    height: fs(35),
    marginBottom: fs(8),
    borderRadius: fs(17.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
})
