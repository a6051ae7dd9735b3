/*
 * Offers the edit and remove buttons for one bet or parlay. Editing hands the bet to another
 * screen, along with `setMessage` from the screen context. Removing goes straight to the store's
 * actions, with no question asked first. Whether `line` has `betItems` tells a parlay from a
 * single leg, for the legs to remove and for the height alike.
 */
import type { BetCardItem, CustomBet } from 'corvane-data-formatter'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendQueryFailure } from '@/services/queryFailure'
import { onDisableCustomBets, onRemoveCustomBets } from '@/state/actions'
import { useNavigate } from '@/state/hooks'
import { Icon } from '@/ui/components'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { BetCardScreenContext } from './betCardScreenContext'
import { BetButton, noteRemoval } from './PressableParts'
import { HEIGHTS } from './sizes'

type BetActionsProps = {
  /** A parlay, or a straight bet as its one leg with the bet's fields. */
  line: CustomBet | BetCardItem
  /**
   * Decides what the trash button does: a pending bet is removed, any other is disabled.
   */
  isPending: boolean
}

/** What can be done with the chosen bet. */
export function BetActions({ line, isPending }: BetActionsProps) {
  const { navigate } = useNavigate()
  const { setMessage } = use(BetCardScreenContext)

  const remove = () => {
    noteRemoval()
    // Both actions take a list of legs, so a straight bet is passed as a list of one.
    const legs = 'betItems' in line ? line.betItems : [line]
    const take = isPending ? onRemoveCustomBets : onDisableCustomBets
    // `take.name` puts into the report which of the two actions failed.
    take(line.id, legs).catch((error: unknown) => sendQueryFailure({}, error, take.name, 'BetCardItems'))
  }

  // A parlay gets the height of its header, not that of all its legs.
  const height = 'betItems' in line ? HEIGHTS.parlayHeader : HEIGHTS.bet
  return (
    <View style={[styles.actions, { height }]}>
      <BetButton
        testID="editBet"
        accessibilityLabel="Edit bet"
        style={styles.button}
        onPress={() => navigate('editBet', { data: line, setMessage })}
      >
        <View style={styles.icon}>
          <Icon name="icon-edit" size={20} color="deepSkyBlue" />
        </View>
      </BetButton>
      <BetButton testID="removeBet" accessibilityLabel="Remove bet" style={styles.button} onPress={remove}>
        <View style={styles.icon}>
          <Icon name="icon-trash" size={20} color="cinnabar" />
        </View>
      </BetButton>
    </View>
  )
}

/**
 * The dividing line is the left border of `icon`, so it spans 70% of the button's height.
 */
const styles = StyleSheet.create({
  actions: { width: '100%', flexDirection: 'row' },
  button: { flex: 1, justifyContent: 'center', marginLeft: fs(6) },
  icon: {
    height: '70%',
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderLeftColor: palette.sail,
  },
})
