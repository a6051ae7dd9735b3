import upperFirst from 'lodash/upperFirst'
import { getThumbnailUrl } from '../core/dates'
import { joinInitialAndName } from '../core/initials'
import type { Maybe } from '../wire'

/** "M. Smith"; a name that stands alone stays whole, and a player without any has none. */
export const getPlayerListName = (firstName: Maybe<string>, lastName: Maybe<string>): string | undefined =>
  joinInitialAndName(upperFirst(firstName ?? ''), lastName).trim() || undefined

const GENERIC_HEADSHOT = 'headshots-original/generic-player.png'

/** Null in place of the image service's picture of nobody. */
export const getHeadshotThumbnail = (url: unknown): string | null =>
  typeof url === 'string' && !url.includes(GENERIC_HEADSHOT) ? getThumbnailUrl(url) : null
