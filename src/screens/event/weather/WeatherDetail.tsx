/*
 * Draws the card above the hourly list: a badge for the worst impact, the place, and the
 * conditions. WeatherDetail takes one ready weather record and hands it whole to Conditions, which
 * picks the rows by what the record holds. Nothing here loads or computes weather; the cells
 * themselves come from the conditions module.
 */
import type { EventWeather } from 'corvane-data-formatter'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getImpactColor, getImpactIcon } from '@/rules'
import { Icon } from '@/ui/icons'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { EVENT_LOCATION_TEXT, WORST_IMPACT_CONTAINER, WORST_IMPACT_ICON, WORST_IMPACT_LABEL } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { DomeStadium, PositionImpact, StadiumWind, WeatherForecast } from './conditions'

const BASEBALL_ROLES = { topLabel: 'Batting', bottomLabel: 'Pitching' }
const FOOTBALL_ROLES = { topLabel: 'Offense', bottomLabel: 'Takeaway' }

/**
 * The dividing line depends on the right cell, so a row with only a left one shows no stray line
 * at its edge.
 */
const Row = ({ left, right }: { left: ReactNode; right?: ReactNode }) => (
  <View style={styles.row}>
    {left}
    {right && <View style={styles.line} />}
    {right}
  </View>
)

/** Only baseball has a wind over its field, and only American football a rain impact. */
function Conditions({ weather }: { weather: EventWeather }) {
  // Without an impact there are no figures to show, so the card ends after the location.
  if (!weather.weatherImpact) return null
  const forecast = <WeatherForecast {...weather.weatherImpact} />
  // The dome is checked before the sports, so an event under a roof shows neither wind nor impact
  // cells, even where the record carries them.
  if (weather.eventInDome) return <Row left={forecast} right={<DomeStadium />} />
  // This check also narrows the type: from here on the impacts are read by batting and pitching,
  // in the branch below by offense and takeaways.
  if (weather.windDirection) {
    const { windDirection, temperatureImpact, windImpact } = weather
    return (
      <>
        <Row left={forecast} right={<StadiumWind {...windDirection} />} />
        <Row
          left={
            <PositionImpact
              title="TEMP IMPACT"
              {...BASEBALL_ROLES}
              top={temperatureImpact.batting}
              bottom={temperatureImpact.pitching}
            />
          }
          right={
            <PositionImpact
              title="WIND IMPACT"
              {...BASEBALL_ROLES}
              top={windImpact.batting}
              bottom={windImpact.pitching}
            />
          }
        />
      </>
    )
  }
  if (weather.pptImpact) {
    // The three impacts share the shape of pptImpact, so one helper draws them all and only the
    // title differs.
    const toImpact = (title: string, { offense, takeaways }: typeof weather.pptImpact) => (
      <PositionImpact title={title} {...FOOTBALL_ROLES} top={offense} bottom={takeaways} />
    )
    return (
      <>
        <Row left={forecast} right={toImpact('PRECIPITATION IMPACT', weather.pptImpact)} />
        <Row
          left={toImpact('WIND IMPACT', weather.windImpact)}
          right={toImpact('TEMP IMPACT', weather.temperatureImpact)}
        />
      </>
    )
  }
  // A record with neither wind direction nor rain impact still gets its forecast, alone in the
  // row.
  return <Row left={forecast} />
}

/**
 * getImpactColor returns a key of the palette, not a colour value. Text and Icon take such a name
 * directly, but a plain style needs the lookup.
 */
const toImpactLabel = (id: string) => [styles.impact, { backgroundColor: palette[getImpactColor(id, true)] }]

/** The weather of the hour in which the game starts, and what it means for the play. */
export function WeatherDetail({ weather }: { weather: EventWeather }) {
  const { eventLocation, weatherImpact } = weather
  // Undefined when there is no impact at all, which leaves out the badge.
  const worstImpact = weatherImpact?.worstImpact
  return (
    <View testID={WORST_IMPACT_CONTAINER} accessibilityLabel={WORST_IMPACT_CONTAINER} style={styles.card}>
      {worstImpact && (
        <View style={toImpactLabel(worstImpact.id)}>
          <Icon name={getImpactIcon(worstImpact.id)} size={16} color="white" testID={WORST_IMPACT_ICON} />
          <Text size={16} color="white" testID={WORST_IMPACT_LABEL}>
            {worstImpact.label}
          </Text>
        </View>
      )}
      {eventLocation !== '' && (
        <View style={styles.location}>
          <Icon name="icon-location" size={14} color="black" />
          <Text testID={EVENT_LOCATION_TEXT} style={styles.place}>
            {eventLocation}
          </Text>
        </View>
      )}
      <Conditions weather={weather} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: palette.mercury,
    borderRadius: fs(12),
    backgroundColor: palette.white,
  },
  impact: {
    minWidth: fs(154),
    height: fs(30),
    paddingHorizontal: fs(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fs(6),
    borderBottomLeftRadius: fs(12),
    borderBottomRightRadius: fs(12),
  },
  location: { flexDirection: 'row', alignItems: 'center', gap: fs(4), marginTop: fs(10), paddingHorizontal: fs(12) },
  place: { flexShrink: 1 },
  row: { width: '100%', flexDirection: 'row', marginVertical: fs(8) },
  line: { width: 1, backgroundColor: palette.mercury },
})
