/**
 * Screens whose services leave things out. GAPS_STEPS draws more of them; GAPS_SEED begins with the one that a failure
 * names.
 */
import { startOdds, wire } from '../../scripts/jest/localWire'
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, cleanup, fireEvent, render } from '@testing-library/react'
import { Random } from '@local/odds/random'
import { Fragment, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { NFL } from '@/rules'
import { BetCardContextProvider } from '@/screens/bets/betCardContext'
import type { HomeMenuEntry } from '@/screens/home/types'
import type { UserSettingsDoc } from '@/services/cloudCollections'
import { changeUser } from '@/state/account/changeUser'
import { getCategories } from '@/state/account/regions'
import { getTodayCMS, getTypes } from '@/state/actions/typesActions'
import { getTrackedLineItem } from '@/state/bets/betItemBuilder'
import { createAppStore } from '@/state/store'
import { createGaps, withNumber } from '../../scripts/jest/gaps'
import { pickLine, pickPlace, type Place, type World } from '../../scripts/jest/places'
import { ROUTES } from './routes'

const stepCount = Number(process.env.GAPS_STEPS ?? 5)
const firstSeed = Number(process.env.GAPS_SEED ?? Date.now() % 1_000_000)
// Some screens take ten seconds on a busy machine, and the first ones of a clean clone are compiled as they open.
jest.setTimeout(120_000 + stepCount * 20_000)
jest.useFakeTimers({ doNotFake: ['performance', 'nextTick', 'queueMicrotask'] })

const mockMenu: { entries: HomeMenuEntry[] } = { entries: [] }
jest.mock('@/screens/home/menu/useNavMenu', () => ({ useNavMenu: () => mockMenu.entries }))
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const toSize = (width: number, height: number) => () => ({ x: 0, y: 0, width, height })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: toSize(400, 600),
    measureFirstChildLayout: toSize(400, 600),
    measureItemLayout: toSize(400, 200),
  }
})
// There is no layout to fit texts into, and to read their styles would take most of the time.
jest.mock('@/ui/text/PlatformText/shrinkToFit')

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const NEW_YEAR = Date.UTC(2026, 0)
const SETTINGS = {
  region: 'New Jersey',
  username: 'Ann',
  timezone: 'US/Eastern',
  oddsFormatType: 'American',
  defaultRisk: '100',
  sortBy: 'time',
  preferredBooks: [79, 81],
  sportsbooksOrder: { 1: [81, 79] },
} satisfies UserSettingsDoc

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

function Screens(options: { children: ReactNode }) {
  const { state, descriptors, render: frame } = useNavigationBuilder(StackRouter, options)
  return frame(state.routes.map(({ key }) => <Fragment key={key}>{descriptors[key].render()}</Fragment>))
}
const Stack = createNavigatorFactory(Screens)()

async function placeBets(random: Random, world: World) {
  wire.bets = []
  for (const grade of ['', '', 'WIN', 'LOSS', 'PUSH']) {
    const texts = { risk: '100', win: '90', userId: 'ann', bettingOptionName: 'Somebody' }
    const item = getTrackedLineItem({ ...(await pickLine(random, world)), ...texts, sportsbooks: [] })
    wire.bets.push({ ...item, grade })
  }
}

function listTexts(page: Element): string[] {
  const found = [...page.querySelectorAll('input')].map(({ value }) => value)
  const nodes = document.createTreeWalker(page, NodeFilter.SHOW_TEXT)
  while (nodes.nextNode()) found.push(nodes.currentNode.textContent ?? '')
  return found
}

const isSenseless = (text: string) => /NaN|undefined|\bnull\b/.test(text)

