/*
 * Holds the cells that the weather card sets side by side: the forecast, the wind over the field,
 * the dome and the impact on both sides of the play. They keep no state and show ready values from
 * the formatter, with colours chosen by the id of each impact. All share one view style, whose
 * flex of 1 lets two cells split a row evenly.
 */
import type { EventWeather } from 'corvane-data-formatter'
import { StyleSheet, View } from 'react-native'
import { getImpactColor } from '@/rules'
import { FieldWind } from '@/ui/event/FieldWind'
import { WeatherIcon } from '@/ui/icons'
import { Domed } from '@/ui/images'
import { fs } from '@/ui/responsiveSize'
import {
  DOMED_STADIUM_IMAGE,
  IMPACT_BOTTOM_LABEL,
  IMPACT_BOTTOM_VALUE,
  IMPACT_TOP_LABEL,
  IMPACT_TOP_VALUE,
  IN_DOMED_STADIUM_TEXT,
  PRECIPITATION_VALUE,
  TEMPERATURE_VALUE,
  WIND_VALUE,
} from '@/ui/testIds'
import { Text } from '@/ui/text'

/**
 * Sizes the wind figure and also fixes the height of the rain row, so the lines below both stay
 * level when the two cells stand next to each other.
 */
const FIGURE = 46
const DOME = 44

const Title = ({ children }: { children: string }) => (
  <Text bold align="center">
    {children}
  </Text>
)

/**
 * The caller checks for a missing impact before it spreads one into the cell, so the props can
 * rule out null.
 */
type WeatherImpact = NonNullable<EventWeather['weatherImpact']>

/**
 * A falsy weatherCode, 0 included, reaches the icon as null. Rain, temperature and wind each take
 * their colour from their own id, so one line can show two colours.
 */
export function WeatherForecast({ weatherCode, precipitation, temperature, wind }: WeatherImpact) {
  return (
    <View style={styles.view}>
      <Title>WEATHER FORECAST</Title>
      <View style={styles.rain}>
        <WeatherIcon code={weatherCode || null} size={44} color={getImpactColor(precipitation.id, true)} />
        <View>
          <Text bold size={14} color={getImpactColor(precipitation.id)} testID={PRECIPITATION_VALUE}>
            {precipitation.value}
          </Text>
          <Text bold size={14} color={getImpactColor(precipitation.id)}>
            Rain
          </Text>
        </View>
      </View>
      <Text size={14} align="center">
        <Text size={14} color={getImpactColor(temperature.id)} testID={TEMPERATURE_VALUE}>
          {temperature.value}
        </Text>
        {' | '}
        <Text size={14} color={getImpactColor(wind.id)} testID={WIND_VALUE}>
          W {wind.value}
        </Text>
      </Text>
    </View>
  )
}

export function StadiumWind({ windLabel, arrowRotation }: NonNullable<EventWeather['windDirection']>) {
  return (
    <View style={styles.view}>
      <Title>STADIUM WIND</Title>
      <FieldWind size={FIGURE} arrowRotation={arrowRotation} />
      <Text size={14} color="mineShaft" testID={WIND_VALUE}>
        {windLabel}
      </Text>
    </View>
  )
}

export function DomeStadium() {
  return (
    <View style={styles.view}>
      <Text bold align="center" testID={IN_DOMED_STADIUM_TEXT}>
        IN DOMED STADIUM
      </Text>
      <Domed size={DOME} testID={DOMED_STADIUM_IMAGE} accessibilityLabel={DOMED_STADIUM_IMAGE} />
    </View>
  )
}

/**
 * The id only picks the colour; the label is the text on screen.
 */
type Impact = { id: string; label: string }
type PositionImpactProps = { title: string; topLabel: string; top: Impact; bottomLabel: string; bottom: Impact }

/** What the weather means for either side of the play. */
export function PositionImpact({ title, topLabel, top, bottomLabel, bottom }: PositionImpactProps) {
  // The top line comes first. The label doubles as the React key, so both labels of a cell must
  // differ, as Batting and Pitching do.
  const lines = [
    { label: topLabel, impact: top, labelID: IMPACT_TOP_LABEL, valueID: IMPACT_TOP_VALUE },
    { label: bottomLabel, impact: bottom, labelID: IMPACT_BOTTOM_LABEL, valueID: IMPACT_BOTTOM_VALUE },
  ]
  return (
    <View style={styles.view}>
      <Title>{title}</Title>
      <View>
        {lines.map(({ label, impact, labelID, valueID }) => (
          <View key={label} style={styles.line}>
            <Text bold lineHeight={25} testID={labelID} style={styles.label}>
              {label}
            </Text>
            <Text
              bold
              lineHeight={25}
              textTransform="uppercase"
              color={getImpactColor(impact.id, true)}
              testID={valueID}
            >
              {impact.label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * The fixed label width makes both values of an impact cell start at the same place, whatever the
 * length of their labels.
 */
const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', gap: fs(8), padding: fs(8) },
  rain: { height: FIGURE, flexDirection: 'row', alignItems: 'center', gap: fs(8) },
  line: { flexDirection: 'row' },
  label: { width: fs(60) },
})
