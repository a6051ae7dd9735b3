/*
 * Draws the foot of the bet editor: the stake field, the amount it would win, the Save button and,
 * when allowed, a link to report the bet. It holds no state of its own. The stake comes in as
 * plain text, showRisk dresses it for the field, and an entry goes out through onChangeRisk; the
 * owner has to hand back a new risk, or the field keeps showing the old one.
 */
import { StyleSheet, TextInput, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KeyboardHandler } from '@/ui/components'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { FONT_LATO, Text } from '@/ui/text'
import { showRisk } from './riskText'

type EditBetFooterProps = {
  /**
   * Plain amount without "$" or commas: "1250" is shown as "$1,250".
   */
  risk: string
  /**
   * Comes without a "$"; the footer puts one before it.
   */
  toWin: string
  /**
   * False blocks the press and dims the button to 0.3 as well.
   */
  canSave: boolean
  /** Results are only known of settled bets, and only a known user can be answered. */
  canReport: boolean
  /**
   * Gets the field's whole text, dressing included: a 5 typed after "$1,250" arrives as "$1,2505".
   * The receiver has to strip the "$" and the commas before it keeps the amount.
   */
  onChangeRisk: (entry: string) => void
  onSave: () => void
  onReport: () => void
}

export function EditBetFooter(props: EditBetFooterProps) {
  const { risk, toWin, canSave, canReport, onChangeRisk, onSave, onReport } = props
  const { top } = useSafeAreaInsets()
  return (
    // Its place is counted from below the phone's top bar, the keyboard's from the top of the screen.
    <KeyboardHandler keyboardVerticalOffset={top}>
      <View style={styles.panel}>
        <View style={styles.row}>
          <Text size={14}>Risk Amount</Text>
          <TextInput
            testID="riskAmount"
            accessibilityLabel="Risk Amount"
            keyboardType="numeric"
            allowFontScaling={false}
            value={showRisk(risk)}
            onChangeText={onChangeRisk}
            style={styles.risk}
          />
        </View>
        <Text align="right">{`Win Amount $${toWin}`}</Text>
        <Touchable
          testID="saveEditedBet"
          accessibilityLabel="Save"
          disabled={!canSave}
          style={[styles.save, !canSave && styles.disabled]}
          onPress={onSave}
        >
          <Text bold size={16} color="white">
            Save
          </Text>
        </Touchable>
        {canReport && (
          <Touchable testID="reportBet" accessibilityLabel={undefined} role="link" onPress={onReport}>
            <Text size={14} align="center" color="azureRadiance">
              Problems with your result? Report Bet
            </Text>
          </Touchable>
        )}
      </View>
    </KeyboardHandler>
  )
}

/**
 * Android gives a TextInput vertical padding of its own, which would crowd the text in a field of
 * fixed height, hence the 0 in `risk`. The radius of `save` is half its height, 22 of 44, so its
 * ends are round; change the two together.
 */
const styles = StyleSheet.create({
  panel: {
    gap: fs(10),
    padding: fs(16),
    borderTopWidth: 1,
    borderTopColor: palette.mercury,
    backgroundColor: palette.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  risk: {
    width: fs(140),
    height: fs(38),
    paddingVertical: 0,
    paddingHorizontal: fs(12),
    borderWidth: 1,
    borderRadius: fs(8),
    borderColor: palette.deepSkyBlue,
    fontFamily: FONT_LATO.bold,
    fontSize: fs(16),
    textAlign: 'right',
    color: palette.black,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  save: {
    height: fs(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(22),
    backgroundColor: palette.azureRadiance,
  },
  disabled: { opacity: 0.3 },
})
