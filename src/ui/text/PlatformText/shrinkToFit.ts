/** Smaller than this nobody reads it: the text is cut. */
const SMALLEST = 0.65

const waiting = new Set<HTMLElement>()
/** The sizes that shrunk texts had in their own style. */
const sizes = new WeakMap<HTMLElement, string>()

const toParts = (text: HTMLElement) => [text, ...text.querySelectorAll<HTMLElement>('*')]

function restore(part: HTMLElement): void {
  const size = sizes.get(part)
  if (size === undefined) return
  part.style.fontSize = size
  sizes.delete(part)
}

const readSizes = (text: HTMLElement) =>
  toParts(text).map((part) => ({ part, size: parseFloat(getComputedStyle(part).fontSize) }))

function resize(parts: ReturnType<typeof readSizes>, ratio: number): void {
  for (const { part, size } of parts) {
    if (!sizes.has(part)) sizes.set(part, part.style.fontSize)
    part.style.fontSize = `${size * ratio}px`
  }
}

/** Each size breaks the lines elsewhere, so the right one is found by trying. Only titles have several lines. */
function fitLines(text: HTMLElement): void {
  const parts = readSizes(text)
  const isCut = () => text.scrollHeight - text.clientHeight > parts[0].size / 2
  for (let ratio = 0.95; ratio >= SMALLEST && isCut(); ratio -= 0.05) resize(parts, ratio)
}

/** An element's own widths are whole numbers, but a text that is too wide by less than a point is cut all the same. */
function readWidth(text: HTMLElement): number {
  if (text.scrollWidth > text.clientWidth) return text.scrollWidth
  const range = document.createRange()
  range.selectNodeContents(text)
  return range.getBoundingClientRect().width
}

function fitAll(): void {
  const texts = [...waiting].filter(({ isConnected }) => isConnected)
  waiting.clear()
  for (const text of texts) toParts(text).forEach(restore)

  // Everything is read before anything is written, so that the page is laid out once.
  const wrapping = texts.filter((text) => getComputedStyle(text).whiteSpace !== 'nowrap')
  const changes = texts.flatMap((text) => {
    const { width } = text.getBoundingClientRect()
    const wanted = width && readWidth(text)
    if (wanted <= width) return []
    const ratio = Math.max(SMALLEST, (width - 1) / wanted)
    return { parts: readSizes(text), ratio }
  })
  for (const { parts, ratio } of changes) resize(parts, ratio)
  wrapping.forEach(fitLines)
}

/**
 * Browsers have no text that shrinks to its box, as phones do. Gives the reference of one with this content; other
 * content is measured anew.
 */
export const toShrinking = (_content: unknown) => (text: HTMLElement | null) => {
  if (!text) return
  if (!waiting.size) requestAnimationFrame(fitAll)
  waiting.add(text)
}
