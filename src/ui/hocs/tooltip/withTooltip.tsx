/*
 * Builds a tooltip component out of an anchor component and a content component. The anchor is
 * drawn in its usual place and, once useTooltip has a placement, a second time inside a modal at
 * the measured position, above the dimmed backdrop. The content is mounted in that modal at zero
 * opacity, reports its size through onTooltipLayout, and the whole overlay becomes visible when
 * the bubble's position is known. Anchor, copy and content share the same open and close
 * functions, and the caller's props reach all three.
 */
import type { ComponentType, RefObject } from 'react'
import {
  Modal,
  Pressable,
  StyleSheet,
  View,
  type DimensionValue,
  type HostInstance,
  type LayoutChangeEvent,
} from 'react-native'

import { opacityColor as toOpacityColor, palette, type ColorName } from '../../palette'
import { fs } from '../../responsiveSize'
import { toCloneProps, type CloneProps } from '../clone'
import { ARROW_HEIGHT, ARROW_WIDTH, type Alignment } from './placement'
import { useTooltip, type TooltipHandlers } from './useTooltip'

/**
 * The functions that open and close the tooltip. Both closing ones end in the same state and
 * differ only in which of the caller's handlers they run.
 */
type Operations = {
  onTooltipFocus: () => void
  onTooltipBlur: () => void
  onTooltipBlurTwo: () => void
}

/**
 * What the tooltip adds to an anchor's own props. An anchor that takes part in measuring has to
 * use both optional ones: without the reference there is nothing to measure, and without the
 * layout call a focus request stays pending.
 */
export type TooltipAnchorProps = Operations & {
  /** To attach to the view that is measured. The lit copy has neither this nor `onTooltipReferred`. */
  tooltipReference?: RefObject<HostInstance | null>
  /** To call when that view has been laid out. */
  onTooltipReferred?: () => void
  /**
   * True while a placement exists, with the same value for the anchor in place and for its lit
   * copy. It turns true slightly before the overlay can be seen, as the bubble is still to be
   * worked out.
   */
  visibleTooltip: boolean
  /**
   * Tells the two drawings of the anchor apart. While closed, the one in place has true; while
   * open, the one in place has false and the lit copy has true.
   */
  activeComponentTT: boolean
}

/**
 * The content gets the same operations as the anchor, so a button inside the bubble can close the
 * tooltip.
 */
export type TooltipContentProps = Operations & {
  /** To pass to the content's root view: without its size the tooltip never shows. */
  onTooltipLayout: (event: LayoutChangeEvent) => void
}

/**
 * Settings of the tooltip itself. Tooltip takes them out of its props by name; one added here must
 * be taken out there too, or it travels on to the anchor and the content with the caller's props.
 */
export type TooltipProps = TooltipHandlers &
  Alignment &
  CloneProps & {
    /** The dimmed backdrop. */
    opacityColor?: ColorName
    /**
     * Colours both the bubble and the arrow, so that the two look like one shape.
     */
    backgroundColor?: ColorName
  }

