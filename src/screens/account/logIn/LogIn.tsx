/*
 * Draws one form for signing in and signing up, with the providers at the top and the email below.
 * useLogIn holds the state and the actions; the code here turns isSignIn into wording and decides
 * where the single error text appears. The email and the terms both report through that one text,
 * so its place depends on the mode and on whether the terms are accepted.
 */
import { View } from 'react-native'
import { isAndroid } from '@/platform/build'
import { TERMS_SCREEN } from '@/rules'
import { FormView, Icon, TextInputMessage } from '@/ui/components'
import { Touchable } from '@/ui/controls/Touchable'
import { ACCEPT_RADIO_BUTTON, ACCESS, BUTTON, concatIds, EMAIL_TEXT_BOX, TERMS_ACCESS } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { AccountButton } from '../AccountButton'
import { formStyles } from '../formStyles'
import { FormTitle } from '../FormTitle'
import { signInConnect } from '../signInConnect'
import { STYLE, toInputStyle, toSelectedCheckIcon } from './logInStyles'
import { AppleBox, FacebookBox, GoogleBox } from './providerButtons'
import { useLogIn, type LogInProps } from './useLogIn'

/**
 * Given to FormView as a component, not as an element. Declared outside LogInScreen, it stays the
 * same component through every render of the form.
 */
function MakeYourNextBet() {
  return (
    <View>
      <FormTitle>Make</FormTitle>
      <FormTitle accent>your next bet</FormTitle>
      <FormTitle>a winner</FormTitle>
    </View>
  )
}

/**
 * With onlySignIn the row that switches modes is left out. As useLogIn then also starts in sign-in
 * mode, a caller such as the delete screen can't end up with a new account made through this form.
 */
function LogInScreen(props: LogInProps) {
  const { navigation } = props
  const form = useLogIn(props)
  const { email, error, isSignIn, termsAccepted, setError, setEmail } = form
  // undefined alone means that there is no error; an empty string would count as one.
  const hasError = error !== undefined
  // This label and otherWay are also built into test IDs, so a new wording changes the IDs along
  // with the text.
  const label = isSignIn ? 'Sign In' : 'Sign Up'
  // The link names the mode that isn't showing: while signing in it offers 'Sign Up'.
  const [question, otherWay] = isSignIn ? ['Do you need an account?', 'Sign Up'] : ['Already have an account?', 'Login']

  // When signing up with the terms not accepted, an error stands under the terms; once they are
  // accepted, or when signing in, it stands under the email. Both conditions have to change
  // together, or a message shows twice or not at all. The submit margin is for signing in alone:
  // otherwise the line for the terms error keeps its height and margins above the button, even
  // while it is empty.
  return (
    <FormView goBack withTourCanceller showSkip={form.showSkip} Title={MakeYourNextBet} navigation={navigation}>
      <View style={formStyles.form}>
        <View style={STYLE.providers}>
          <FacebookBox isSignIn={isSignIn} onPress={form.onFacebookSignIn} />
          <GoogleBox isSignIn={isSignIn} onPress={form.onGoogleSignIn} />
          {/* The provider has no sign-in for the other phones. */}
          {!isAndroid && <AppleBox isSignIn={isSignIn} onPress={form.onAppleSignIn} />}
        </View>

        <View style={STYLE.separator}>
          <View style={STYLE.line} />
          <Text size={14} color="doveGray">
            or
          </Text>
          <View style={STYLE.line} />
        </View>

        <TextInputMessage
          testID={EMAIL_TEXT_BOX}
          placeholder="Email"
          keyboardType="email-address"
          autoCorrect={false}
          autoCapitalize="none"
          autoComplete="email"
          value={email}
          onChangeText={(text) => {
            // A change of the text clears whatever error is showing, the one about the terms
            // included.
            setEmail(text)
            setError(undefined)
          }}
          onSubmitEditing={form.onEmailSignIn}
          style={toInputStyle(!hasError || !termsAccepted)}
          showError={hasError && (termsAccepted || isSignIn)}
          errorMessage={error}
        />

        {!isSignIn && (
          <>
            <View style={STYLE.terms}>
              <Touchable
                testID={ACCEPT_RADIO_BUTTON}
                role="checkbox"
                aria-checked={termsAccepted}
                hitSlop={10}
                style={toSelectedCheckIcon(termsAccepted, hasError)}
                onPress={form.switchTerms}
              >
                <Icon name="icon-check" size={12} color="white" />
              </Touchable>
              <Text size={13} color="tundora" style={STYLE.termsText}>
                I&apos;m over the age of 21 and accept the{' '}
                <Text
                  bold
                  size={13}
                  color="azureRadiance"
                  testID={TERMS_ACCESS}
                  onPress={() => navigation.navigate(TERMS_SCREEN)}
                >
                  Terms of Service Agreement.
                </Text>
              </Text>
            </View>
            <Text align="center" color="vermilion" style={STYLE.termsError}>
              {hasError && !termsAccepted && error}
            </Text>
          </>
        )}

        <View style={isSignIn && formStyles.submit}>
          <AccountButton testID={concatIds(BUTTON, label)} label={label.toUpperCase()} onPress={form.onEmailSignIn} />
        </View>

        {!form.onlySignIn && (
          <View style={STYLE.switchRow}>
            <Text size={14}>{question}</Text>
            <Touchable testID={concatIds(ACCESS, otherWay)} style={STYLE.switchLink} onPress={form.switchType}>
              <Text bold size={14} color="azureRadiance">
                {otherWay}
              </Text>
            </Touchable>
          </View>
        )}
      </View>
    </FormView>
  )
}

/**
 * signInConnect adds the store's part of the props; navigation and route come from the navigator.
 */
export const LogIn = signInConnect(LogInScreen)
