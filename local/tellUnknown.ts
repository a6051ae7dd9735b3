const told = new Set<string>()

/** On the console, once each: what the app asks for and nothing here knows. An empty answer alone would read as "none". */
export function tellUnknown(what: string): void {
  if (told.has(what)) return
  told.add(what)
  console.error(`Unknown to the local services: ${what}`)
}
