/** Names that are cut in two for the panel's two lines. */
const NAME_PARTS: Readonly<Record<string, readonly [string, string] | undefined>> = {
  Caesars: [' Caesars', 'Sportsbook'],
}

const LONG_NAME = 4

/** The title's lines; a short name fits into one. */
export function getOffersLabel(name = ''): string[] {
  const [first, second] = NAME_PARTS[name] ?? ['', name]
  return name.length < LONG_NAME ? [`Latest ${second} Deals on`] : [`Latest${first}`, `${second} Deals on`]
}
