declare module 'gifenc' {
  type Color = number[]
  type Format = 'rgb565' | 'rgb444' | 'rgba4444'
  type Pixels = Uint8Array | Uint8ClampedArray

  export function quantize(
    pixels: Pixels,
    maxColors: number,
    options?: { format?: Format; oneBitAlpha?: boolean | number; clearAlpha?: boolean },
  ): Color[]
  export function applyPalette(pixels: Pixels, palette: Color[], format?: Format): Uint8Array
  export function GIFEncoder(): {
    writeFrame(
      indexes: Uint8Array,
      width: number,
      height: number,
      options: {
        palette?: Color[]
        delay?: number
        transparent?: boolean
        transparentIndex?: number
        dispose?: number
      },
    ): void
    finish(): void
    bytes(): Uint8Array
  }
}
