import { hashOf } from '../random'
import { HOUR } from '../season/calendar'
import { personName } from '../season/names'
import type { Service } from './service'

const POSTS_PER_ACCOUNT = 6
const HOURS_BETWEEN_POSTS = 3

const link = (path: string, text: string): string => `<a href="https://news.tavrix.example/${path}">${text}</a>`

/** In the HTML that posts come in: one line, several, marked words, links and escaped characters. */
const TEXTS: readonly ((name: string) => string)[] = [
  (name) => `<p>${name} trained with the team today. ${link('training', 'More')}</p>`,
  () => 'Who starts? The line-up comes an hour before the game.',
  (name) => `<b>${name}</b> &amp; friends opened the new playground.<br/>Thanks to everybody who came!`,
  (name) => `&quot;We know what went wrong, and we won&#39;t do it again.&quot;<br><i>${name}</i>`,
  () => `Doors open two hours early. ${link('tickets', 'Tickets')} | ${link('parking', 'Parking')} #GameDay`,
  (name) => `${name}'s best moments of the season so far ${link('video', 'news.tavrix.example/video')}`,
]

/** "Wed Oct 10 20:19:24 +0000 2018" */
function toPostDate(date: Date): string {
  const [weekday, day, month, year, time] = date.toUTCString().replace(',', '').split(' ')
  return `${weekday} ${month} ${day} ${time} +0000 ${year}`
}

/** The newest posts of each account, with a picture here and there. */
export const postsOf = ({ world }: Service, accounts: readonly string[]) =>
  accounts.flatMap((twitter) => {
    const account = hashOf(['account', twitter])
    return Array.from({ length: POSTS_PER_ACCOUNT }, (_, index) => {
      const random = world.random('post', twitter, index)
      const { fn, lnam } = personName(random.int(1, 1e6))
      const hours = (index + random.next()) * HOURS_BETWEEN_POSTS
      return {
        id: account * 10 + index,
        text: TEXTS[(account + index) % TEXTS.length](`${fn} ${lnam}`),
        image: index % 3 === 1 ? world.picture('posts', `training-${account}-${index}`) : '',
        date: toPostDate(new Date(world.now() - hours * HOUR)),
        twitter,
      }
    })
  })
