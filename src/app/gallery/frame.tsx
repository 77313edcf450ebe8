import {useWindowDimensions, View} from 'react-native'
import {Text} from '@/kit/text'
import {addressOf} from './place'
import type {Place} from './place'
import {styles} from './style'

interface Props extends Required<Place> {
  width: number
  /** Beside others. */
  isNamed: boolean
}

/** The component on a screen of this width. It is a page of its own, so that layers measure the right window. */
export function Frame({component, language, width, isNamed}: Props) {
  const scale = Math.min(1, useWindowDimensions().width / width)
  const size = {width, height: `${100 / scale}%`, transform: `scale(${scale})`, transformOrigin: '0 0'}
  return (
    <View style={{width: width * scale}}>
      {isNamed && <Text style={styles.frameWidth}>{width}</Text>}
      <View style={styles.frame}>
        <iframe
          key={language} // a new address in the same frame would be a step for the back button
          title={`${component}, ${width}`}
          src={addressOf({component, language})}
          style={{border: 0, ...size}}
        />
      </View>
    </View>
  )
}
