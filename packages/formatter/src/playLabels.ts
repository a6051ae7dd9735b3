// What the service's codes of plays mean, for an app that draws plays from its own records.
export { BASKETBALL_PLAY_LABELS, HOCKEY_PLAY_LABELS, SHOT_LOCATION_LABELS } from './core/playLabels'
export { BASEBALL_OUTCOME_LABELS } from './views/plays/baseballOutcomes'
