import type { ComponentType } from 'react'

type Look = 'bold' | 'underlined' | 'italic'
export type LinkSpan = { text: string; url: string | undefined }

/** A piece of running text. A component stands for a link that occurs in several places. */
export type Span = string | { text: string; look: Look } | LinkSpan | ComponentType

/** What stands together between two blank lines, or one item of a list. */
export type Passage = Span | Span[]

export type Block =
  | { kind: 'heading'; text: string }
  | { kind: 'paragraph'; passages: Passage[]; look?: 'bold' | 'indented' }
  | { kind: 'list'; items: Passage[]; type: 'bullet' | 'number' }
  | { kind: 'table'; headers: string[]; rows: (string | LinkSpan)[][]; weights: number[] }
  | { kind: 'credit'; spans: Span[] }
  | ComponentType

export const bold = (text: string): Span => ({ text, look: 'bold' })
export const underlined = (text: string): Span => ({ text, look: 'underlined' })
export const italic = (text: string): Span => ({ text, look: 'italic' })

/** Without an address it is plain text. */
export const link = (text: string, url: string | undefined): LinkSpan => ({ text, url })

export const heading = (text: string): Block => ({ kind: 'heading', text })

/** Its passages are parted by blank lines. */
export const paragraph = (...passages: Passage[]): Block => ({ kind: 'paragraph', passages })
export const boldParagraph = (...passages: Passage[]): Block => ({ kind: 'paragraph', passages, look: 'bold' })
export const indented = (...passages: Passage[]): Block => ({ kind: 'paragraph', passages, look: 'indented' })

export const bullets = (...items: Passage[]): Block => ({ kind: 'list', items, type: 'bullet' })
export const numbered = (...items: Passage[]): Block => ({ kind: 'list', items, type: 'number' })

const toLetter = (index: number) => String.fromCharCode('A'.charCodeAt(0) + index)

export const lettered = (...items: Passage[]): Block =>
  indented(...items.map((item, index) => [bold(`${toLetter(index)})`), ' ', item].flat()))

/** A passage that opens with its subject in bold. */
export const clause = (leadIn: string, ...spans: Span[]): Span[] => [bold(leadIn), ' ', ...spans]
