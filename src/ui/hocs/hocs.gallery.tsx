/*
 * Draws the overlay and list helpers with sample data, so that they can be pressed and watched.
 * `render` stacks independent sections, and those that need state hold it themselves: the chosen
 * market, the tour step and the render progress. The wrapped components are built once at module
 * level, because calling a wrapper during a render would create a new component type and remount
 * it with its state lost. Open and closed state comes from the wrappers through props, and the
 * anchors merely call back.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppTourContext } from '../contexts/AppTourContext'
import { Touchable } from '../controls/Touchable'
import { Specimens } from '../gallery/Specimen'
import { Icon } from '../icons/Icon'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { withCoachMark } from './coachMark'
import { withDropdown, type DropdownAnchorProps, type DropdownListProps } from './dropdown'
import { useRenderPriority, withRenderPriority } from './renderPriority'
import { Selector, SelectorWithArrow } from './selector'
import { withGenericTooltip, withMultilineTooltip, type TooltipAnchorProps } from './tooltip'

export const title = 'Overlays'

/**
 * Twelve names, two more than the ten rows that `getHeightDefault` counts at most, so the sheet
 * stops growing and the list has to scroll.
 */
const markets = ['Money Line', 'Spread', 'Total', 'Team Total', 'First Half', 'First Quarter', 'Race to 20'].concat([
  'Alternate Spread',
  'Alternate Total',
  'Overtime',
  'Double Result',
  'Winning Margin',
])

function Selectors() {
  const [selected, setSelected] = useState('Spread')
  // Both selector styles share this object and so the same choice: picking in one changes the
  // label of the other. The third selector gets a single option, which turns scrolling off in its
  // sheet.
  const picker = {
    data: markets.map((name) => ({ name })),
    selected,
    // Compares names, since `data` is rebuilt on each render and object identity would not last.
    getSelected: ({ name }: { name: string }) => name === selected,
    onPress: ({ name }: { name: string }) => setSelected(name),
  }
  return (
    <Specimens title="Selectors">
      <Selector title="Market" {...picker} />
      <SelectorWithArrow title="Market" bold {...picker} />
      <SelectorWithArrow title="Only one" {...picker} data={picker.data.slice(0, 1)} />
    </Specimens>
  )
}

type HelpProps = Partial<TooltipAnchorProps>

/**
 * The reference and the layout callback sit on the same outer view, so the view that reports its
 * layout is also the one that can be measured. One press handler serves both ways:
 * `visibleTooltip` decides whether a press blurs or focuses.
 */
function Help({ tooltipReference, onTooltipReferred, onTooltipFocus, onTooltipBlur, visibleTooltip }: HelpProps) {
  return (
    <View ref={tooltipReference} onLayout={onTooltipReferred}>
      <Touchable testID="help" onPress={visibleTooltip ? onTooltipBlur : onTooltipFocus}>
        <Icon name="coach-question-mark" size={24} color={visibleTooltip ? 'white' : 'azureRadiance'} />
      </Touchable>
    </View>
  )
}

const GenericHelp = withGenericTooltip(Help)
const MultilineHelp = withMultilineTooltip(Help)

const MarkedRow = withCoachMark({
  step: '1/2',
  introduction: 'Welcome',
  title: 'Open a game',
  description: 'Press the row to see its odds, plays and picks.',
  width: '95%',
  height: 170,
})(({ tooltipReference, onTooltipReferred, onTooltipBlur }: HelpProps) => (
  <View ref={tooltipReference} onLayout={onTooltipReferred}>
    <Touchable style={styles.markedRow} onPress={onTooltipBlur}>
      <Text bold>Harbour Gulls at Valley Foxes</Text>
    </Touchable>
  </View>
))

