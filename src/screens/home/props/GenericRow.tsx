import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { ODDS_VALUE, PARTICIPANT_NAME, SPORTSBOOK_NAME } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { GenericLogo } from './GenericLogo'
import type { MarketOption } from './rows'

type HeaderRowProps = { logo: string; title: string; isCompetition?: boolean | null }

/** Whom or what a market is about. */
function HeaderRow({ logo, title, isCompetition }: HeaderRowProps) {
  return (
    <View style={styles.header}>
      <GenericLogo logo={logo} size={isCompetition ? 28 : 30} />
      <Text bold numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

/** One betting option with its best price. */
function OptionLine({ logo, name, bestLine }: MarketOption) {
  return (
    <View style={styles.option}>
      <View style={styles.name}>
        <GenericLogo logo={logo} size={30} />
        <Text size={14} numberOfLines={1} testID={PARTICIPANT_NAME} style={styles.text}>
          {name}
        </Text>
      </View>
      <View style={styles.price}>
        <Text bold size={14} align="right" numberOfLines={1} adjustsFontSizeToFit testID={ODDS_VALUE}>
          {bestLine.label || '-'}
        </Text>
        {bestLine.sportsbookName ? (
          <Text
            size={10}
            color="dustyGray"
            align="right"
            numberOfLines={1}
            adjustsFontSizeToFit
            testID={SPORTSBOOK_NAME}
          >
            {bestLine.sportsbookName}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

type GenericRowProps = {
  header: { logo: string; title: string }
  options: readonly MarketOption[]
  isCompetition?: boolean | null
  onPress: () => void
}

/** A market of a game, a team or a player. That of a competition is only a heading: its options are rows themselves. */
export function GenericRow({ header, options, isCompetition, onPress }: GenericRowProps) {
  if (isCompetition) {
    return (
      <View style={styles.heading}>
        <HeaderRow {...header} isCompetition />
      </View>
    )
  }
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <HeaderRow {...header} />
      {options.map((option) => (
        <OptionLine key={option.id} {...option} />
      ))}
    </Touchable>
  )
}

type OptionItemProps = { option: MarketOption; isLast: boolean; onPress: () => void }

/** An option of a competition, which opens its prices. */
export function OptionItem({ option, isLast, onPress }: OptionItemProps) {
  return (
    <Touchable style={[styles.item, isLast && styles.last]} onPress={onPress}>
      <OptionLine {...option} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: fs(16), paddingVertical: fs(10), borderBottomWidth: 1, borderColor: palette.mercury },
  heading: { paddingHorizontal: fs(16), paddingTop: fs(14), paddingBottom: fs(4) },
  header: { minHeight: fs(30), flexDirection: 'row', alignItems: 'center', gap: fs(10) },
  title: { flex: 1 },
  item: { paddingHorizontal: fs(16) },
  last: { paddingBottom: fs(10), borderBottomWidth: 1, borderColor: palette.mercury },
  option: { height: fs(40), flexDirection: 'row', alignItems: 'center' },
  name: { width: '60%', flexDirection: 'row', alignItems: 'center', gap: fs(10) },
  text: { flexShrink: 1 },
  price: { width: '40%' },
})
