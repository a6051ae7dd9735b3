type Strip = { widths: number[]; index: number; stripWidth: number; gap?: number; padding?: number }

/** How far a strip scrolls for the middle of one entry to stand in its middle; the strip's own limits apply. */
export function toCentreOffset({ widths, index, stripWidth, gap = 0, padding = 0 }: Strip) {
  const before = widths.slice(0, index).reduce((sum, width) => sum + width + gap, 0)
  return before + widths[index] / 2 - (stripWidth / 2 - padding)
}
