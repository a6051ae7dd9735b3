/*
 * Lays out specimens of the shared controls so that they can be looked at and tried by hand.
 * Controls that need a value from their caller sit in small components that hold it in local
 * state: the switches, the pages and the modals. The others are drawn directly in render with
 * fixed props. The loading button is the exception to local state, as it goes through the Redux
 * store.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { SET_GLOBAL_LOADING } from '@/state/actionTypes/settingsActionTypes'

import { Specimen, Specimens } from '../gallery/Specimen'
import { palette } from '../palette'
import { fs, wp } from '../responsiveSize'
import { Text } from '../text'
import { ButtonList } from './ButtonList'
import { Headshot } from './Headshot'
import { LeagueIcon } from './LeagueIcon'
import { LineBox } from './LineBox'
import { Link } from './Link'
import { List } from './List'
import { Loading } from './Loading'
import { LoadingContent } from './LoadingContent'
import { Paginator } from './Paginator'
import { ProgressBar } from './ProgressBar'
import { RegionModal } from './RegionModal'
import { Report } from './Report'
import { Switch } from './Switch'
import { Touchable } from './Touchable'

export const title = 'Controls'

/**
 * The ids are what the side state holds; the labels are just shown.
 */
const SIDES = [
  { id: 'away', label: 'NY Jets' },
  { id: 'both', label: 'Both' },
  { id: 'home', label: 'Buffalo' },
]

/**
 * Both switches read and set the same side, so a press on the small one moves the big one too,
 * which makes their sizes easy to compare in the same state.
 */
function Switches() {
  const [side, setSide] = useState('away')
  // Must equal one of the names in the button data, or no button starts as selected.
  const [filter, setFilter] = useState('ALL')
  // Built anew on each render, so isSelected compares with the current filter.
  const toButton = (name: string) => ({ name, isSelected: name === filter, onPress: () => setFilter(name) })
  return (
    <Specimens title="Switch and ButtonList">
      <Specimen wide>
        <Switch
          style={styles.switch}
          data={SIDES}
          isSelected={({ id }) => id === side}
          onPress={({ id }) =>
            () =>
              setSide(id)
            }
        />
      </Specimen>
      <Specimen wide>
        <Switch
          isBig
          style={styles.switch}
          data={SIDES}
          isSelected={({ id }) => id === side}
          onPress={({ id }) =>
            () =>
              setSide(id)
            }
        />
      </Specimen>
      <Specimen wide>
        <ButtonList bold buttonStyle={styles.buttons} data={['ALL', 'SCORING'].map(toButton)} />
      </Specimen>
    </Specimens>
  )
}

const PAGES = ['One', 'Two', 'Three', 'Four']
/**
 * Serves as the Paginator's itemWidth, the list's width and the page's width. The three must
 * agree: the Paginator puts page 2 at 2 * PAGE_WIDTH, while native paging stops at multiples of
 * the list's own width.
 */
const PAGE_WIDTH = wp(100) - fs(56)

function Pages() {
  // Counts from 0, so the list opens at "Two" and the title says page 2. The title follows each
  // accepted swipe, because the Paginator reports the new index here.
  const [index, setIndex] = useState(1)
  return (
    <Specimens title={`Paginator, page ${index + 1}`}>
      <Paginator
        data={PAGES}
        index={index}
        setIndex={setIndex}
        itemWidth={PAGE_WIDTH}
        style={styles.pages}
        renderItem={({ item }) => (
          <View style={styles.page}>
            <Text bold size={20}>
              {item}
            </Text>
          </View>
        )}
      />
    </Specimens>
  )
}

/**
 * Fifteen names, enough to make the list scroll. They are wrapped as objects because RegionModal
 * reads a name from each region.
 */
const REGIONS = [
  'Arizona',
  'Colorado',
  'Illinois',
  'Indiana',
  'Iowa',
  'Louisiana',
  'Michigan',
  'New Jersey',
  'New York',
]
  .concat('Ohio', 'Pennsylvania', 'Tennessee', 'Virginia', 'West Virginia', 'World')
  .map((name) => ({ name }))

