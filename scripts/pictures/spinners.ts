import { GIFEncoder, applyPalette, quantize } from 'gifenc'

import { color, words, type Drawing } from './drawing'

const SIDE = 160
const RADIUS = 62
const ROUND = 2 * Math.PI * RADIUS

const arc = (tint: string, share: number, turn: number) =>
  `<circle cx="80" cy="80" r="${RADIUS}" fill="none" stroke="${tint}" stroke-width="14" stroke-linecap="round" stroke-dasharray="${share * ROUND} ${ROUND}" transform="rotate(${turn - 90} 80 80)"/>`

type Animation = { frames: Drawing[]; delay: number }

const frame = (shapes: string): Drawing => ({ width: SIDE, height: SIDE, shapes })

/** A ring that chases itself round, without end. */
const loading: Animation = {
  delay: 40,
  frames: Array.from({ length: 30 }, (_, index) => {
    const share = index / 30
    const length = 0.22 + 0.16 * Math.sin(share * 2 * Math.PI)
    return frame(
      arc(color('mercury'), 1, 0) +
        arc(color('azureRadiance'), length, share * 360) +
        arc(color('inchWorm'), 0.03, share * 360 - 32),
    )
  }),
}

/** A ring that fills in the given time. */
const countdown = (seconds: number): Animation => ({
  delay: 100,
  frames: Array.from({ length: seconds * 10 }, (_, index) => {
    const share = (index + 1) / (seconds * 10)
    const left = seconds - Math.floor(index / 10)
    return frame(
      arc(color('mercury'), 1, 0) +
        arc(color('azureRadiance'), share, 0) +
        words(String(left), 80, 99, 54, color('tundora')),
    )
  }),
})

export const spinners: Record<string, Animation> = {
  'gifs/loading': loading,
  'images/FiveSecondSpinner': countdown(5),
  'images/ThreeSecondSpinner': countdown(3),
}

export function toGif(frames: Uint8ClampedArray[], side: number, delay: number): Uint8Array {
  const gif = GIFEncoder()
  const options = { format: 'rgba4444', oneBitAlpha: true } as const
  const colors = quantize(frames[0], 64, options)
  const transparentIndex = colors.findIndex((entry) => entry[3] === 0)
  for (const pixels of frames) {
    gif.writeFrame(applyPalette(pixels, colors, 'rgba4444'), side, side, {
      palette: colors,
      delay,
      transparent: transparentIndex >= 0,
      transparentIndex,
      // Each frame clears the one before it: its own ground is transparent.
      dispose: 2,
    })
  }
  gif.finish()
  return gif.bytes()
}
