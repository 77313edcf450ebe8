import {View} from 'react-native'
import {Radio} from '@/kit/radio'
import {styles} from './style'

interface Props<Value> {
  options: readonly {value: Value; label: string}[]
  value?: Value | null
  onChange?: (value: Value) => void
  'aria-label'?: string
}

/** A form's control for a few choices side by side. The kit's group of radios wouldn't follow the form's value. */
export const OneOf = <Value extends string | number>({options, value, onChange, ...names}: Props<Value>) => (
  <View role="radiogroup" aria-label={names['aria-label']} style={styles.answers}>
    {options.map((option) => (
      <Radio
        key={option.value}
        position="left"
        value={option.value}
        checked={value === option.value}
        onChange={onChange}
      >
        {option.label}
      </Radio>
    ))}
  </View>
)
