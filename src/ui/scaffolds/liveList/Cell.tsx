/** Phones take the list's own cell. */
export const Cell = undefined
