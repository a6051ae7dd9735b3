import { isFighting, isTennis, type SportId } from '@/rules'

import { Text, type TextProps } from '../text'

type Option = { name?: string | null; shortName?: string | null }

type VersusProps = TextProps & { spid?: SportId; bettingOptions?: readonly Option[] }

const toName = (option?: Option) => option?.shortName || option?.name || ''

/** Two sides: "away @ home", or "one vs other" where nobody is at home. */
export function Versus({ spid, bettingOptions = [], ...others }: VersusProps) {
  const separator = isTennis(spid) || isFighting(spid) ? 'vs' : '@'
  const [first, second] = bettingOptions
  return <Text {...others}>{`${toName(first)} ${separator} ${toName(second)}`}</Text>
}
