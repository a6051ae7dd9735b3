/*
 * Shows the user's present name in a modal and lets them replace it. The form hook holds the typed
 * name, the error code and the running check; the component only draws them. A submitted name is
 * first validated by the service, then stored, and only a successful save closes the modal. Each
 * way out runs through the same `close`, which drops a pending check, hides the modal and then
 * lets the app tour go on.
 */
import { useContext, useState } from 'react'
import { KeyboardAvoidingView, Modal, Pressable, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { trackLatestRun } from '@/state/account/latestRun'
import { setUserSettings, validateUsername } from '@/state/actions'
import type { AppDispatch, RootState } from '@/state/store'
import { AppTourContext } from '@/ui/contexts/AppTourContext'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { TextInputMessage } from '@/ui/kit/TextInputMessage'
import { opacityColor, palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'

const LONGEST_NAME = 12

/**
 * Texts by error code. A code without an entry, such as NOT_SAVED, still turns the border red but
 * has no message to show.
 */
const MESSAGES: Readonly<Record<string, string | undefined>> = {
  profanity: 'Invalid Username',
  duplicated: 'This user name already exists',
}

/** Not told by the service: the name is free, but was not stored. */
const NOT_SAVED = 'notSaved'

function useUsernameForm(onClose: () => void) {
  const dispatch = useDispatch<AppDispatch>()
  const uid = useSelector(({ settings }: RootState) => settings.user.uid)
  const username = useSelector(({ settings }: RootState) => settings.username)
  const [name, setName] = useState('')
  const [error, setError] = useState('')
  // Passed as an initialiser and not called here: React runs it for the first render and keeps the
  // result, so all checks of this form share one tracker.
  const [startCheck] = useState(trackLatestRun)

  /** A name that is being checked is not taken any more. */
  const close = () => {
    // Starting a run that nobody awaits makes the one before it outdated, so its `isWanted` no
    // longer lets the name be saved.
    startCheck()
    onClose()
  }

  const save = async () => {
    try {
      await dispatch(setUserSettings(uid, { username: name }))
      // Comes after the await, so that a failed save leaves the modal open with the name still in
      // the field, ready to be sent again.
      close()
    } catch (reason) {
      console.log('The username was not saved', reason)
      setError(NOT_SAVED)
    }
  }

  // Two cases need no request: an empty field is refused with the code for an invalid name, and
  // the name the user already has just closes the modal.
  const onChange = async () => {
    if (!name) return setError('profanity')
    if (name === username) return close()
    const isWanted = startCheck()
    const { valid, message = '' } = await validateUsername({ username: name })
    // While the service answered, the user may have closed the modal or sent another name. Without
    // this line the old answer would still save or show its error.
    if (!isWanted()) return
    if (valid) await save()
    else setError(message)
  }

  // Each new focus starts over: the field is emptied together with the error that belonged to the
  // old text.
  const onFocus = () => {
    setName('')
    setError('')
  }

  // Trimming at each keystroke means that a space at the end never stays in the field, and that a
  // name of spaces alone counts as empty. Spaces inside a pasted name are kept.
  return { username, name, error, close, onFocus, onChange, onType: (text: string) => setName(text.trim()) }
}

/** Offers another name to a user whose name the system made up. */
export function Username({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // Called on closing, whether the name was changed or declined, and after `onClose`, so that the
  // modal is told to hide first.
  const { onApplyingTour } = useContext(AppTourContext)
  const { username, name, error, close, onFocus, onChange, onType } = useUsernameForm(() => {
    onClose()
    onApplyingTour()
  })

  // The backdrop is a sibling before the card and not its parent: it lies beneath, and a press on
  // the card doesn't reach it and close the modal.
  return (
    <Modal transparent statusBarTranslucent visible={visible} onRequestClose={close}>
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Pressable
          style={styles.backdrop}
          testID={testIds.USER_NAME_CONTAINER}
          accessibilityLabel={testIds.USER_NAME_CONTAINER}
          onPress={close}
        />
        <View style={styles.card}>
          <Touchable testID={testIds.CLOSE_USERNAME_MODAL_BUTTON} style={styles.close} hitSlop={fs(12)} onPress={close}>
            <Icon name="icon-close" size={14} />
          </Touchable>
          <View>
            <Text size={14} align="center">
              We’ve assigned you the following
            </Text>
            <Text size={14} bold align="center">
              username
            </Text>
          </View>
          <Text size={20} bold align="center" testID={testIds.USER_NAME}>
            {username}
          </Text>
          <Text size={14} align="center">
            Would you like to change it?
          </Text>
          <TextInputMessage
            testID={testIds.USER_NAME_TEXT_BOX}
            value={name}
            maxLength={LONGEST_NAME}
            placeholder="New Username"
            placeholderTextColor={palette.silver}
            autoCorrect={false}
            autoCapitalize="none"
            autoComplete="off"
            style={[styles.input, error ? styles.wrongInput : undefined]}
            showError={Boolean(error)}
            errorMessage={MESSAGES[error]}
            onFocus={onFocus}
            onSubmitEditing={onChange}
            onChangeText={onType}
          />
          <Touchable testID={testIds.CHANGE_USER_NAME_BUTTON} style={[styles.button, styles.change]} onPress={onChange}>
            <Text size={14} bold color="white">
              CHANGE
            </Text>
          </Touchable>
          <Touchable testID={testIds.NO_THANKS_BUTTON} style={styles.button} onPress={close}>
            <Text size={14} bold color="azureRadiance">
              NO, THANKS
            </Text>
          </Touchable>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  )
}

/**
 * `wrongInput` holds only the border colour and must follow `input` in the style array, where the
 * later entry wins.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: opacityColor('black', 0.5) },
  card: {
    width: wp(85),
    height: fs(378),
    padding: fs(24),
    justifyContent: 'space-between',
    borderRadius: fs(16),
    backgroundColor: palette.white,
  },
  close: { alignSelf: 'flex-end' },
  input: {
    height: fs(44),
    paddingHorizontal: fs(12),
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: fs(8),
    borderColor: palette.azureRadiance,
  },
  wrongInput: { borderColor: palette.vermilion },
  button: { height: fs(44), alignItems: 'center', justifyContent: 'center', borderRadius: fs(8) },
  change: { backgroundColor: palette.azureRadiance },
})
