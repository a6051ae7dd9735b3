import type { InjuryDetail } from 'corvane-data-formatter'
import { Fragment } from 'react'
import { Image, StyleSheet, View, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'

import { BASEBALL, BASKETBALL, FOOTBALL, HOCKEY } from '@/rules'
import { NoInfoBaseball, NoInfoBasketball, NoInfoFootball, NoInfoHockey, NoInfoSoccer } from '@/ui/images/information'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

const NO_INFO: Readonly<Record<number, ImageSourcePropType | undefined>> = {
  [HOCKEY]: NoInfoHockey,
  [FOOTBALL]: NoInfoSoccer,
  [BASEBALL]: NoInfoBaseball,
  [BASKETBALL]: NoInfoBasketball,
}

type NoNewsProps = { spid?: number | null; style?: StyleProp<ImageStyle> }

export const NoNews = ({ spid, style }: NoNewsProps) => (
  <Image
    source={NO_INFO[spid ?? 0] ?? NoInfoFootball}
    resizeMode="contain"
    accessibilityLabel="No information"
    style={[styles.picture, style]}
  />
)

export const NewsItems = ({ items }: { items: readonly InjuryDetail[] }) =>
  items.map(({ date, title, note, detail }, index) => (
    <Fragment key={index}>
      {index > 0 && <View style={styles.separator} />}
      <View style={styles.item}>
        <Text bold size={14} color="gray">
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
  ))

const styles = StyleSheet.create({
  picture: { width: '100%', height: fs((wp(100) * 9) / 16) },
  item: { width: '90%', alignSelf: 'center', paddingVertical: fs(12), gap: fs(8) },
  separator: { width: '90%', height: fs(1), alignSelf: 'center', backgroundColor: palette.silver },
})
