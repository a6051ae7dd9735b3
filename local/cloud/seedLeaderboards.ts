import type { Accounts } from './accounts/accounts'
import type { DocumentStore } from './documents/store'
import { toFields } from './documents/values'

const DAY = 86_400_000
const RANKED_USERS = 36

// prettier-ignore
const NAMES = [
  'ChalkEater', 'RedZoneRita', 'PuckLuck', 'ParlayPaul', 'OverUnderwood', 'MoneylineMae', 'DogDay', 'SharpCookie',
  'TeaserTed', 'LateSwap', 'HalfPointHal', 'CoverCharge', 'BackdoorBen', 'LineShopper', 'FadeTheJade', 'UnitQueen',
  'SteamRoller', 'BuzzerBea', 'PushComesToShove', 'GoalLineGus', 'ThirdAndLong', 'FullCount', 'PowerPlayPia',
  'ExtraInnings', 'HookAndLadder', 'NoVigNora', 'DoubleDipDee', 'RoadDogRay', 'CloserCleo', 'PrimeTimeTim',
]

/** Known from the first start, so that a sign-in finds somebody who has a rank. */
const KNOWN_USER = { localId: 'local-sam', email: 'sam@tavrix.local', displayName: 'Sam Ortiz' }

/** The same figures for the same week and rank, falling with the rank. */
function row(rank: number, salt: number, userId: string) {
  const spread = (salt * 7 + rank * 13) % 5
  const win = Math.max(1, 28 - Math.floor(rank / 2) + spread)
  const units = Math.round((24 - rank * 0.9 - spread / 10) * 100) / 100
  return {
    userId,
    rank,
    username: userId === KNOWN_USER.localId ? 'SamTheRam' : (NAMES[(rank + salt) % NAMES.length] ?? ''),
    win,
    loss: 8 + Math.floor(rank / 3) + spread,
    push: spread % 3,
    units,
    actionPoints: 4000 - rank * 85 + spread * 10,
  }
}

const monday = (now: number) => {
  const date = new Date(now)
  return now - ((date.getUTCDay() + 6) % 7) * DAY
}

/** The public ranking that other programs write in the real store: two weeks and today. */
export function seedLeaderboards(documents: DocumentStore, accounts: Accounts, now = Date.now()): void {
  const userId = (rank: number, ownRank: number) => (rank === ownRank ? KNOWN_USER.localId : `ranked-${rank}`)
  const ranks = Array.from({ length: RANKED_USERS }, (_, index) => index + 1)

  accounts.create({
    ...KNOWN_USER,
    providers: [
      {
        providerId: 'google.com',
        rawId: `google.com:${KNOWN_USER.email}`,
        email: KNOWN_USER.email,
        displayName: KNOWN_USER.displayName,
      },
    ],
  })

  for (const weeksAgo of [2, 1]) {
    const week = `public/publicRead/weeklyLeaderboard/${new Date(monday(now) - weeksAgo * 7 * DAY).toISOString().slice(0, 10)}`
    documents.put(week, {})
    for (const rank of ranks) {
      const entry = row(rank, weeksAgo, userId(rank, 14))
      documents.put(`${week}/users/${entry.userId}`, toFields(entry))
    }
  }

  const today = 'public/publicRead/dailyLeaderboard/data'
  documents.put(today, toFields({ ranking: ranks.map((rank) => userId(rank, 3)) }))
  for (const rank of ranks) {
    const entry = row(rank, 0, userId(rank, 3))
    documents.put(`${today}/users/${entry.userId}`, toFields(entry))
  }
}
