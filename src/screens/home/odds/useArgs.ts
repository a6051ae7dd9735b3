/*
 * Joins the list arguments that useListArgs supplies with the odds tab's own choices of market,
 * division and conference. A setter works out the next choice from the args of the current render
 * and passes it to setOwn, while a division found by a load goes through keepOwn. The market
 * choices also need the league configuration from the store.
 */
import { useSelector } from 'react-redux'
import { isCollegeFootball } from '@/rules'
import type { RootState } from '@/state/store'
import { useListArgs } from '../leagueTabKit/useListArgs'
import type { LeagueMetadata, MarketGroup, MarketType } from '../types'
import { chooseMarketGroup, chooseMarketType, toOddsArgs } from './args'
import type { ChosenDivision, ConferenceSelectorEntry } from './types'

type ArgsInput = {
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  /** Empties the list before the user's choice loads. */
  onCleanEvents: () => void
}

/** What the odds tab shows: the day or week, the market, the conference. */
export function useArgs({ metadata, scrollToTop, onCleanEvents }: ArgsInput) {
  const types = useSelector((state: RootState) => state.types.data)
  const source = { metadata, types }
  const { args, setOwn, keepOwn, ...periodSetters } = useListArgs({
    metadata,
    scrollToTop,
    onClean: onCleanEvents,
    toOwn: () => toOddsArgs(source),
  })
  return {
    ...periodSetters,
    args,
    setMarketGroup: (marketGroup: MarketGroup) => setOwn(chooseMarketGroup(args, marketGroup, source)),
    setMarketType: (marketType: MarketType) => setOwn(chooseMarketType(args, marketType, source)),
    /** The division that a load went for by itself. */
    keepDivision: (division: ChosenDivision) => keepOwn({ division, conference: {} }),
    // An entry for a division has no isConference, so choosing one clears the conference chosen
    // before.
    onSelectDivision: (entry: ConferenceSelectorEntry) => {
      const { divisionID, divisionShortName, divisionName, conferenceID, conferenceName } = entry
      const { isConference, favoriteShortName, conferenceShortName } = entry
      // College football prefers the favourite's short name and falls back to the ordinary one
      // where that is empty; other leagues use the ordinary one directly.
      const shortName = (isCollegeFootball(metadata.predominantLID) && favoriteShortName) || conferenceShortName
      // The division's id may be a list, which is passed on as it is. Its short name wins over the
      // full one, as in chooseDivision.
      setOwn({
        division: { id: divisionID, name: divisionShortName || divisionName },
        conference: isConference ? { id: conferenceID, name: conferenceName, shortName } : {},
      })
    },
  }
}
