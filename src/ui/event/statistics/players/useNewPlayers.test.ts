import { hasNewPlayer } from './useNewPlayers'

test('only a player of neither roster is new, and only once', () => {
  const players = { participants: [{ partid: 11, eventrosters: [{ erid: 5 }, null] }, { partid: 12 }] }
  const isNew = (erid: number, asked: number[] = []) => hasNewPlayer([{ erid }], players, new Set(asked))
  expect(isNew(5)).toBe(false)
  expect(isNew(6)).toBe(true)
  expect(isNew(6, [6])).toBe(false)
  expect(hasNewPlayer([], players, new Set())).toBe(false)
})
