import type { NavigationProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Image, View } from 'react-native'
import { connect } from 'react-redux'
import { hideSplashScreen } from '@/platform/splashScreen'
import type { RouteParams } from '@/state/routes'
import { ProgressBar } from '@/ui/controls/ProgressBar'
import { PictureBox } from '@/ui/kit/PictureBox'
import { MiniLogo, Splash as SplashPicture, Winner } from '@/ui/theme'
import { loadSplash } from './splashBoot'
import { LOGO_SIZE, styles } from './splashStyles'
import { isSettled, STATUS_LABELS } from './statusLabels'
import { withCodePush, type UpdateProps } from './withCodePush'

type SplashProps = UpdateProps & {
  navigation: NavigationProp<RouteParams>
  loadSplash: (start: Parameters<typeof loadSplash>[0]) => Promise<void>
}

/** Shown while the app looks for a newer script of itself and loads what the home screen needs. */
function SplashScreen({ navigation, loadSplash: load, codePushStatus, codePushProgress = 0 }: SplashProps) {
  const [startedWith, setStartedWith] = useState(isSettled(codePushStatus) ? codePushStatus : undefined)
  const [progress, setProgress] = useState(0)
  // What the update service tells after the start no longer counts.
  if (!startedWith && isSettled(codePushStatus)) setStartedWith(codePushStatus)

  const start = useEffectEvent(() => void load({ navigation, setProgress }))
  const isStarted = startedWith !== undefined
  useEffect(() => {
    if (isStarted) start()
  }, [isStarted])

  const status = startedWith ?? codePushStatus
  const percentage = isStarted ? progress : codePushProgress
  return (
    <View style={styles.screen}>
      <PictureBox source={SplashPicture} resizeMode="cover" style={styles.background} onLoadEnd={hideSplashScreen}>
        <View style={styles.pictures}>
          <Image source={Winner} resizeMode="contain" style={styles.winner} />
          <MiniLogo size={LOGO_SIZE} style={styles.logo} />
        </View>
        <ProgressBar
          showLabel
          label={status ? STATUS_LABELS[status] : ''}
          percentage={percentage}
          showPercentage={percentage > 0}
          style={styles.progress}
        />
      </PictureBox>
    </View>
  )
}

export const Splash = withCodePush(connect(null, { loadSplash })(SplashScreen))
