/*
 * A chip that switches a filter on or off. It holds no state: `isOn` decides how it looks, and
 * `onChange` receives the wanted state.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {Chips} from '@/kit/chips'
import {styles} from './style'

interface Props {
  isOn: boolean
  onChange: (isOn: boolean) => void
  style?: StyleProp<ViewStyle>
  children: string
}

export const FilterChip = ({isOn, onChange, style, children}: Props) => (
  <Chips
    size="medium"
    selected={isOn}
    style={[!isOn && styles.offered, style]}
    textStyle={isOn && styles.chosenText}
    onChange={onChange}
  >
    {children}
  </Chips>
)
