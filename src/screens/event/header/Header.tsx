import { StyleSheet, View } from 'react-native'
import { getParticipants, isFinal, type EventGridRow } from '@/rules'
import { BettingOptionLogo } from '@/ui/designSystem/BettingOptionLogo'
import { SideLine } from '@/ui/event/SideLine'
import { WatchOn } from '@/ui/event/WatchOn'
import { fs } from '@/ui/responsiveSize'
import { HEADER_HEIGHT } from './headerSizes'

/** The score. */
export function Header({ event }: { event: EventGridRow }) {
  return (
    <View style={styles.header}>
      {getParticipants(event).map((side) => (
        <SideLine
          key={side.partid}
          side={side}
          status={event.status}
          style={styles.side}
          logo={
            <BettingOptionLogo
              type="team"
              size={40}
              image={side.image}
              isHome={side.isHome}
              name={side.participant}
              style={styles.logo}
            />
          }
        />
      ))}
      <View style={styles.stations}>{!isFinal(event.status) && <WatchOn stations={event.tvStations} />}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, paddingVertical: fs(8) },
  side: { flex: 1 },
  logo: { marginRight: fs(12) },
  stations: { height: fs(16), justifyContent: 'center' },
})
