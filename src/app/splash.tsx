import {useEffect} from 'react'
import {View} from 'react-native'
import {useIsSlow} from '@/kit/use-is-slow'
import {hideSplash} from '@/platform/splash'
import {SplashPicture} from './splash-picture'
import {styles} from './style'

const PATIENCE_MS = 1000

/**
 * The picture appears only after a second: most starts are over before, and drawing it would slow them down.
 * `hasPicture` shows it at once, for when the consent screen has just shown the same picture.
 */
export function Splash({hasPicture = false}) {
  const isWaiting = useIsSlow(true, PATIENCE_MS)
  // The phone's own splash screen lies above this one. It goes when the first screen is there, or when the picture
  // appears.
  useEffect(() => () => void hideSplash(), [isWaiting])
  return <View style={styles.splash}>{(hasPicture || isWaiting) && <SplashPicture isWaiting={isWaiting} />}</View>
}
