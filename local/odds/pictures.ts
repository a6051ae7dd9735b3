import { BOOKS } from './markets/sportsbooks'
import { hashOf } from './random'
import type { Sample } from './sample'
import { TENNIS } from './season/leagues'
import { Players } from './season/players'

const SIZE = 100

const svg = (content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIZE} ${SIZE}" width="${SIZE}" height="${SIZE}">${content}</svg>`

const escapeText = (text: string): string => text.replace(/&/g, '&amp;').replace(/</g, '&lt;')

const colors = (id: number): [string, string] => {
  const hue = hashOf([id, 'hue']) % 360
  return [`hsl(${hue} 62% 32%)`, `hsl(${(hue + 150) % 360} 70% 78%)`]
}

const letters = (text: string, fill: string, y = 50): string => {
  const size = text.length > 3 ? 20 : text.length > 2 ? 26 : 38
  return `<text x="50" y="${y}" fill="${fill}" font-family="Arial, sans-serif" font-weight="700" font-size="${size}" text-anchor="middle" dominant-baseline="central">${escapeText(text)}</text>`
}

const SHAPES = [
  '<path d="M50 4 92 18v34c0 24-18 38-42 44C26 90 8 76 8 52V18z"',
  '<circle cx="50" cy="50" r="46"',
  '<path d="M50 4 94 36 78 92H22L6 36z"',
  '<path d="M28 6h44l24 44-24 44H28L4 50z"',
]

function badge(id: number, text: string): string {
  const [dark, light] = colors(id)
  return svg(
    `${SHAPES[id % SHAPES.length]} fill="${dark}" stroke="${light}" stroke-width="5"/>${letters(text, '#fff')}`,
  )
}

function headshot(pid: number, isRound = false): string {
  const [dark, light] = colors(Players.teamOf(pid) || pid)
  const hash = hashOf([pid, 'face'])
  const skin = ['#f1c9a5', '#d9a066', '#a56b3f', '#6f4528'][hash % 4]
  const hair = ['#2b1d14', '#5a3a22', '#8a5a2b', '#161616'][(hash >>> 3) % 4]
  const face =
    `<rect width="100" height="100" fill="${light}"/><path d="M12 100c2-24 18-30 38-30s36 6 38 30z" fill="${dark}"/>` +
    `<path d="M42 60h16v16H42z" fill="${skin}"/><ellipse cx="50" cy="42" rx="19" ry="24" fill="${skin}"/>` +
    `<path d="M30 40c-2-22 10-28 20-28s22 6 20 28c-4-12-10-14-20-14s-16 2-20 14z" fill="${hair}"/>` +
    '<circle cx="43" cy="42" r="2" fill="#222"/><circle cx="57" cy="42" r="2" fill="#222"/>' +
    '<path d="M43 53q7 5 14 0" stroke="#222" stroke-width="1.6" fill="none"/>'
  return svg(
    isRound ? `<clipPath id="a"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#a)">${face}</g>` : face,
  )
}

/** A word mark without a ground: some places draw it white. */
function book(sbid: number): string {
  const found = BOOKS.find((each) => each.sbid === sbid)
  const lines = (found?.nam ?? '?').split(' ')
  const width = Math.max(...lines.map((line) => line.length)) * 22 + 8
  const text = lines.map(
    (line, place) => `<text x="50%" y="${20 + place * 36}" textLength="${line.length * 22}">${escapeText(line)}</text>`,
  )
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${lines.length * 36 + 4}" fill="${found?.color ?? '#777'}" ` +
    'font-family="Arial, sans-serif" font-weight="700" font-size="38" text-anchor="middle" dominant-baseline="central" ' +
    `width="${width}" height="${lines.length * 36 + 4}">${text.join('')}</svg>`
  )
}

function scene(name: string): string {
  const [dark, light] = colors(hashOf([name]) % 1000)
  return svg(
    `<rect width="100" height="100" fill="${light}"/><circle cx="74" cy="26" r="12" fill="#fff" opacity=".8"/>` +
      `<path d="M0 100V66l26-22 22 20 18-14 34 26v24z" fill="${dark}"/>`,
  )
}

/** The picture at a path below "/images/", drawn when it is asked for. */
export function drawPicture(sample: Sample, path: string): string | undefined {
  const [kind, file = ''] = path.split('/')
  const name = file.replace(/\.svg$/, '')
  const id = Number(name)
  if (kind === 'posts') return scene(name)
  if (!Number.isInteger(id)) return undefined
  if (kind === 'teams') {
    const team = sample.teams.find(id)
    // Among the teams' badges a tennis player's face is round.
    if (team?.spid === TENNIS) return headshot(id, true)
    return (
      team &&
      badge(
        id,
        team.abbr ||
          team.nam
            .split(' ')
            .map((word) => word.slice(0, 1))
            .join(''),
      )
    )
  }
  if (kind === 'players') return headshot(id)
  if (kind === 'books') return book(id)
  return kind === 'areas' ? badge(id, String(id)) : undefined
}
