/*
 * Shows samples of the kit's components in five groups, which render stacks in one fragment.
 * Sample images and a few constant lists feed them, so most samples need no data from the app's
 * store. Logos and Players are fixed, while Fields, Tabs and States hold local state, so that
 * presses and typing change what is drawn. Each group keeps its state to itself, and a change in
 * one doesn't draw the others again.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { BASEBALL, TENNIS } from '@/rules'

import { Touchable } from '../controls/Touchable'
import { sampleImages } from '../gallery/sampleImages'
import { Specimen, Specimens } from '../gallery/Specimen'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { AnimatedView } from './AnimatedView'
import { BaseballDiamondIcon } from './BaseballDiamondIcon'
import { ErrorBoundary, Fallback } from './ErrorBoundary'
import { FlatListSlider } from './FlatListSlider'
import { GetABookBanner } from './GetABookBanner'
import { MatchupTable } from './MatchupTable'
import { ModalContent } from './ModalContent'
import { NewParticipantLogo } from './NewParticipantLogo'
import { NoEventsImage } from './NoEventsImage'
import { PaginationTabs } from './PaginationTabs'
import { ParticipantLogo } from './ParticipantLogo'
import { ParticipantsLabel } from './ParticipantsLabel'
import { PlayerHeadshot } from './PlayerHeadshot'
import { SearchSetting } from './SearchSetting'
import { SportsbookImage } from './SportsbookImage'
import { SportsbookSelector } from './SportsbookSelector'
import { TextInputMessage } from './TextInputMessage'
import { TitleWithParticipants } from './TitleWithParticipants'

export const title = 'Kit'

/**
 * The same few pictures serve all groups. Samples without an image are deliberate cases too: they
 * show what a component draws when no logo is given.
 */
const { jets, bills, player, book, otherBook } = sampleImages
/**
 * The index becomes the id, so the books are { sbid: 0, name: 'Book 0' } and { sbid: 1, name:
 * 'Book 1' }. An id of 0 is a real one here, and code that tests it for truth would miss the first
 * book.
 */
const BOOKS = [book, otherBook].map((image, sbid) => ({ sbid, image, name: `Book ${sbid}` }))
/**
 * The labels double as keys in the tabs sample, so they must stay unique.
 */
const TABS = ['Spread', 'Money', 'Total', 'Period 1', 'Period 2'].map((label) => ({ label }))
/**
 * Spread into the diamond for the loaded case. The sample after it sets second base alone, which
 * tells the bases apart.
 */
const ALL_BASES = { onFirstBase: true, onSecondBase: true, onThirdBase: true }

/**
 * Goes through the forms a participant can take: a picture, a name without a picture for either
 * side, and a pair given as a list of members. The wide specimen sets both headings with two sides
 * under each other. In "Projections" the first team has no image and a score of 0, which must
 * still be drawn, while the second has an image and 27. "Passing" sets isPlayer, so its entries
 * carry name where the teams carry participant.
 */
