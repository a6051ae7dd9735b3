import type { Maybe } from 'corvane-data-formatter/wire'
import { ScrollView, StyleSheet, View } from 'react-native'
import { formatInZone } from '@/platform/zonedDates'
import { toUserScreenView } from '@/ui/components'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { Bets } from './Bets'
import { editBetConnect } from './editBetConnect'
import { EditBetFooter } from './editBetFooter'
import { useEditBet, type EditBetProps } from './useEditBet'

const EditBetView = toUserScreenView(EditBetFooter)

function Row({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text color="dustyGray">{label}</Text>
      <Text>{value}</Text>
    </View>
  )
}

const showTime = (time: Maybe<number>, timezone: string) =>
  time ? formatInZone(Number(time), 'MM/DD hh:mm a', timezone) : ''

function EditBetScreen(props: EditBetProps) {
  const { navigation, route, timezone, oddsFormat, isAnonymous } = props
  const { data } = route.params
  const bet = useEditBet(props)
  const { legs, isParlay, isSettled } = bet
  const { sportsbookName } = data as { sportsbookName?: string }

  return (
    <EditBetView
      title="EDIT BET"
      navigation={navigation}
      risk={bet.risk}
      toWin={bet.toWin}
      canSave={bet.canSave}
      canReport={isSettled && !isAnonymous}
      onChangeRisk={bet.onChangeRisk}
      onSave={bet.onSave}
      onReport={bet.onReport}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.page}
      >
        <Text bold size={14}>
          {isParlay ? `${legs.length}-WAY PARLAY` : 'STRAIGHT BET'}
        </Text>
        <View>
          <Row label="Placed Date" value={showTime(data.placedDate, timezone)} />
          <Row label="Last Updated" value={showTime(data.lastUpdated, timezone)} />
          <Row label="Book" value={sportsbookName ?? ''} />
        </View>
        <Bets
          legs={legs}
          isParlay={isParlay}
          isSettled={isSettled}
          betResult={bet.betResult}
          oddsFormat={oddsFormat}
          onEditBetItem={bet.onEditBetItem}
          onCheckBetItem={bet.onCheckBetItem}
        />
      </ScrollView>
    </EditBetView>
  )
}

/** Corrects a tracked bet: prices, points and the amount risked. */
export const EditBet = editBetConnect(EditBetScreen)

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  page: { gap: fs(12), padding: fs(16) },
  row: { height: fs(24), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
