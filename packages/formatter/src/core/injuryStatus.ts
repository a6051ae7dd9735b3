/**
 * Two lookup tables keyed by injury status code: one gives the text with its colour, the other the
 * rank for sorting. The row type makes every code possibly undefined but demands `default`, so a
 * caller has a row to fall back to for an unknown code. Keys match by exact letter case:
 * 'QUESTIONABLE' has a row, 'Questionable' has none. Both tables hold the same codes, and a new
 * code needs a row in both.
 */
type ByStatusCode<Row> = Readonly<Record<string, Row | undefined>> & { readonly default: Row }

/** Text and palette colour by the injury's status code, letter case as the service writes it. */
export const INJURY_STATUS: ByStatusCode<{ readonly text: string; readonly color: string }> = {
  default: { text: '', color: 'red' },
  Out: { text: 'Out', color: 'red' },
  '10-Day IL': { text: '10-Day IL', color: 'red' },
  Suspension: { text: 'Suspension', color: 'red' },
  Bereavement: { text: 'Bereavement', color: 'red' },
  NFI: { text: 'NFI', color: 'red' },
  Paternity: { text: 'Paternity', color: 'red' },
  'PUP-R': { text: 'PUP', color: 'red' },
  '60-Day IL': { text: '60-Day IL', color: 'red' },
  'PUP-P': { text: 'Preseason PUP', color: 'red' },
  IR: { text: 'Injury Reserve', color: 'red' },
  '7-Day IL': { text: '7-Day IL', color: 'geebung' },
  QUESTIONABLE: { text: 'Questionable', color: 'geebung' },
  DOUBTFUL: { text: 'Doubtful', color: 'orange' },
  'Day-To-Day': { text: 'Day To Day', color: 'sunglow' },
  PROBABLE: { text: 'Probable', color: 'sunglow' },
  Undefined: { text: 'Undefined', color: 'dustyGray' },
}

/** Injury lists show the least severe first. */
export const INJURY_STATUS_PRIORITY: ByStatusCode<number> = {
  PROBABLE: 1,
  'Day-To-Day': 1,
  '7-Day IL': 2,
  QUESTIONABLE: 2,
  DOUBTFUL: 3,
  IR: 4,
  Out: 4,
  NFI: 4,
  'PUP-P': 4,
  'PUP-R': 4,
  Paternity: 4,
  Suspension: 4,
  '10-Day IL': 4,
  Bereavement: 4,
  '60-Day IL': 4,
  default: 4,
  Undefined: 5,
}
