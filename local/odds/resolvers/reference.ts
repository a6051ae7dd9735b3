import { booksOf, REGIONS, WORLD, type Book } from '../markets/sportsbooks'
import { startOfDay } from '../season/calendar'
import type { Conference, Division } from '../season/conferences'
import { toSet, type Service } from './service'

const bookPicture = (service: Service, { sbid }: Book): string => service.world.picture('books', sbid)
export const bookPage = ({ nam }: Book): string => `https://${nam.toLowerCase().replace(/\W+/g, '')}.example/`

const areaNode = (area: Division | Conference | undefined) => area && { ...area, favoritename: area.name }

export function referenceResolvers(service: Service) {
  const { sample, world } = service
  return {
    categories: () => REGIONS,

    sportsbooksByCategory({ catid = WORLD }: { catid?: number }) {
      return booksOf(catid).map((book, ord) => ({
        sbid: book.sbid,
        catid,
        affiliate: `${bookPage(book)}join`,
        prefix: `${bookPage(book)}slip?bet=`,
        suffix: 'from=tavrix',
        enabled: true,
        ord,
        paid: book.paid,
        nam: book.nam,
        image: { sizes: { original: bookPicture(service, book) } },
      }))
    },

    getSportsbookBonusLists({ catid = WORLD }: { catid?: number }) {
      const bonuses = booksOf(catid)
        .slice(0, 8)
        .map((book, index) => ({
          ID: book.sbid,
          title: `*Bet $${(index + 1) * 5}, get $${(index + 1) * 50}*`,
          subtitle: 'In bonus bets for new customers *',
          tag: index ? 'new' : 'best',
          sportsbook: {
            ID: book.sbid,
            name: `${book.nam}*`,
            providerId: book.paid,
            affiliateLink: `${bookPage(book)}join`,
            image: bookPicture(service, book),
          },
        }))
      return [
        { ID: 1, name: 'Banner', sportsbookBonuses: bonuses.slice(0, 1) },
        { ID: 2, name: 'Page', sportsbookBonuses: bonuses },
      ]
    },

    seasonTeams: ({ lid }: { lid?: number[] }) =>
      sample.leaguesOf(lid).flatMap((league) =>
        sample.seasons.of(league).map(({ seid, senam, isCurrent, groups }) => ({
          seid,
          senam,
          lid: league.lid,
          isCurrent,
          eventGroups: () =>
            groups.map(({ egid, nam, firstDay, lastDay }) => {
              const sdt = startOfDay(firstDay)
              const edt = startOfDay(lastDay + 1) - 1
              return { egid, seid, nam, sdt, edt, hl: true, isCurrent: world.now() >= sdt && world.now() <= edt }
            }),
        })),
      ),

    leagueHierarchy(wanted: { leagueIds?: number[]; conferenceIds?: number[]; divisionIds?: number[] }) {
      const conferences = toSet(wanted.conferenceIds)
      const divisions = toSet(wanted.divisionIds)
      return sample.leaguesOf(wanted.leagueIds).flatMap((league) => {
        const { seid } = sample.seasons.current(league)
        return sample.teams
          .of(league)
          .filter(
            ({ conference, division }) =>
              (!conferences || (conference && conferences.has(conference.id))) &&
              (!divisions || (division && divisions.has(division.id))),
          )
          .map(({ partid, conference, division }) => ({
            leagueId: league.lid,
            seasonId: seid,
            teamId: partid,
            conference: areaNode(conference),
            division: areaNode(division),
          }))
      })
    },
  }
}
