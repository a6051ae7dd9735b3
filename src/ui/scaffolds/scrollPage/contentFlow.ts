/** Phones lay content out in one way only. */
export const contentFlow = undefined
