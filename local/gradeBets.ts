import type { CloudServices } from './cloud'
import { toNumber } from './cloud/documents/values'
import type { Grade, PlacedLeg } from './odds/gradeLeg'

const BETS = 'userOwner/readAndWrite/BetCardItems/'
const STEP = 1_000

/**
 * Writes how the users' bets ended, as soon as their games are over. The app itself never does. Gives the function that
 * stops it.
 */
export function gradeBets({ documents }: CloudServices, gradeLeg: (leg: PlacedLeg) => Grade | undefined): () => void {
  const gradeOpenBets = () => {
    for (const { path, fields } of documents.list(BETS)) {
      if (fields.grade?.stringValue || fields.isDeleted?.booleanValue) continue
      const { eid, mtid, partid, entrid, adj } = fields
      const [event, market, participant, entity, points] = [eid, mtid, partid, entrid, adj].map(toNumber)
      const grade = gradeLeg({ eid: event, mtid: market, partid: participant, entrid: entity, adj: points })
      // `lastUpdated` tells of the user's own changes: a result doesn't outdate one that is still on its way.
      if (grade) documents.change(path, { grade, gradedDate: Date.now() })
    }
  }
  const timer = setInterval(gradeOpenBets, STEP).unref()
  return () => clearInterval(timer)
}
