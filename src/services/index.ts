export { services } from './clients'
export { ODDS_V2, TAVRIX_SERVICE } from './serviceNames'
export { readRoot } from './graphqlClient'
export { _buildKey, clear, loadByKey, removeByKey, saveByKey } from './storage'
