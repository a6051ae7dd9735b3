import { connect } from 'react-redux'
import { getCustomBets, regroupCustomBets } from '@/state/actions'
import type { RootState } from '@/state/store'

const mapState = ({ settings, sportsbooks }: RootState) => ({
  // While users change the store's bets are emptied: they have to come again, also those of the same user.
  userId: settings.changingUser ? undefined : settings.user.uid,
  defaultRisk: Number(settings.defaultRisk) ? String(settings.defaultRisk) : '',
  timezone: settings.timezone,
  sportsbooks: sportsbooks.sortedSportsbooks,
})

const actions = { getCustomBets, regroupCustomBets }

export type BetCardStoreProps = ReturnType<typeof mapState> & {
  getCustomBets: (...args: Parameters<typeof getCustomBets>) => Promise<void>
  regroupCustomBets: () => Promise<void>
}

export const betCardContextConnect = connect(mapState, actions)
