// The web toolkit's own linking takes everything and replaces the app's page for some addresses.
const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:']

export async function openAddress(address: string): Promise<void> {
  // Only whole addresses: an address that isn't set must not lead to the app itself.
  const url = URL.canParse(address) ? new URL(address) : null
  if (!url || !OPENABLE.includes(url.protocol)) throw new Error('No app takes this address')
  const isPage = url.protocol.startsWith('http')
  // With "noopener" the browser never tells whether the page opened, so it is cut off by hand.
  const opened = window.open(url.href, isPage ? '_blank' : '_self')
  if (!opened) throw new Error('The browser did not open the address')
  if (isPage) opened.opener = null
}
