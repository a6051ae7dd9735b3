// Pauses are of random length, and a test that waits for one would fail by chance.
Math.random = () => 0.5

// jsdom has no media queries; the web toolkit asks for them while it loads.
if (typeof window !== 'undefined' && !window.matchMedia) {
  window.matchMedia = () => ({
    matches: false,
    addListener() {},
    removeListener() {},
    addEventListener() {},
    removeEventListener() {},
  })
}
