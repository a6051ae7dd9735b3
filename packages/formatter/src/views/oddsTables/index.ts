export * from './oddsTable'
export * from './optionsTable'
