/*
 * Draws a full-width button in one of three looks, filled blue, outlined blue or outlined red,
 * with a spinner while it is loading. The props settle a colour and whether it is filled, and
 * toButton turns these into styles.
 */
import { ActivityIndicator, StyleSheet } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { opacityColor, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

type ButtonProps = {
  label: string
  onPress: () => void
  testID?: string
  /** White with an edge, beside a filled one. */
  outlined?: boolean
  /** Red: what it does can't be undone. */
  warning?: boolean
  loading?: boolean
  disabled?: boolean
}

/**
 * Later styles win, so the half-transparent colours must come last. A disabled outlined button
 * fades its edge only and stays white inside.
 */
const toButton = (color: 'azureRadiance' | 'alizarinCrimson', isFilled: boolean, disabled: boolean) => [
  styles.button,
  { borderColor: palette[color], backgroundColor: isFilled ? palette[color] : palette.white },
  disabled && { borderColor: opacityColor(color, 0.5) },
  disabled && isFilled && { backgroundColor: opacityColor(color, 0.5) },
]

/** The wide button of the account's screens. */
export function AccountButton(props: ButtonProps) {
  const { label, onPress, testID, outlined = false, warning = false, loading = false, disabled = false } = props
  const color = warning ? 'alizarinCrimson' : 'azureRadiance'
  // A warning is never filled, whether or not outlined is set.
  const isFilled = !warning && !outlined
  const labelColor = isFilled ? 'white' : color
  // Loading blocks presses too, so the action can't be started twice from here while it runs.
  const isDisabled = disabled || loading
  return (
    <Touchable testID={testID} disabled={isDisabled} onPress={onPress} style={toButton(color, isFilled, isDisabled)}>
      <Text bold size={16} color={labelColor} align="center" numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
      {loading && <ActivityIndicator size="small" color={palette[labelColor]} style={styles.spinner} />}
    </Touchable>
  )
}

/**
 * The spinner is positioned absolutely, so the label stays centred when it appears.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: fs(46),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: fs(16),
    borderRadius: fs(12),
    borderWidth: 1,
  },
  spinner: { position: 'absolute', right: fs(16) },
})
