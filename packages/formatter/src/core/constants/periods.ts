/** The period number under which the services send a shootout. */
export const SHOOTOUT_PERIOD = 20
/** Likewise for soccer's penalties. */
export const SOCCER_PENALTIES_PERIOD = 5
