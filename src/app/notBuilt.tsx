import { StyleSheet, View } from 'react-native'
import { Header } from '@/ui/components'
import type { ScreenNavigation } from '@/ui/frames/types'
import { Text } from '@/ui/text'

type NotBuiltProps = { navigation: ScreenNavigation; route: { name: string } }

/** Stands in a route whose screen doesn't exist yet, and says so. */
export function NotBuilt({ navigation, route: { name } }: NotBuiltProps) {
  return (
    <View style={styles.screen} testID="notBuilt">
      <Header addBack navigation={navigation} />
      <View style={styles.page}>
        <Text size={18} bold align="center">
          {`The screen “${name}” isn’t built yet.`}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
})
