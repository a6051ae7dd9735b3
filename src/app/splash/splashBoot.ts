import type { NavigationProp } from '@react-navigation/native'
import { getCurrentUser, onAuthStateChanged } from '@/platform/auth'
import { isIOS } from '@/platform/build'
import { appConfig } from '@/platform/config'
import { googleSignIn } from '@/platform/googleSignIn'
import { requestTrackingPermission } from '@/platform/tracking'
import { HOME_SCREEN, LOGIN_SCREEN } from '@/rules'
import { Analytics } from '@/services/analytics'
import { newAppVersion } from '@/services/appAlerts'
import { loaderPipeline, mapClosures, type Step } from '@/services/loaderPipeline'
import { tryCatch } from '@/services/promises'
import { loadByKey, saveByKey } from '@/services/storage'
import { shouldUpdateVersion } from '@/services/storeVersionCheck'
import { getTodayCMS, getTypes } from '@/state/actions/typesActions'
import { getCategories } from '@/state/account/regions'
import { changeUser } from '@/state/account/changeUser'
import { readUserSettings } from '@/state/account/userSettings'
import type { RouteParams } from '@/state/routes'
import type { AppDispatch, AppThunk } from '@/state/store'

type SplashNavigation = Pick<NavigationProp<RouteParams>, 'reset'>

interface StartUp {
  navigation: SplashNavigation
  setProgress: (percentage: number) => void
  dispatch: AppDispatch
}

const FIRST_LAUNCH_KEY = 'hasAlreadyLaunched'

/**
 * Milliseconds that a stage waits for the services: longer than the requests that have a built-in answer. What comes
 * later still reaches the store.
 */
const STAGE_PATIENCE = 3000

/** A step whose failure, or lateness, leaves only its flags. */
const guarded = (step: () => unknown, flags: Record<string, boolean>): Step =>
  tryCatch(() => {
    let timer: ReturnType<typeof setTimeout>
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error(`Late: ${Object.keys(flags)}`)), STAGE_PATIENCE)
    })
    return Promise.race([Promise.resolve(step()), late]).finally(() => clearTimeout(timer))
  }, flags)

/** Not guarded by time: the user may think over the answer. */
const loadAppVersionCheck = () =>
  tryCatch(
    async () => {
      if (await shouldUpdateVersion()) await new Promise<void>((resolve) => newAppVersion(resolve))
      return {}
    },
    { noAppVersionCheck: true },
  )

const updateProgress =
  (percentage: number) =>
  ({ setProgress }: StartUp): Step =>
  () => {
    setProgress(percentage)
    return {}
  }

const loadTypes = ({ dispatch }: StartUp) =>
  guarded(async () => ({ types: await dispatch(getTypes()) }), { noTypes: true })

const loadGoogle = () =>
  guarded(
    async () => {
      const { iosWebClientID, androidWebClientID } = appConfig
      return {
        googleSignIn: await googleSignIn.configure({ webClientId: isIOS ? iosWebClientID : androidWebClientID }),
      }
    },
    { noGoogle: true },
  )

/** Not guarded by time either: the platform asks the user. */
const loadTracking = () =>
  tryCatch(
    async () => {
      const trackingEnabled = (await requestTrackingPermission()) !== 'denied'
      Analytics.init(trackingEnabled)
      return { trackingEnabled }
    },
    { noTracking: false },
  )

const loadCategories = ({ dispatch }: StartUp) =>
  guarded(async () => ({ categories: await dispatch(getCategories()) }), { noCategories: true })

const loadUser = ({ dispatch }: StartUp) =>
  guarded(
    async () => {
      await dispatch(changeUser(undefined, true))
      // For the rest of the process.
      onAuthStateChanged((user) => void dispatch(changeUser(user, false)))
      return {}
    },
    { noUser: true },
  )

const loadToday = ({ dispatch }: StartUp) =>
  guarded(async () => ({ leaguesCMS: await dispatch(getTodayCMS()) }), { noHeader: true })

async function hasLaunchedBefore(): Promise<boolean> {
  try {
    const record = (await loadByKey(FIRST_LAUNCH_KEY)) as { value?: boolean } | false
    return record && record.value === true
  } catch {
    // A phone whose memory can't be read would otherwise ask for a sign-in at every start.
    return true
  }
}

const onFinished =
  ({ navigation }: StartUp): Step =>
  async () => {
    const home = { name: HOME_SCREEN, params: { lastReset: Date.now() } } as const
    if (await hasLaunchedBefore()) {
      navigation.reset({ index: 0, routes: [home] })
      return {}
    }
    navigation.reset({ index: 1, routes: [home, { name: LOGIN_SCREEN, params: { showSkip: true } }] })
    // Unwritten, the next start counts as the first again.
    await saveByKey(FIRST_LAUNCH_KEY, { value: true }).catch(() => {})
    return {}
  }

/** Loads what the home screen needs and leads there, whatever the services do. */
export const loadSplash =
  ({ navigation, setProgress }: Omit<StartUp, 'dispatch'>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The account, the cloud store's connection and its first read take a trip through the network each. Made behind the
    // other stages, they leave `loadUser` a single one. What fails here fails again there.
    getCurrentUser()
      .then((user) => readUserSettings(user?.uid))
      .catch(() => {})
    const toStage = mapClosures<[StartUp]>({ navigation, setProgress, dispatch })
    await loaderPipeline([
      toStage(loadAppVersionCheck),
      toStage(updateProgress(33)),
      toStage(loadTypes, loadGoogle, loadTracking, loadCategories),
      toStage(updateProgress(66)),
      toStage(loadUser, loadToday),
      toStage(updateProgress(100)),
      toStage(onFinished),
    ])
  }
