import { keepShownLines } from './LeagueUpdates'

test('best lines of other games and markets never reach the list', () => {
  const line = (eid: number, mtid: number) => ({ eid, mtid, partid: 1, pri: 1.9 })
  const scores = [{ eid: 9, partid: 1, pn: 1, val: '3' }]
  const update = { scores, bestLines: [line(1, 401), line(1, 402), line(2, 401)] }
  expect(keepShownLines(update, new Set([1]), [401])).toEqual({ scores, bestLines: [line(1, 401)] })
  expect(keepShownLines({ scores }, new Set(), [])).toEqual({ scores })
})
