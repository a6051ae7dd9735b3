// The web toolkit's own linking answers true to everything and replaces the app's page for some addresses.
const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:']

/** Only whole addresses: an address that isn't set must not lead to the app itself. */
const parse = (address: string): URL | null => (URL.canParse(address) ? new URL(address) : null)

export async function canOpenAddress(address: string): Promise<boolean> {
  return OPENABLE.includes(parse(address)?.protocol ?? '')
}

export async function openAddress(address: string): Promise<void> {
  const url = parse(address)
  if (!url || !OPENABLE.includes(url.protocol)) throw new Error('No app takes this address')
  const isPage = url.protocol.startsWith('http')
  // With "noopener" the browser never tells whether the page opened, so it is cut off by hand.
  const opened = window.open(url.href, isPage ? '_blank' : '_self')
  if (!opened) throw new Error('The browser did not open the address')
  if (isPage) opened.opener = null
}
