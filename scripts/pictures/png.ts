import { crc32, deflateSync } from 'node:zlib'

function chunk(type: string, data: Uint8Array): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data])
  const frame = Buffer.alloc(8 + body.length)
  frame.writeUInt32BE(data.length, 0)
  body.copy(frame, 4)
  frame.writeUInt32BE(crc32(body), 4 + body.length)
  return frame
}

type Color = readonly [red: number, green: number, blue: number, alpha: number]

const split = (color: number): Color => [color & 255, (color >> 8) & 255, (color >> 16) & 255, color >>> 24]

function distance(one: Color, other: Color): number {
  return one.reduce((sum, channel, index) => sum + (channel - other[index]) ** 2, 0)
}

/** Keeps the commonest colours exactly as they are; the rest, all of them on blurred edges, take the nearest. */
function toPalette(pixels: Uint32Array) {
  const counts = new Map<number, number>()
  for (const pixel of pixels) counts.set(pixel, (counts.get(pixel) ?? 0) + 1)
  const byCount = [...counts.keys()].sort((one, other) => counts.get(other)! - counts.get(one)!)
  const colors = byCount.slice(0, 256).map(split)
  const indexes = new Map(
    byCount.map((pixel, rank) => {
      if (rank < colors.length) return [pixel, rank]
      const color = split(pixel)
      const distances = colors.map((candidate) => distance(color, candidate))
      return [pixel, distances.indexOf(Math.min(...distances))]
    }),
  )
  return { colors, indexes }
}

/** A PNG of at most 256 colours, about a quarter of the usual size for flat drawings. */
export function toIndexedPng(bytes: Uint8ClampedArray, width: number, height: number): Buffer {
  const pixels = new Uint32Array(bytes.buffer, bytes.byteOffset, width * height)
  const { colors, indexes } = toPalette(pixels)
  const rows = Buffer.alloc((width + 1) * height)
  pixels.forEach((pixel, at) => {
    // Each row begins with the number of its filter, here none.
    rows[at + Math.floor(at / width) + 1] = indexes.get(pixel)!
  })

  const header = Buffer.alloc(13)
  header.writeUInt32BE(width, 0)
  header.writeUInt32BE(height, 4)
  header.set([8, 3, 0, 0, 0], 8)
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', Uint8Array.from(colors.flatMap(([red, green, blue]) => [red, green, blue]))),
    chunk('tRNS', Uint8Array.from(colors.map(([, , , alpha]) => alpha))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', new Uint8Array()),
  ])
}
