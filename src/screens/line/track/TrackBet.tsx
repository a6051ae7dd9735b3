import type { LineRecord } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { getAmericanPrice } from '@/rules'
import type { LineDetails } from '@/services/eventData/lines'
import { canTrackPrice } from '@/state/bets/betItemBuilder'
import type { RootState } from '@/state/store'
import { KeyboardHandler } from '@/ui/components'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { Track } from './Track'
import { useOnAddToBetCard, type TrackedLine } from './useOnAddToBetCard'

type TrackBetProps = Omit<TrackedLine, 'lineData'> & {
  /** The pressed price. */
  line: LineRecord
  /** Absent until it is loaded. */
  lineData: LineDetails | null
}

/** Puts a bet on the price into the user's bet card. */
export function TrackBet({ line, lineData, ...tracked }: TrackBetProps) {
  const [trackHeight, setTrackHeight] = useState(0)
  const isUserKnown = useSelector(({ settings }: RootState) => Boolean(settings.user.uid))
  const addToBetCard = useOnAddToBetCard()
  // The bet is stored at the loaded price, which may have moved since the pressed one was drawn.
  const price = getAmericanPrice(lineData ?? line)
  const pricedLine = lineData && { ...lineData, ap: price }
  const canTrack = isUserKnown && pricedLine !== null && canTrackPrice(pricedLine, pricedLine.event.dt)
  return (
    <KeyboardHandler keyboardVerticalOffset={0.4 * trackHeight}>
      <View
        style={styles.block}
        onLayout={({ nativeEvent }) => setTrackHeight((held) => held || nativeEvent.layout.height)}
      >
        <Text size={22} spacing={2.5} lineHeight={26} align="center">
          TRACK BET
        </Text>
        <Track
          price={price ?? 0}
          disabled={!canTrack}
          onSubmit={(amounts) => pricedLine && addToBetCard({ ...tracked, lineData: pricedLine }, amounts)}
        />
      </View>
    </KeyboardHandler>
  )
}

const styles = StyleSheet.create({
  block: { gap: fs(24), paddingVertical: fs(8), paddingHorizontal: fs(16), backgroundColor: palette.white },
})
