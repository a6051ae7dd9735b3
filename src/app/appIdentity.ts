export const appIdentity = { name: 'Tavrix', displayName: 'Tavrix' } as const
