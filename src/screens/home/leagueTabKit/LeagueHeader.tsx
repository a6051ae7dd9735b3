/*
 * Turns a league and one of its sections into a `LeagueBand`, adding test ids and, on request, a
 * report control. The band's title, colour and press handler are all derived here from the props.
 */
import { StyleSheet, View } from 'react-native'
import { Report } from '@/ui/controls/Report'
import { concatIds, LEAGUE_GROUP_CONTAINER, LEAGUE_GROUP_HEADER } from '@/ui/testIds'
import { LEAGUE_BAND_HEIGHT, LeagueBand } from './LeagueBand'
import { getLeagueTitle } from './leagueTitle'
import type { LeagueListItem } from '../types'
import { DEFAULT_SECTION } from './eventSections'

type LeagueHeaderProps = {
  league: LeagueListItem
  /** Of the section. */
  title: string
  date: string
  hasReport: boolean
  isPlaceholder: boolean
  isSingleLeague: boolean
  /** Makes the handler that opens the league; absent where it is open already. */
  onPress?: (lid: number) => (() => void) | undefined
}

/** Heads a league's games, or one group of them. */
export function LeagueHeader(props: LeagueHeaderProps) {
  const { league, title, date, hasReport, isPlaceholder, isSingleLeague, onPress } = props
  const name = getLeagueTitle(league)
  // The default section shows the league's name alone; another section titled "East" would give
  // "name - East". `onPress` is called while rendering to obtain the handler, and when it returns
  // undefined the band is no button. A placeholder gets neither handler nor report.
  return (
    <View testID={concatIds(LEAGUE_GROUP_CONTAINER, name)}>
      <LeagueBand
        lid={league.lid}
        title={title === DEFAULT_SECTION ? name : `${name} - ${title}`}
        subtitle={date}
        color={isSingleLeague ? 'black' : 'royalBlue'}
        isPlaceholder={isPlaceholder}
        testID={concatIds(LEAGUE_GROUP_HEADER, name)}
        onPress={isPlaceholder ? undefined : onPress?.(league.lid)}
      >
        {hasReport && !isPlaceholder && <Report styles={styles.report} />}
      </LeagueBand>
    </View>
  )
}

const styles = StyleSheet.create({ report: { height: LEAGUE_BAND_HEIGHT } })
