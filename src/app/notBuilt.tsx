import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/text'

/** Stands in a route whose screen doesn't exist yet, and says so. */
export function NotBuilt() {
  const { name } = useRoute()
  return (
    <View style={styles.page} testID="notBuilt">
      <Text size={18} bold align="center">
        {`The screen “${name}” isn’t built yet.`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: 'white' },
})
