import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { LOSS, PUSH, WIN, type BetGrade } from '@/rules/bets'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { Bet, type BetForm } from './Bet'
import type { BetLeg } from './editedBet'

const RESULT_COLORS = { [WIN]: palette.apple, [LOSS]: palette.brightRed, [PUSH]: palette.dustyGray }

type BetsProps = BetForm & {
  /** As they were on opening: their rows hold what is typed since. */
  legs: readonly BetLeg[]
  betResult: BetGrade
}

export function Bets({ legs, betResult, ...form }: BetsProps) {
  return (
    <View>
      {legs.map((leg, index) => (
        <Fragment key={leg.betId}>
          {index > 0 && <View style={styles.dashes} />}
          <Bet leg={leg} {...form} />
        </Fragment>
      ))}
      {form.isSettled && (
        <View style={styles.result}>
          <Text size={14}>Result</Text>
          <View style={[styles.pill, { backgroundColor: RESULT_COLORS[betResult] }]}>
            <Text bold color="white" testID="betResult" accessibilityLabel={undefined}>
              {betResult}
            </Text>
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  dashes: { borderWidth: 0.5, borderStyle: 'dashed', borderColor: palette.silver },
  result: { height: fs(44), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pill: { minWidth: fs(64), alignItems: 'center', paddingVertical: fs(5), borderRadius: fs(14) },
})
