/*
 * Checks how live line updates are merged into held data of three shapes: a flat list, tables by
 * event and market cards by id. Besides the merged values, many tests compare by identity:
 * untouched records must stay the same objects, and an update that changes nothing must give back
 * the very input. The fixtures share records on purpose, so writing into one in place would show
 * up elsewhere.
 */
import type { LineRecord } from '../../wire'
import { getUpdatedLines, optionsTableLinesUpdater, optionsTableLinesUpdaterV2, updateLines } from '.'

const line = { paid: 1, mtid: 401, partid: 9, entrid: 7, eid: 5, lineid: 12, sequence: 3, tim: 100, pri: 2 }

// An update wins by a later time, or by a higher sequence on the same line id. Ids match across
// types, as '12' and 12 do, but two missing ids don't count as the same line, so sequence 9 is not
// enough there.
test.each<[string, object, boolean]>([
  ['a later time', { tim: 101, lineid: 99 }, true],
  ['the same line with a higher sequence', { tim: 90, lineid: '12', sequence: 4 }, true],
  ['the same state again', {}, false],
  ['an older state of another line', { tim: 90, lineid: 13, sequence: 9 }, false],
  ['a missing line id on both sides', { tim: 90, lineid: null, sequence: 9 }, false],
])('%s decides whether an update replaces the held line', (_, changes, isTaken) => {
  // The held line loses its id just in the case where the update's id is null, so that both sides
  // lack one.
  const held = { ...line, ...('lineid' in changes && changes.lineid === null && { lineid: null }) }
  const other = { ...line, paid: 2 }
  const update = { ...line, ...changes } as typeof line
  // The update goes to the end instead of taking the held line's place; the line with another
  // `paid` is left alone.
  expect(updateLines([update], [held, other])).toEqual(isTaken ? [other, update] : [held, other])
})

describe('the options tables', () => {
  const row = { pid: 7, name: 'Ada', lines: [line] }
  const otherRow = { pid: 8, lines: [{ ...line, entrid: 8 }] }
  // `row` stands in three lists across two events, but the update is aimed at one of them.
  const linesByEid = { 5: { bestLines: [row, otherRow], currentLines: [row] }, 6: { bestLines: [row] } }
  // An empty `paids` means no filter by sportsbook.
  const fold = (update: object, paids: number[] = []) =>
    optionsTableLinesUpdater({
      paids,
      linesByEid,
      updates: { bestLines: [{ ...line, ...update }] },
      marketGroupType: 'player',
    })

  test('a new price changes only the records on its path', () => {
    // The price text '2.5' is stored as a number and a null `adj` as 0, while `lastUpdate` takes
    // the update's own time, 200. The changed row moves behind the untouched one.
    const folded = fold({ tim: 200, pri: '2.5', adj: null })
    expect(folded[5].bestLines).toEqual([
      otherRow,
      { ...row, lines: [{ ...line, tim: 200, pri: 2.5, adj: 0, lastUpdate: 200 }] },
    ])
    expect(folded[5].bestLines[0]).toBe(otherRow)
    expect(folded[5].currentLines).toBe(linesByEid[5].currentLines)
    expect(folded[6]).toBe(linesByEid[6])
    expect(linesByEid[5].bestLines[0]).toBe(row)
  })

  // Each case fails at a different step of the lookup. The text '7' is a miss in this updater,
  // which compares entity ids strictly.
  test.each<[string, object, number[]]>([
    ['an event that is not held', { eid: 77, tim: 200 }, []],
    ['an entity that is not held', { entrid: 77, tim: 200 }, []],
    ['an entity id of another type', { entrid: '7', tim: 200 }, []],
    ['an outdated line', { tim: 50 }, []],
    ['a sportsbook that the user has not chosen', { tim: 200 }, [2]],
    ['a key that would reach a prototype', { eid: '__proto__', tim: 200 }, []],
  ])('%s gives the same map back', (_, update, paids) => {
    expect(fold(update, paids)).toBe(linesByEid)
  })

  test('several markets at once match ids as numbers and keep what only the held line says', () => {
    // Unlike the single-market updater, this one matches the text '7' to the number 7. A lone line
    // record comes back as a list, and `bs`, which the update lacks, survives.
    const textRow = { tmid: '7', lines: { ...line, bs: 'held' } }
    const folded = optionsTableLinesUpdaterV2({
      paids: [],
      linesByEid: { 5: { bestLines: [textRow, otherRow] } },
      updates: { bestLines: [{ ...line, tim: 200 }] },
      markets: [{ mtid: 401, marketGroup: 'team' }],
    })
    expect(folded[5].bestLines).toEqual([
      otherRow,
      { tmid: '7', lines: [expect.objectContaining({ tim: 200, bs: 'held' })] },
    ])
  })
})