/** With the place in our own code. */
function describeError(error: unknown): string {
  const { message, stack = '' } = error as Error
  const place = stack.split('\n').find((line) => /\/(src|packages)\//.test(line) && !line.includes('.test.'))
  return `${message} ${place?.trim() ?? ''}`
}

async function open({ route, params, entry }: Place, loadTime = 400, onCaughtError?: (error: unknown) => void) {
  if (entry) mockMenu.entries = [entry]
  const store = createAppStore()
  const starting = [getTypes(), getCategories(), getTodayCMS()].map((load) => store.dispatch(load as never))
  await Promise.all([...starting, pass(loadTime)])
  await Promise.all([store.dispatch(changeUser(undefined, true)), pass(loadTime)])
  const { container } = render(
    <Provider store={store}>
      <BetCardContextProvider isDataLoaded>
        <NavigationContainer>
          <Stack.Navigator initialRouteName={route}>
            {ROUTES.map(([name, getComponent]) => (
              <Stack.Screen key={name} name={name} getComponent={getComponent} initialParams={params} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </BetCardContextProvider>
    </Provider>,
    { onCaughtError },
  )
  await pass(loadTime)
  return container
}

async function playOn(minutes: number) {
  jest.setSystemTime(Date.now() + minutes * MINUTE)
  await act(async () => wire.play())
  await pass(300)
}

/** Opens one place, and some of its tabs, with what its services may leave out. */
async function visit(seed: number, tell: (fault: string, story: string) => void) {
  const random = new Random(seed)
  // There are other games each day and hour.
  jest.setSystemTime(NEW_YEAR + random.int(0, 365 * 24) * HOUR)
  wire.toAnswer = async (data) => data
  const world = { games: startOdds(), leagues: await createAppStore().dispatch(getTypes()) }
  const place = await pickPlace(random, world)
  if (place.route === 'betCard') await placeBets(random, world)

  const { makeGaps, made } = createGaps(seed)
  const isLate = random.chance(0.2)
  const hasNumbers = random.chance(0.5)
  const setting = random.chance(0.3) && { [random.pick(Object.keys(SETTINGS))]: random.pick([null, '']) }
  wire.settings = { ...SETTINGS, ...setting }
  wire.toAnswer = async (data) => {
    if (isLate) await new Promise((resolve) => setTimeout(resolve, random.int(0, 3000)))
    return makeGaps(data)
  }
  wire.toRow = (update, row) => makeGaps(hasNumbers ? withNumber(row) : row, `live ${update}`)

  let shownTab = ''
  const tellFault = (fault: string) => {
    const story = JSON.stringify({ setting, isLate, hasNumbers, gaps: [...made].slice(0, 20) })
    tell(fault, `GAPS_SEED=${seed}: ${place.route} ${place.name} ${shownTab} ${story}`)
  }
  const tellError = (error: unknown) => tellFault(describeError(error))
  jest.mocked(console.error).mockImplementation((text: unknown) => {
    if (String(text).includes('Maximum update depth')) tellFault(String(text))
  })
  const loadTime = isLate ? 9000 : 400
  try {
    const page = await open(place, loadTime, tellError)
    const check = () =>
      listTexts(page)
        .filter(isSenseless)
        .forEach((text) => tellFault(`"${text}" on the screen`))
    const tabs = random.shuffled([...page.querySelectorAll('[role="tab"]')])
    for (const tab of [undefined, ...tabs.slice(0, 4)]) {
      if (tab) fireEvent.click(tab)
      shownTab = tab?.textContent ?? ''
      await pass(loadTime)
      check()
      await playOn(random.int(1, 10))
      check()
    }
  } catch (error) {
    tellError(error)
  }
}

beforeEach(() => {
  for (const name of ['error', 'warn', 'log'] as const) jest.spyOn(console, name).mockImplementation()
})

test('the services reach the screen, at first and live', async () => {
  jest.setSystemTime(NEW_YEAR + 18 * HOUR)
  const { eid, lid } = startOdds().find((game) => game.lid === NFL && game.es === 'in-progress')!
  const page = await open({ name: '', route: 'event', params: { eid, lid, initialTabProp: 'gameOddsTab' } })
  const before = listTexts(page)
  expect(before.filter((text) => /^[+-]\d/.test(text)).length).toBeGreaterThan(3)
  await playOn(10)
  expect(listTexts(page)).not.toEqual(before)
})

test(`screens stand what the services leave out (seed ${firstSeed})`, async () => {
  process.stdout.write(`Gaps on ${stepCount} screens from seed ${firstSeed}\n`)
  const faults = new Map<string, string>()
  for (let seed = firstSeed; seed < firstSeed + stepCount; seed++) {
    await visit(seed, (fault, story) => {
      if (faults.has(fault)) return
      faults.set(fault, story)
      // At once, for those who watch a long run.
      process.stdout.write(`${fault}\n  ${story}\n`)
    })
    cleanup()
  }
  expect([...faults]).toEqual([])
})
