/** A piece of a post's text. */
type PostRun = { text: string; isBold: boolean; isItalic: boolean; link?: string }

/** Far beyond any post; what is longer only costs time. */
const LONGEST = 5_000

const MARKS = /<!--[^]*?-->|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'">])*)>|[^<]+|</gi
const ADDRESS = /(?:^|\s)href\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/i
const WEB_ADDRESS = /^https?:\/\//i

/** What stands inside is meant for a browser, not for readers. */
const HIDDEN = new Set(['script', 'style', 'title', 'template', 'noscript', 'iframe'])
const LINE_ENDS = new Set(['br', 'p', 'div', 'li', 'blockquote'])
const BOLD = new Set(['b', 'strong'])
const ITALIC = new Set(['i', 'em'])

const SIGNS: Readonly<Record<string, string | undefined>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00A0',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
}

const LAST_SIGN = 0x10ffff

const readSigns = (text: string): string =>
  text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]+));/gi, (whole, decimal, hexadecimal, name) => {
    if (name) return SIGNS[name as string] ?? whole
    const code = decimal ? Number(decimal) : parseInt(hexadecimal as string, 16)
    return code && code <= LAST_SIGN ? String.fromCodePoint(code) : ''
  })

/** A link's address. Only the web's own count: others could call numbers or run something. */
function readLink(attributes: string): string | undefined {
  const [, ...found] = ADDRESS.exec(attributes) ?? []
  const address = readSigns(found.find((one) => one !== undefined) ?? '').trim()
  return WEB_ADDRESS.test(address) ? address : undefined
}

/**
 * Reads a post, which comes from outside as HTML, into plain pieces of text. Nothing of its markup is left: of the tags
 * only links, bold and italic letters and the ends of lines count.
 */
export function readPost(html: string): PostRun[] {
  const runs: PostRun[] = []
  let bold = 0
  let italic = 0
  let hidden = ''
  let link: string | undefined
  const add = (text: string) => {
    const last = runs.at(-1)
    const isBold = bold > 0
    const isItalic = italic > 0
    if (last && last.isBold === isBold && last.isItalic === isItalic && last.link === link) last.text += text
    else runs.push({ text, isBold, isItalic, link })
  }

  for (const [whole, end, tag, attributes] of html.slice(0, LONGEST).matchAll(MARKS)) {
    const name = tag?.toLowerCase()
    if (hidden) {
      if (end && name === hidden) hidden = ''
    } else if (!name) {
      if (!whole.startsWith('<!--')) add(readSigns(whole.replace(/\s+/g, ' ')))
    } else if (HIDDEN.has(name)) hidden = end ? '' : name
    else if (name === 'a') link = end ? undefined : readLink(attributes)
    else if (BOLD.has(name)) bold += end ? -1 : 1
    else if (ITALIC.has(name)) italic += end ? -1 : 1
    else if (LINE_ENDS.has(name) && runs.length && (end || name === 'br')) add('\n')
  }

  const last = runs.at(-1)
  if (last) last.text = last.text.trimEnd()
  return runs.filter(({ text }) => text)
}
