import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Clock} from './clock'
import type {ClockProps} from './clock'
import {CodeButton} from './code-button'
import type {CodeButtonProps} from './code-button'

type CountdownProps = {style?: StyleProp<ViewStyle>} & (
  | ({isVerify?: false} & ClockProps)
  /** A button that sends a code, then counts down until the person may send the next one. */
  | ({isVerify: true} & CodeButtonProps)
)

export function Countdown({style, ...props}: CountdownProps) {
  return (
    <View testID="countdown-wrapper" style={style}>
      {props.isVerify ? <CodeButton {...props} /> : <Clock {...props} />}
    </View>
  )
}
