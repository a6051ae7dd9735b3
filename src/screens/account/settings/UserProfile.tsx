import { useRef, useState, type ComponentRef } from 'react'
import { Image, View, type TextInput } from 'react-native'
import { FINGER_STAYS } from '@/platform/fingerStays'
import { LOGIN_SCREEN } from '@/rules'
import { validateUsername } from '@/state/account/usernames'
import type { RouteArguments, RouteName } from '@/state/routes'
import { TextInputMessage } from '@/ui/components'
import { RemoteImage } from '@/ui/kit/RemoteImage'
import { PROFILE_PICTURE, SIGN_UP_LINK, USER_EDIT_BUTTON, USER_NAME, USER_TEXT_BOX } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { UserAnonymous } from '@/ui/theme'
import { Button } from './rows'
import { styles, toInputStyle } from './settingsStyles'

/** A press handler that opens a route. */
export type OpenRoute = <Name extends RouteName>(name: Name, ...params: RouteArguments<Name>) => () => void

type UserProfileProps = {
  userName: string
  userPhoto?: string | null
  isAnonymous: boolean
  hasEverLoggedIn: boolean
  onSetUsername: (name: string) => void
  onNavigate: OpenRoute
}

const LONGEST_NAME = 12

const REFUSALS: Record<string, string | undefined> = {
  duplicated: 'This user name already exists',
  profanity: 'Invalid Username',
}

type Editor = { name: string; isRefused?: boolean; refusal?: string }

function NameEditor({ userName, onSetUsername, onClose }: NameEditorProps) {
  const [{ name, isRefused = false, refusal }, setEditor] = useState<Editor>({ name: userName })

  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const [openedAt] = useState(() => performance.now())

  const judge = async () => {
    // The second tap of the two that opened the editor.
    if (performance.now() - openedAt < FINGER_STAYS) return field.current?.focus()
    if (!name || name === userName) return onClose()
    const { valid, message = '' } = await validateUsername({ username: name })
    if (!valid) {
      // Unless the user has typed on meanwhile.
      setEditor((editor) => (editor.name === name ? { name, isRefused: true, refusal: REFUSALS[message] } : editor))
      return
    }
    onSetUsername(name)
    onClose(name)
  }

  return (
    <TextInputMessage
      ref={field}
      autoFocus
      testID={USER_TEXT_BOX}
      maxLength={LONGEST_NAME}
      autoCorrect={false}
      autoCapitalize="none"
      autoComplete="off"
      value={name}
      onChangeText={(text) => setEditor({ name: text.trim() })}
      onBlur={() => void judge()}
      style={toInputStyle(!isRefused)}
      showError={isRefused}
      errorMessage={refusal}
      errorStyle={!refusal && styles.noError}
    />
  )
}

type NameEditorProps = {
  userName: string
  onSetUsername: (name: string) => void
  /** With the new name, if there is one. */
  onClose: (name?: string) => void
}

/** Who the user is, with the way to sign in or to another name. */
export function UserProfile(props: UserProfileProps) {
  const { userName, userPhoto, isAnonymous, hasEverLoggedIn, onSetUsername, onNavigate } = props
  const [isSelected, setSelected] = useState(false)
  /** Shown until the store holds it. */
  const [newName, setNewName] = useState<string>()

  // A saved name has reached the store, or another user has come.
  const holder = `${isAnonymous} ${userName}`
  const [shownHolder, setShownHolder] = useState(holder)
  if (shownHolder !== holder) {
    setShownHolder(holder)
    setNewName(undefined)
    setSelected(false)
  }

  return (
    <View style={styles.profile}>
      {userPhoto ? (
        <RemoteImage uri={userPhoto} fit="cover" testID={PROFILE_PICTURE} style={styles.picture} />
      ) : (
        <Image source={UserAnonymous} testID={PROFILE_PICTURE} style={styles.picture} />
      )}
      <View style={styles.identity}>
        <Text size={14} color="doveGray">
          Welcome
        </Text>
        {isSelected ? (
          <NameEditor
            userName={newName ?? userName}
            onSetUsername={onSetUsername}
            onClose={(name) => {
              if (name) setNewName(name)
              setSelected(false)
            }}
          />
        ) : (
          <View style={styles.nameLine}>
            <Text bold size={18} testID={USER_NAME} numberOfLines={1} style={styles.name}>
              {newName ?? userName}
            </Text>
            {isAnonymous ? (
              <Text
                bold
                size={18}
                color="azureRadiance"
                role="link"
                testID={SIGN_UP_LINK}
                onPress={onNavigate(LOGIN_SCREEN, { showSignIn: hasEverLoggedIn })}
              >
                {hasEverLoggedIn ? ' sign in' : ' sign up'}
              </Text>
            ) : (
              <Button
                icon="icon-edit"
                color="azureRadiance"
                buttonID={USER_EDIT_BUTTON}
                onPress={() => setSelected(true)}
              />
            )}
          </View>
        )}
      </View>
    </View>
  )
}
