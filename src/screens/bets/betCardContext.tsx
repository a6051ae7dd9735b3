/*
 * Holds the one price on offer and shares it, with the calls that open and close the modal, with
 * the tree below. Opening stores a request, which makes `BetModal` visible; closing puts the empty
 * request back. The listener is rendered beside the children, so it runs whether or not the modal
 * is open.
 */
import { useState, type ReactNode } from 'react'
import { isIOS } from '@/platform/build'
import { openBetLink } from '@/services/sportsbookDeepLinks'
import { BetCardContext, EMPTY_BET_REQUEST, type BetCard, type BetModalRequest } from '@/state/hooks/betCardContext'
import { betCardContextConnect, type BetCardStoreProps } from './betCardContextConnect'
import { BetCardItemsListener } from './BetCardItemsListener'
import { BetModal } from './BetModal'

type ProviderProps = BetCardStoreProps & { isDataLoaded: boolean; children?: ReactNode }

type HeldRequest = Omit<BetCard, 'onOpenModal' | 'onCloseModal'>

const MAIN_GROUP = 1

function Provider({ children, defaultRisk, ...store }: ProviderProps) {
  const [request, setRequest] = useState<HeldRequest>(EMPTY_BET_REQUEST)

  const onOpenModal = async ({ marketGroup, ...asked }: BetModalRequest) => {
    const { mtgid, name } = marketGroup ?? {}
    // On iOS the modal waits until this call has settled.
    if (isIOS) await openBetLink({ line: asked.line, book: asked.book, defaultRisk })
    // A group with `mtgid` 1, or with none, gets ''; one with `mtgid` 2 keeps its name, or '' if
    // it has none.
    setRequest({ ...asked, marketGroupName: mtgid && mtgid !== MAIN_GROUP ? (name ?? '') : '' })
  }
  const onCloseModal = () => setRequest(EMPTY_BET_REQUEST)

  return (
    <BetCardContext value={{ ...request, onOpenModal, onCloseModal }}>
      {children}
      <BetCardItemsListener {...store} />
      <BetModal {...request} userId={store.userId} defaultRisk={defaultRisk} onCloseModal={onCloseModal} />
    </BetCardContext>
  )
}

/** For the whole app: the user's bets, and the form that adds one. */
export const BetCardContextProvider = betCardContextConnect(Provider)
