import {useEffect} from 'react'
import {View} from 'react-native'
import {useIsSlow} from '@/hooks/use-is-slow'
import {hideSplash} from '@/platform/splash'
import {SplashPicture} from './splash-picture'
import {styles} from './style'

const PATIENCE_MS = 1000

/**
 * Until it is known what comes first. Most starts are over before the picture would show: it would only make them slower.
 * `hasPicture` shows it at once, where it stood before.
 */
export function Splash({hasPicture = false}) {
  const isWaiting = useIsSlow(true, PATIENCE_MS)
  // The phone's own splash screen covers this one, until the first screen is there or the wait has become long.
  useEffect(() => () => void hideSplash(), [isWaiting])
  return <View style={styles.splash}>{(hasPicture || isWaiting) && <SplashPicture isWaiting={isWaiting} />}</View>
}
