import { StyleSheet, View } from 'react-native'

import { Icon } from '../../icons/Icon'
import { fs } from '../../responsiveSize'

/** The check mark at the end of a row. Rows without one keep its room, so that all of them are centred alike. */
export const ChosenMark = ({ isChosen = false }) =>
  isChosen ? (
    <Icon name="icon-check-selected" size={15} color="azureRadiance" style={styles.mark} />
  ) : (
    <View style={[styles.mark, styles.gap]} />
  )

const styles = StyleSheet.create({
  mark: { marginLeft: fs(8) },
  gap: { width: fs(15), height: fs(15) },
})
