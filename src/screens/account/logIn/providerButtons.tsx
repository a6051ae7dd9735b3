/*
 * Supplies the provider buttons of the log-in form, which share one set of props. Facebook and
 * Google come out of the same factory, while Apple's wraps the platform's AppleButton, which takes
 * a type in place of a label.
 */
import { AppleButton } from '@/platform/appleSignIn'
import { Touchable } from '@/ui/controls/Touchable'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { Facebook, Google } from '@/ui/theme'
import { STYLE } from './logInStyles'

type ProviderButtonProps = { isSignIn: boolean; onPress: () => void }

/** Makes the button of a provider out of its name and logo. */
const withSocialMediaBox = (name: string, Logo: typeof Google, testID: string) =>
  function SocialMediaBox({ isSignIn, onPress }: ProviderButtonProps) {
    return (
      <Touchable testID={testID} style={STYLE.provider} onPress={onPress}>
        <Logo size={fs(20)} />
        <Text bold size={14} textTransform="uppercase">
          {`${isSignIn ? 'Sign In' : 'Sign Up'} With ${name}`}
        </Text>
      </Touchable>
    )
  }

/**
 * Made once, when the module loads. A call of the factory during a render would make a new
 * component type, and React would remount the button each time.
 */
export const FacebookBox = withSocialMediaBox('Facebook', Facebook, 'facebookButton')
export const GoogleBox = withSocialMediaBox('Google', Google, 'googleButton')

export function AppleBox({ isSignIn, onPress }: ProviderButtonProps) {
  return (
    <AppleButton
      testID="appleButton"
      type={isSignIn ? 'signIn' : 'signUp'}
      cornerRadius={15}
      style={STYLE.appleButton}
      onPress={onPress}
    />
  )
}
