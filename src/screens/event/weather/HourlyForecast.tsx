/*
 * Draws the weather of a game's day as a table of hours, with a band on the left that marks the
 * hours of play. HourlyForecast turns the day's forecast into rows and passes the start and end
 * index on to GameTime, which sizes and places the label. The band lines up with the rows only as
 * long as both use the same row height.
 */
import { getHourlyForecast, type DayWeatherForecast, type HourlyForecastRow } from 'corvane-data-formatter'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { getImpactColor } from '@/rules'
import { WeatherIcon } from '@/ui/icons'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { BAND_WIDTH, countGameHours, getGameTime, ROW_HEIGHT, toRotation } from './gameTimeBand'

/**
 * The headings after HOUR must keep the order of the array in Hour, as cells and headings are
 * matched by position alone. The word 'HOUR' also picks the wider column in the header.
 */
const COLUMNS = ['HOUR', 'PPT', 'TEMP', 'CLOUD', 'WIND']
/**
 * The const assertion keeps a tuple of two colors; a plain array would be typed as a list of any
 * length.
 */
const GRADIENT = [palette.seaShell, palette.white] as const
const HOUR_ICON = 25

function GameTime({ eventStartIndex, eventEndIndex }: Omit<DayWeatherForecast, 'dayWeatherForecast'>) {
  const count = countGameHours(eventStartIndex, eventEndIndex)
  // The column is drawn even without a start index, so the rows keep their place under the header.
  // The check is against null because 0 is a valid index: a game that starts in the first row
  // needs its label too.
  return (
    <View style={styles.bandColumn}>
      {eventStartIndex !== null && (
        <View style={toRotation(count, eventStartIndex)}>
          <Text bolder spacing={1}>
            {getGameTime(count)}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * Each figure brings an id, which sets its color, and a label, which is its text. An empty icon
 * code is passed on as null.
 */
function Hour({ hour, ppt, temp, cloud, wind }: HourlyForecastRow) {
  return (
    <View style={styles.row}>
      <View style={[styles.first, styles.hour]}>
        <View style={styles.icon}>
          <WeatherIcon code={hour.icon || null} size={HOUR_ICON} color="mineShaft" />
        </View>
        <Text color="mineShaft" style={styles.time}>
          {hour.label}
        </Text>
      </View>
      {[ppt, temp, cloud, wind].map(({ id, label }, column) => (
        <Text key={column} size={14} align="center" color={getImpactColor(id)} numberOfLines={1} style={styles.cell}>
          {label}
        </Text>
      ))}
    </View>
  )
}

/**
 * The two indexes aren't named in the parameters below, so they reach GameTime through the rest
 * object gameHours.
 */
type HourlyForecastProps = DayWeatherForecast & { spid: number; eventInDome: boolean | undefined }

/** The game's day hour by hour, with the game's own hours marked. */
export function HourlyForecast({ spid, eventInDome, dayWeatherForecast, ...gameHours }: HourlyForecastProps) {
  return (
    <>
      <Text bold size={18} align="center" style={styles.title}>
        HOURLY FORECAST
      </Text>
      <View style={styles.box}>
        <View style={[styles.row, styles.header]}>
          {COLUMNS.map((column) => (
            <Text
              key={column}
              bold
              size={14}
              align="center"
              color="tundora"
              style={column === 'HOUR' ? styles.first : styles.cell}
            >
              {column}
            </Text>
          ))}
        </View>
        <LinearGradient colors={GRADIENT} style={styles.shade} />
        <View style={styles.body}>
          <GameTime {...gameHours} />
          <View style={styles.rows}>
            {getHourlyForecast({ dayWeatherForecast, eventInDome, spid }).map((row, index) => (
              <Hour key={index} {...row} />
            ))}
          </View>
        </View>
      </View>
    </>
  )
}

/**
 * Used twice, as the band's right margin and in the header's left padding, so that the headings
 * start where the rows do.
 */
const BAND_GAP = fs(5)
/** Keeps the wind off the border on the smallest phone. */
const END = fs(4)

/**
 * Header and rows share the column shares 1.25 and four times 1, 5.25 in all: a row with 210 of
 * free width gives the hour 50 and each figure 40. Both also end with the same right padding,
 * without which the columns would drift apart. The box clips its content, or the header's
 * background would cover the rounded corners.
 */
const styles = StyleSheet.create({
  title: { marginTop: fs(24), marginBottom: fs(12) },
  box: { width: '100%', borderWidth: 1, borderColor: palette.mercury, borderRadius: fs(12), overflow: 'hidden' },
  header: { paddingLeft: BAND_WIDTH + BAND_GAP, paddingRight: END, backgroundColor: palette.white },
  shade: { height: fs(15) },
  body: { flexDirection: 'row' },
  bandColumn: { width: BAND_WIDTH, marginRight: BAND_GAP },
  rows: { flex: 1, paddingRight: END },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  // The icon stands beside the hour, also on the smallest phone.
  first: { flex: 1.25 },
  hour: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(2) },
  icon: { width: fs(27), alignItems: 'center' },
  time: { minWidth: fs(31) },
  cell: { flex: 1 },
})
