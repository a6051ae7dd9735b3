/*
 * Draws a short label in white capitals on a rounded ground, green for the home side and black
 * otherwise. A null or missing isHome counts as away. The label keeps to one line and the tag to a
 * maximum width, so long text is cut.
 */
import { StyleSheet, View } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

type AbbreviationTagProps = { isHome?: boolean | null; children?: string | null }

/** A team's short name on the colour of its side. */
export function AbbreviationTag({ isHome, children }: AbbreviationTagProps) {
  return (
    <View style={[styles.tag, isHome ? styles.home : styles.away]}>
      <Text bold size={10} color="white" textTransform="uppercase" numberOfLines={1}>
        {children}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: { marginTop: fs(4), paddingVertical: fs(2), paddingHorizontal: fs(4), borderRadius: fs(4), maxWidth: fs(200) },
  home: { backgroundColor: palette.pistachio },
  away: { backgroundColor: palette.black },
})
