import { JSDOM, VirtualConsole } from 'jsdom'

/** The Firebase library makes its single calls over the browsers' and phones' older request object, which Node lacks. */
export function provideRequestObject(pageAddress: string): { close(): void } {
  // With a console of its own, or it would print each connection that a test breaks.
  const { window } = new JSDOM('', { url: pageAddress, virtualConsole: new VirtualConsole() })
  Object.assign(globalThis, { XMLHttpRequest: window.XMLHttpRequest })
  return window
}
