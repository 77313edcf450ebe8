import {View} from 'react-native'
import {Radio} from '@/kit/radio'
import {styles} from './style'

interface Props<Value> {
  options: readonly {value: Value; label: string}[]
  value?: Value | null | undefined
  onChange?: (value: Value) => void
  isList?: boolean
  'aria-label'?: string | undefined
}

/** Radio buttons, in a form or on their own. The kit's `Radio.Group` wouldn't follow the form's value. */
export const OneOf = <Value extends string | number | boolean>({
  options,
  value,
  onChange,
  isList,
  ...names
}: Props<Value>) => (
  <View role="radiogroup" aria-label={names['aria-label']} style={isList ? styles.listed : styles.inRow}>
    {options.map((option) => (
      <Radio<Value>
        key={String(option.value)}
        position="left"
        value={option.value}
        checked={option.value === value}
        onChange={onChange}
      >
        {option.label}
      </Radio>
    ))}
  </View>
)
