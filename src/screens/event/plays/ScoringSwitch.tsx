/*
 * Turns a boolean filter into a pair of buttons and back. The choice is held by the caller:
 * `onlyScoring` picks the current button, and a press reports whether it was SCORING, so pressing
 * ALL gives false.
 */
import { StyleSheet } from 'react-native'
import { useListSelector } from '@/state/hooks'
import { ButtonList } from '@/ui/controls'
import { fs } from '@/ui/responsiveSize'

const ALL = 'ALL'
const SCORING = 'SCORING'

type ScoringSwitchProps = { onlyScoring: boolean; onChange: (onlyScoring: boolean) => void }

/** Chooses between all plays and those that scored. */
export function ScoringSwitch({ onlyScoring, onChange }: ScoringSwitchProps) {
  const buttons = useListSelector({
    items: [ALL, SCORING],
    current: onlyScoring ? SCORING : ALL,
    onPress: (item) => onChange(item === SCORING),
  })
  return <ButtonList data={buttons} buttonStyle={styles.row} bold />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', height: fs(32), width: fs(200) },
})
