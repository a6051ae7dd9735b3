/*
 * Shows the picks for spread, moneyline and total side by side, each with a mark and a value.
 * formatterAverageLines turns the rows into a pick for each market, which may be missing, and
 * PickMark draws a pick as a letter badge or a team logo. Only the moneyline's value is rewritten
 * in the odds format of the settings; the other two appear as they come.
 */
import { formatterAverageLines } from 'corvane-data-formatter'
import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import { convertAmericanToDecimal, getOddText } from '@/rules'
import { useShownSelector } from '@/state/hooks'
import { toHomeFirst } from '@/state/picksQuery'
import { NewParticipantLogo } from '@/ui/components'
import { softShadow } from '@/ui/designSystem/softShadow'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/**
 * Derived from the total, but used for the picks of all three markets.
 */
type Pick = NonNullable<ReturnType<typeof formatterAverageLines>['total']>
type PickedTeam = { name: string; imageUrl?: string | null; isHome?: boolean | null }

/**
 * Keyed by the pick's type. A type that isn't listed gives undefined, and PickMark then falls back
 * to the team's logo.
 */
const BADGES: Readonly<Record<string, { letter: string; color: string } | undefined>> = {
  over: { letter: 'O', color: palette.smalt },
  under: { letter: 'U', color: palette.blueBayoux },
  push: { letter: 'P', color: palette.azureRadiance },
}

function PickMark({ pick }: { pick: Pick | undefined }) {
  // A missing pick finds no badge and has no team either, so its mark stays empty while the column
  // keeps its name.
  const badge = BADGES[pick?.type ?? '']
  if (badge) {
    return (
      <View style={[styles.badge, { backgroundColor: badge.color }]}>
        <Text bold size={14} color="white">
          {badge.letter}
        </Text>
      </View>
    )
  }
  // Without a team the result is null or undefined, and React draws nothing for either.
  const team = pick?.team as PickedTeam | null | undefined
  return team && <NewParticipantLogo image={team.imageUrl} isHome={team.isHome} participant={team.name} />
}

/** The model names its price in American odds; a push has none. */
const toPriceText = (american: string | undefined, oddsFormat: string | undefined) =>
  Number(american) ? getOddText({ american, decimal: convertAmericanToDecimal(american), oddsFormat }) : american

/** What the app's own model bets on in the three main markets. */
export function AtsPicks({ picks, event }: { picks: readonly StatisticRow[]; event: EventRecord }) {
  const { spread, moneyline, total } = formatterAverageLines(picks, toHomeFirst(event), event.lid)
  const oddsFormat = useShownSelector(({ settings }) => settings.oddsFormatType)
  // A column without a value of its own takes the pick's, through the default in the map below.
  // The moneyline has one: a price such as '-110' is a number other than 0, so it goes through
  // getOddText, while text that isn't a number passes unchanged.
  const columns = [
    { name: 'SPREAD', pick: spread },
    { name: 'MONEYLINE', pick: moneyline, value: toPriceText(moneyline?.value, oddsFormat) },
    { name: 'TOTAL', pick: total },
  ]
  return (
    <View style={styles.block}>
      <View role="heading" style={styles.title}>
        <Text bold size={16}>
          TAVRIX
        </Text>
        <Text bold size={16} style={styles.picks}>
          PICKS
        </Text>
      </View>
      <View style={styles.row}>
        {columns.map(({ name, pick, value = pick?.value }) => (
          <View key={name} style={styles.column}>
            <Text color="tundora">{name}</Text>
            <View style={styles.mark}>
              <PickMark pick={pick} />
            </View>
            <Text bold size={14}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * The mark's height is fixed at 35 against the badge's 24, so the values below line up whether a
 * column shows a badge, a logo or nothing.
 */
const styles = StyleSheet.create({
  block: { width: '100%', marginTop: fs(28), gap: fs(12) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(4) },
  picks: { paddingHorizontal: fs(4), backgroundColor: palette.inchWorm },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: fs(12),
    borderRadius: fs(12),
    backgroundColor: palette.white,
    ...softShadow,
  },
  column: { alignItems: 'center', gap: fs(6) },
  mark: { height: fs(35), justifyContent: 'center' },
  badge: { width: fs(24), height: fs(24), alignItems: 'center', justifyContent: 'center', borderRadius: fs(4) },
})
