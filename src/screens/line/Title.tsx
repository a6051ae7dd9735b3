import { StyleSheet, View } from 'react-native'
import { BackButton } from '@/ui/controls/BackButton'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Titles, useStickyPosition } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { HEADER_TITLE, TITLE_HEIGHT } from './lineSizes'

/** The line's own title comes when most of the header has gone. */
const SWAP = [0.6 * HEADER_TITLE - 1, 0.6 * HEADER_TITLE]

/** The bar at the top; `summary` is absent while the line loads. */
export function Title({ summary }: { summary: string | undefined }) {
  const position = useStickyPosition()
  return (
    <View style={styles.bar}>
      {position && (
        <Titles
          position={position}
          height={TITLE_HEIGHT}
          swap={SWAP}
          firstTitle={
            <Text size={18} color="white" spacing={2}>
              LINE DETAIL
            </Text>
          }
          secondTitle={
            summary && (
              <Text
                size={18}
                color="white"
                spacing={2}
                align="center"
                textTransform="uppercase"
                numberOfLines={2}
                adjustsFontSizeToFit
                style={styles.summary}
              >
                {summary}
              </Text>
            )
          }
        />
      )}
      <BackButton style={styles.back} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: TITLE_HEIGHT, backgroundColor: palette.black },
  summary: { marginHorizontal: fs(50) },
  back: { position: 'absolute', left: 0, width: fs(50), zIndex: 5 },
})