function Logos() {
  return (
    <Specimens title="Participants">
      <Specimen label="logo">
        <ParticipantLogo image={jets} />
      </Specimen>
      <Specimen label="away badge">
        <ParticipantLogo participant="New York Jets" />
      </Specimen>
      <Specimen label="home badge">
        <ParticipantLogo participant="New York Jets" isHome />
      </Specimen>
      <Specimen label="pair">
        <ParticipantLogo participant={[{ name: 'Red Fox' }, { name: 'Blue Jay' }]} />
      </Specimen>
      <Specimen label="new, badge">
        <NewParticipantLogo participant="Los Angeles" isHome />
      </Specimen>
      <Specimen label="new, logo">
        <NewParticipantLogo image={bills} />
      </Specimen>
      <Specimen label="sportsbook">
        <SportsbookImage uri={book} style={{ width: fs(60), height: fs(24) }} />
      </Specimen>
      <Specimen label="bases loaded">
        <BaseballDiamondIcon {...ALL_BASES} diamondStyle={{ width: fs(40), height: fs(30) }} />
      </Specimen>
      <Specimen label="second base">
        <BaseballDiamondIcon onSecondBase diamondStyle={{ width: fs(40), height: fs(30) }} />
      </Specimen>
      <Specimen wide>
        <View style={{ width: '100%', gap: fs(20) }}>
          <ParticipantsLabel
            title="Ats records"
            left={{ name: 'Jets', image: jets, abbreviated: 'nyj' }}
            right={{ name: 'Bills', image: bills, abbreviated: 'buf', isHome: true }}
          />
          <TitleWithParticipants
            title="Projections"
            useBadge
            projectionScoreByPartid={{ 1: 0, 2: 27 }}
            participants={[
              { partid: 1, participant: 'New York Jets', abbreviatedName: 'nyj' },
              { partid: 2, participant: 'Buffalo Bills', abbreviatedName: 'buf', image: bills, isHome: true },
            ]}
          />
          <TitleWithParticipants
            title="Passing"
            isPlayer
            participants={[
              { name: 'A. Rivers', image: player },
              { name: 'J. Stone', isHome: true },
            ]}
          />
        </View>
      </Specimen>
    </Specimens>
  )
}

/**
 * Tries the headshot with all details, then with a very long name in a box of fs(145), then with a
 * short name at the same picture size and the full width. The last two differ in name and room, so
 * an overflow shows up by comparison.
 */
function Players() {
  return (
    <Specimens title="Player headshot">
      <Specimen wide>
        <View style={{ width: '100%', gap: fs(12) }}>
          <PlayerHeadshot image={player} name="Aaron Rivers" jersey="12.0" position="QB" relativeTime="2 hours ago" />
          <View style={{ width: fs(145) }}>
            <PlayerHeadshot imageSize={30} name="Maximilian Featherstonehaugh-Cholmondeley" position="WR" />
          </View>
          <PlayerHeadshot imageSize={30} name="Jo Stone" position="WR" />
        </View>
      </Specimen>
    </Specimens>
  )
}

/**
 * Each control here is driven from outside: the state below goes in as a value and comes back
 * through a callback.
 */
function Fields() {
  // Starts empty, so the error message stands there from the first draw and goes away at the third
  // character.
  const [name, setName] = useState('')
  const [isOpen, setIsOpen] = useState(false)
  // Holds the whole book and not just its id, because the selector needs the image for its button
  // and the sbid to mark the row.
  const [selected, setSelected] = useState(BOOKS[0])
  // Holds a league or a team: the nested choices write to the same state. Choosing "Lakers"
  // therefore takes the mark from "NBA", even though it is the parent.
  const [league, setLeague] = useState('NBA')
  // Builds one entry for the search list. The text is key, name and value at once, so two choices
  // with the same text would both be selected. It runs again at each draw, which keeps isSelected
  // in step with the state.
  const toChoice = (choice: string) => ({
    key: choice,
    name: choice,
    isSelected: choice === league,
    onPress: () => setLeague(choice),
  })
  // The book passed to onPress goes straight into state, and getSelected then compares ids, so an
  // equal book from another array would be marked as well. The modal opens from the touchable
  // above it and closes only through onClose, which has to set isOpen back to false.
  return (
    <Specimens title="Fields and pickers">
      <Specimen wide label="shorter than three letters is wrong">
        <TextInputMessage
          testID="name"
          value={name}
          onChangeText={setName}
          placeholder="User name"
          showError={name.length < 3}
          errorMessage="At least three letters, please."
          style={{ width: '100%' }}
        />
      </Specimen>
      <Specimen wide label="sportsbook selector">
        <SportsbookSelector
          title="SELECT A SPORTSBOOK"
          data={BOOKS}
          selected={selected.image}
          getSelected={({ sbid }) => sbid === selected.sbid}
          onPress={setSelected}
        />
      </Specimen>
      <Specimen wide>
        <View style={{ width: '100%' }}>
          <SearchSetting
            itemList={[{ ...toChoice('NBA'), children: [toChoice('Lakers'), toChoice('Celtics')] }, toChoice('NHL')]}
          />
        </View>
      </Specimen>
      <Specimen wide label="modal content">
        <Touchable onPress={() => setIsOpen(true)}>
          <Text bold color="azureRadiance">
            Open
          </Text>
        </Touchable>
        <ModalContent title="Modal content" isOpen={isOpen} onClose={() => setIsOpen(false)}>
          <Text size={14} align="center" style={{ margin: fs(20) }}>
            Anything
          </Text>
        </ModalContent>
      </Specimen>
    </Specimens>
  )
}

