/** The period number under which the services send a shootout. */
export const SHOOTOUT_PERIOD = 20
