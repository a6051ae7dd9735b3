import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { fs } from '@/ui/responsiveSize'
import { BACK_BUTTON } from '@/ui/testIds'
import { TITLE_HEIGHT } from './headerSizes'

export function BackButton() {
  const navigation = useNavigation()
  return (
    <Touchable testID={BACK_BUTTON} style={styles.button} onPress={() => navigation.goBack()}>
      <Icon name="icon-chevron-left" size={18} color="white" />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: { width: fs(40), height: TITLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
})
