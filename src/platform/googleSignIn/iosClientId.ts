/** The iOS client id, whose parts the app's URL scheme names in reverse order. */
export const toIosClientId = (urlScheme: string | undefined): string | undefined =>
  urlScheme ? urlScheme.split('.').reverse().join('.') : undefined
