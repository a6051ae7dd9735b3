// Selections that several templates share.

export const fullMaxSequences = `maxSequences {
  linesMaxSequence eventsMaxSequence scoresMaxSequence consensusMaxSequence statisticsByGroupsMaxSequence
}`

export const eventFields = `eid es dt lid spid tvs ic des seid sta zcode cit att ven st fo cou cov sequence`

export const eventGroup = `eventGroup { egid nam parentid parentname }`

export const marketTypes = `marketTypes { mtid spid nam des settings { layout format } }`

export const scores = `scores { eid partid pn val sequence }`

export const statisticFields = `eid entrid ent grp val stat idty partid sequence`
export const namedStatisticFields = `${statisticFields} pfn pln pid`

const toMember = (playerFields: string) => `eid partid tr psid ih rot
  source {
    ... on Player { ${playerFields} }
    ... on Team { tmid lid nam nn sn abbr cit }
  }`

/** A member of a participant group. */
export const member = toMember('pid fn lnam')
export const memberWithHeadshot = toMember('pid fn lnam hsurl')

export const toGroupSource = (members: string) =>
  `... on ParticipantGroup { partgid nam lid participants { ${members} } }`

/** Betting results write a group's members with fewer fields. */
export const resultMember = `eid partid psid ih rot
  source {
    ... on Player { pid fn lnam }
    ... on Team { tmid tmblid lid nam nn sn abbr cit }
  }`

export const eventTotalsResults = `eventStatisticsByGroup(statisticGroup: "WLPMarketO/U") { eid grp stat val entrid }`

interface ParticipantOptions {
  /** Takes the team's record of its league only, not of every kind of entity. */
  byLeague?: boolean
  teamFields?: string
}

export const toParticipants = ({ byLeague = false, teamFields = '' }: ParticipantOptions = {}) => `participants {
  eid partid tr rot ih sppil
  startingPitcher { fn lnam }
  source {
    ... on Player { pid fn lnam }
    ... on Team {
      ${teamFields} tmid lid tmblid imageurl nam nn sn abbr cit senam
      statisticsByGroups(statisticGroup: ["atsRecord"], identities: <identities>${byLeague ? ', ent: TEAMBYLEAGUE' : ''}) {
        ent grp stat val idty entrid
      }
      socialNetworks { account network }
    }
    ${toGroupSource(member)}
  }
}`

/** A value of the build configuration as an argument; nothing when it isn't set. */
export const toFixedArgument = (name: string, value: string | number | undefined) =>
  value === undefined ? '' : `${name}: ${value}`
