/*
 * Draws one team's injury section: a title, the regular list or a line saying there is none, the
 * inactive list if it has players, and the source. Both lists go through List, which wraps an
 * InjuryRow in a FadingRow for each report and hands on the settings they share. The component
 * holds no state; a press on a row's link goes straight up through onOpenDetail.
 */
import type { InjuryReport } from 'corvane-data-formatter'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { LEAGUES_WITH_INJURIES_NEWS, NFL, type LeagueId } from '@/rules'
import { RotowireLogo } from '@/ui/images'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { FadingRow } from './FadingRow'
import { InjuryRow } from './InjuryRow'

type ListProps = { reports: InjuryReport[]; hasNews: boolean; onOpenDetail: (report: InjuryReport) => void }

/**
 * The index starts at 0 in each list, so the inactive rows fade in alongside the regular ones
 * instead of after them. The pid serves as the key, so a player may stand only once in a list,
 * which getTeamInjuries ensures for the lists it builds.
 */
const List = ({ reports, ...row }: ListProps) =>
  reports.map((report, index) => (
    <Fragment key={report.pid}>
      {index > 0 && <View style={styles.separator} />}
      <FadingRow index={index}>
        <InjuryRow report={report} {...row} />
      </FadingRow>
    </Fragment>
  ))

type InjuriesProps = {
  lid: number
  regular: InjuryReport[]
  inactive: InjuryReport[]
  onOpenDetail: (report: InjuryReport) => void
}

/** One team's injured players. */
export function Injuries({ lid, regular, inactive, onOpenDetail }: InjuriesProps) {
  // The cast just satisfies the type of includes; a league outside the list simply gives false.
  const row = { hasNews: LEAGUES_WITH_INJURIES_NEWS.includes(lid as LeagueId), onOpenDetail }
  return (
    <View style={styles.section}>
      <Text bold size={16} spacing={1} align="center" role="heading" style={styles.title}>
        {lid === NFL ? 'ADDITIONAL INJURIES' : 'INJURIES'}
      </Text>
      {regular.length > 0 ? (
        <List reports={regular} {...row} />
      ) : (
        <Text size={14} align="center">
          No injuries for this team
        </Text>
      )}
      {inactive.length > 0 && (
        <>
          <Text bold size={16} color="silver" role="heading" style={styles.inactive}>
            INACTIVE
          </Text>
          <List reports={inactive} {...row} />
        </>
      )}
      <View style={styles.source}>
        <Text bold size={10} color="dustyGray">
          Powered by:
        </Text>
        <RotowireLogo width={fs(80)} height={fs(28)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { width: '100%' },
  title: { marginTop: fs(24), marginBottom: fs(8) },
  inactive: { marginTop: fs(16) },
  separator: { height: 1, backgroundColor: palette.silver },
  source: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(6), marginTop: fs(20) },
})
