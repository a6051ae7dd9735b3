import type { Refusals } from './graphql'
import type { Faults, Hub } from './live/hub'
import type { Mailbox } from './resolvers/product'
import type { Service } from './resolvers/service'
import { leagues } from './season/leagues'
import { dayOf, startOfDay } from './season/calendar'
import type { StorePages } from './storePages'

/** What a test may ask of the services; one request may hold several commands. */
export interface Command {
  /** Stops or resumes the services' clock. */
  clock?: 'stop' | 'resume'
  /** Moves the clock forward, in milliseconds. */
  advance?: number
  /** Cuts all sockets and takes no new one for so many milliseconds. */
  dropSocket?: number
  /** Tells every phone to leave, as a server does that is about to stop. */
  dismissSockets?: true
  /** Milliseconds by which each answer comes late; 0 ends it. */
  delay?: number
  /** The next so many queries fail with status 500. */
  fail?: number
  /** Queries that name one of these root fields fail until others, or none, are given. */
  failing?: string[]
  /**
   * Queries for one of these root fields are answered with status 200 and errors, until others, or none, are given:
   * `{ injuries: 'field' }` leaves out that field alone, 'fields' all that are asked for beside it, 'data' everything.
   */
  refusing?: Refusals
  /** The next so many queries are never answered. */
  ignore?: number
  faults?: Faults
  /** A price of an event, of one book or of all. */
  price?: { eid: number; mtid: number; partid: number; paid?: number; ap?: number; adj?: number }
  score?: { eid: number; partid: number; pn: number; val: number | string }
  status?: { eid: number; es: string }
  storeVersion?: string
  /** Looks for events of today, by league and status. */
  find?: { lid?: number; es?: string }
  /** The last log-in code sent to an address. */
  code?: string
  reports?: true
}

export interface Troubles {
  delay: number
  failures: number
  failing: string[]
  refusing: Refusals
  ignored: number
}

export function createControl(
  service: Service,
  hub: Hub,
  playGames: () => void,
  troubles: Troubles,
  store: StorePages,
  mailbox: Mailbox,
) {
  const { sample, world, rows } = service

  const findEvents = ({ lid, es }: { lid?: number; es?: string }) => {
    const today = startOfDay(dayOf(world.now()))
    const chosen = lid === undefined ? leagues : sample.leaguesOf([lid])
    return chosen
      .flatMap((league) => sample.schedule.between(league, today, startOfDay(dayOf(world.now()) + 1) - 1))
      .map((game) => {
        const view = sample.view(game)
        return {
          eid: game.eid,
          lid: game.league.lid,
          spid: game.league.spid,
          es: rows.event(view).es,
          dt: game.dt,
          home: { partid: game.home.partid, nam: game.home.nam },
          away: { partid: game.away.partid, nam: game.away.nam },
          scores: rows.scores(view),
          isOvertime: game.fate === 'overtime',
        }
      })
      .filter((event) => !es || event.es === es)
  }

  return (command: Command): Record<string, unknown> => {
    if (command.clock === 'stop') world.clock.stop()
    if (command.clock === 'resume') world.clock.resume()
    if (command.advance) world.clock.advance(command.advance)
    if (command.dropSocket !== undefined) hub.drop(command.dropSocket)
    if (command.dismissSockets) hub.dismiss()
    if (command.delay !== undefined) troubles.delay = command.delay
    if (command.fail !== undefined) troubles.failures = command.fail
    if (command.failing) troubles.failing = command.failing
    if (command.refusing) troubles.refusing = command.refusing
    if (command.ignore !== undefined) troubles.ignored = command.ignore
    if (command.faults) hub.faults = command.faults
    if (command.storeVersion) store.version = command.storeVersion
    if (command.status) rows.pin(command.status.eid, { es: command.status.es })
    if (command.score) rows.pin(command.score.eid, { score: { ...command.score, val: String(command.score.val) } })
    // Whoever listens hears of it at once.
    if (command.status || command.score || command.advance) playGames()
    if (command.price) service.pinPrice(command.price)
    return {
      now: world.now(),
      sequence: world.currentSequence,
      ...(command.find && { events: findEvents(command.find) }),
      ...(command.code && { code: mailbox.codes.get(command.code) ?? null }),
      ...(command.reports && { reports: mailbox.reports }),
    }
  }
}
