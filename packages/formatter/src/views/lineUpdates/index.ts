export * from './updateLines'
export * from './optionsTable'
export * from './linesByEntry'
