import { eventResolvers } from './events'
import { linesResolvers } from './lines'
import { referenceResolvers } from './reference'
import { maxSequences, type Service } from './service'

export const createOddsResolvers = (service: Service) => ({
  maxSequences: () => maxSequences(service),
  ...eventResolvers(service),
  ...linesResolvers(service),
  ...referenceResolvers(service),
})
