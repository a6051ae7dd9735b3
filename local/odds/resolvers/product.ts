import { BOXING, MLB, NBA, NCAAB, NCAAF, NFL, NHL, UFC, WNBA } from '../season/leagues'
import { getDeals } from './deals'
import { postsOf } from './posts'
import type { Service } from './service'

export interface Accounts {
  setPassword(email: string, password: string): Promise<'created' | 'changed'>
  exists(email: string): boolean
}

const TODAYS_LEAGUES = [NFL, NBA, NCAAB, MLB, NHL, NCAAF, WNBA, 2, 4, UFC, BOXING]
const CODE_LENGTH = 6

const ANIMALS = 'Badger Beaver Crane Ferret Gecko Heron Lynx Marten Otter Puffin Stoat Wombat'.split(' ')
const REFUSED_WORDS = /damn|hell\b|shit|fuck|ass\b/i

const POSTS = [
  ['What a moving line tells you', 'news'],
  ['How to read a total before the weather turns', 'weather'],
  ['Five habits of a careful bettor', 'guide'],
  ['Why the best price matters more than the pick', 'prices'],
] as const

export interface Mailbox {
  codes: Map<string, string>
  reports: { to: string; subject: string; message: string }[]
}

export function productResolvers(service: Service, accounts: Accounts, mailbox: Mailbox) {
  const { world } = service
  const taken = new Set(['player', 'admin', 'tavrix'])

  const sendCode = async (email = ''): Promise<{ success: boolean }> => {
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return { success: false }
    const code = String(Math.floor(Math.random() * 10 ** CODE_LENGTH)).padStart(CODE_LENGTH, '0')
    await accounts.setPassword(email, code)
    mailbox.codes.set(email, code)
    // Nothing is mailed from here: the code in the log takes the mail's place.
    console.log(`Log-in code for ${email}: ${code}`)
    return { success: true }
  }

  return {
    getBlogLatestPosts: () =>
      POSTS.map(([description, slug], index) => ({
        ID: index + 1,
        description,
        image: world.picture('posts', slug),
        link: `https://blog.tavrix.example/${slug}`,
      })),

    createUsername() {
      const random = world.random('username', world.nextSequence())
      // The app lets nobody type more than twelve characters.
      return { username: `${random.pick(ANIMALS)}${random.int(100, 99_999)}` }
    },

    validUsername({ username = '' }: { username?: string }) {
      const name = username.trim()
      if (REFUSED_WORDS.test(name)) return { valid: false, message: 'profanity' }
      if (taken.has(name.toLowerCase())) return { valid: false, message: 'duplicated' }
      return name ? { valid: true, message: '' } : { valid: false, message: 'empty' }
    },

    createUserByCode: ({ email }: { email?: string }) => sendCode(email),
    refreshUserCode: ({ email }: { email?: string }) => sendCode(email),

    sendReport({ to = '', subject = '', message = '' }: { to?: string; subject?: string; message?: string }) {
      mailbox.reports.push({ to, subject, message })
      return { success: true, message: 'sent' }
    },

    getTwitterFeed: ({ first = [], second = [] }: { first?: string[]; second?: string[] }) => ({
      first: postsOf(service, first),
      second: postsOf(service, second),
      firstCacheStatus: 'fresh',
      secondCacheStatus: 'fresh',
    }),

    getPageConfig: ({ name }: { name?: string }) =>
      name === 'todays-page'
        ? [{ title: "Today's Odds", lids: TODAYS_LEAGUES, showCalendar: true, marketGroupLeague: NFL }]
        : [],

    deals: ({ sportsbooks = [], limit = 10 }: { sportsbooks?: string[]; limit?: number }) =>
      getDeals(service, sportsbooks, limit),
  }
}
