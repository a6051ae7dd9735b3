// The platforms' own digests answer with promises; a badge needs its colour while it is drawn.

const isPrime = (number: number) => {
  // Trying divisors up to the square root is enough. For 2 and 3 the loop doesn't run, and they
  // count as prime.
  for (let divisor = 2; divisor * divisor <= number; divisor++) if (number % divisor === 0) return false
  return true
}

/**
 * Keeps the first 32 bits after the point, as a signed number.
 */
const fractionBits = (number: number) => ((number - Math.floor(number)) * 2 ** 32) | 0

const primes: number[] = []
for (let candidate = 2; primes.length < 64; candidate++) if (isPrime(candidate)) primes.push(candidate)

const ROUND_CONSTANTS = primes.map((prime) => fractionBits(Math.cbrt(prime)))
const START = primes.slice(0, 8).map((prime) => fractionBits(Math.sqrt(prime)))

const rotate = (word: number, bits: number) => (word >>> bits) | (word << (32 - bits))

function toBlocks(bytes: readonly number[]): Int32Array {
  // Leaves room for the end mark and the eight bytes of length: 55 bytes fit one block of 16
  // words, 56 need two.
  const words = new Int32Array((((bytes.length + 8) >> 6) + 1) * 16)
  // The first byte of a word goes to its top: position 0 shifts by 24, position 3 by 0.
  const put = (byte: number, position: number) => (words[position >> 2] |= byte << (24 - (position % 4) * 8))
  bytes.forEach(put)
  put(0x80, bytes.length)
  words[words.length - 2] = Math.floor((bytes.length * 8) / 2 ** 32)
  // The typed array keeps the low 32 bits; the word before holds the rest.
  words[words.length - 1] = bytes.length * 8
  return words
}

/** The SHA-256 digest (FIPS 180-4) of a list of bytes, in hexadecimal digits. */
export function sha256(bytes: readonly number[]): string {
  const words = toBlocks(bytes)
  const schedule = new Int32Array(64)
  // START is shared by all calls and must not change; each block makes a new array through map.
  let state = START
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d, e, f, g, h] = state
    for (let round = 0; round < 64; round++) {
      if (round < 16) schedule[round] = words[block + round]
      else {
        const early = schedule[round - 15]
        const late = schedule[round - 2]
        // Storing into the Int32Array cuts the sum to 32 bits.
        schedule[round] =
          schedule[round - 16] +
          (rotate(early, 7) ^ rotate(early, 18) ^ (early >>> 3)) +
          schedule[round - 7] +
          (rotate(late, 17) ^ rotate(late, 19) ^ (late >>> 10))
      }
      const choice = (e & f) ^ (~e & g)
      const majority = (a & b) ^ (a & c) ^ (b & c)
      const first =
        (h + (rotate(e, 6) ^ rotate(e, 11) ^ rotate(e, 25)) + choice + ROUND_CONSTANTS[round] + schedule[round]) | 0
      const second = ((rotate(a, 2) ^ rotate(a, 13) ^ rotate(a, 22)) + majority) | 0
      ;[h, g, f, e, d, c, b, a] = [g, f, e, (d + first) | 0, c, b, a, (first + second) | 0]
    }
    state = [a, b, c, d, e, f, g, h].map((word, index) => (word + state[index]) | 0)
  }
  // The unsigned shift removes minus signs, and padding keeps leading zeros.
  return state.map((word) => (word >>> 0).toString(16).padStart(8, '0')).join('')
}
