import { collegeBasketball, collegeFootball } from './leagues/college'
import { mlb } from './leagues/mlb'
import { nba } from './leagues/nba'
import { nfl } from './leagues/nfl'
import { otherLeagues } from './leagues/others'
import type { RoutingConfig } from './types'

/** The copy that ships with the app, for starts without a readable routing document. */
export const routingMock: RoutingConfig = {
  today: {
    lid: 'today',
    isLeaguesGroup: true,
    lids: [],
    nam: 'Today’s Odds',
    shortName: 'TODAY',
    imageURL: '',
    title: "Today's Betting Odds, Lines & Live Scores Of All Leagues",
    metaContent: 'The odds of the sportsbooks for all games of today in one place, with live scores.',
    eventTabs: [],
    pages: {
      picks: {
        title: "Picks And Predictions For Today's Games | Tavrix",
        metaContent: 'Computer picks for the games of today in all major leagues.',
      },
    },
  },
  nfl,
  nba,
  mlb,
  'ncaa-college-basketball': collegeBasketball,
  'ncaa-college-football': collegeFootball,
  ...otherLeagues,
}
