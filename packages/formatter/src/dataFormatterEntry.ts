export * from './exports/core'
export * from './exports/views'
export * from './exports/tables'
