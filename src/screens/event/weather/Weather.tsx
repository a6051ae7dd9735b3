/*
 * Fills the weather tab with a loading placeholder, a notice or the forecast. The event from the
 * context and the time zone from the store go to loadForecast by way of useGameLoad. The hours and
 * game indexes that come back feed the hourly list, and the single weather record feeds the card
 * above it.
 */
import { useSelector } from 'react-redux'
import type { RootState } from '@/state/store'
import { LoadingContent } from '@/ui/components'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail, useGameLoad } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import { tabContainerStyles, toContainer } from '../pages/tabContainerStyles'
import { HourlyForecast } from './HourlyForecast'
import { loadForecast, NO_FORECAST } from './loadForecast'
import { NoWeather } from './NoWeather'
import { WeatherDetail } from './WeatherDetail'

export function Weather({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  const { rawEvent } = useEventDetail()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  // Without a raw event nothing is requested, and the empty forecast leads to the notice.
  const { data, loading } = useGameLoad('onRequestWeather', NO_FORECAST, async (cancelToken) =>
    rawEvent ? loadForecast(rawEvent, timezone, cancelToken) : NO_FORECAST,
  )
  // weather can be null although there are hours; then the list stands without the card.
  const { weather, dayWeatherForecast, eventStartIndex, eventEndIndex } = data
  const spid = rawEvent?.spid ?? 0
  return (
    <ScrollTab ref={ref} onScroll={onScroll} contentContainerStyle={toContainer(contentContainerStyle)}>
      {loading ? (
        <LoadingContent style={tabContainerStyles.loading} />
      ) : dayWeatherForecast.length === 0 ? (
        <NoWeather dt={rawEvent?.dt} />
      ) : (
        <>
          {weather && <WeatherDetail weather={weather} />}
          <HourlyForecast
            spid={spid}
            eventInDome={weather?.eventInDome}
            eventStartIndex={eventStartIndex}
            eventEndIndex={eventEndIndex}
            dayWeatherForecast={dayWeatherForecast}
          />
        </>
      )}
    </ScrollTab>
  )
}