describe('the market cards', () => {
  // Current lines are keyed by `paid` and then by sportsbook, so this one is held at 1, then 3.
  const option = { option: { id: 9 }, bestLine: { ...line, bs: 'held' }, currentLines: { 1: { 3: line } } }
  const entity = { bettingOptions: { 9: option, 0: { option: {}, isFavorite: true } } }
  // Entities 7 and 8 are one and the same object, so a write to one must not show in the other.
  const lines = { 401: { entities: { 7: entity, 8: entity } }, 83: { entities: {} } }
  const fold = (lineGroupToUpdate: string | undefined, ...updates: LineRecord[]) =>
    getUpdatedLines({ oldLinesByEntry: lines, newLines: updates, lineGroupToUpdate })

  test('a best line lies over the held one, whatever its age, on fresh records', () => {
    // The first update has time 1 against the held 100 and still counts. The second has no
    // `entrid` or `partid`, so it finds its entity by `tmid` 8 and its option under key 0.
    const folded = fold('bestLine', { ...line, tim: 1, pri: 3 }, { mtid: 401, tmid: 8, pri: 4 })
    const entities = folded[401].entities!
    expect(entities[7].bettingOptions![9].bestLine).toEqual({
      ...line,
      tim: 1,
      pri: 3,
      bs: 'held',
      lastUpdate: expect.any(Number),
    })
    expect(entities[8].bettingOptions![0].bestLine).toMatchObject({ pri: 4 })
    expect(folded[83]).toBe(lines[83])
    expect(entities[7].bettingOptions![0]).toBe(entity.bettingOptions[0])
    // The held record keeps its price of 2, since writes go to copies.
    expect(option.bestLine.pri).toBe(2)
  })

  test('another line must be held by its sportsbook and be newer', () => {
    const folded = fold('currentLines', { ...line, sbid: 3, tim: 200 })
    expect(folded[401].entities![7].bettingOptions![9].currentLines![1]![3]).toMatchObject({ sbid: 3, tim: 200 })
    // Sportsbook 4 holds no line here, and the second update repeats the held state of sportsbook
    // 3, so neither is taken.
    expect(fold('currentLines', { ...line, sbid: 4, tim: 200 }, { ...line, sbid: 3 })).toBe(lines)
    // Without a group name there is no held line to compare with, so even a newer update is
    // dropped.
    expect(fold(undefined, { ...line, tim: 200 })).toBe(lines)
    // Market 83 has no entities, and 'constructor' is an inherited name rather than an own key, so
    // neither update finds an option.
    expect(fold('bestLine', { ...line, mtid: 83 }, { ...line, partid: 'constructor' as never })).toBe(lines)
  })

  test('a wrong argument is told in words', () => {
    // The cast lets the test pass arguments that the types would refuse, which is how the runtime
    // check is reached.
    const call = getUpdatedLines as (given: unknown) => unknown
    expect(() => call({ newLines: [] })).toThrow('oldLinesByEntry is required')
    expect(() => call({ oldLinesByEntry: null, newLines: [] })).toThrow('oldLinesByEntry must be a non-null object')
    expect(() => call({ oldLinesByEntry: {}, newLines: [1] })).toThrow('newLines must be an array of line objects')
  })
})
