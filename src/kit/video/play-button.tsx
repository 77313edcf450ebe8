import {Pressable, View} from 'react-native'
import {Vector} from '@/platform/vector'
import {styles} from './style'

const TRIANGLE = [
  {d: 'M8 4.6a1.5 1.5 0 0 1 2.3-1.3l11.6 7.4a1.5 1.5 0 0 1 0 2.6l-11.6 7.4A1.5 1.5 0 0 1 8 19.4Z', fill: '#fff'},
]

/** The sign without a button, for an element that starts a video wherever it is pressed. */
export const PlaySign = () => (
  <View style={styles.disc}>
    <Vector viewBox="0 0 26 24" paths={TRIANGLE} style={{width: 26, height: 24}} />
  </View>
)

export const PlayButton = ({label, onPress}: {label: string; onPress: () => void}) => (
  <Pressable
    role="button"
    aria-label={label}
    style={({pressed}) => [styles.play, pressed && styles.pressed]}
    onPress={onPress}
  >
    <PlaySign />
  </Pressable>
)
