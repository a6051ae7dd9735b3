/*
 * Checks the scroll offsets and layer positions of `toHeaderRanges` for a leaving, a pinned and a
 * missing header.
 */
import { toHeaderRanges } from './headerRanges'

type Ranges = ReturnType<typeof toHeaderRanges>

/** Top header, bottom header and panel, each at the three offsets. */
const toLayers = ({ topOutputRange, bottomOutputRange, panelOutputRange }: Ranges) => [
  topOutputRange,
  bottomOutputRange,
  panelOutputRange,
]

// A missing layer has height 0, so two offsets coincide: with `bottom` 0 the input range is [0, 0,
// 50].
test.each([
  [
    'a top header that leaves',
    { top: 50, bottom: 100, isTopPinned: false },
    [0, 100, 150],
    [
      [0, 0, -50],
      [50, -50, -150],
      [150, 50, 0],
    ],
  ],
  [
    'a pinned top header',
    { top: 50, bottom: 100, isTopPinned: true },
    [0, 100, 150],
    [
      [0, 0, 0],
      [50, -50, -50],
      [150, 50, 50],
    ],
  ],
  [
    'no top header',
    { top: 0, bottom: 100, isTopPinned: false },
    [0, 100, 100],
    [
      [0, 0, 0],
      [0, -100, -100],
      [100, 0, 0],
    ],
  ],
  [
    'no bottom header',
    { top: 50, bottom: 0, isTopPinned: false },
    [0, 0, 50],
    [
      [0, 0, -50],
      [50, 50, -50],
      [50, 50, 0],
    ],
  ],
])('%s', (_, heights, offsets, layers) => {
  const ranges = toHeaderRanges(heights)
  expect(ranges.inputRange).toEqual(offsets)
  // Adding 0 turns -0 into 0. With `top` 0 the range holds -0, which `toEqual` tells apart from 0.
  expect(toLayers(ranges).map((range) => range.map((value) => value + 0))).toEqual(layers)
})
