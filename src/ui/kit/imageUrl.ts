import { localBase } from '@/platform/config'
import { GENERIC_PLAYER_IMAGE } from '@/rules'

type Address = string | null | undefined

const GENERIC_TEAM_LOGO = 'generic-team-logo.png'

const LIST_SIZE = '?d=100x100'

/** Asks the image host for a picture of list size. Some callers have already asked for it. */
export const improveImageDimensions = (url?: Address): string =>
  url && !url.includes(LIST_SIZE) ? `${url}${LIST_SIZE}` : (url ?? '')

/** Asks for the picture over a secure connection, which the services on this machine alone don't have. */
export const changeProtocol = (url?: Address): string =>
  url?.startsWith(localBase) ? url : (url ?? '').replace('http:', 'https:')

/** Teams without a logo of their own come with none, or with the image host's generic one. */
export const hasTeamLogo = (url?: Address): url is string => Boolean(url) && !url?.includes(GENERIC_TEAM_LOGO)

export const hasHeadshot = (url?: Address): url is string => Boolean(url) && !url?.includes(GENERIC_PLAYER_IMAGE)
