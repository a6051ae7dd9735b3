export * from './scrollKit'
