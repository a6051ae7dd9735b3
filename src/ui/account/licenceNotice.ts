/*
 * Builds the notice on gambling help and licensing from the user's region id. A region with a
 * named authority gets that authority and, where configured, its licence number; others get the
 * list of states.
 */
import { appConfig } from '@/platform/config'
import * as regions from '@/state/account/regionConstants'

const AUTHORITIES: Partial<Record<number, string>> = {
  [regions.NEW_JERSEY_ID]: 'by the Division of Gaming Enforcement in New Jersey.',
  [regions.PENNSYLVANIA_ID]: 'by the Pennsylvania Gaming Control Board (PGCB).',
  [regions.INDIANA_ID]: 'by the Indiana Gaming Commission (IGC).',
  [regions.COLORADO_ID]: 'by the Colorado Limited Gaming Control Commission.',
  [regions.WEST_VIRGINIA_ID]: 'by the West Virginia Lottery Commission.',
  [regions.VIRGINIA_ID]: 'by the Virginia Lottery Office.',
  [regions.MICHIGAN_ID]: 'by the Michigan Gaming Control Board.',
}

const EVERYWHERE = 'to operate in NY, NJ, PA, CO, IN, WV, VA, IL, IA, TN, MI, LA, AZ & CT.'

/** Where to find help, and who licenses the app in the user's region. */
export function getLicenceNotice(catid: number, licences = appConfig.licences): string {
  const authority = AUTHORITIES[catid]
  const licence = licences?.[catid]
  // With authority 'by X.' and licence '12' the tail is '(12) by X.', and without a licence just
  // 'by X.'. A licence for a region without an authority is not shown.
  const tail = authority ? `${licence ? `(${licence}) ` : ''}${authority}` : EVERYWHERE
  return `21+ Seek help with a gambling addiction at 1-800-Gambler. Tavrix is licensed ${tail}`
}
