/*
 * Shows the cards, marks and small widgets of the design system with made-up data, exported as a
 * title and a render function. Three components fill one group or more of samples, and `render`
 * stacks them. State lives inside each component: Cards counts presses and holds the star, while
 * Widgets holds one flag that several samples share. The samples include edge cases, such as
 * missing images, a missing price and the loading state.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { COMPLETE, DELAYED, IN_PROGRESS } from '@/rules'

import { sampleImages } from '../gallery/sampleImages'
import { Specimen, Specimens } from '../gallery/Specimen'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { BadgeCarousel } from './BadgeCarousel'
import { BetNowBox } from './BetNowBox'
import { BetResult, Date, Line, LineButton, SyncAvailable } from './bets'
import { BettingOptionLogo } from './BettingOptionLogo'
import { ChartLegend } from './ChartLegend'
import { CollapsableArrow } from './collapsableArrow'
import { EmptyContent } from './EmptyContent'
import { EventStatusLabel } from './EventStatusLabel'
import { GamePropsCard } from './GamePropsCard'
import { MarketCard } from './MarketCard'
import { PercentageChart } from './percentageChart'
import { PlayerPropsCard } from './PlayerPropsCard'
import { Rating } from './Rating'
import { Versus } from './Versus'
import { WagerNow } from './WagerNow'

export const title = 'Cards'

const { jets, player, book, otherBook } = sampleImages
/**
 * Two notations of one price: -110 wins 100 on a stake of 110, and 1 + 100 / 110 is about 1.91.
 * Change them together, or the sample contradicts itself between odds formats.
 */
const LINE = { pri: 1.91, ap: -110, adj: -3.5, format: 'handicap' }
/**
 * Each word is a logo type and also a React key in Marks, so none may appear twice.
 */
const KINDS = 'yes no odd even over under home away draw win loss pushResult'.split(' ')

/**
 * Players and teams are built alike; an empty `image`, as Bills and Nobody have, makes an option
 * without a picture.
 */
const toImage = (type: string, image: string, name: string) => ({
  type,
  image,
  name,
  isHome: false,
  fallbackImage: null,
})

/**
 * The name serves as the short name as well. A null `label` with a null `sportsbookImage` makes an
 * option that has no price.
 */
const toOption = (name: string, image: string, label: string | null, sportsbookImage: string | null) => ({
  bettingOptionName: name,
  bettingOptionShortName: name,
  bettingOptionLine: { label },
  bettingOptionImage: toImage('team', image, name),
  sportsbookImage,
  sportsbookName: null,
  sportsbookAffiliate: null,
  isFavoriteOption: false,
})

function Cards() {
  const [isFavorite, setIsFavorite] = useState(false)
  // The market and game cards add one per press, while BetNowBox replaces the count with the
  // `lineid` it hands back. The text below the cards thus shows both that a handler ran and what
  // it received.
  const [opened, setOpened] = useState(0)
  // Bills has no image, so one card shows a side with a picture and a side without.
  const participants = [
    { title: 'Jets', subtitle: '7-10', image: jets },
    { title: 'Bills', subtitle: '13-4' },
  ]
  // GamePropsCard, PlayerPropsCard and WagerNow each appear twice, once well filled and once with
  // few props or none, so that their defaults and placeholders can be compared. The payout fits
  // the sample price: $100 at -110 wins 100 × 100 / 110, or $90.91.
  return (
    <Specimens title="Cards">
      <View style={{ width: '100%', gap: fs(12) }}>
        <MarketCard
          marketTitle="Aaron Rivers passing yards"
          marketImage={toImage('player', player, 'Aaron Rivers')}
          booksCounter={12}
          bettingOptions={[
            toOption('Jets', jets, '+3½ -110', book),
            toOption('Bills', '', '-3½ -108', otherBook),
            toOption('Nobody', '', null, null),
          ]}
          onPress={() => setOpened(opened + 1)}
        />
        <GamePropsCard
          date="Sun 09/14"
          time="1:00 PM"
          marketCounter={42}
          isFavorite={isFavorite}
          participants={participants}
          onFavorite={() => setIsFavorite(!isFavorite)}
          onPressCard={() => setOpened(opened + 1)}
        />
        <Text align="center" testID="opened">{`Opened ${opened} times`}</Text>
        <GamePropsCard loading isFavorite />
        <PlayerPropsCard title="Aaron Rivers" subtitle="12 Quarterback" image={player} props={12} isHighestPriority />
        <PlayerPropsCard title="Maximilian Featherstonehaugh" subtitle="80 Wide Receiver" />
        <WagerNow wager="$100" toWin="$90.91" link="https://tavrix.example" sportsbookImage={otherBook} />
        <WagerNow />
        <BetNowBox image={book} value="-110" lineid={7} onPress={({ lineid }) => setOpened(Number(lineid))}>
          <Text bold>BUF</Text>
        </BetNowBox>
        <BadgeCarousel
          title="Season"
          data={['Yards', 'Touchdowns', 'Rating', 'Attempts', 'Sacks'].map((label, value) => ({ label, value }))}
          tooltipProps={{ tooltipTitle: 'Season', tooltipData: [{ label: 'Yards', value: 'Passed, not run.' }] }}
        />
      </View>
    </Specimens>
  )
}

