type Swipe = { index: number; count: number; velocity?: number; isIOS: boolean }

/** The page after a swipe. The platforms report a swipe's speed with opposite signs. */
export function turnPage({ index, count, velocity, isIOS }: Swipe): number {
  if (!velocity) return index
  const isForward = isIOS ? velocity > 0 : velocity < 0
  if (isForward) return index + 1 < count ? index + 1 : index
  return Math.max(0, index - 1)
}
