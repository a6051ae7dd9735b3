// Browsers have a random source.
export {}
