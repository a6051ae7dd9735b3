/*
 * Tests the deals panel from the outside, through the context that opens it, with the request and
 * the opening of links replaced by mocks. Opener gives the test its buttons, and show renders the
 * provider, opens the panel and lets the mocked answer arrive. The title's lines are checked on
 * their own, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { useContext } from 'react'
import * as linking from '@/platform/linking'
import { services } from '@/services/requests/clients'
import { OffersContext } from '@/ui/contexts'
import { OffersContextProvider } from './OffersContextProvider'
import { getOffersLabel } from './offersLabel'

const open = jest.spyOn(linking, 'openAddress').mockResolvedValue()
const ask = jest.spyOn(services.tavrixService, 'graphiqlGet')

function Opener({ book }: { book?: { nam: string } }) {
  const { onOpenOffers, onCloseOffers } = useContext(OffersContext)
  return (
    <>
      <button onClick={() => onOpenOffers(book)}>open</button>
      <button onClick={onCloseOffers}>close</button>
    </>
  )
}

/**
 * The nesting follows the answer: the client's `data`, the query's `data`, then `deals`, which
 * holds the list and the address for all deals.
 */
const show = async (deals: object[], book?: { nam: string }) => {
  ask.mockResolvedValue({ data: { data: { deals: { allDealsUrl: null, deals } } } } as never)
  render(
    <OffersContextProvider>
      <Opener book={book} />
    </OffersContextProvider>,
  )
  // The closed panel is mounted already, but must not ask for anything.
  expect(ask).not.toHaveBeenCalled()
  await act(async () => fireEvent.click(screen.getByText('open')))
}

// Clears the recorded calls only; `open` keeps its mocked result, so no test opens a real link.
beforeEach(() => jest.clearAllMocks())

test('a deal leads to its page and to its claim, but never out of the web', async () => {
  const deal = { title: 'Bet 5', dealUrl: 'https://book.example/deal', claimUrl: 'tel:911', tags: null, img: null }
  await show([deal, { title: 'No way', dealUrl: null, claimUrl: null }], { nam: 'Caesars' })
  // The third argument holds the query's variables; "Caesars" is asked for as "CaesarsSportsbook".
  expect(ask.mock.lastCall?.[2]).toEqual({ sportsbooks: ['CaesarsSportsbook'], limit: 10 })

  await act(async () => fireEvent.click(screen.getByText('Bet 5')))
  await act(async () =>
    screen.getAllByText(/Claim Deal|No way|View all Deals/).forEach((part) => fireEvent.click(part)),
  )
  // One call after all those presses: "tel:911" is no web address, and the other targets have
  // none. A claim press that also reached the card around it would add the deal's page a second
  // time.
  expect(open.mock.calls).toEqual([['https://book.example/deal']])
})

test('without a book and without deals it says so', async () => {
  await show([])
  expect(ask.mock.lastCall?.[2]).toEqual({ sportsbooks: [], limit: 10 })
  screen.getByText('No offers at the moment, try again later')
})

// One row for each way to a title: a name cut in two, a long one, a short one and none.
test.each([
  ['Caesars', ['Latest Caesars', 'Sportsbook Deals on']],
  ['Northlight', ['Latest', 'Northlight Deals on']],
  ['MGM', ['Latest MGM Deals on']],
  [undefined, ['Latest  Deals on']],
])('the title for %s', (name, lines) => expect(getOffersLabel(name)).toEqual(lines))
