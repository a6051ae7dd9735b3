import type { InjuryReport } from 'corvane-data-formatter'
import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { interpolate, interpolateColor, useAnimatedStyle } from 'react-native-reanimated'

import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { opacityColor, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

import { News } from './News'
import { PlayerCard } from './PlayerCard'
import { useAnimation } from './useAnimation'

type InjuryDetailModalProps = {
  spid?: number | null
  seid?: number | null
  /** An empty record closes the modal. */
  player: Partial<InjuryReport>
  onClose: () => void
}

const STEPS = [0, 0.25, 0.75, 1]
const CLEAR = opacityColor('azureRadiance', 0)

/** One injured player over the current screen, with the news about the injury. */
export function InjuryDetailModal({ spid, seid, player, onClose }: InjuryDetailModalProps) {
  const { height } = useWindowDimensions()
  const { local, animation } = useAnimation<InjuryReport>(player)
  const header = useAnimatedStyle(() => ({
    transform: [{ translateY: height * interpolate(animation.get(), STEPS, [-0.1, 0, 0, 0]) }],
  }))
  const panel = useAnimatedStyle(() => ({
    transform: [{ translateY: height * interpolate(animation.get(), STEPS, [0.9, 0.9, 0.02, 0.02]) }],
  }))
  const backdrop = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(animation.get(), [0.75, 1], [CLEAR, palette.azureRadiance]),
  }))
  return (
    <Modal transparent visible={Object.keys(local).length > 0} onRequestClose={onClose}>
      <Animated.View style={[styles.screen, backdrop]}>
        <Animated.View style={[styles.header, header]}>
          <Text size={18} spacing={2} align="center" color="white" style={styles.title}>
            INJURY DETAIL
          </Text>
          <Touchable accessibilityLabel="close" style={styles.close} onPress={onClose}>
            <Icon name="icon-close" size={16} color="white" />
          </Touchable>
        </Animated.View>
        <Animated.View style={[styles.panel, panel]}>
          <PlayerCard player={local} />
          <View style={styles.news}>
            {local.pid && <News key={local.pid} pid={local.pid} seid={seid} spid={spid} />}
          </View>
        </Animated.View>
      </Animated.View>
    </Modal>
  )
}

const CLOSE = 45

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  header: { height: '10%', width: '100%', justifyContent: 'flex-end', backgroundColor: palette.black },
  title: { lineHeight: CLOSE },
  close: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: CLOSE,
    height: CLOSE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  panel: {
    height: '90%',
    width: '100%',
    paddingBottom: '4%',
    borderTopLeftRadius: fs(12),
    borderTopRightRadius: fs(12),
    backgroundColor: palette.white,
  },
  news: { flex: 1 },
})
