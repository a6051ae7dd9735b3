/*
 * Shows five kinds of table with fixed sample data, for viewing them side by side. The samples mix
 * full entries with sparse ones: a missing logo, a price without a line behind it, a table without
 * data. Grid alone keeps state, so that a changing price and a press can be tried out; the other
 * tables get constant props.
 */
import { useState } from 'react'

import { Touchable } from '../controls/Touchable'
import { sampleImages } from '../gallery/sampleImages'
import { Specimens } from '../gallery/Specimen'
import { Text } from '../text'
import { LineMovement } from './LineMovement'
import { MarketOddsGrid } from './marketOddsGrid'
import { PlayerGameLog } from './playerGameLog'
import { RecentResults } from './recentResults'
import { StatisticsTable } from './StatisticsTable'

export const title = 'Tables'

const { jets, bills, book, otherBook } = sampleImages
/**
 * One option has a short name and the other has none, so both cases appear in the grid.
 */
const OPTIONS = [
  { id: 1, name: 'New York Jets', shortName: 'Jets' },
  { id: 2, name: 'Buffalo Bills' },
]

/**
 * One number serves as label, lineid and ap: -110 gives the label "-110" and -110 for both fields.
 * String adds no plus sign, which is why the +102 further down is written out as text.
 */
const toPrice = (price: number) => ({ label: String(price), raw: { lineid: price, ap: price } })

/**
 * A component of its own, because it needs hooks; its state changes render the grid again and not
 * the other samples.
 */
function Grid() {
  // Feeds the first best line and the first book's first price, so one press moves both from -110
  // to -111.
  const [price, setPrice] = useState(-110)
  // Undefined until a line is pressed. The text tests it with ??, so undefined and null both read
  // as "none".
  const [pressed, setPressed] = useState<number | null>()
  // The second book's "-" has a label but no raw line, unlike the prices around it. The handler
  // picks ap out of the pressed line, which is the number toPrice put there.
  return (
    <>
      <MarketOddsGrid
        style={{ width: '100%' }}
        bettingOptions={OPTIONS}
        bestLines={[
          { label: String(price), sportsbookName: 'Northbet' },
          { label: '+102', sportsbookName: 'Oddly' },
        ]}
        currentLines={[
          { paid: 1, sportsbookImage: book, lines: [toPrice(price), toPrice(-105)] },
          { paid: 2, sportsbookImage: otherBook, lines: [toPrice(-112), { label: '-' }] },
          { paid: 3, sportsbookImage: book, lines: [toPrice(-115), toPrice(-101)] },
        ]}
        onPressLine={({ ap }) => setPressed(ap)}
      />
      <Touchable onPress={() => setPrice(price - 1)}>
        <Text bold color="azureRadiance">{`Change a price. Pressed: ${pressed ?? 'none'}`}</Text>
      </Touchable>
    </>
  )
}

/**
 * Date and line are the same for each game. The two NYJ games therefore share the key "NYJ-09/14",
 * which exercises the numbering of equal keys. The line has no handler.
 */
const toGame = (name: string, logo: string, stat: number, result: string) => ({
  opponentSeparator: '@',
  opponent: { name, logo },
  date: { monthAndDate: '09/14', timeAndTimezone: '1:00 PM EST' },
  stat,
  result,
  line: { label: 'o245½ -110' },
})

/**
 * The upcoming game spreads toGame and then sets stat to null, in that order, so its statistic
 * stays blank instead of showing 0. The second NYJ game has an empty logo, to show a name standing
 * alone. In the statistics the percentages come once as numbers, 43 and 57, and once as strings,
 * "50%". The last RecentResults gets no data and shows its text for an empty list.
 */
export function render() {
  return (
    <>
      <Specimens title="Odds grid">
        <Grid />
      </Specimens>
      <Specimens title="Player game log">
        <PlayerGameLog
          headerComponent={<Text bold>EVENT</Text>}
          sections={{
            upcomingGame: {
              header: { title: 'UPCOMING GAME', button: { label: 'ANALYZE' } },
              data: [{ ...toGame('BUF', bills, 0, ''), stat: null, sportsbook: { logo: book } }],
            },
            historicalResults: {
              header: { title: 'HISTORICAL RESULTS' },
              data: [
                toGame('NYJ', jets, 261, 'over'),
                toGame('NYJ', '', 198, 'under'),
                toGame('BUF', bills, 245, 'pushResult'),
              ],
            },
          }}
        />
      </Specimens>
      <Specimens title="Line movement">
        <LineMovement
          style={{ width: '100%' }}
          header={{
            title: ['Opener', 'Jets', 'Golden State Warriors'],
            columns: ['09/08 9:00 AM', '+3 -110', '-3 -110'],
            subTitle: ['Time', 'Jets', 'Golden State Warriors'],
          }}
          data={[
            ['09/09 10:12 AM', '+3½ -110', '-3½ -110'],
            ['09/09 11:40 AM', '+4 -112', '-4 -108'],
            ['09/10 8:05 AM', '+3½ -105', '-3½ -115'],
          ]}
        />
      </Specimens>
      <Specimens title="Statistics">
        <StatisticsTable
          style={{ width: '100%' }}
          data={[
            {
              title: 'Points',
              leftValue: 21.4,
              rightValue: 28.9,
              percentage: { left: 43, right: 57 },
              rightIsHome: true,
            },
            {
              title: 'ATS record',
              leftValue: '7-10',
              rightValue: '9-8',
              percentage: { left: '50%', right: '50%' },
              isLeftUnderDog: true,
              rightIsHome: true,
              subData: [
                { title: 'Away / Home', leftValue: '3-5', rightValue: '6-2', percentage: { left: 30, right: 70 } },
              ],
            },
          ]}
        />
      </Specimens>
      <Specimens title="Recent results">
        <RecentResults
          data={[
            {
              opponentSeparator: '@',
              opponentName: 'Buffalo',
              date: '09/14/25',
              score: { type: 'win', label: '24-21' },
              ats: { type: 'loss', label: '+3' },
              overUnder: { type: 'over', label: '45½' },
            },
          ]}
        />
        <RecentResults />
      </Specimens>
    </>
  )
}
