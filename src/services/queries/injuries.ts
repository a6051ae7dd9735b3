/**
 * Asks for a team's injuries and its depth charts. The charts can take two steps: depthChartsQuery
 * brings the `tmrid` of each player's off-season rosters, and chartStatsQuery takes such ids as
 * `tmrids`.
 */
export const injuriesQuery = `{
  injuries(tmid: <tmid>, seid: <seid>, eventdate: <eventDate>) {
    pid tmid seid typ stt loc not newsdate hl det side retdt disch prio
    teamRosterPlayer {
      teamRoster { pid act pnum ppid ppnam ppsn }
      player { pid fn lnam cit sta cou act stt hei wei bd sch dy hsurl }
    }
  }
}`

/**
 * Both chart queries select these fields, so their rows have one shape.
 */
const chartRow = `ent entrid grp stat val tmblid pid idty`

export const depthChartsQuery = `{
  teams(tmid: <tmid>) {
    tmid
    roster(seid: <seid>, all: true) {
      pid ppnam pnum ppsn
      depthChart { val position { nam sn } }
      player { pid fn lnam hsurl playerTeamRosters(seids: [<offSeason>]) { tmrid pid } }
    }
  }
  teamStatistics(seasonIds: <seid>, statisticGroup: ["txDepthCharts"], teamIds: <tmid>) { ${chartRow} }
}`

export const chartStatsQuery = `{
  statisticsByGroups(
    statisticGroup: ["txDepthCharts"], ent: TEAMROSTER, seids: [<seid>], teamRosterIds: <tmrids>
  ) { ${chartRow} }
}`
