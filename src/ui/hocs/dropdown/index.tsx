/*
 * Joins an anchor and a list into one dropdown component. The anchor is drawn twice: in its normal
 * place, where it is measured, and as a copy in a modal, at the measured spot over the dimmed
 * backdrop, with the list after it. useDropdown holds the state and the operations that both
 * drawings and the list call. Apply both wrapping functions at module level, since each
 * application creates a new component type.
 */
import pick from 'lodash/pick'
import type { ComponentType, RefObject } from 'react'
import { Modal, Pressable, StyleSheet, View, type HostInstance, type StyleProp, type ViewStyle } from 'react-native'

import { opacityColor } from '../../palette'
import { toCloneProps, type CloneProps } from '../clone'
import { useDropdown, type DropdownHooks, type DropdownResult } from './useDropdown'

export { defaultGetPosition } from './useDropdown'

/**
 * Resolves to what the before and after hooks returned, or to {} when the dropdown could not open.
 */
type Operation = (...args: unknown[]) => Promise<DropdownResult>

export type DropdownAnchorProps = {
  /** To attach to the view that is measured; the copy over the dimmed screen has none. */
  dropdownReference?: RefObject<HostInstance | null>
  onDropdownFocus: Operation
  onDropdownBlur: Operation
  visibleDropdown: boolean
  /** Whether this is the one of the two drawings that the user sees. */
  activeComponentDD: boolean
}

/**
 * The list gets `close` and not `dismiss`, so a choice made while afterFocus is still pending
 * closes the dropdown all the same.
 */
export type DropdownListProps = { onDropdownBlur: Operation }

type DropdownProps = DropdownHooks &
  CloneProps & { listStyle?: StyleProp<ViewStyle>; modalStyle?: StyleProp<ViewStyle> }

type Styled = { style?: StyleProp<ViewStyle> }

/** Opens a list beneath the anchor, which stays lit while the rest of the screen is dimmed. */
export function withDropdown<ListProps extends DropdownListProps>(List: ComponentType<ListProps>) {
  return function wrap<AnchorProps extends DropdownAnchorProps>(Anchor: ComponentType<AnchorProps>) {
    type CallerProps = Omit<AnchorProps, keyof DropdownAnchorProps> & Omit<ListProps, keyof DropdownListProps>

    return function Dropdown({
      listStyle,
      modalStyle,
      cloneHiddenProps,
      cloneReplacedProps,
      onEmptyOptions,
      beforeFocus,
      afterFocus,
      beforeBlur,
      afterBlur,
      getPosition,
      ...callerProps
    }: DropdownProps & CallerProps) {
      const hooks = { onEmptyOptions, beforeFocus, afterFocus, beforeBlur, afterBlur, getPosition }
      const { anchorView, visible, opacity, rects, open, close, dismiss } = useDropdown(hooks)
      const { anchor, list } = rects

      // The copy gets these again after toCloneProps, so hidden or replaced properties cannot take
      // away its way to close.
      const operations = { onDropdownFocus: open, onDropdownBlur: dismiss, visibleDropdown: visible }
      // The anchor and the list both receive all of callerProps, so a name that both use reaches
      // both.
      const anchorProps = { ...callerProps, ...operations } as unknown as AnchorProps
      // This replaces the caller's style on the copy, of which only minWidth and maxWidth are
      // kept.
      const copyStyle = [
        pick(StyleSheet.flatten((callerProps as Styled).style), ['minWidth', 'maxWidth']),
        { width: anchor.width, height: anchor.height, marginTop: anchor.y, marginLeft: anchor.x },
      ]
      // The list follows the copy in the column, so list.y is a gap and not a window position:
      // under an anchor at y 100 and 40 high, the default 0 puts the list at 140.
      const listPlace = { marginTop: list.y, marginLeft: list.x, width: list.width, height: list.height }

      return (
        <>
          <Anchor {...anchorProps} dropdownReference={anchorView} activeComponentDD={!visible} />
          <Modal transparent statusBarTranslucent visible={visible}>
            <View style={[modalStyle, styles.backdrop, { opacity }]}>
              {/* Beside the list and not around it, so that taps inside the list never close it. */}
              <Pressable style={StyleSheet.absoluteFill} onPress={dismiss} accessibilityLabel="close" />
              <Anchor
                {...toCloneProps(anchorProps, { cloneHiddenProps, cloneReplacedProps })}
                {...operations}
                activeComponentDD={visible}
                style={copyStyle}
              />
              <View style={[listPlace, listStyle]}>
                <List {...(callerProps as unknown as ListProps)} onDropdownBlur={close} />
              </View>
            </View>
          </Modal>
        </>
      )
    }
  }
}

/**
 * Applied after modalStyle, so a caller cannot change the backdrop's colour or extent.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: opacityColor('black', 0.5) },
})
