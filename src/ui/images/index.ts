export * from './figures'
export * from './logos'
