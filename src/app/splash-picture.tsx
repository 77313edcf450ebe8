/*
 * Draws the start picture, with a loading sign after it while `isWaiting` holds.
 */
import {Image} from 'react-native'
import {Loading} from '@/kit/loading'
import {styles} from './style'

export const SplashPicture = ({isWaiting}: {isWaiting: boolean}) => (
  <>
    <Image source={require('@/images/start-picture.webp')} resizeMode="cover" style={styles.splashPicture} />
    {isWaiting && <Loading />}
  </>
)