/**
 * The kinds in the loop need nothing but their type. The last three are written out because they
 * take further props: a name, an image or the injury flag. Size comes as text in the loop and as a
 * number after it, so both forms are shown.
 */
function Marks() {
  return (
    <Specimens title="Betting option logos">
      {KINDS.map((type) => (
        <Specimen key={type} label={type}>
          <BettingOptionLogo type={type} size="24" />
        </Specimen>
      ))}
      <Specimen label="team">
        <BettingOptionLogo type="team" size={24} name="New York Jets" isHome />
      </Specimen>
      <Specimen label="player">
        <BettingOptionLogo type="player" size={40} image={player} />
      </Specimen>
      <Specimen label="major injury">
        <BettingOptionLogo type="player" size={40} isMajorInjury />
      </Specimen>
    </Specimens>
  )
}

function Widgets() {
  // Shared by the arrow, both gauges and the first line button. One press turns the arrow and
  // moves the gauges from 72 to 20 and from 40 to 100; the next press moves them back.
  const [isCollapsed, setIsCollapsed] = useState(false)
  const toggle = () => setIsCollapsed(!isCollapsed)
  // The first has a short name, which Versus prefers; the second falls back to its name, so the
  // line shows Jets and Bills.
  const teams = [{ name: 'New York Jets', shortName: 'Jets' }, { name: 'Bills' }]
  // Ids 12 and 7 bring out both marks of SyncAvailable. Two statuses by three numbers ask for six
  // bet badges, where 3 has no entry in BetResult and falls back to a push. The first line button
  // has a book and a handler; the second has neither, so its price is black and it takes no press.
  // `Date` is the component from ./bets, which hides the global one in this module.
  return (
    <Specimens title="Widgets">
      <Specimen wide label="versus, line, date">
        <Versus spid={4} bettingOptions={teams} size={14} />
        <Line line={LINE} size={14} />
        <Date date={1757869200000} size={14} />
      </Specimen>
      <Specimen wide label="3.74 of 5">
        <Rating value={3.74} />
      </Specimen>
      <Specimen wide label="gauges">
        <View style={{ flexDirection: 'row', gap: fs(20) }}>
          <PercentageChart value={isCollapsed ? 20 : 72} size={140} />
          <PercentageChart value={isCollapsed ? 100 : 40} size={140} showArrow={false} barColor="#0078F0" />
        </View>
      </Specimen>
      <Specimen label="press me">
        <CollapsableArrow collapsed={isCollapsed} onPress={toggle} size={32} />
      </Specimen>
      <Specimen label="synchronized">
        <SyncAvailable book={{ sbid: 12 }} />
      </Specimen>
      <Specimen label="synchronizable">
        <SyncAvailable book={{ sbid: 7 }} />
      </Specimen>
      <Specimen wide label="bet results">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: fs(8) }}>
          {[IN_PROGRESS, COMPLETE].flatMap((es) =>
            [1, 2, 3].map((betID) => <BetResult key={`${es}${betID}`} es={es} betID={betID} />),
          )}
        </View>
      </Specimen>
      <Specimen wide label="line buttons">
        <View style={{ flexDirection: 'row', gap: fs(12) }}>
          <LineButton line={LINE} book={{ image: book }} onPress={toggle} />
          <LineButton line={LINE} />
        </View>
      </Specimen>
      <Specimen wide label="event status">
        <View style={{ gap: fs(6) }}>
          {[IN_PROGRESS, COMPLETE, DELAYED].map((es) => (
            <EventStatusLabel key={es} es={es} />
          ))}
        </View>
      </Specimen>
      <Specimen wide label="legend">
        <ChartLegend
          data={[
            { label: { text: 'Current Line' }, symbol: { style: { backgroundColor: '#0078F0' } } },
            { label: { text: 'Under' }, symbol: { style: { backgroundColor: '#6A6A6A', size: 8 } } },
            { label: { text: 'Push' } },
          ]}
        />
      </Specimen>
      <Specimen wide>
        <EmptyContent title="GAME LOG" subtitle="NOT AVAILABLE FOR THIS PLAYER" />
      </Specimen>
    </Specimens>
  )
}

/**
 * The order here is the order on the page; the three share no state, so they can be moved freely.
 */
export function render() {
  return (
    <>
      <Cards />
      <Marks />
      <Widgets />
    </>
  )
}