function Modals() {
  const dispatch = useDispatch()
  const [isOpen, setOpen] = useState(false)
  // Has to match a name in REGIONS for a row to be checked. "New Jersey" is at index 7, so the
  // list opens 7 row heights down rather than at the top.
  const [region, setRegion] = useState('New Jersey')
  // A log of presses: "o" for the outer row, "i" for the box inside it. One press on the box
  // should add a single "i"; an "o" beside it would mean that the row took the press as well.
  const [presses, setPresses] = useState('')
  // Turns the global loading flag on and, 1.5 seconds later, off again, so the state can be seen
  // without a real request.
  const load = () => {
    dispatch({ type: SET_GLOBAL_LOADING, payload: true })
    setTimeout(() => dispatch({ type: SET_GLOBAL_LOADING, payload: false }), 1500)
  }
  // RegionModal gets the state's setters through its callbacks: a choice calls onClose first and
  // then setRegion, both in the same press, so the panel closes as the button above takes the new
  // name.
  return (
    <Loading>
      <Specimens title="Over the screen">
        <LineBox text={region} bold color="blueRibbon" onPress={() => setOpen(true)} />
        <LineBox text="Loading" bold color="blueRibbon" onPress={load} />
        <RegionModal
          showModal={isOpen}
          onClose={() => setOpen(false)}
          regions={REGIONS}
          region={region}
          setRegion={({ name }) => setRegion(name)}
        />
      </Specimens>
      <Specimens title="A press inside a press">
        <Touchable testID="outer" style={styles.outer} onPress={() => setPresses((held) => `${held}o`)}>
          <Text>Row {presses}</Text>
          <LineBox text="-110" color="blueRibbon" onPress={() => setPresses((held) => `${held}i`)} />
        </Touchable>
      </Specimens>
    </Loading>
  )
}

/**
 * Each name is at once the icon's name, the specimen's label and its React key, so none may appear
 * twice.
 */
const LEAGUES = ['Today', 'Football', 'Basketball', 'Baseball', 'Hockey', 'Soccer', 'Tennis', 'Fighting', 'Others']

/**
 * The progress bar's caption is white, hence the dark specimen around it. At 60 its fill takes 200
 * ms to arrive. The numbered list mixes plain text with an element, which carries a key because it
 * stands in an array.
 */
export function render() {
  return (
    <>
      <Switches />
      <Modals />
      <Specimens title="LineBox, Report">
        <Specimen label="line">
          <LineBox text="-110" bold color="blueRibbon" onPress={() => {}} />
        </Specimen>
        <Specimen label="compressed">
          <LineBox compressed text="+2500" color="blueRibbon" onPress={() => {}} />
        </Specimen>
        <Specimen label="no press">
          <LineBox compressed text="-" />
        </Specimen>
        <Specimen label="Report">
          <Report />
        </Specimen>
      </Specimens>
      <Specimens title="Headshot">
        <Specimen label="none">
          <Headshot />
        </Specimen>
        <Specimen label="highlight">
          <Headshot highlight />
        </Specimen>
        <Specimen label="size 35">
          <Headshot highlight size={35} />
        </Specimen>
      </Specimens>
      <Specimens title="ProgressBar, LoadingContent">
        <Specimen wide dark label="60 %">
          <ProgressBar showPercentage showLabel percentage={60} label="Downloading update" />
        </Specimen>
        <Specimen wide>
          <LoadingContent />
        </Specimen>
      </Specimens>
      <Pages />
      <Specimens title="LeagueIcon">
        {LEAGUES.map((name) => (
          <Specimen key={name} label={name}>
            <View style={styles.icons}>
              <LeagueIcon name={name} size={24} />
              <LeagueIcon isSelected name={name} size={24} />
            </View>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="List and Link">
        <List
          size={14}
          listStyle={styles.wide}
          items={['A bulleted item', 'Another, long enough to need a second line on a phone of this width']}
        />
        <List
          size={14}
          listStyle={styles.wide}
          type="number"
          items={[
            'A numbered item',
            <Text key="link" size={14}>
              One with a <Link url="https://example.com">link</Link> inside
            </Text>,
          ]}
        />
      </Specimens>
    </>
  )
}

/**
 * The pages style sets flexGrow to 0 because a scroll view grows by default and would take more
 * height than its pages need.
 */
const styles = StyleSheet.create({
  switch: { width: '100%' },
  wide: { width: '100%' },
  buttons: { width: '100%', height: fs(36), flexDirection: 'row' },
  icons: { flexDirection: 'row', gap: fs(4) },
  outer: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: fs(12),
    borderRadius: fs(12),
    backgroundColor: palette.alabaster,
  },
  pages: { width: PAGE_WIDTH, flexGrow: 0, borderRadius: fs(12), backgroundColor: palette.aliceBlue },
  page: { width: PAGE_WIDTH, height: fs(90), alignItems: 'center', justifyContent: 'center' },
})
