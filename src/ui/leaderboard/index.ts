export { HomeBoard } from './HomeBoard'
export { LeaderBoard } from './LeaderBoard'
