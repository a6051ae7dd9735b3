/*
 * Shows the price that was picked, lets the user type a risk, works out the win from it and saves
 * the bet. The request comes in as props, while the typed risk is the one thing held here. The
 * component stays mounted between bets and is shown or hidden by whether `line` has keys, so
 * closing has to clear both the request in the parent and the typed risk.
 */
import { useState } from 'react'
import { KeyboardAvoidingView, Modal, Pressable, TextInput, View } from 'react-native'
import { numberWithCommasAndDecimal } from '@/rules'
import { calcToWinValue, formatAmount } from '@/rules/bets'
import { sendQueryFailure } from '@/services/queryFailure'
import { onAddCustomBet } from '@/state/actions'
import { canTrackPrice, getBetCardItem } from '@/state/bets/betItemBuilder'
import type { BetCard } from '@/state/hooks/betCardContext'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { betModalStyles as styles } from './betModalStyles'
import { toRisk } from './riskInput'

type BetModalProps = Omit<BetCard, 'onOpenModal'> & { userId: string | undefined; defaultRisk: string }

/** Offers a price for the bet card: how much to risk, and what that wins. */
export function BetModal({ userId, defaultRisk, onCloseModal, ...request }: BetModalProps) {
  // The defaults let the modal render without a request; a missing `line` becomes {}, which has no
  // keys and so keeps it hidden.
  const { line = {}, book = {}, event = {}, leagueName, marketTypeName, participantName, eventDate } = request
  const startRisk = toRisk(defaultRisk, '')
  // Undefined means that nothing has been typed. An emptied field is '', which `??` keeps; with
  // `||` the default risk would come back as soon as the user cleared the field.
  const [entered, setEntered] = useState<string>()
  const risk = entered ?? startRisk
  // A missing price counts as 1 and an empty risk as '0'. With a risk of 25 at a `pri` of 1.87 the
  // win is 25 × 0.87, shown as $21.75.
  const win = formatAmount(calcToWinValue([line.pri ?? 1], risk || '0'))
  const canSave = Boolean(userId) && canTrackPrice(line, eventDate)

  // The backdrop, the cross, DO NOT SAVE, the system's request to close and `save` all end here.
  // Without the reset the next price would open with the risk typed for this one.
  const close = () => {
    onCloseModal()
    setEntered(undefined)
  }
  const save = () => {
    // Closing first does not lose the bet: `request`, `risk` and `win` below are still the values
    // of the render in which SAVE was pressed.
    close()
    if (!userId) return
    // `line`, `book` and `event` come after the spread so that their defaults take the place of
    // missing ones.
    const item = getBetCardItem({ ...request, line, book, event, userId, risk, win })
    // Nobody waits for the write. The modal is already closed, so a failure is reported and not
    // shown here.
    onAddCustomBet(item).catch((error: unknown) => sendQueryFailure({}, error, 'onAddCustomBet', 'onAddCustomBet'))
  }

  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={Object.keys(line).length > 0}
      onRequestClose={close}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Pressable style={styles.backdrop} accessibilityLabel="close" onPress={close} />
        <View style={styles.card} testID="betModal">
          <Touchable accessibilityLabel="close" style={styles.close} hitSlop={fs(12)} onPress={close}>
            <Icon name="icon-close" size={14} />
          </Touchable>
          <Text bold size={14} style={styles.title}>
            SAVE YOUR BET
          </Text>
          <Text size={18} align="center">
            Click Save to add your bet{' '}
            <Text bold size={18}>
              {[leagueName, marketTypeName, participantName, line.label].map((part) => `${part ?? ''} `)}
            </Text>
            to your Bet Card
          </Text>
          <View>
            <View style={[styles.row, styles.labels]}>
              <Text style={styles.risk}>Risk</Text>
              <Text>To Win</Text>
            </View>
            <View style={[styles.row, styles.pill]}>
              <View style={[styles.row, styles.risk]}>
                <Text bold size={14} color="azureRadiance">
                  $
                </Text>
                <TextInput
                  testID="betModalRisk"
                  accessibilityLabel="Risk"
                  keyboardType="numeric"
                  placeholder="0"
                  maxLength={9}
                  allowFontScaling={false}
                  value={numberWithCommasAndDecimal(risk)}
                  onChangeText={(text) => setEntered(toRisk(text, risk))}
                  style={styles.field}
                />
              </View>
              <Text bold size={14} numberOfLines={1} testID="betModalWin" style={styles.win}>
                {`$${numberWithCommasAndDecimal(win, true)}`}
              </Text>
            </View>
          </View>
          <Touchable
            testID="saveBet"
            disabled={!canSave}
            style={[styles.save, !canSave && styles.disabled]}
            onPress={save}
          >
            <Text bold size={14} color="white">
              SAVE
            </Text>
          </Touchable>
          <Touchable onPress={close}>
            <Text bold size={14} color="azureRadiance" align="center">
              DO NOT SAVE
            </Text>
          </Touchable>
          <Text align="center" color="tundora">
            <Text bold>Note:</Text> You can edit bets on your Bet Card located within your profile.
          </Text>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  )
}