function Tour() {
  // Zero means no tour, and starting it sets 1, the same number as the `mark` of the row below.
  // The section title repeats the number, so a step change can be seen even when nothing else
  // moves.
  const [stepMark, setStepMark] = useState(0)
  const tour = {
    stepMark,
    startTour: () => setStepMark(1),
    toNextStep: () => setStepMark(2),
    stopTour: () => setStepMark(0),
    pendingTour: { current: false },
    // The provider's value needs these three callbacks, but this demonstration has no requests to
    // queue, so they do nothing.
    onRequestingTour: () => {},
    onCancelingTour: () => {},
    onApplyingTour: () => {},
  }
  return (
    <AppTourContext value={tour}>
      <Specimens title={`Coach mark (tour at step ${stepMark})`}>
        <Touchable testID="startTour" onPress={tour.startTour}>
          <Text color="azureRadiance">Start the tour</Text>
        </Touchable>
        <MarkedRow mark={1} indicated isReadyToFocus />
      </Specimens>
    </AppTourContext>
  )
}

function DateButton({
  dropdownReference,
  visibleDropdown,
  onDropdownFocus,
  onDropdownBlur,
  ...others
}: DropdownAnchorProps) {
  // The cast picks out a `style` that arrives among the remaining props, and the outer view wears
  // it. The other remaining props are dropped.
  const { style } = others as { style?: object }
  return (
    <View ref={dropdownReference} style={style}>
      <Touchable testID="date" style={styles.date} onPress={visibleDropdown ? onDropdownBlur : onDropdownFocus}>
        <Icon name="icon-calendar" size={16} color="azureRadiance" />
        <Text bold>SEP 14</Text>
      </Touchable>
    </View>
  )
}

/**
 * Pressing any day just closes the list. The day is not passed on, and the button keeps its fixed
 * text.
 */
const DateDropdown = withDropdown(({ onDropdownBlur }: DropdownListProps) => (
  <View style={styles.dates}>
    {['SEP 14', 'SEP 15', 'SEP 16'].map((day) => (
      <Touchable key={day} onPress={() => void onDropdownBlur()}>
        <Text size={14}>{day}</Text>
      </Touchable>
    ))}
  </View>
))(DateButton)

const Box = withRenderPriority(
  () => <View style={[styles.box, { backgroundColor: palette.azureRadiance }]} />,
  () => <View style={[styles.box, { backgroundColor: palette.mercury }]} />,
)

function Priority() {
  // The hook starts anew whenever the array's identity changes. Without the memo each render would
  // bring a new array, which sets state while drawing, and React would stop with too many renders.
  const items = useMemo(() => Array.from({ length: 12 }), [])
  // Item 5 is ready at once. Windows of 1, 3 and 5 items wait 500 ms each; from 7 of 12 (58%) the
  // wait is 100 ms, so the row is complete after about 1800 ms.
  const { progress } = useRenderPriority(items, () => 5, 500)
  return (
    <Specimens title="Render priority">
      {progress.map((isReady, index) => (
        <Box key={index} isReadyToRender={isReady} />
      ))}
    </Specimens>
  )
}

export function render() {
  return (
    <>
      <Selectors />
      <Specimens title="Tooltips">
        <GenericHelp tooltipTitle="Edge" tooltipDescription="How far our line is from the market's best line." />
        <View style={styles.spring} />
        <MultilineHelp
          tooltipTitle="Badges"
          tooltipData={[
            { label: 'Sharp', value: 'Beat the closing line in 55% of bets.' },
            { label: 'Streak', value: 'Won five bets in a row.' },
          ]}
        />
      </Specimens>
      <Specimens title="Dropdown">
        <DateDropdown listStyle={styles.dateList} />
      </Specimens>
      <Priority />
      <Tour />
    </>
  )
}

/**
 * Declared below the components that use it, which works because they read `styles` when they
 * render, after the module has been evaluated.
 */
const styles = StyleSheet.create({
  spring: { flex: 1 },
  markedRow: { padding: fs(16), borderRadius: fs(8), backgroundColor: palette.hawkesBlue },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(8),
    padding: fs(10),
    borderRadius: fs(8),
    backgroundColor: palette.white,
  },
  dates: { padding: fs(16), gap: fs(16), borderRadius: fs(8), backgroundColor: palette.white },
  dateList: { width: fs(160), height: 'auto', marginTop: fs(8) },
  box: { width: fs(24), height: fs(24), borderRadius: fs(4) },
})
