// The web toolkit's own linking answers true to everything and replaces the app's page for some addresses.
const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:']

function parse(address: string): URL | null {
  return URL.canParse(address, location.href) ? new URL(address, location.href) : null
}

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
