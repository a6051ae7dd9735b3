/** So often a picture that didn't come is asked for again; then the service has none, or the connection must come back. */
export const MOST_TRIES = 3
