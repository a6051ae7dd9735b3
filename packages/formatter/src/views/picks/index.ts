export * from './averageLines'
export * from './picksEvent'
export * from './picksEvents'
