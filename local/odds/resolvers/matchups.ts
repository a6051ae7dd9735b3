import { dayOf } from '../season/calendar'
import type { Game } from '../season/schedule'
import { gameNode } from './events'
import { toSet, type Service } from './service'

const RECENT = 5
const YEARS_OF_MEETINGS = 3
const TO_COME: readonly string[] = ['scheduled', 'in-progress', 'delayed']

interface UpcomingArguments {
  participantIds?: number[]
  participantId?: number
  limitByParticipant?: number
  limit?: number
  startDate?: number
}

interface MeetingsArguments {
  participantId1?: number
  participantId2?: number
  limit?: number
  limitDate?: number
  /** "PRE", "REG" and "PST"; without it all count. */
  seasonGroup?: string[]
}

const statusOf = ({ sample, rows }: Service, game: Game): string => rows.event(sample.view(game)).es

/** A team's games that are played or still to be played, the nearest first. */
export const gamesToCome = (service: Service, partid: number, startDate: number, statuses = TO_COME) =>
  service.sample.schedule
    .ofTeam(partid, dayOf(startDate), 1)
    .filter((game) => game.dt >= startDate && statuses.includes(statusOf(service, game)))

/** Games of a team, or of two teams against each other, before and after a date. */
export function matchupResolvers(service: Service) {
  const { sample, world } = service
  const { schedule, seasons } = sample

  const toNode = (game: Game) => gameNode(service, game)

  const upcoming = (partid: number, startDate = world.now(), limit = 1, statuses = TO_COME): Game[] =>
    gamesToCome(service, partid, startDate, statuses).take(limit).toArray()

  /** Newest first. */
  const complete = (partid: number, limitDate: number | undefined, days?: number) => {
    const until = limitDate ?? world.now()
    return schedule
      .ofTeam(partid, dayOf(until), -1, days)
      .filter((game) => game.dt < until && statusOf(service, game) === 'complete')
  }

  return {
    upcomingEventsNew: ({ participantIds = [], startDate, limitByParticipant }: UpcomingArguments) =>
      participantIds.map((partid) => ({ partid, events: upcoming(partid, startDate, limitByParticipant).map(toNode) })),

    upcomingEvents: ({ participantId, startDate, limit = RECENT }: UpcomingArguments) =>
      participantId === undefined ? [] : upcoming(participantId, startDate, limit).map(toNode),

    nextEventsByParticipant({ partid = [], startDate, es }: { partid?: number[]; startDate?: number; es?: string[] }) {
      const games = new Map<number, Game>()
      for (const each of partid) for (const game of upcoming(each, startDate, 1, es)) games.set(game.eid, game)
      return [...games.values()].sort((a, b) => a.dt - b.dt).map(toNode)
    },

    eventsInfoByParticipant({ partid = [], seid }: { partid?: number[]; seid?: number[] }) {
      const wanted = toSet(seid)
      return partid.map((each) => ({
        partid: each,
        eventsByParticipant: ({ limit = RECENT, limitDate }: { limit?: number; limitDate?: number }) =>
          complete(each, limitDate, wanted && wanted.size * 364)
            .filter(({ league, day }) => !wanted || wanted.has(seasons.find(league, day)?.season.seid ?? 0))
            .take(limit)
            .map(toNode)
            .toArray(),
      }))
    },

    headToHeadEvents({ participantId1 = 0, participantId2 = 0, limit, limitDate, seasonGroup }: MeetingsArguments) {
      const phases = toSet(seasonGroup)
      return complete(participantId1, limitDate, YEARS_OF_MEETINGS * 365)
        .filter(({ home, away }) => home.partid === participantId2 || away.partid === participantId2)
        .filter(({ league, day }) => !phases || phases.has(seasons.find(league, day)?.group.phase ?? ''))
        .take(limit ?? RECENT)
        .map(toNode)
        .toArray()
    },
  }
}
