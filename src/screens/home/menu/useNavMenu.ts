import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/state/store'
import { MENU } from './homeMenu'
import { getValidatedMenu } from './menuLookups'

/** The league menu without the leagues that are not configured. */
export function useNavMenu() {
  const types = useSelector((state: RootState) => state.types.data)
  return useMemo(() => getValidatedMenu(MENU, types), [types])
}
