/*
 * Draws a row of tabs, one for each team, and reports a press by the team's id. The selection
 * belongs to the parent: a press changes nothing here until a new selected value comes in.
 */
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

type TeamChoice = { id: number; shortName: string }

type TeamSwitchProps = { teams: TeamChoice[]; selected: number; onSelect: (id: number) => void }

export function TeamSwitch({ teams, selected, onSelect }: TeamSwitchProps) {
  return (
    <View role="tablist" style={styles.frame}>
      {teams.map(({ id, shortName }) => {
        // One comparison drives the colours, the accessibility state and the disabling. The
        // selected tab is disabled, so onSelect isn't called again for the team already shown. If
        // selected matches no id, each tab stays pressable.
        const isSelected = id === selected
        return (
          <Touchable
            key={id}
            role="tab"
            aria-selected={isSelected}
            disabled={isSelected}
            style={[styles.half, isSelected && styles.selected]}
            onPress={() => onSelect(id)}
          >
            <Text bold size={14} align="center" numberOfLines={1} color={isSelected ? 'white' : 'azureRadiance'}>
              {shortName}
            </Text>
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    height: fs(36),
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: palette.azureRadiance,
    borderRadius: fs(18),
    overflow: 'hidden',
  },
  half: { flex: 1, paddingHorizontal: fs(8), justifyContent: 'center' },
  selected: { backgroundColor: palette.azureRadiance },
})
