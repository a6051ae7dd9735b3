import type { Maybe } from '../wire'

// One collator for all: a locale comparison per pair costs many times more.
const collator = new Intl.Collator()

/** The order of the reader's language; a missing text counts as "". */
export const compareTexts = (a: Maybe<string>, b: Maybe<string>): number => collator.compare(a ?? '', b ?? '')
