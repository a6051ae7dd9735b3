import { StyleSheet, View } from 'react-native'
import { SelectorWithArrow } from '@/ui/hocs/selector'
import { palette } from '@/ui/palette'
import { TXMiniLogo } from '@/ui/pictures'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { MarketHeaderTexts, MarketOption } from './headerTexts'

type HeaderProps = {
  texts: MarketHeaderTexts | undefined
  loading: boolean
  /** The market has more options than fit side by side. */
  showDropdown: boolean
  selection: MarketOption | undefined
  onSelect: (option: MarketOption) => void
}

/** The best price of the shown option, its game and its market. */
export function Header({ texts, loading, showDropdown, selection, onSelect }: HeaderProps) {
  return (
    <View style={[styles.header, showDropdown && styles.withDropdown]}>
      {!loading && (
        <>
          <View style={styles.top}>
            <View style={styles.price}>
              <Text bolder size={20} color="white" numberOfLines={1}>
                {texts?.lineLabel}
              </Text>
              <Text color="white" textTransform="uppercase" numberOfLines={1}>
                {texts?.bettingOptionName}
              </Text>
              <View style={styles.badge}>
                <TXMiniLogo width={16} height={16} />
                <Text bolder size={10} color="white">
                  BEST LINE
                </Text>
              </View>
            </View>
            {texts && <Market {...texts} />}
          </View>
          {showDropdown && (
            <SelectorWithArrow
              bold
              title="SELECT AN OPTION"
              data={texts?.dropdownOptions ?? []}
              selected={selection?.value.toUpperCase()}
              getKey={({ key }: MarketOption, index) => `${key} ${index}`}
              getLabel={({ value }: MarketOption) => value}
              getSelected={({ key }: MarketOption) => key === selection?.key}
              initialScrollIndex={texts?.dropdownOptions.findIndex(({ key }) => key === selection?.key)}
              onPress={onSelect}
              textSize={14}
              style={styles.dropdown}
            />
          )}
        </>
      )}
    </View>
  )
}

const Market = ({ leagueName, eventDate, marketName, eventName }: MarketHeaderTexts) => (
  <View style={styles.market}>
    <View style={styles.date}>
      {leagueName ? (
        <View style={styles.league}>
          <Text bold size={10} textTransform="uppercase">
            {leagueName}
          </Text>
        </View>
      ) : null}
      <Text color="white" numberOfLines={1} adjustsFontSizeToFit style={styles.shrink}>
        {eventDate}
      </Text>
    </View>
    <Text bold size={16} color="white" align="right" numberOfLines={2}>
      {marketName}
    </Text>
    <Text color="white" align="right" textTransform="uppercase" numberOfLines={2}>
      {eventName}
    </Text>
  </View>
)

const HEIGHT = fs(120)

const styles = StyleSheet.create({
  header: { height: HEIGHT },
  withDropdown: { height: HEIGHT + fs(82) },
  top: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: fs(16) },
  price: { maxWidth: '45%', alignItems: 'flex-start', gap: fs(6) },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(4),
    paddingVertical: fs(3),
    paddingHorizontal: fs(6),
    borderRadius: fs(4),
    backgroundColor: palette.azureRadiance,
  },
  market: { flex: 1, alignItems: 'flex-end', gap: fs(6) },
  date: { flexDirection: 'row', alignItems: 'center', gap: fs(6) },
  league: { paddingHorizontal: fs(5), paddingVertical: fs(2), borderRadius: fs(4), backgroundColor: palette.white },
  shrink: { flexShrink: 1 },
  dropdown: { width: '100%', height: fs(50), borderRadius: fs(12) },
})
