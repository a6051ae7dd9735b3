/*
 * Loads one player's details and lays out his screen as a header above tabs. The details flow two
 * ways: through `getPlayerHeadshotInfo` into the header and the title, and through
 * `PlayerDetailContext` to the pages in the tabs. The route's parameters join them in that
 * context.
 */
import { useSelector } from 'react-redux'
import { getPlayerDetails, type PlayerDetails } from '@/services/eventData/details'
import { useLoad } from '@/state/hooks'
import type { ScreenRoute } from '@/state/routes'
import type { RootState } from '@/state/store'
import { StaticScrollTab } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { Header } from './Header'
import { PlayerDetailContext } from './playerDetailContext'
import { getPlayerHeadshotInfo, getPropsHeader } from './playerTexts'
import { InjuryTab, TABS, useTabRefs } from './tabs'

const NO_DETAILS: PlayerDetails = {}

/** The screen of one player: his injury, his props in a game and his results in each market. */
export function PlayerDetail({ route }: { route: ScreenRoute<'player'> }) {
  const { pid, seid, event, initialTab = InjuryTab } = route.params
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  // The event's season goes before the route's, and null becomes undefined. Without a `pid`
  // nothing is asked and the empty details are the answer.
  const { data, loading, waiting } = useLoad('PlayerDetail -> getPlayerDetails', NO_DETAILS, async (cancelToken) =>
    pid ? getPlayerDetails({ pid, seid: event?.seid ?? seid ?? undefined }, cancelToken) : NO_DETAILS,
  )
  const playerHeadshotInfo = getPlayerHeadshotInfo(data, timezone)
  const name = playerHeadshotInfo?.name
  // Stays undefined until the player's name is known; `PropsTitle` draws nothing until then.
  const header = name ? getPropsHeader({ name, event, tmid: data.team?.tmid, timezone }) : undefined

  // The details are spread first, so the route's `pid`, `seid` and `event` win over fields of the
  // same name.
  return (
    <PlayerDetailContext value={{ ...data.playerDetails, pid, seid, event, header, loading }}>
      <StaticScrollTab
        addBackButton
        tabs={TABS}
        tabRefs={useTabRefs()}
        initialTab={initialTab}
        header={<Header playerHeadshotInfo={playerHeadshotInfo} loading={waiting} />}
        firstTitle={<Title>PLAYER DETAIL</Title>}
        secondTitle={<Title>{name}</Title>}
      />
    </PlayerDetailContext>
  )
}

const Title = ({ children }: { children: string | undefined }) => (
  <Text size={18} color="white" spacing={2} align="center" textTransform="uppercase" numberOfLines={1}>
    {children}
  </Text>
)
