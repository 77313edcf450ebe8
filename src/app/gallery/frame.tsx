import {useWindowDimensions, View} from 'react-native'
import {Text} from '@/kit/text'
import {addressOf} from './place'
import type {Place} from './place'
import {styles} from './style'

interface Props extends Required<Place> {
  width: number
  showsWidth: boolean
}

/** The frame is a page of its own, so that dialogs and sheets measure the right window. */
export function Frame({component, language, width, showsWidth}: Props) {
  const scale = Math.min(1, useWindowDimensions().width / width)
  const size = {width, height: `${100 / scale}%`, transform: `scale(${scale})`, transformOrigin: '0 0'}
  return (
    <View style={{width: width * scale}}>
      {showsWidth && <Text style={styles.frameWidth}>{width}</Text>}
      <View style={styles.frame}>
        <iframe
          // If the frame kept its element, a new address in it would add a step to the browser's history.
          key={language}
          title={`${component}, ${width}`}
          src={addressOf({component, language})}
          style={{border: 0, ...size}}
        />
      </View>
    </View>
  )
}
