import { BOOKS, type Book } from '../markets/sportsbooks'
import { bookPage } from './reference'
import type { Service } from './service'

interface Promotion {
  slug: string
  title: string
  /** With the days that are left, where it ends. */
  tags: readonly string[]
  /** Holds without being claimed. */
  isForAll?: boolean
}

const PROMOTIONS: readonly Promotion[] = [
  { slug: 'welcome', title: 'Bet $5, get $100 in bonus bets, whether you win or lose', tags: ['new users', '12 days'] },
  {
    slug: 'second-chance',
    title: 'Your first bet up to $500 comes back as a bonus bet if it loses',
    tags: ['popular'],
  },
  { slug: 'parlay-boost', title: '25% more on parlays of four legs and above', tags: ['every day'], isForAll: true },
  { slug: 'friends', title: 'Bring a friend: $50 in bonus bets for both of you', tags: [] },
]

function toDeal(service: Service, book: Book, { slug, title, tags, isForAll }: Promotion) {
  return {
    title,
    sportbook: book.nam,
    dealUrl: `${bookPage(book)}deals/${slug}`,
    claimUrl: isForAll ? null : `${bookPage(book)}deals/${slug}/claim`,
    tags: tags.map((tag, index) =>
      index ? { tag, color: '', background: '' } : { tag, color: '#fff', background: book.color },
    ),
    img: { src: service.world.picture('books', book.sbid), alt: book.nam },
  }
}

/** The promotions of the named books; without names one of each book. */
export function getDeals(service: Service, names: readonly string[], limit: number) {
  const books = BOOKS.filter(({ nam }) => names.includes(nam))
  const deals = names.length
    ? books.flatMap((book) => PROMOTIONS.map((promotion) => toDeal(service, book, promotion)))
    : BOOKS.map((book, index) => toDeal(service, book, PROMOTIONS[index % PROMOTIONS.length]))
  return { allDealsUrl: books.length ? `${bookPage(books[0])}deals` : null, deals: deals.slice(0, limit) }
}
