/** What was stored before the sportsbooks got new ids carries the former ones; the services never send them. */
export const SPORTSBOOK_ID_REMAP: Readonly<Record<number, number | undefined>> = {
  1: 86,
  2: 81,
  3: 77,
  4: 73,
  5: 79,
  6: 82,
  7: 80,
  8: 76,
  9: 91,
  10: 92,
  11: 74,
  12: 30,
  13: 93,
  15: 96,
}
