export * from './actionIcons'
export * from './endOfPeriod'
export * from './liveStatus'
