import { eventResolvers } from './events'
import { linesResolvers } from './lines'
import { matchupResolvers } from './matchups'
import { picksResolvers } from './picks'
import { propsResolvers } from './props'
import { referenceResolvers } from './reference'
import { gameSequences, type Service } from './service'
import { statisticsResolvers } from './statistics'
import { teamResolvers } from './teams'

/** One function for each root of the schema. */
export function createOddsResolvers(service: Service) {
  const { playerOf, ...teams } = teamResolvers(service)
  return {
    maxSequences: () => gameSequences(service),
    ...eventResolvers(service),
    ...linesResolvers(service),
    ...matchupResolvers(service),
    ...picksResolvers(service),
    ...propsResolvers(service, playerOf),
    ...referenceResolvers(service),
    ...statisticsResolvers(service),
    ...teams,
  }
}
