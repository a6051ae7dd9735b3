export * from './depthChart'
export * from './live'
