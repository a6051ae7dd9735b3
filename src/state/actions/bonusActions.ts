import type { Maybe } from 'corvane-data-formatter/wire'
import { sendQueryFailure } from '@/services/queryFailure'
import { readRows } from '@/services/readEvents'
import { askOdds } from '@/services/requests/askOdds'

const getSportsbookBonusListsQuery = `{
  getSportsbookBonusLists(catid: <catid>) {
    ID name
    sportsbookBonuses { ID title subtitle tag sportsbook { ID name providerId affiliateLink image } }
  }
}`

interface ServiceBonus {
  ID: number
  title?: Maybe<string>
  subtitle?: Maybe<string>
  sportsbook?: Maybe<{
    name?: Maybe<string>
    providerId?: Maybe<number>
    affiliateLink?: Maybe<string>
    image?: Maybe<string>
  }>
}

interface Bonus {
  ID: number
  providerId?: Maybe<number>
  title: string
  subtitle: string
  sportsbook: { image?: Maybe<string>; affiliateLink?: Maybe<string>; name: string }
}

/** Editors mark parts of the texts with asterisks for other places. */
const clean = (text: Maybe<string>): string => (text ?? '').replaceAll('*', '').trim()

export async function getBonunes(catid: number): Promise<Bonus[]> {
  try {
    type BonusList = { name: string; sportsbookBonuses?: Maybe<Maybe<ServiceBonus>[]> }
    type Answer = { getSportsbookBonusLists: Maybe<BonusList>[] }
    const { getSportsbookBonusLists } = await askOdds<Answer>(getSportsbookBonusListsQuery, { catid }, undefined)
    const page = readRows(getSportsbookBonusLists).find(({ name }) => name === 'Page')
    return readRows(page?.sportsbookBonuses).map(({ ID, title, subtitle, sportsbook }) => ({
      ID,
      providerId: sportsbook?.providerId,
      title: clean(title),
      subtitle: clean(subtitle),
      sportsbook: {
        image: sportsbook?.image,
        affiliateLink: sportsbook?.affiliateLink,
        name: clean(sportsbook?.name),
      },
    }))
  } catch (error) {
    sendQueryFailure({ catid }, error, 'getBonunes', 'getSportsbookBonusListsQuery')
    return []
  }
}
