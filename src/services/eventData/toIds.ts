/** Ids of record keys are texts, which the service doesn't take for numbers. */
export const toIds = (ids: unknown): number[] =>
  (Array.isArray(ids) ? ids : [ids]).filter((id) => id !== undefined && id !== null && id !== '').map(Number)
