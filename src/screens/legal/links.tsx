import { addresses, owner } from '@/platform/config'
import { Link } from '@/ui/components'
import { Text } from '@/ui/text'
import { link, type LinkSpan } from './blocks'
import { legalStyles } from './legalStyles'

/** An address that nobody set can't be pressed. */
export function LegalLink({ text, url }: LinkSpan) {
  if (!url) return <Text size={16}>{text}</Text>
  return (
    <Link url={url} style={legalStyles.link}>
      {text}
    </Link>
  )
}

const toMailLink = (address: string | undefined, name: string) =>
  link(address || `[${name}]`, address && `mailto:${address}`)

export const LegalMail = () => <LegalLink {...toMailLink(owner.legalMail, 'address for legal notices')} />

export const SupportMail = () => <LegalLink {...toMailLink(addresses.support, 'support address')} />

export const FlashLink = () => <LegalLink text="website" url={owner.pages?.flashCookies} />

const site = addresses.site.prod.replace(/\/+$/, '')

export const dmcaPage = site && `${site}/dmca/`

const withoutScheme = (address: string) => address.replace(/^https?:\/\//, '')

/** The site as the readers know it. */
export const siteName = withoutScheme(site) || '[web site]'

/** A link that shows its own address, or the name of what is missing. */
export const pageLink = (address: string | undefined, name: string): LinkSpan =>
  link(address ? withoutScheme(address) : `[${name}]`, address)
