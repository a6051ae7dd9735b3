/*
 * Draws one deal as a card: picture and claim button on the left, tags, title and a hint on the
 * right. The card and the button inside it are two separate press targets, one for the deal's page
 * and one for its claim, and both go out through openWebLink.
 */
import { StyleSheet, View } from 'react-native'
import { openWebLink } from '@/services/externalLinks'
import type { Deal } from '@/state/account/dealsLoader'
import { softShadow } from '@/ui/designSystem/softShadow'
import { RemoteImage } from '@/ui/kit/RemoteImage'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { CLAIM_DEAL_BUTTON, concatIds, DEAL, DEAL_IMAGE, DEAL_TITLE, TAG } from '@/ui/testIds'
import { Text } from '@/ui/text'

/** One promotion of a sportsbook. */
export function OfferItem({ deal, index }: { deal: Deal; index: number }) {
  // The two addresses are judged apart: a deal with only a dealUrl still opens its page, while its
  // claim button is dimmed and dead. Without a dealUrl the card itself takes no press, but looks
  // the same.
  const { title, dealUrl, claimUrl, tags, img } = deal
  // Tags serve as keys, so a deal must not carry the same tag twice. An empty background falls
  // back to iron just as a missing one does, and without a color the text keeps its default.
  return (
    <Touchable
      testID={concatIds(DEAL, index)}
      // It holds a button of its own.
      role="group"
      disabled={!dealUrl}
      style={styles.card}
      onPress={() => dealUrl && void openWebLink(dealUrl)}
    >
      <View style={styles.left}>
        <RemoteImage uri={img?.src ?? undefined} fit="cover" testID={DEAL_IMAGE} style={styles.picture} />
        <Touchable
          testID={CLAIM_DEAL_BUTTON}
          disabled={!claimUrl}
          style={[styles.claim, !claimUrl && styles.disabled]}
          onPress={() => claimUrl && void openWebLink(claimUrl)}
        >
          <Text bold color="white">
            Claim Deal
          </Text>
        </Touchable>
      </View>
      <View style={styles.right}>
        {tags?.length ? (
          <View style={styles.tags}>
            {tags.map(({ tag, color, background }) => (
              <View key={tag} style={[styles.tag, { backgroundColor: background || palette.iron }]}>
                <Text
                  size={10}
                  textTransform="capitalize"
                  numberOfLines={1}
                  testID={concatIds(TAG, tag)}
                  style={color ? { color } : undefined}
                >
                  {tag}
                </Text>
              </View>
            ))}
          </View>
        ) : null}
        <Text size={16} color="rhino" numberOfLines={5} testID={DEAL_TITLE} style={styles.title}>
          {title}
        </Text>
        <Text color="mariner">See Details</Text>
      </View>
    </Touchable>
  )
}

/**
 * The card's height is fixed, so its parts have to fit: 165 less twice the padding of 10 leaves
 * 145, and picture and button take 105 + 30 = 135, which leaves a gap of 10 between them (before
 * fs scales the sizes). On the right the title takes the room that is left, which keeps "See
 * Details" at the bottom under a short title too.
 */
const styles = StyleSheet.create({
  card: {
    width: '95%',
    height: fs(165),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: fs(12),
    marginBottom: fs(12),
    padding: fs(10),
    borderRadius: fs(10),
    backgroundColor: palette.white,
    ...softShadow,
  },
  left: { justifyContent: 'space-between' },
  picture: { width: fs(95), height: fs(105), borderRadius: fs(6) },
  claim: {
    height: fs(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(6),
    backgroundColor: palette.mariner,
  },
  disabled: { opacity: 0.4 },
  right: { flex: 1, gap: fs(6) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: fs(6) },
  tag: { maxWidth: '100%', paddingHorizontal: fs(8), paddingVertical: fs(3), borderRadius: fs(10) },
  title: { flex: 1 },
})
