import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { HOME_SCREEN } from '@/rules'
import { setUserSettings } from '@/state/actions'
import type { AppDispatch, RootState } from '@/state/store'
import { checkRating } from './rating'

/** What the home screen asks its user: a rating now and then, and once another name than the made-up one. */
export function useModals() {
  const dispatch = useDispatch<AppDispatch>()
  const uid = useSelector(({ settings }: RootState) => settings.user.uid)
  const hasMadeUpName = useSelector(
    ({ screen, settings }: RootState) =>
      screen.name === HOME_SCREEN &&
      settings.user.isAnonymous === false &&
      Boolean(settings.isGeneratedUsername && settings.username),
  )
  const [showUsernameModal, setShown] = useState(false)
  const [hadMadeUpName, setHadMadeUpName] = useState(false)
  if (hasMadeUpName !== hadMadeUpName) {
    setHadMadeUpName(hasMadeUpName)
    if (hasMadeUpName) setShown(true)
  }

  useEffect(() => {
    // A phone whose memory can't be read is not asked.
    checkRating().catch(() => {})
  }, [])

  const rememberOffer = useEffectEvent(() => {
    dispatch(setUserSettings(uid, { isGeneratedUsername: false })).catch((error) =>
      console.log('The offer of a username was not stored', error),
    )
  })
  useEffect(() => {
    if (hasMadeUpName) rememberOffer()
  }, [hasMadeUpName])

  return { showUsernameModal, onCloseUserModal: () => setShown(false) }
}
