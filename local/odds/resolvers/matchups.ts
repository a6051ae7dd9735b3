import { dayOf } from '../season/calendar'
import { findLeague } from '../season/leagues'
import type { Game } from '../season/schedule'
import { gameNode } from './events'
import type { Service } from './service'

const COMPLETE = 'complete'
const RECENT = 5
const YEARS_OF_MEETINGS = 3

interface UpcomingArguments {
  participantIds?: number[]
  participantId?: number
  limitByParticipant?: number
  limit?: number
  startDate?: number
}

/** Games of a team, or of two teams against each other, before and after a date. */
export function matchupResolvers(service: Service) {
  const { sample, world } = service
  const { schedule } = sample

  const isComplete = (game: Game): boolean => service.rows.event(sample.view(game)).es === COMPLETE
  const toNode = (game: Game) => gameNode(service, game)

  const upcoming = (partid: number, startDate = world.now(), limit = 1): Game[] =>
    schedule
      .ofTeam(partid, dayOf(startDate), 1, limit + 2)
      .filter((game) => game.dt >= startDate && !isComplete(game))
      .slice(0, limit)

  const lastComplete = (partid: number, limitDate: number | undefined, limit: number): Game[] =>
    schedule
      .ofTeam(partid, dayOf(limitDate || world.now()), -1, limit + 3)
      .filter((game) => game.dt < (limitDate || world.now()) && isComplete(game))
      .slice(0, limit)

  return {
    upcomingEventsNew: ({ participantIds = [], startDate, limitByParticipant }: UpcomingArguments) =>
      participantIds.map((partid) => ({ partid, events: upcoming(partid, startDate, limitByParticipant).map(toNode) })),

    upcomingEvents: ({ participantId, startDate, limit = RECENT }: UpcomingArguments) =>
      participantId === undefined ? [] : upcoming(participantId, startDate, limit).map(toNode),

    nextEventsByParticipant({ partid = [], startDate, es }: { partid?: number[]; startDate?: number; es?: string[] }) {
      const games = new Map<number, Game>()
      for (const each of partid) for (const game of upcoming(each, startDate)) games.set(game.eid, game)
      return [...games.values()]
        .filter((game) => !es?.length || es.includes(service.rows.event(sample.view(game)).es))
        .sort((a, b) => a.dt - b.dt)
        .map(toNode)
    },

    eventsInfoByParticipant: ({ partid = [] }: { partid?: number[] }) =>
      partid.map((each) => ({
        partid: each,
        eventsByParticipant: ({ limit, limitDate }: { limit?: number; limitDate?: number }) =>
          lastComplete(each, limitDate, limit ?? RECENT).map(toNode),
      })),

    headToHeadEvents(wanted: { participantId1?: number; participantId2?: number; limit?: number; limitDate?: number }) {
      const { participantId1 = 0, participantId2 = 0, limit = RECENT, limitDate } = wanted
      if (!findLeague(Math.floor(participantId1 / 1000))) return []
      const until = limitDate || world.now()
      return schedule
        .ofTeam(participantId1, dayOf(until), -1, Infinity, YEARS_OF_MEETINGS * 365)
        .filter((game) => [game.home.partid, game.away.partid].includes(participantId2))
        .filter((game) => game.dt < until && isComplete(game))
        .slice(0, limit)
        .map(toNode)
    },
  }
}
