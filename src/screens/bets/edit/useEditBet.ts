/*
 * Holds the state of the bet editor and gives the screen what it draws and calls. Edits, validity
 * marks and the stake text are kept beside the bet from the route, which isn't changed here; the
 * win amount and canSave are worked out from them on each render. Saving leaves the screen at
 * once, while reporting waits for its answer first. Both tell their outcome through the setMessage
 * that came with the route.
 */
import { useRef, useState } from 'react'
import { addresses } from '@/platform/config'
import { EDIT_BET_TYPE, FAILURE_REPORT_BET_TYPE, gradeBetCardBet, SUCCESS_REPORT_BET_TYPE } from '@/rules/bets'
import { onEditCustomBets, sendBetReport, sendQueryFailure } from '@/state/actions'
import type { ScreenRoute } from '@/state/routes'
import type { ScreenNavigation } from '@/ui/frames/types'
import type { EditBetStoreProps } from './editBetConnect'
import { formatEditedBets, getToWin, haveChanged, isParlay, listLegs, type LegEdit, type LegEdits } from './editedBet'
import { cleanRisk, toRiskText } from './riskText'

export type EditBetProps = EditBetStoreProps & { navigation: ScreenNavigation; route: ScreenRoute<'editBet'> }

/** The bet as it was on opening, what the user has changed since, and the ways out. */
export function useEditBet({ navigation, route, email, setGlobalLoading }: EditBetProps) {
  const { data, setMessage } = route.params
  const [edits, setEdits] = useState<LegEdits>({})
  // By `betId`. A leg that was never checked has no mark and doesn't block saving.
  const [invalidBets, setInvalidBets] = useState<Readonly<Record<string, boolean>>>({})
  const [risk, setRisk] = useState(() => toRiskText(data.stake))
  // It is never set back, so one opening of the screen sends one report at most. A ref changes at
  // once, where a state would reach the handler only with the next render.
  const isReported = useRef(false)

  const legs = listLegs(data)
  const isEdited = haveChanged(legs, edits)
  const isUntouched = risk === String(data.stake || '0') && !isEdited

  const onSave = () => {
    // A second press while the screen leaves.
    if (!navigation.isFocused()) return
    // Not awaited: the screen goes back while the request runs. A save that changed only the stake
    // succeeds without a message, but a failure is told in either case.
    onEditCustomBets(formatEditedBets(data, edits, risk)).then(
      () => isEdited && setMessage({ type: EDIT_BET_TYPE, success: true }),
      (error: unknown) => {
        sendQueryFailure({}, error, 'onEditCustomBets', 'BetCardItems')
        setMessage({ type: EDIT_BET_TYPE, success: false })
      },
    )
    navigation.goBack()
  }

  const onReport = async () => {
    // The busy layer is drawn after the second press of two.
    if (isReported.current) return
    isReported.current = true
    setGlobalLoading(true)
    const message = `Report of bet with id ${data.id}, by user with email ${email ?? ''}`
    const success = await sendBetReport({ subject: 'Bet Report', to: addresses.support, message })
    setGlobalLoading(false)
    navigation.goBack()
    setMessage({ type: success ? SUCCESS_REPORT_BET_TYPE : FAILURE_REPORT_BET_TYPE, success })
  }

  return {
    legs,
    isParlay: isParlay(data),
    isSettled: legs.every(({ grade }) => grade),
    betResult: gradeBetCardBet(legs),
    risk,
    toWin: getToWin(legs, edits, risk),
    canSave: !isUntouched && !Object.values(invalidBets).some(Boolean),
    // The updater form gives cleanRisk the newest text to fall back on: with "12.50" held,
    // "12.505" has a cent digit too many, so "12.50" stays.
    onChangeRisk: (entry: string) => setRisk((held) => cleanRisk(entry, held)),
    // Replaces the leg's whole edit, so the caller has to pass the price and the points together.
    onEditBetItem: (betId: string, edit: LegEdit) => setEdits((held) => ({ ...held, [betId]: edit })),
    onCheckBetItem: (betId: string, isValid: boolean) => setInvalidBets((held) => ({ ...held, [betId]: !isValid })),
    onSave,
    onReport,
  }
}
