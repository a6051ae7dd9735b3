/** For so many milliseconds a tap may be the second of two, and meets what the first has brought under the finger. */
export const FINGER_STAYS = 500
