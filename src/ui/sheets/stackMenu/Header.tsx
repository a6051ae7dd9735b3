/*
 * Draws the bar above a menu page: a link back, the page's title and a link ahead to the whole
 * menu. A link shows only when it has a label, so the caller decides by the labels which moves a
 * page offers. The two sides keep their places even when empty, which holds the title in the
 * middle.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { Icon } from '../../icons/Icon'
import { RemoteImage } from '../../kit/RemoteImage'
import { palette } from '../../palette'
import { fs } from '../../responsiveSize'
import { BACK_BUTTON } from '../../testIds'
import { Text } from '../../text'
import type { MenuEntry, MenuPage } from './types'

type LinkProps = { label?: string; onPress?: () => void }

type HeaderProps = {
  menu: readonly MenuEntry[]
  data: MenuPage
  backLabel?: string
  aheadLabel?: string
  onPressBack?: () => void
  onPressAhead?: (page: MenuPage) => void
}

export const Header = memo(function Header(props: HeaderProps) {
  // The link ahead needs more than one menu entry, since a menu of one would list only the current
  // entry. It passes the menu as a page without a label; fromSelected makes that page mark the
  // current row and scroll to it.
  const { menu, data, backLabel, aheadLabel, onPressBack, onPressAhead } = props
  return (
    <View style={styles.header}>
      <Back label={backLabel} onPress={onPressBack} />
      <Label title={data.shortLabel || data.label} image={data.image} />
      <Ahead
        label={menu.length > 1 ? aheadLabel : undefined}
        onPress={() => onPressAhead?.({ options: menu, fromSelected: true })}
      />
    </View>
  )
})

function Back({ label, onPress }: LinkProps) {
  if (!label) return <View style={styles.start} />
  return (
    <Touchable style={styles.start} onPress={onPress} testID={BACK_BUTTON}>
      <Icon name="icon-chevron-left" size={12} color="azureRadiance" />
      <Text bold size={14} color="azureRadiance" numberOfLines={1}>
        {label}
      </Text>
    </Touchable>
  )
}

/**
 * Without a title the image is left out too, as on the page of the whole menu, which has neither.
 * The outer view stays and keeps its share of the width.
 */
function Label({ title, image }: { title?: string; image?: string | null }) {
  return (
    <View style={styles.label}>
      {title ? (
        <>
          {image ? <RemoteImage uri={image} style={styles.image} /> : null}
          <Text bold size={18} align="center" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </>
      ) : null}
    </View>
  )
}

function Ahead({ label, onPress }: LinkProps) {
  if (!label) return <View style={styles.end} />
  return (
    <Touchable style={styles.end} onPress={onPress}>
      <Text bold size={14} color="azureRadiance" numberOfLines={1}>
        {label}
      </Text>
      <Icon name="icon-chevron-right" size={12} color="azureRadiance" />
    </Touchable>
  )
}

/**
 * The const assertion keeps 'row' and 'center' as literal types; widened to string they would not
 * fit the style types once spread below.
 */
const part = { flexDirection: 'row', alignItems: 'center', gap: fs(6), height: '100%' } as const

/**
 * The parts share the width 1:2:1, so 360 points inside the padding give 90, 180 and 90. Equal
 * sides centre the title whatever the lengths of the links.
 */
const styles = StyleSheet.create({
  header: {
    height: fs(56),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: fs(12),
    borderBottomWidth: fs(1),
    borderBottomColor: palette.mercury,
  },
  start: { ...part, flex: 1, justifyContent: 'flex-start' },
  label: { ...part, flex: 2, justifyContent: 'center' },
  end: { ...part, flex: 1, justifyContent: 'flex-end' },
  title: { flexShrink: 1 },
  image: { width: fs(32), height: fs(32) },
})
