import type { Market } from '../markets/catalogue'
import { CALM } from '../markets/options'
import { BOOKS } from '../markets/sportsbooks'
import { OVER, UNDER } from '../markets/entities'
import { HOUR } from '../season/calendar'
import type { Game } from '../season/schedule'
import { familyRows } from '../statistics'
import type { GameView } from '../statistics/rows'
import { venueOf } from '../season/venues'
import type { Service } from './service'

const HOURS_OF_FORECAST = 24

/** The score that the game's projection expects: its picks may not say otherwise. */
function projectedScores(view: GameView) {
  const rows = familyRows(view, 'projection')
  const [home, away] = ['homescore', 'roadscore'].map((stat) => Number(rows.find((row) => row.stat === stat)?.val))
  return { home, away, total: home + away }
}

/** The model takes the side that its own score makes win at the market's line. */
function pickStats(service: Service, game: Game, markets: readonly Market[]) {
  const { sample, world } = service
  const { eid, home, away } = game
  const random = world.random('pick', eid)
  const view = sample.view(game)
  const projected = projectedScores(view)
  const [winner, loser] = projected.home >= projected.away ? [home, away] : [away, home]
  const { paid } = random.pick(BOOKS)
  const row = (idty: string, stat: string, val: number, partid: number | null) => ({
    eid,
    entrid: eid,
    ent: 'EVENT',
    grp: 'pick',
    stat,
    val: String(Math.round(val * 10) / 10),
    idty,
    partid,
    paid,
    sequence: world.firstSequence,
  })
  const stats = [
    row('0', 'homescore', projected.home, home.partid),
    row('0', 'roadscore', projected.away, away.partid),
    row('0', 'totalScore', projected.total, null),
    row('0', 'rank', view.rankOf(home), home.partid),
    row('0', 'rank', view.rankOf(away), away.partid),
  ]
  for (const market of markets) {
    const idty = String(market.mtid)
    const options = sample.board(eid)?.optionsOf(market) ?? []
    const lineOf = (partid: number) => options.find((option) => option.partid === partid)?.quote(CALM, 0).adj ?? 0
    if (market.kind === 'total') {
      const line = lineOf(OVER)
      const isOver = projected.total > line
      if (projected.total === line) stats.push(row(idty, 'modalline-push', line, null))
      else stats.push(row(idty, isOver ? 'modalline-over' : 'modalline-under', line, isOver ? OVER : UNDER))
    } else if (market.kind === 'spread') {
      const lead = Math.abs(projected.home - projected.away)
      const { partid } = lead + lineOf(winner.partid) > 0 ? winner : loser
      stats.push(row(idty, 'modalline', lineOf(partid), partid))
      stats.push(row(idty, 'event-winner-spreadline', lineOf(winner.partid), winner.partid))
    } else {
      const line = sample
        .board(eid)
        ?.openers(market)
        .find(({ partid }) => partid === winner.partid)
      if (line) stats.push(row(idty, 'modalline', line.ap, winner.partid))
    }
  }
  return stats
}

const SKIES = [
  [113, 'Sunny', 0],
  [116, 'Partly cloudy', 5],
  [119, 'Cloudy', 15],
  [122, 'Overcast', 25],
  [176, 'Patchy rain possible', 45],
  [296, 'Light rain', 65],
  [302, 'Moderate rain', 85],
] as const
const DRY = 3
const FREEZING = 34

/** The hours around a game's start, in the time of Greenwich as the service writes them. */
function forecast(service: Service, game: Game) {
  const { lat, site } = venueOf(game)
  const random = service.world.random('weather', site, game.day)
  const month = new Date(game.dt).getUTCMonth()
  const summer = Math.cos(((month - 6.5) / 12) * 2 * Math.PI)
  const warmth = 62 - (lat - 35) * 1.6 + summer * 20 + random.normal(0, 6)
  const wind = random.int(2, 19)
  const direction = random.int(0, 359)
  const sky = random.int(0, SKIES.length - 1)
  // It clears up and clouds over in the course of a day.
  const turn = random.between(0, 2 * Math.PI)
  const skyAt = (hour: number): number =>
    Math.max(0, Math.min(SKIES.length - 1, Math.round(sky + 1.6 * Math.sin(hour / 3.5 + turn))))
  const first = Math.floor(game.dt / HOUR) * HOUR - 6 * HOUR
  return Array.from({ length: HOURS_OF_FORECAST }, (_, index) => {
    const date = new Date(first + index * HOUR)
    const hour = date.getUTCHours()
    // Warmest in the afternoon of the American east, which is the evening of Greenwich.
    const temperature = Math.round(warmth + 8 * Math.cos(((hour - 20) / 24) * 2 * Math.PI))
    // The app speaks of rain, and it doesn't rain in the frost.
    const covered = Math.min(temperature > FREEZING ? SKIES.length - 1 : DRY, skyAt(date.getTime() / HOUR))
    const [weatherCode, weatherDescription, precipitation] = SKIES[covered]
    const windSpeedInMiles = Math.max(0, wind + random.int(-2, 2))
    return {
      time: hour * 100,
      utcTime: hour * 100,
      utcDate: date.toISOString().slice(0, 10),
      cloudCover: Math.min(100, covered * 17),
      feelsLikeF: temperature - (temperature < 50 ? Math.round(windSpeedInMiles / 3) : 0),
      windDegree: (direction + random.int(-12, 12) + 360) % 360,
      temperature,
      precipitation,
      windSpeedInMiles,
      weatherDescription,
      weatherCode,
    }
  })
}

const FORECAST_DAYS = 14

export function picksResolvers(service: Service) {
  const { sample, world } = service
  const gamesOf = (eid: readonly number[] | undefined): Game[] =>
    (eid ?? []).map((each) => sample.schedule.find(each)).filter((game): game is Game => game !== undefined)

  return {
    picksPage: ({ eid, mtid = [] }: { eid?: number[]; mtid?: number[] }) =>
      gamesOf(eid).map((game) => {
        const markets = sample.marketsOfEvent(game.eid, mtid)
        return {
          eid: game.eid,
          stats: pickStats(service, game, markets),
          consensus: markets.flatMap((market) => service.consensusOf(game.eid, market)),
        }
      }),

    eventsWeather: ({ eid }: { eid?: number[] }) =>
      gamesOf(eid).map((game) => ({
        eid: game.eid,
        hourly: game.dt < world.now() + FORECAST_DAYS * 24 * HOUR ? forecast(service, game) : [],
      })),
  }
}
