/*
 * Checks the texts of odds cells, the consensus results and the grouping of prop lines through the
 * exported functions alone. The price and label tables run one case per row, and the later tests
 * follow a small set of data through a whole call.
 */
import { OVER_PARTID, UNDER_PARTID } from './constants/bettingOptions'
import { getAvgLines, getLineText, getPropsLinesGroupedByMtid } from './odds'

/**
 * The order matters: each row of the price table lists its nine texts in this order, joined by
 * blanks.
 */
const FORMATS = [
  'American',
  'Decimal',
  'Fraction',
  'Hong Kong',
  'Indonesian',
  'Malaysian',
  'Italian',
  'Percentage',
  'Winnings',
]

// Rows without `ap` test the conversion from the decimal price, such as 1.5 to -200. The row with
// `fpn` and `fpd` shows that a given fraction, 5/2, wins over the computed 13/5.
test.each([
  [{ pri: 1.909, ap: -110 }, '-110 1.91 10/11 0.91 -1.10 0.91 90.91 52.38% 91'],
  [{ pri: 2.5, ap: 150 }, '+150 2.50 3/2 1.50 +1.50 -0.67 150.00 40.00% 150'],
  [{ pri: 1.5 }, '-200 1.50 1/2 0.50 -2.00 0.50 50.00 66.67% 50'],
  [{ pri: 3.25 }, '+225 3.25 9/4 2.25 +2.25 -0.44 225.00 30.77% 225'],
  [{ pri: 1 }, '+100 1.00 1/1 1.00 +1.00 0.00 100.00 100.00% 100'],
  [{ pri: 3.6, fpn: 5, fpd: 2 }, '+260 3.60 5/2 2.60 +2.60 -0.38 260.00 27.78% 260'],
  [{ pri: -1 }, Array(9).fill('SP').join(' ')],
  [{ pri: 0 }, Array(9).fill('-').join(' ')],
])('price %p in every odds format', (line, texts) => {
  const written = FORMATS.map((oddsFormat) => getLineText({ line, oddsFormat, winningStake: 100 }).price)
  expect(written.join(' ')).toBe(texts)
})

// A zero spread reads "PK" but a zero total reads as nothing. `realpartid` beats `partid`, and the
// line's own format beats the market's, so "default" hides the spread.
test.each([
  [{ adj: -3.5 }, 'HANDICAP', '-3½ -110'],
  [{ adj: 7 }, 'handicap', '+7 -110'],
  [{ adj: 0 }, 'FRACTION', 'PK -110'],
  [{ adj: 45.5, partid: OVER_PARTID }, 'TOTALS', 'o45½ -110'],
  [{ adj: 45.5, partid: 7, realpartid: UNDER_PARTID }, 'TOTALS', 'u45½ -110'],
  [{ adj: 0, partid: OVER_PARTID }, 'TOTALS', '-110'],
  [{ adj: 3, format: 'default' }, 'HANDICAP', '-110'],
])('label of %p in a %s market', (line, marketFormat, label) => {
  expect(getLineText({ line: { pri: 1.909, ap: -110, ...line }, oddsFormat: 'USA', marketFormat }).label).toBe(label)
})

test('a line without a price keeps its spread, and no line at all is a dash', () => {
  expect(getLineText({ line: { adj: 2.25 }, marketFormat: 'HANDICAP' })).toEqual({
    label: '-',
    price: '-',
    spread: '+2¼',
  })
  expect(getLineText({ line: null }).label).toBe('-')
})

test('consensus lines say who covered, won and pushed', () => {
  const row = (idty: string, partid: number | null, stat: string, val: string) => ({ idty, partid, stat, val })
  // The total row has no participant and only the over side is given, which leaves the second
  // participant without a total.
  const avgLines = [
    row('401', 1, 'modalline', '-4'),
    row('401', 2, 'modalline', '4'),
    row('83', 1, 'modalline', '-150'),
    row('402', null, 'modalline-over', '44.5'),
  ]
  const participants = [
    { partid: 1, score: '24', isWinner: true },
    { partid: 2, score: '20' },
  ]
  // With 24 to 20, a spread of -4 leaves 24 - 20 - 4 = 0, a push for both sides. The 44 points
  // stay below 44.5, so the over neither wins nor pushes.
  const sets = getAvgLines({ participants, avgLines, finalScore: 44, spid: 4 })
  expect(sets[1]).toMatchObject({
    spread: { formattedVal: '-4', isCover: false, isSpreadPush: true },
    money: { formattedVal: '-150', isMoneyWinner: true, isDraw: false },
    total: { formattedVal: '44½', isTotalWinner: false, isTotalPush: false },
  })
  expect(sets[2]).toMatchObject({ spread: { isSpreadPush: true }, money: false, total: false })
  expect(getAvgLines({ participants, avgLines: [], finalScore: 44 })).toEqual({})
})

test('prop lines are grouped by market type, each with the rest of its entry', () => {
  // Type 20 occurs twice in one entry and must stay together in a single copy; the entry with
  // empty lines must disappear.
  const lines = {
    bestLines: [{ sbid: 9, lines: [{ mtid: 20, ap: 1 }, { mtid: 3 }, { mtid: 20, ap: 2 }] }, { lines: [] }],
  }
  const grouped = getPropsLinesGroupedByMtid({ lines })
  expect(grouped).toEqual({
    bestLines: {
      3: [{ sbid: 9, lines: [{ mtid: 3 }] }],
      20: [
        {
          sbid: 9,
          lines: [
            { mtid: 20, ap: 1 },
            { mtid: 20, ap: 2 },
          ],
        },
      ],
    },
    currentLines: {},
  })
  // The cast lets the wrong call compile so that the check at run time can be seen to throw.
  expect(() => getPropsLinesGroupedByMtid({} as never)).toThrow('argument 1: lines is required')
})
