const LETTER_BY_DECISION: Readonly<Record<string, string | undefined>> = { win: 'W', loss: 'L', save: 'S' }

/** "J. Smith " for "John Smith", which stands before the decision. Nothing for a single word. */
export function toPitcherInitials(name: string): string {
  const [first, second] = name.split(' ')
  return second === undefined ? '' : `${first.charAt(0)}. ${second} `
}

export const toDecision = (type?: string | null): string => `(${LETTER_BY_DECISION[type ?? ''] ?? ''}) `
