import type { InjuryDetail } from 'corvane-data-formatter'
import { Fragment } from 'react'
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { useSelector } from 'react-redux'

import { BASEBALL, BASKETBALL, FOOTBALL, HOCKEY } from '@/rules'
import { useLoad } from '@/state/hooks/useLoad'
import type { RootState } from '@/state/store'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { NoInfoBaseball, NoInfoBasketball, NoInfoFootball, NoInfoHockey, NoInfoSoccer } from '@/ui/images/information'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

import { getDetails } from './getDetails'

const NO_INFO: Readonly<Record<number, ImageSourcePropType | undefined>> = {
  [HOCKEY]: NoInfoHockey,
  [FOOTBALL]: NoInfoSoccer,
  [BASEBALL]: NoInfoBaseball,
  [BASKETBALL]: NoInfoBasketball,
}

const NO_NEWS: InjuryDetail[] = []

type NewsProps = { pid: number; seid?: number | null; spid?: number | null }

/** What was written about a player's injury. Another player needs another `key`. */
export function News({ pid, seid, spid }: NewsProps) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const { data, loading } = useLoad('getInjuriesDetail', NO_NEWS, (cancelToken) =>
    getDetails({ pids: [pid], seid: seid ?? undefined, timezone }, cancelToken),
  )
  if (loading) return <LoadingContent />
  if (data.length === 0) {
    return (
      <Image
        source={NO_INFO[spid ?? 0] ?? NoInfoFootball}
        resizeMode="contain"
        accessibilityLabel="No information"
        style={styles.picture}
      />
    )
  }
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {data.map(({ date, title, note, detail }, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.separator} />}
          <View style={styles.item}>
            <Text bold color="gray">
              {date}
            </Text>
            <Text size={22} spacing={1}>
              {title}
            </Text>
            <Text size={18} align="justify">
              {note}
            </Text>
            <Text size={22} spacing={1}>
              ANALYSIS
            </Text>
            <Text size={18} align="justify">
              {detail}
            </Text>
          </View>
        </Fragment>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: fs((wp(100) * 9) / 16) },
  list: { paddingBottom: fs(40) },
  item: { paddingHorizontal: fs(16), paddingVertical: fs(12), gap: fs(8) },
  separator: { width: '90%', height: 1, alignSelf: 'center', backgroundColor: palette.silver },
})
