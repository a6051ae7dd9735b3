import { readLineid, type Board, type Line } from '../markets/board'
import type { Market } from '../markets/catalogue'
import { booksOf } from '../markets/sportsbooks'
import { entityFields, eventNode } from './entities'
import { toSet, type Service } from './service'

interface LinesArguments {
  eid?: number[]
  mtid?: number[]
  catid?: number
  paid?: number[]
  partid?: number[]
}

/** Whether the older row already had these prices: then nothing changed for those who are asked about. */
const isSamePrice = (lines: readonly Line[], older: readonly Line[] | undefined): boolean =>
  lines.length === older?.length &&
  lines.every(({ lineid, ap, adj }, place) => {
    const before = older[place]
    return before.lineid === lineid && before.ap === ap && before.adj === adj
  })

export function linesResolvers(service: Service) {
  const { sample } = service

  /** Runs through the asked markets of the asked events. */
  const collect = <T>(
    { eid = [], mtid = [] }: LinesArguments,
    read: (eid: number, market: Market) => readonly T[],
  ): T[] => eid.flatMap((each) => sample.marketsOfEvent(each, mtid).flatMap((market) => read(each, market)))

  /** Whom a line is about, as the screen of one price names them. */
  const describe = (board: Board, market: Market, line: Line) => {
    const { entity, player, team } =
      board.optionsOf(market).find((each) => each.partid === line.partid && each.entity.id === line.entrid) ?? {}
    const someone = player ?? entity?.player
    const side = team ?? entity?.team ?? someone?.team
    return {
      player: someone && board.describePlayer(someone),
      team: side && board.describeTeam(side),
      entityReference: entity && entityFields(service, entity),
    }
  }

  return {
    currentLines(wanted: LinesArguments): Line[] {
      const accounts = new Set(booksOf(wanted.catid).map(({ paid }) => paid))
      return collect(wanted, (eid, market) =>
        (sample.board(eid)?.current(market) ?? []).filter(({ paid }) => accounts.has(paid)),
      )
    },

    bestLines: (wanted: LinesArguments): Line[] =>
      collect(wanted, (eid, market) => sample.board(eid)?.best(market, wanted.catid) ?? []),

    liveLines: (wanted: LinesArguments): Line[] =>
      collect(
        wanted,
        (eid, market) =>
          sample
            .board(eid)
            ?.current(market)
            .filter(({ icu }) => icu) ?? [],
      ),

    openingLines: (wanted: LinesArguments): Line[] =>
      collect(wanted, (eid, market) => sample.board(eid)?.openers(market, wanted.paid) ?? []),

    consensus: (wanted: LinesArguments) => collect(wanted, (eid, market) => service.consensusOf(eid, market)),

    lineHistory(wanted: LinesArguments & { entrids?: number[] }) {
      const participants = toSet(wanted.partid)
      const entities = toSet(wanted.entrids)
      const isWanted = ({ partid, entrid }: Line) =>
        (!participants || participants.has(partid)) && (!entities || entities.has(Number(entrid)))
      const moments = collect(wanted, (eid, market) => sample.board(eid)?.history(market, wanted.paid) ?? [])
      const rows = moments.map((lines) => lines.filter(isWanted)).filter((lines) => lines.length)
      return rows.filter((lines, place) => !isSamePrice(lines, rows[place + 1])).map((lines) => ({ lines }))
    },

    getLineByLineId({ lineid = 0, catid }: { lineid?: number; catid?: number }) {
      const { eid, mtid } = readLineid(lineid)
      const [market] = sample.marketsOfEvent(eid, [mtid])
      const board = sample.board(eid)
      const line = market && board?.current(market).find((each) => each.lineid === lineid)
      if (!line || !board) return null
      const isbestline = board.best(market, catid).some((best) => best.lineid === lineid)
      return { ...line, ...describe(board, market, line), isbestline, event: () => eventNode(service, eid) }
    },
  }
}
