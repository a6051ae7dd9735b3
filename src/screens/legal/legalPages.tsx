import type { ScreenNavigation } from '@/ui/frames'
import { DMCA_BLOCKS } from './content/dmca'
import { PRIVACY_BLOCKS, PRIVACY_UPDATED } from './content/privacyPolicy'
import { TERMS_BLOCKS, TERMS_UPDATED } from './content/termsOfUse'
import { LegalPage } from './LegalPage'

type LegalScreenProps = { navigation: ScreenNavigation }

export function Dmca({ navigation }: LegalScreenProps) {
  return <LegalPage navigation={navigation} title="DMCA Notice & Takedown Policy" blocks={DMCA_BLOCKS} />
}

export function TermsOfUse({ navigation }: LegalScreenProps) {
  return (
    <LegalPage
      navigation={navigation}
      title="Terms of Service Agreement"
      family="NotoSerif"
      lastUpdated={TERMS_UPDATED}
      blocks={TERMS_BLOCKS}
    />
  )
}

export function PrivacyPolicy({ navigation }: LegalScreenProps) {
  return (
    <LegalPage navigation={navigation} title="PRIVACY POLICY" lastUpdated={PRIVACY_UPDATED} blocks={PRIVACY_BLOCKS} />
  )
}
