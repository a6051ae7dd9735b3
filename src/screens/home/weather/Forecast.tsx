/*
 * Draws the weather card of one game, and a grey card of the same shape for the time of loading.
 * Forecast reads the game and its forecast from the weather slice by league and event id, picks
 * the hour in which the game starts and has getBasicEventWeather turn all of it into values to
 * show. Those go to WeatherBox beside the teams and to a lower part chosen by sport. Both cards
 * share the styles at the end, so a placeholder and the game that takes its place are equally
 * high.
 */
import { getBasicEventWeather } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import { StyleSheet } from 'react-native'
import { isBaseball } from '@/rules'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { softShadow } from '@/ui/designSystem/softShadow'
import { StarredGame } from '@/ui/event/StarredGame'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, EVENT_CONTAINER, EVENT_LOCATION_TEXT } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { CardDate, CardTeam, GreyBar, GreyDate, GreyTeam, toStar } from '../leagueTabKit/eventCardParts'
import { useCardEvent } from '../leagueTabKit/useCardEvent'
import { BaseballBottom, BottomPlaceholder, FootballBottom } from './bottoms'
import { GreyWeatherBox, WeatherBox } from './WeatherBox'

/**
 * The ids find the game in the store, and `onPress` gets the whole record that was found there.
 */
type ForecastProps = {
  eid: number
  lid: number
  timezone: string
  onPress: (event: EventRecord) => void
}

/** The weather in which a game begins, and what it means for the play. */
export function Forecast({ eid, lid, timezone, onPress }: ForecastProps) {
  // The league may have no entry in the slice, hence the `?.` before the event id. The result is
  // checked below, after the last hook, because an earlier return would change the number of hooks
  // between renders.
  const event = useCardEvent(({ weatherScreen }) => weatherScreen.eventsByLeague[lid]?.[eid])
  const forecast = useShownSelector(({ weatherScreen }: RootState) => weatherScreen.weatherByLeague[lid]?.[eid])
  // Its league's next load takes a game away that has left the store.
  if (!event) return <PlainView style={styles.card} />

  // Without a start index the lookup goes to -1, where an array has nothing, so the hour is
  // undefined. A fallback of 0 would pass off the first hour as the start. With an index of 3 the
  // fourth hour is taken.
  const startHour = forecast?.dayWeatherForecast[forecast.eventStartIndex ?? -1]
  const weather = getBasicEventWeather({ event, timezone, weather: startHour })
  // Both candidates are components declared at module level, so the type stays the same between
  // renders and React keeps what it has mounted.
  const Bottom = isBaseball(event.spid) ? BaseballBottom : FootballBottom
  return (
    <StarredGame
      eid={eid}
      date={event.dt ?? 0}
      {...STAR}
      testID={concatIds(EVENT_CONTAINER, eid)}
      style={styles.card}
      onPress={() => onPress(event)}
    >
      <PlainView style={styles.top}>
        <PlainView style={styles.event}>
          <CardDate day={weather.event.day} time={weather.event.time} />
          {weather.event.participants.map((team, place) => (
            <CardTeam key={team.partid ?? place} team={team} record={team.record} />
          ))}
        </PlainView>
        {weather.weatherImpact && <WeatherBox {...weather.weatherImpact} />}
      </PlainView>
      <PlainView style={styles.location}>
        <Text numberOfLines={1} testID={EVENT_LOCATION_TEXT}>
          {weather.eventLocation}
        </Text>
      </PlainView>
      <PlainView style={styles.bottom}>
        <Bottom weather={weather} />
      </PlainView>
    </StarredGame>
  )
}

/** A forecast that loads, in the shape of its card. */
export const ForecastPlaceholder = () => (
  <PlainView style={styles.card}>
    <PlainView style={styles.top}>
      <PlainView style={styles.event}>
        <GreyDate />
        <GreyTeam />
        <GreyTeam />
      </PlainView>
      <GreyWeatherBox />
    </PlainView>
    <PlainView style={styles.location}>
      <GreyBar width="50%" />
    </PlainView>
    <PlainView style={styles.bottom}>
      <BottomPlaceholder />
    </PlainView>
  </PlainView>
)

/**
 * The three parts add up to the height of the card: 120 + 22 + 114 = 256 in the numbers given to
 * fs. A part that grows makes the card and its placeholder grow alike.
 */
const TOP = fs(120)
const LOCATION = fs(22)
const BOTTOM = fs(114)
const MARGIN = Math.round(fs(6))
const ABOVE_DATE = fs(11)
/**
 * The sums repeat the card's spacing: its outer margin and the space above the date (6 + 11), then
 * its side margin and side padding (16 + 10). The second pair is written out again in the styles
 * below, so the two places have to change together.
 */
const STAR = toStar(MARGIN + ABOVE_DATE, fs(16) + fs(10))

const styles = StyleSheet.create({
  card: {
    // Whole points: the list takes heights that differ by less for equal.
    height: Math.round(TOP + LOCATION + BOTTOM),
    marginVertical: MARGIN,
    marginHorizontal: fs(16),
    paddingHorizontal: fs(10),
    borderRadius: fs(12),
    backgroundColor: palette.white,
    ...softShadow,
  },
  top: { height: TOP, flexDirection: 'row', alignItems: 'center' },
  event: { flex: 1, minWidth: 0, height: TOP, paddingTop: ABOVE_DATE, marginRight: fs(8) },
  location: { height: LOCATION, borderBottomWidth: 1, borderColor: palette.inchWorm },
  bottom: { height: BOTTOM, justifyContent: 'center' },
})
