/*
 * Shows the two filters of the injuries list, team and position, next to a report control. It
 * keeps no choice of its own: the current options come in as props, and a pick goes straight to
 * the caller's setters.
 */
import { StyleSheet, View } from 'react-native'
import { Report } from '@/ui/controls/Report'
import { fs } from '@/ui/responsiveSize'
import { ListHeader } from '../leagueTabKit/ListHeader'
import { Selector } from '../leagueTabKit/Selector'
import { getAllTeams, type PositionOption, type TeamOption } from './filters'

type InjuriesHeaderProps = {
  lid: number
  team: TeamOption
  teamOptions: readonly TeamOption[]
  setTeam: (team: TeamOption) => void
  position: PositionOption
  positionOptions: readonly PositionOption[]
  setPosition: (position: PositionOption) => void
}

export function InjuriesHeader(props: InjuriesHeaderProps) {
  const { lid, team, teamOptions, setTeam, position, positionOptions, setPosition } = props
  // An id of 0 stands for all teams, so its label comes from the league: "Top 25" or "All Teams".
  // A chosen team without a name falls back to the same label.
  const teamLabel = (team.tmid && team.name) || getAllTeams(lid).name || ''
  // Options are matched by id and not by identity, since `getAllTeams` builds a new object at each
  // call. With `ppid` 0 the second selector reads "POSITION" instead of the option's own name.
  return (
    <ListHeader>
      <View style={styles.selectors}>
        <Selector
          title="SELECT A TEAM"
          data={teamOptions}
          label={teamLabel.toUpperCase()}
          getSelected={({ tmid }) => tmid === team.tmid}
          shouldFocus
          style={styles.selector}
          onPress={setTeam}
        />
        <Selector
          title="SELECT A POSITION"
          data={positionOptions}
          label={position.ppid ? position.name.toUpperCase() : 'POSITION'}
          getSelected={({ ppid }) => ppid === position.ppid}
          shouldFocus
          style={styles.selector}
          onPress={setPosition}
        />
      </View>
      <Report />
    </ListHeader>
  )
}

const styles = StyleSheet.create({
  selectors: { flex: 1, flexDirection: 'row', gap: fs(8) },
  selector: { minWidth: 0 },
})
