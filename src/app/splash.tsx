import {useEffect, useState} from 'react'
import {Image, View} from 'react-native'
import {Loading} from '@/kit/loading'
import {styles} from './style'

const PATIENCE_MS = 800

/** Until it is known what comes first. A sign of waiting shows only to those who have to. */
export function Splash() {
  const [isWaiting, setWaiting] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={styles.splash}>
      <Image source={require('@/images/start-picture.webp')} resizeMode="cover" style={styles.splashPicture} />
      {isWaiting && <Loading />}
    </View>
  )
}
