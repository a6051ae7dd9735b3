import {
  createContext,
  useContext,
  useDeferredValue,
  useMemo,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react'
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { fs, hp } from '@/ui/responsiveSize'

/** How far the list moves before rows are drawn or left out: about two at a time, never a screenful. */
const STEP = fs(140)

/** Drawn above and below what is in sight. */
const MARGIN = hp(50)

interface Sight {
  subscribe: (listener: () => void) => () => void
  /** The first and the last point of the list in sight, in whole steps. */
  read: () => readonly [number, number]
}

const EVERYTHING: readonly [number, number] = [-Infinity, Infinity]
const SightContext = createContext<Sight>({ subscribe: () => () => {}, read: () => EVERYTHING })

function createSight() {
  const listeners = new Set<() => void>()
  let [offset, height] = [0, hp(100)]
  let seen: readonly [number, number] = [0, height]
  const update = () => {
    const start = Math.floor(offset / STEP) * STEP
    if (start === seen[0] && start + height + STEP === seen[1]) return
    seen = [start, start + height + STEP]
    listeners.forEach((listener) => listener())
  }
  return {
    sight: {
      subscribe: (listener: () => void) => {
        listeners.add(listener)
        return () => void listeners.delete(listener)
      },
      read: () => seen,
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset = nativeEvent.contentOffset.y
      update()
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      height = nativeEvent.layout.height
      update()
    },
  }
}

/** For the list that holds windowed rows: what it needs, and what they need. */
export function useSight() {
  const [{ sight, onScroll, onLayout }] = useState(createSight)
  return { sight, listProps: { onScroll, onLayout, scrollEventThrottle: 16 } }
}

export const SightProvider = SightContext.Provider

export interface WindowedRow {
  key: string
  height: number
  draw: () => ReactNode
}

function getEnds(rows: readonly WindowedRow[]): number[] {
  let end = 0
  return rows.map(({ height }) => (end += height))
}

const toRange = (range: string) => range.split(' ').map(Number)

function covers(range: string, other: string): boolean {
  const [[first, after], [otherFirst, otherAfter]] = [toRange(range), toRange(other)]
  return first <= otherFirst && after >= otherAfter
}

type WindowedRowsProps = {
  /** The place of the first row in the list. */
  top: number
  rows: readonly WindowedRow[]
}

/** Rows of known heights, of which only those near the visible part of the list are drawn. */
export function WindowedRows({ top, rows }: WindowedRowsProps) {
  const { subscribe, read } = useContext(SightContext)
  const ends = useMemo(() => getEnds(rows), [rows])

  // As one text, so that a step that changes no row draws nothing.
  const findRows = (margin: number) => {
    const [start, end] = read()
    const first = ends.findIndex((rowEnd) => top + rowEnd > start - margin)
    const after = ends.findIndex((_, index) => top + (ends[index - 1] ?? 0) > end + margin)
    return `${first < 0 ? ends.length : first} ${after < 0 ? ends.length : after}`
  }
  const near = useSyncExternalStore(subscribe, () => findRows(MARGIN))
  const seen = useSyncExternalStore(subscribe, () => findRows(0))
  // New rows are drawn between the frames of the scroll, unless it has overtaken them.
  const ready = useDeferredValue(near)
  const [first, after] = toRange(covers(ready, seen) ? ready : near)

  return (
    <View style={{ height: ends.at(-1) ?? 0 }}>
      {rows.slice(first, after).map(({ key, height, draw }, index) => (
        <View key={key} style={[styles.row, { top: ends[first + index] - height, height }]}>
          {draw()}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } })
