import type { StyleProp, ViewStyle } from 'react-native'
import { useSelector, useStore } from 'react-redux'
import { FINGER_STAYS } from '@/platform/fingerStays'
import { favoriteEvent } from '@/state/actions'
import type { RootState } from '@/state/store'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import type { ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { FAVORITE_BUTTON } from '@/ui/testIds'

type Favorite = { eid: number; /** The event's start. */ date: number }

/** The game whose star was tapped last: it goes to the top of its list, and another's star lies under the finger. */
let lastTapped = { eid: 0, time: -FINGER_STAYS }

function isMeant(eid: number): boolean {
  const time = performance.now()
  if (eid !== lastTapped.eid && time - lastTapped.time < FINGER_STAYS) return false
  lastTapped = { eid, time }
  return true
}

/** Whether the user marked an event, and the way to change that. */
export function useFavoriteMark({ eid, date }: Favorite) {
  const store = useStore<RootState>()
  const isFavorite = useSelector(({ favorites }: RootState) => Boolean(favorites.events[eid]))
  const toggle = () => {
    if (!isMeant(eid)) return
    const userId = store.getState().settings.user.uid
    store.dispatch(favoriteEvent({ userId, eid, date, isFavorite: !isFavorite }))
  }
  return { isFavorite, toggle }
}

type FavoriteStarProps = Favorite & { size: number; emptyColor?: ColorName; style?: StyleProp<ViewStyle> }

export function FavoriteStar({ size, emptyColor = 'selectiveYellow', style, ...favorite }: FavoriteStarProps) {
  const { isFavorite, toggle } = useFavoriteMark(favorite)
  return (
    <Touchable testID={FAVORITE_BUTTON} aria-pressed={isFavorite} hitSlop={fs(12)} style={style} onPress={toggle}>
      <Icon
        name={isFavorite ? 'icon-star-fill' : 'icon-star-empty'}
        size={size}
        color={isFavorite ? 'selectiveYellow' : emptyColor}
      />
    </Touchable>
  )
}
