/*
 * Counts what is drawn while a page is shown, covered and shown again. `start` mounts two rows and
 * a list of names on a small store, and its `set` and `show` each return only the draws that their
 * own change caused.
 */
import { act, render } from '@testing-library/react'
import { Provider, shallowEqual } from 'react-redux'
import { createStore, type Store } from 'redux'
import type { RootState } from '../store'
import { PageShown, useShownSelector } from './pageShown'

type Scores = { scores: Record<string, number>; other?: number }

const readScores = (state: RootState) => (state as unknown as Scores).scores

function start() {
  const store = createStore((held: Scores = { scores: { a: 1, b: 1 } }, action) =>
    action.type === 'SET' ? (action as unknown as { state: Scores }).state : held,
  )
  // Written to during render, so it records draws that leave the screen's text unchanged too.
  const drawn: string[] = []
  function Row({ id }: { id: string }) {
    const score = useShownSelector((state) => readScores(state)[id])
    drawn.push(`${id}${score}`)
    return <>{score}</>
  }
  function Names() {
    // `Object.keys` makes a new array for each state; without `shallowEqual` every change of a
    // score would draw the names.
    const names = useShownSelector((state) => Object.keys(readScores(state)), shallowEqual)
    drawn.push(names.join(''))
    return null
  }
  const page = (isShown: boolean) => (
    <Provider store={store as unknown as Store}>
      <PageShown isShown={isShown}>{rows}</PageShown>
    </Provider>
  )
  // Made once, outside `page`: React skips elements that are the same objects, so a rerender of
  // the page doesn't itself draw the rows.
  const rows = [<Row key="a" id="a" />, <Row key="b" id="b" />, <Names key="names" />]
  const { rerender, container } = render(page(true))
  /** What is drawn for a new state, or for the page's coming and going. */
  const after = (change: () => void) => {
    drawn.length = 0
    act(change)
    return [...drawn]
  }
  const set = (state: Scores) => after(() => void store.dispatch({ type: 'SET', state }))
  return { container, set, show: (isShown: boolean) => after(() => rerender(page(isShown))) }
}

test('a covered page draws nothing, and once it is back only the rows that have changed', () => {
  const { container, set, show } = start()
  expect(set({ scores: { a: 1, b: 2 } })).toEqual(['b2'])
  expect(show(false)).toEqual([])
  expect(set({ scores: { a: 2, b: 2 } })).toEqual([])
  // Two changes pass under cover, yet the return draws `a` once, with 3 and never with 2.
  expect(set({ scores: { a: 3, b: 2 } })).toEqual([])
  expect(container.textContent).toBe('12')
  expect(show(true)).toEqual(['a3'])
  expect(container.textContent).toBe('32')
  expect(set({ scores: { a: 3, b: 2, c: 1 } })).toEqual(['abc'])
})