/**
 * Groups the tabs with the slider and the banner. Only the tabs use the state.
 */
function Tabs() {
  // Starts at "Period 1", the fourth of five, so the first draw already shows a tab that isn't at
  // the beginning.
  const [index, setIndex] = useState(3)
  // The tabs' onPress is called with a tab and its place and returns the handler for the press;
  // setting the index directly in the outer function would change state while drawing. The slider
  // gets three slides that differ only in their picture.
  return (
    <Specimens title="Tabs, slider, banner">
      <Specimen wide dark>
        <PaginationTabs
          data={TABS}
          index={index}
          keyExtractor={({ label }) => label}
          onPress={(_tab, place) => () => setIndex(place)}
        />
      </Specimen>
      <Specimen wide>
        <FlatListSlider
          indicator
          data={[jets, bills, player].map((image) => ({
            image,
            description: 'A guide',
            link: 'https://tavrix.example',
          }))}
        />
      </Specimen>
      <Specimen wide label="banner, on iOS alone">
        <GetABookBanner />
      </Specimen>
    </Specimens>
  )
}

/**
 * Throws while it is drawn, not in a press handler, because React's error boundaries catch only
 * errors from rendering and the lifecycle.
 */
const Broken = () => {
  throw new Error('A screen that fails')
}

/**
 * Collects what users see around the content itself: tables with and without rows, pictures for no
 * events, an entrance animation and a failure.
 */
function States() {
  // Nothing sets this back to false. Once the failure is triggered, a reset of the boundary draws
  // Broken again, and it throws again.
  const [isBroken, setIsBroken] = useState(false)
  // The first table has a flex value for each of its three headers, and each row has three cells
  // to match. The second is given no rows and shows emptyText. In the last specimen the Fallback
  // is at first an ordinary child of the boundary, and its reset button is what causes the real
  // error.
  return (
    <Specimens title="States">
      <Specimen wide>
        <View style={{ width: '100%' }}>
          <MatchupTable
            headers={['Team', 'Spread', 'Total']}
            flexValues={[2, 1, 1]}
            rows={[
              ['New York Jets', '+3½', 'o45½'],
              ['Buffalo Bills', '-3½', 'u45½'],
            ]}
          />
          <MatchupTable headers={['Team', 'Spread']} flexValues={[2, 1]} emptyText="No results yet" />
        </View>
      </Specimen>
      <Specimen wide>
        <NoEventsImage spid={BASEBALL} />
      </Specimen>
      <Specimen wide>
        <NoEventsImage spid={TENNIS} />
      </Specimen>
      <Specimen wide label="fades in">
        <AnimatedView>
          <Text size={16}>Touchdown</Text>
        </AnimatedView>
      </Specimen>
      <Specimen wide>
        <View style={{ height: fs(160), width: '100%' }}>
          <ErrorBoundary>{isBroken ? <Broken /> : <Fallback resetError={() => setIsBroken(true)} />}</ErrorBoundary>
        </View>
      </Specimen>
    </Specimens>
  )
}

/**
 * A plain function and not a component: it uses no hooks itself, and the five groups inside the
 * fragment keep their own.
 */
export function render() {
  return (
    <>
      <Logos />
      <Players />
      <Fields />
      <Tabs />
      <States />
    </>
  )
}
