interface Price {
  /** American. */
  ap: number
  /** Decimal. */
  pri: number
  fpn: number
  fpd: number
}

const divisor = (a: number, b: number): number => (b ? divisor(b, a % b) : a)

/** Books write small prices to the nearest one, large ones to the nearest five or more. */
function roundAmerican(value: number): number {
  const size = Math.abs(value)
  const step = size < 130 ? 1 : size < 300 ? 5 : size < 1000 ? 10 : size < 5000 ? 50 : 500
  const rounded = Math.max(100, Math.round(size / step) * step)
  // Even money is written as +100.
  return value < 0 && rounded > 100 ? -rounded : rounded
}

export function toPrice(probability: number, hold: number): Price {
  const offered = Math.min(0.992, Math.max(0.0008, probability * (1 + hold)))
  const ap = roundAmerican(offered > 0.5 ? (-100 * offered) / (1 - offered) : (100 * (1 - offered)) / offered)
  return readAmerican(ap)
}

export function readAmerican(ap: number): Price {
  const [numerator, denominator] = ap > 0 ? [ap, 100] : [100, -ap]
  const common = divisor(numerator, denominator)
  const pri = Math.round((1 + numerator / denominator) * 1000) / 1000
  return { ap, pri, fpn: numerator / common, fpd: denominator / common }
}
