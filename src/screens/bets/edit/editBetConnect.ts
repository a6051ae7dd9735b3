/*
 * Ties the bet editor to the store: its component gets four values from the settings and the
 * setGlobalLoading action, and EditBetStoreProps types those same props.
 */
import { connect } from 'react-redux'
import { setGlobalLoading } from '@/state/actions'
import type { RootState } from '@/state/store'

const mapState = ({ settings }: RootState) => ({
  email: settings.user.email,
  isAnonymous: settings.user.isAnonymous,
  timezone: settings.timezone,
  oddsFormat: settings.oddsFormatType,
})

const actions = { setGlobalLoading }

export type EditBetStoreProps = ReturnType<typeof mapState> & typeof actions

export const editBetConnect = connect(mapState, actions)
