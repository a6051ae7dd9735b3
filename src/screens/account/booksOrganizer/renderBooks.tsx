/*
 * Builds the function that draws one book as a pill with its picture, or its name when there is no
 * picture, and a handle at the right. BooksOrganizer keeps the built function in state, so the
 * grid gets the same one on each render.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/components'
import { SportsbookImage } from '@/ui/kit/SportsbookImage'
import { material, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { BLOCK, concatIds } from '@/ui/testIds'
import { Text } from '@/ui/text'
import type { BookItem } from './bookItems'
import { CELL_HEIGHT, PILL_HEIGHT, SIZES, type Columns } from './gridSizes'

/** Draws a book for a grid of so many columns. */
export const renderBooks = (columns: Columns) =>
  function Book({ item: { key, sportsbookImage } }: { item: BookItem }) {
    // The handle is positioned absolutely and takes no room in the row. With one column the
    // picture can therefore sit in the middle of the whole pill; with more, marginLeft sets it off
    // from the left.
    const { pill, picture, handle } = SIZES[columns]
    // The name needs the margin but not the picture's size.
    const { marginLeft, ...size } = picture
    return (
      <View testID={concatIds(BLOCK, key)} style={styles.cell}>
        <View style={[styles.pill, { width: pill }, columns === 1 && styles.centred]}>
          {sportsbookImage ? (
            <SportsbookImage uri={sportsbookImage} style={{ ...size, marginLeft }} />
          ) : (
            <Text bold size={12} numberOfLines={1} adjustsFontSizeToFit style={[styles.name, { marginLeft }]}>
              {key}
            </Text>
          )}
          <View style={[styles.handle, handle]}>
            <Icon name="icon-hamburguer-double" size={16} color="silver" />
          </View>
        </View>
      </View>
    )
  }

const styles = StyleSheet.create({
  cell: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  pill: {
    height: PILL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: fs(24),
    backgroundColor: palette.white,
    ...material.shadow,
  },
  centred: { justifyContent: 'center' },
  name: { width: fs(60) },
  handle: { position: 'absolute', top: '27.5%', height: fs(20) },
})