/** Explains its anchor: dims the screen, keeps the anchor lit and opens a bubble beside it. */
export function withTooltip<AnchorProps extends Partial<TooltipAnchorProps>>(Anchor: ComponentType<AnchorProps>) {
  // The second step takes the content, so one wrapped anchor can be combined with several
  // contents. Call it outside of rendering: each call makes a new component type, and React would
  // remount the tooltip and lose its state.
  return function wrap<ContentProps extends TooltipContentProps>(Content: ComponentType<ContentProps>) {
    // The caller gives the props of both components at once, without those the tooltip supplies. A
    // name that occurs in both is given once and reaches both with the same value.
    type CallerProps = Omit<AnchorProps, keyof TooltipAnchorProps> & Omit<ContentProps, keyof TooltipContentProps>

    return function Tooltip({
      cloneHiddenProps,
      cloneReplacedProps,
      opacityColor = 'black',
      backgroundColor = 'azureRadiance',
      onHandleFocus,
      onHandleBlur,
      onHandleBlurTwo,
      manualAlignmentX,
      manualAlignmentY,
      ...callerProps
    }: TooltipProps & CallerProps) {
      const tooltip = useTooltip({ onHandleFocus, onHandleBlur, onHandleBlurTwo, manualAlignmentX, manualAlignmentY })
      const { placement, bubble, onTooltipFocus, onTooltipBlur, onTooltipBlurTwo } = tooltip
      // Opening depends on the placement alone, not on the bubble: the content must be mounted
      // inside the modal before it can report the size the bubble is worked out from.
      const visible = placement !== null
      const operations = { onTooltipFocus, onTooltipBlur, onTooltipBlurTwo }
      // The operations come after the caller's props and so win over any of the same name. The
      // reference and the layout callback are left out because these props also feed the lit copy,
      // and a copy attached to the same ref would take the place of the view to be measured. The
      // cast is there because TypeScript cannot prove that the rest of a generic props object, put
      // together again, is AnchorProps.
      const anchorProps = { ...callerProps, ...operations, visibleTooltip: visible } as unknown as AnchorProps

      return (
        <>
          <Anchor
            {...anchorProps}
            tooltipReference={tooltip.anchorView}
            onTooltipReferred={tooltip.onTooltipReferred}
            activeComponentTT={!visible}
          />
          <Modal transparent statusBarTranslucent visible={visible}>
            {placement && (
              <View style={[StyleSheet.absoluteFill, { opacity: bubble ? 1 : 0 }]}>
                <Pressable
                  style={[StyleSheet.absoluteFill, { backgroundColor: toOpacityColor(opacityColor, 0.75) }]}
                  onPress={tooltip.onPressOutside}
                  accessibilityLabel="close"
                />
                <View style={[styles.placed, toBox(placement.position)]}>
                  <Anchor
                    {...toCloneProps(anchorProps, { cloneHiddenProps, cloneReplacedProps })}
                    {...operations}
                    visibleTooltip={visible}
                    activeComponentTT={visible}
                  />
                </View>
                <Pressable
                  style={[
                    styles.placed,
                    styles.bubble,
                    {
                      left: (bubble?.x ?? 0) as DimensionValue,
                      top: bubble?.y ?? 0,
                      backgroundColor: palette[backgroundColor],
                    },
                  ]}
                  onPress={tooltip.onPressOutside}
                  accessible={false}
                >
                  <Content
                    {...(callerProps as unknown as ContentProps)}
                    {...operations}
                    onTooltipLayout={tooltip.onTooltipLayout}
                  />
                </Pressable>
                <View
                  style={[
                    styles.placed,
                    styles.arrow,
                    {
                      left: placement.arrow.x,
                      top: placement.arrow.y,
                      borderBottomColor: palette[backgroundColor],
                      transform: [{ rotate: placement.arrow.rotate }],
                    },
                  ]}
                />
              </View>
            )}
          </Modal>
        </>
      )
    }
  }
}

/**
 * Turns a measured rectangle into absolute style values: x 16, y 200, width 80, height 32 gives
 * left 16, top 200 and the same size. The fixed width and height make the copy cover exactly the
 * area of the anchor, whatever its own layout would choose.
 */
const toBox = ({ x, y, width, height }: { x: number; y: number; width: number; height: number }) => ({
  left: x,
  top: y,
  width,
  height,
})

/**
 * The arrow is a triangle made of borders: with no width or height of its own, the coloured bottom
 * border narrows to a point between two transparent side borders. Unrotated it points up, twice
 * ARROW_WIDTH wide at its base and ARROW_HEIGHT high, and the placement's rotation turns it
 * towards the anchor. It lets touches through, so a tap on it reaches what lies beneath.
 */
const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  bubble: { borderRadius: fs(12), overflow: 'hidden' },
  arrow: {
    pointerEvents: 'none',
    width: 0,
    height: 0,
    borderLeftWidth: ARROW_WIDTH,
    borderRightWidth: ARROW_WIDTH,
    borderBottomWidth: ARROW_HEIGHT,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
})
