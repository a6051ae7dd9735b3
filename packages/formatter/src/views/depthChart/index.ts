export * from './depthChart'
