/*
 * Fills the place of the plays when a game has none to show: a picture chosen by sport above a
 * short text.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { BASKETBALL } from '@/rules'
import { NoPlaysBasketball, NoPlaysGeneric } from '@/ui/images'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/**
 * Basketball has its own picture; any other sport, and a null or undefined spid, gets the generic
 * one.
 */
export function EmptyStatePlayByPlay({ spid }: { spid: Maybe<number> }) {
  return (
    <View style={styles.container}>
      <Image
        source={spid === BASKETBALL ? NoPlaysBasketball : NoPlaysGeneric}
        contentFit="contain"
        style={styles.picture}
      />
      <Text size={14} spacing={0.5} align="center">
        Play by play not available for this game right now
      </Text>
    </View>
  )
}

/**
 * The height is fixed and the width follows the parent; "contain" fits the whole picture inside
 * without distorting it.
 */
const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center' },
  picture: { width: '100%', height: fs(159), marginBottom: fs(10) },
})
