/*
 * Puts the leaderboard's page together: the header stays in place, while the invitation, the
 * questions and the footer scroll below it. The questions are part of the same scroll view, so an
 * answer that opens pushes the footer down.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useNavigateToRoot } from '@/state/hooks'
import { Footer, Header } from '@/ui/components'
import type { ScreenNavigation } from '@/ui/frames/types'
import { palette } from '@/ui/palette'
import { FAQ } from './FAQ'
import { Handicapper } from './Handicapper'

/**
 * A plain function that returns an element, called within the JSX, not a component. The height is
 * used as given, without fs.
 */
const toSpace = (height: number) => <View style={{ height }} />

/** How the leaderboard works, with an invitation to take part. */
export function Leaderboard({ navigation }: { navigation: ScreenNavigation }) {
  const navigateToRoot = useNavigateToRoot(navigation)
  return (
    <View style={styles.screen}>
      <Header addBack screenID="Leaderboard" navigation={navigation} style={styles.header} onPressTX={navigateToRoot} />
      <ScrollView bounces={false} style={styles.page}>
        <Handicapper />
        {toSpace(40)}
        <FAQ />
        {toSpace(40)}
        <Footer />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  header: { backgroundColor: palette.black },
  page: { flex: 1, backgroundColor: palette.white },
})
