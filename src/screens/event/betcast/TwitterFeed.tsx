import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { SocialFeed, SocialPost } from '@/state/slices/twitterReducer'
import type { RootState } from '@/state/store'
import { Icon } from '@/ui/icons'
import { toRowKeys } from '@/ui/designSystem/rowKeys'
import { changeProtocol } from '@/ui/kit/imageUrl'
import { RemoteImage } from '@/ui/kit/RemoteImage'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { PostText } from './PostText'
import { getPostTime } from './postTime'

/** What the two teams, or their league, posted lately. */
export function TwitterFeed({ twitterNews: { first, second } }: { twitterNews: SocialFeed }) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const posts = [...(first ?? []), ...(second ?? [])].filter(Boolean)
  if (!posts.length) return null
  const keys = toRowKeys(posts, ({ id }) => String(id))
  return (
    <View style={styles.block}>
      <Text size={18} align="center" spacing={fs(2)} style={styles.title}>
        RECENT NEWS
      </Text>
      {posts.map((post, place) => (
        <Tweet key={keys[place]} tweet={post} timezone={timezone} />
      ))}
    </View>
  )
}

function Tweet({ tweet, timezone }: { tweet: Omit<SocialPost, 'id'>; timezone: string }) {
  const { image, text, date, twitter } = tweet
  const time = getPostTime(date, timezone)
  return (
    <View style={styles.card}>
      <View style={styles.icon}>
        <Icon name="icon-twitter" size={15} color="dodgerBlue" />
      </View>
      {image ? <Picture uri={changeProtocol(image)} /> : null}
      <View style={styles.text}>
        <PostText html={text ?? ''} />
      </View>
      <Text color="dustyGray" style={styles.text}>
        {`${time && `${time} - `}${twitter ?? ''} on twitter`}
      </Text>
    </View>
  )
}

/** Takes no room until it is there, and then as much as it needs. */
function Picture({ uri }: { uri: string }) {
  const [aspectRatio, setAspectRatio] = useState<number>()
  return (
    <RemoteImage
      uri={uri}
      style={[styles.picture, aspectRatio ? { aspectRatio } : styles.coming]}
      onSize={(width, height) => height && setAspectRatio(width / height)}
    />
  )
}

const styles = StyleSheet.create({
  block: { width: '100%', marginVertical: fs(15) },
  title: { marginVertical: fs(24) },
  card: { marginBottom: fs(4), borderWidth: fs(1), borderColor: palette.silver, borderRadius: fs(16) },
  icon: { position: 'absolute', top: fs(7), right: fs(7), zIndex: 1 },
  picture: { width: '100%', borderTopLeftRadius: fs(15), borderTopRightRadius: fs(15) },
  coming: { height: 0 },
  text: { margin: fs(8), marginRight: fs(25) },
})
