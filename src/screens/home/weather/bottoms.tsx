// The lowest part of a forecast card: what the weather means for either side of the play.
import type { EventWeather } from 'corvane-data-formatter'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { getImpactColor } from '@/rules'
import { FieldWind } from '@/ui/event/FieldWind'
import { Domed } from '@/ui/images'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'
import { GreyBar } from '../leagueTabKit/eventCardParts'

/**
 * The id decides the colour, the label is what is read.
 */
type Impact = { id: string; label: string }
/**
 * One shape for both kinds of sport: baseball fills it with batting and pitching, football with
 * offense and takeaways. The title also becomes part of the column's test id, so titles within a
 * card have to differ.
 */
type PositionImpactProps = { title: string; topLabel: string; top: Impact; bottomLabel: string; bottom: Impact }

const Title = ({ children }: { children: string }) => (
  <Text bold align="center">
    {children}
  </Text>
)

/**
 * The text itself is put in capitals, not just its style, so a test that reads the value of a
 * "Low" impact finds "LOW".
 */
const Value = ({ impact, testID }: { impact: Impact; testID: string }) => (
  <Text bold lineHeight={25} color={getImpactColor(impact.id, true)} testID={testID}>
    {impact.label.toUpperCase()}
  </Text>
)

/**
 * Stacks the two pairs of label and value under the title. Top and bottom have test ids of their
 * own, but these repeat in each column of a card: a test has to look within the column's id to get
 * the right one.
 */
function PositionImpact({ title, topLabel, top, bottomLabel, bottom }: PositionImpactProps) {
  return (
    <PlainView testID={testIds.concatIds(testIds.COLUMN, title)} style={styles.column}>
      <Title>{title}</Title>
      <PlainView style={styles.impacts}>
        <Text bold color="tundora" testID={testIds.IMPACT_TOP_LABEL}>
          {topLabel}
        </Text>
        <Value impact={top} testID={testIds.IMPACT_TOP_VALUE} />
        <Text bold color="tundora" testID={testIds.IMPACT_BOTTOM_LABEL}>
          {bottomLabel}
        </Text>
        <Value impact={bottom} testID={testIds.IMPACT_BOTTOM_VALUE} />
      </PlainView>
    </PlainView>
  )
}

type ColumnsProps = { left: ReactNode; middle: ReactNode; right: ReactNode }

/**
 * The equal widths come from the `column` style that the contents bring along, not from here.
 * Content without it would take its natural width. In a row of 302, the separators use 1 each and
 * every column gets 100.
 */
const Columns = ({ left, middle, right }: ColumnsProps) => (
  <PlainView style={styles.columns}>
    {left}
    <PlainView style={styles.separator} />
    {middle}
    <PlainView style={styles.separator} />
    {right}
  </PlainView>
)

const NoInformation = () => (
  <Text bold size={14} align="center" testID={testIds.NO_WEATHER_INFO}>
    No weather information
  </Text>
)

const InDome = () => (
  <PlainView style={styles.dome}>
    <Domed size={fs(32)} testID={testIds.DOMED_STADIUM_IMAGE} />
    <Text bold testID={testIds.IN_DOMED_STADIUM_TEXT}>
      In Domed Stadium
    </Text>
  </PlainView>
)

/**
 * Shows one of three things: a note that there is no information, the dome, or three columns with
 * the wind's direction and the impacts of wind and temperature.
 */
export function BaseballBottom({ weather }: { weather: EventWeather }) {
  // Missing data goes before the dome: a game in a dome that has no wind direction gets the note.
  // The wind's direction also vouches for the two impacts, which are read below without a check of
  // their own.
  if (!weather.windDirection) return <NoInformation />
  if (weather.eventInDome) return <InDome />
  const { windDirection, windImpact, temperatureImpact } = weather
  // Both impact columns have the same labels, so just the title and the impact vary.
  const toImpact = (title: string, { batting, pitching }: typeof windImpact) => (
    <PositionImpact title={title} topLabel="Batting" top={batting} bottomLabel="Pitching" bottom={pitching} />
  )
  // The first column is a drawing of the field with the arrow turned by `arrowRotation`, and the
  // wind's label beneath. That label shares its test id with the wind in WeatherBox, so a search
  // through a whole baseball card can find two.
  return (
    <Columns
      left={
        <PlainView testID={testIds.concatIds(testIds.COLUMN, 'Wind Direction')} style={styles.column}>
          <Title>Wind Direction</Title>
          <PlainView style={styles.impacts}>
            <FieldWind size={fs(40)} arrowRotation={windDirection.arrowRotation} />
            <Text bold align="center" testID={testIds.WIND_VALUE} style={styles.wind}>
              {windDirection.windLabel}
            </Text>
          </PlainView>
        </PlainView>
      }
      middle={toImpact('Wind Impact', windImpact)}
      right={toImpact('Temp Impact', temperatureImpact)}
    />
  )
}

/** Of every other sport, of which only American football has impacts. */
export function FootballBottom({ weather }: { weather: EventWeather }) {
  // Here `pptImpact` decides whether there is anything to show, and it stands for the wind and
  // temperature impacts as well. A sport without impacts ends at this line, even when the game is
  // in a dome.
  if (!weather.pptImpact) return <NoInformation />
  if (weather.eventInDome) return <InDome />
  const { pptImpact, windImpact, temperatureImpact } = weather
  // The field is called `takeaways`, the label on the card is in the singular.
  const toImpact = (title: string, { offense, takeaways }: typeof pptImpact) => (
    <PositionImpact title={title} topLabel="Offense" top={offense} bottomLabel="Takeaway" bottom={takeaways} />
  )
  return (
    <Columns
      left={toImpact('PPT Impact', pptImpact)}
      middle={toImpact('Wind Impact', windImpact)}
      right={toImpact('Temp Impact', temperatureImpact)}
    />
  )
}

/**
 * The bars follow PositionImpact: one for the title, then a shorter and a longer one in turn for
 * label, value, label, value. Bars have no line height to keep them apart, hence the gap in
 * `greyImpacts`.
 */
const GreyColumn = () => (
  <PlainView style={styles.column}>
    <GreyBar width={fs(70)} />
    <PlainView style={[styles.impacts, styles.greyImpacts]}>
      <GreyBar width={fs(45)} />
      <GreyBar width={fs(60)} />
      <GreyBar width={fs(45)} />
      <GreyBar width={fs(60)} />
    </PlainView>
  </PlainView>
)

export const BottomPlaceholder = () => <Columns left={<GreyColumn />} middle={<GreyColumn />} right={<GreyColumn />} />

/**
 * The columns fill the height that the card gives its lowest part, so a change of that height
 * needs nothing here. The dome has a fixed height of 80 and must fit into the card's 114.
 */
const styles = StyleSheet.create({
  columns: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  separator: { width: 1, height: '60%', backgroundColor: palette.mercury },
  column: { flex: 1, height: '100%', alignItems: 'center', paddingTop: fs(8) },
  impacts: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  greyImpacts: { gap: fs(6) },
  wind: { marginTop: fs(4) },
  dome: { height: fs(80), alignItems: 'center', justifyContent: 'center', gap: fs(6) },
})
