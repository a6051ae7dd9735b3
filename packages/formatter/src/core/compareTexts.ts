import type { Maybe } from '../wire'

// One for all: a locale comparison per pair costs many times more. The first costs a phone a frame or two, so that
// nobody pays for it before there is something to sort.
let collator: Intl.Collator | undefined

/** The order of the reader's language; a missing text counts as "". */
export const compareTexts = (a: Maybe<string>, b: Maybe<string>): number =>
  (collator ??= new Intl.Collator()).compare(a ?? '', b ?? '')
