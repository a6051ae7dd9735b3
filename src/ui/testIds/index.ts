export * from './constants'
export * as testIds from './constants'
export { concatIds } from './concatIds'
