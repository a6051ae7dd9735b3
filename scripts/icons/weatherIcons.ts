import type { IconSource } from './appIcons'
import { disc, fill, line, material, place } from './outlines'

type Fall = 'dot' | 'drop' | 'streak' | 'flake' | 'pellet' | 'bolt'

const cloud = place(material('weather-cloudy'), { y: -4.5 })
const fullCloud = place(material('cloud'), { y: -3.5 })
const sunAndCloud = place(material('weather-partly-cloudy'), { x: 2.6, y: -1.4, scale: 0.78 })

const SKY_BOTTOM = 16.6
const MIDDLE = 20.2

function flake(x: number, y: number, radius = 2.2): string {
  return [0, 60, 120]
    .map((degrees) => {
      const angle = (degrees * Math.PI) / 180
      const [dx, dy] = [Math.sin(angle) * radius, Math.cos(angle) * radius]
      return line([x - dx, y - dy], [x + dx, y + dy], 1)
    })
    .join('')
}

const FALLS: Record<Fall, (x: number) => string> = {
  dot: (x) => line([x + 0.3, MIDDLE - 0.9], [x - 0.3, MIDDLE + 0.9], 1.7),
  drop: (x) => line([x + 0.6, MIDDLE - 1.8], [x - 0.6, MIDDLE + 1.8], 1.7),
  streak: (x) => line([x + 1, SKY_BOTTOM + 0.8], [x - 1, 23.1], 1.7),
  flake: (x) => flake(x, MIDDLE),
  pellet: (x) => disc([x, MIDDLE], 1.5),
  bolt: (x) => `M${x + 1} ${SKY_BOTTOM - 1}l-3.4 4.6h2.3l-0.9 3.8l3.9 -5.1h-2.4l1.7 -3.3z`,
}

/** What falls from a cloud, side by side beneath it. */
function falling(...falls: Fall[]): string {
  const step = falls.length > 3 ? 4 : 5
  const first = 12 - ((falls.length - 1) * step) / 2
  return falls.map((fall, index) => FALLS[fall](first + index * step)).join('')
}

const fogBars = [line([4, 17.2], [20, 17.2], 1.8), line([6.5, 21.2], [17.5, 21.2], 1.8)].join('')

const gusts = place(material('weather-windy'), { y: -2.5, scale: 0.95, x: 0.6 })

const drawings: Record<number, string[]> = {
  0x21: [fill(material('weather-sunny'))],
  0x22: [material('weather-partly-cloudy')],
  0x23: [material('weather-cloudy')],
  0x24: [material('cloud')],
  0x25: [material('weather-night')],
  0x26: [material('weather-hazy')],
  0x27: [cloud, fogBars],
  0x28: [material('weather-night-partly-cloudy')],
  0x29: [sunAndCloud, falling('drop', 'drop')],
  0x2a: [sunAndCloud, falling('streak', 'streak', 'streak')],
  0x2b: [sunAndCloud, falling('flake', 'flake')],
  0x2c: [material('weather-windy')],
  0x2d: [sunAndCloud, falling('drop', 'flake', 'drop')],
  0x2e: [sunAndCloud, falling('pellet', 'pellet')],
  0x2f: [sunAndCloud, falling('pellet', 'pellet', 'pellet', 'pellet')],
  0x30: [sunAndCloud, falling('bolt')],
  0x31: [cloud, falling('drop', 'drop')],
  0x32: [cloud, falling('streak', 'streak', 'streak')],
  0x33: [cloud, falling('flake', 'flake')],
  0x34: [fullCloud, falling('flake', 'flake', 'flake')],
  0x35: [cloud, falling('drop', 'flake', 'drop')],
  0x36: [cloud, falling('pellet', 'pellet', 'pellet')],
  0x38: [cloud, falling('streak', 'bolt', 'streak')],
  0x4f: [cloud, line([2.5, 20.2], [8, 20.2], 1.8), flake(12, 20.2), line([16, 20.2], [21.5, 20.2], 1.8)],
  0x50: [cloud, falling('dot', 'dot', 'dot')],
  0x51: [cloud, falling('dot', 'flake', 'dot')],
  0x52: [cloud, falling('streak', 'flake', 'streak')],
  0x55: [gusts, flake(5, 20.6), flake(19, 20.6)],
  0x56: [gusts, flake(4, 20.8), flake(9.4, 20.8), flake(14.8, 20.8), flake(20.2, 20.8)],
  0x59: [sunAndCloud, falling('flake', 'bolt')],
  0x5a: [fullCloud, falling('flake', 'bolt', 'flake')],
  0x73: [fullCloud, falling('dot', 'flake', 'flake', 'dot')],
  0x75: [fullCloud, falling('streak', 'streak', 'streak', 'streak')],
  0x77: [fullCloud, falling('drop', 'flake', 'drop')],
}

export const weatherIcons: IconSource[] = Object.entries(drawings).map(([key, paths]) => {
  const code = Number(key)
  return { name: `uni${code.toString(16).toUpperCase()}`, code, paths }
})
