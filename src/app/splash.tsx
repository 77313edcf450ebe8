import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {SplashPicture} from './splash-picture'
import {styles} from './style'

const PATIENCE_MS = 1000

/**
 * Until it is known what comes first. Most starts are over before the picture would show: it would only make them slower.
 * `hasPicture` shows it at once, where it stood before.
 */
export function Splash({hasPicture = false}) {
  const [isWaiting, setWaiting] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.splash}>{(hasPicture || isWaiting) && <SplashPicture isWaiting={isWaiting} />}</View>
}
