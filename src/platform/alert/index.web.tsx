import { useSyncExternalStore } from 'react'
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native'
import type { AlertButton, AlertOptions, ShowAlert } from './types'

export type { AlertButton, AlertOptions, ShowAlert } from './types'

interface ShownAlert {
  title: string
  message?: string
  buttons: AlertButton[]
  options?: AlertOptions
}

// Alerts wait for each other, as on a phone: the first one asked for shows first.
let waiting: readonly ShownAlert[] = []
const watchers = new Set<() => void>()

function change(next: readonly ShownAlert[]) {
  waiting = next
  watchers.forEach((tell) => tell())
}

function watch(tell: () => void) {
  watchers.add(tell)
  return () => void watchers.delete(tell)
}

export const showAlert: ShowAlert = (title, message, buttons, options) =>
  change([...waiting, { title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], options }])

/** The root mounts it once, above everything: browsers have no alert with buttons of one's own. */
export function AlertHost() {
  const alert = useSyncExternalStore(watch, () => waiting[0])
  if (!alert) return null

  const close = (button?: AlertButton) => {
    change(waiting.filter((other) => other !== alert))
    button?.onPress?.()
  }
  const dismiss = () => {
    if (alert.options?.cancelable) close()
  }

  return (
    <Modal transparent visible onRequestClose={dismiss}>
      <View style={styles.screen}>
        <Pressable accessible={false} focusable={false} style={StyleSheet.absoluteFill} onPress={dismiss} />
        <View role="alertdialog" aria-modal aria-label={alert.title} style={styles.box}>
          <View style={styles.texts}>
            <Text style={styles.title}>{alert.title}</Text>
            {alert.message ? <Text style={styles.message}>{alert.message}</Text> : null}
          </View>
          {alert.buttons.map((button, index) => (
            <Pressable key={index} role="button" style={styles.button} onPress={() => close(button)}>
              <Text style={[styles.label, button.style && labelStyles[button.style]]}>{button.text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: { width: 290, maxHeight: '90%', borderRadius: 14, overflow: 'hidden', backgroundColor: 'white' },
  texts: { gap: 6, paddingHorizontal: 16, paddingVertical: 20 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center' },
  message: { fontSize: 13, textAlign: 'center' },
  button: { paddingVertical: 12, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#c8c8c8' },
  label: { fontSize: 17, textAlign: 'center', color: '#0a6ee0' },
})

const labelStyles = StyleSheet.create({
  default: {},
  cancel: { fontWeight: '600' },
  destructive: { color: '#d12c1f' },
})
