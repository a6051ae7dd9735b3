/*
 * Draws the small framed box of conditions on a forecast card, and its grey counterpart while the
 * forecast loads. Both go through Box, which sets a coloured strip on top, a row for the sky below
 * it and one more line at the bottom, so they can't drift apart in size. The colours come from the
 * ids of the impacts, by way of getImpactColor.
 */
import type { EventWeather } from 'corvane-data-formatter'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { getImpactColor, getImpactIcon } from '@/rules'
import { Icon, WeatherIcon } from '@/ui/icons'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'
import { GreyBar } from '../leagueTabKit/eventCardParts'

const WEATHER_ICON = 32

/** The strip's colour tells how bad the weather is. */
const getStatus = (id?: string, isPlaceholder?: boolean) => [
  styles.status,
  { backgroundColor: isPlaceholder ? palette.mercury : palette[getImpactColor(id, true)] },
]

/**
 * `children` is the line under the sky.
 */
type BoxProps = { status: ReactNode; sky: ReactNode; children: ReactNode }

/**
 * The strip has a fixed height and the conditions share out what is left. The test id is on the
 * grey box too, so finding it doesn't prove that a forecast has come.
 */
const Box = ({ status, sky, children }: BoxProps) => (
  <PlainView testID={testIds.WORST_IMPACT_CONTAINER} style={styles.box}>
    {status}
    <PlainView style={styles.conditions}>
      <PlainView style={styles.sky}>{sky}</PlainView>
      {children}
    </PlainView>
  </PlainView>
)

/** The conditions of the hour in which a game starts, under the worst that they do to the play. */
export function WeatherBox(impact: NonNullable<EventWeather['weatherImpact']>) {
  // `worstImpact` may be absent: the strip then has no label, and its icon and colour are those
  // for an undefined id. The precipitation, temperature and wind are read without such a check and
  // have to be there.
  const { worstImpact, weatherCode, precipitation, temperature, wind } = impact
  // getImpactColor returns the name of a colour. Text and WeatherIcon take the name as it is,
  // whereas getStatus looks it up in the palette, since a style needs the colour itself.
  const rainColor = getImpactColor(precipitation.id)
  // `weatherCode || null` turns an absent code, and also 0 or an empty string, into null.
  // Temperature and wind are nested in one Text, so they are centred and cut off as a single line:
  // values of "70°" and "8 mph" read "70° | W 8 mph".
  return (
    <Box
      status={
        <PlainView style={getStatus(worstImpact?.id)}>
          <Icon name={getImpactIcon(worstImpact?.id)} size={14} color="white" testID={testIds.WORST_IMPACT_ICON} />
          <Text bold size={11} color="white" testID={testIds.WORST_IMPACT_LABEL}>
            {worstImpact?.label}
          </Text>
        </PlainView>
      }
      sky={
        <>
          <PlainView style={styles.tile}>
            <WeatherIcon
              code={weatherCode || null}
              size={WEATHER_ICON}
              color={getImpactColor(precipitation.id, true)}
            />
          </PlainView>
          <PlainView>
            <Text bold color={rainColor} testID={testIds.PRECIPITATION_VALUE}>
              {precipitation.value}
            </Text>
            <Text bold color={rainColor}>
              Rain
            </Text>
          </PlainView>
        </>
      }
    >
      <Text size={11} align="center" numberOfLines={1}>
        <Text size={11} color={getImpactColor(temperature.id)} testID={testIds.TEMPERATURE_VALUE}>
          {temperature.value}
        </Text>
        {' | '}
        <Text size={11} color={getImpactColor(wind.id)} testID={testIds.WIND_VALUE}>
          {`W ${wind.value}`}
        </Text>
      </Text>
    </Box>
  )
}

/**
 * The strip is told that it is a placeholder, or it would get the colour for an undefined id.
 * `disc` comes after `tile` in the style list and so overrides its corners and background; a
 * radius of 21 on a side of 42 makes a circle.
 */
export const GreyWeatherBox = () => (
  <Box
    status={<PlainView style={getStatus(undefined, true)} />}
    sky={
      <>
        <PlainView style={[styles.tile, styles.disc]} />
        <GreyBar width={fs(30)} />
      </>
    }
  >
    <GreyBar width={fs(70)} style={styles.greyLine} />
  </Box>
)

/**
 * `overflow: 'hidden'` clips the strip to the rounded corners. The strip takes 24 of the height of
 * 110, and the box has to stay within the 120 that the card gives its top row.
 */
const styles = StyleSheet.create({
  box: {
    width: fs(120),
    height: fs(110),
    borderWidth: 1,
    borderColor: palette.mercury,
    borderRadius: fs(12),
    overflow: 'hidden',
  },
  status: { height: fs(24), flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(4) },
  conditions: { flex: 1, justifyContent: 'space-evenly' },
  sky: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(8) },
  tile: {
    width: fs(42),
    height: fs(42),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(8),
    backgroundColor: palette.linkWater,
  },
  disc: { borderRadius: fs(21), backgroundColor: palette.mercury },
  greyLine: { alignSelf: 'center' },
})
