/** The teams of a game with their players and in how many markets each of these sportsbooks prices them. */
export const eventQuery = `{
  eventsV2(eid: <eid>, mtid: <mtid>, paid: <paid>) {
    events {
      eid lid dt
      participants {
        partid
        source {
          ... on Team {
            tmid abbr tmblid
            roster {
              pnum ppnam marketCounter
              injuries { prio }
              player { pid fn lnam hsurl }
            }
          }
        }
      }
    }
  }
}`
