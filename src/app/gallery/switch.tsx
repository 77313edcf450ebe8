/*
 * Draws a row of options as a radio group. It keeps no state: a press passes the option to
 * onChange, and the mark moves once the owner hands back the new value.
 */
import {Pressable, View} from 'react-native'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props<Value> {
  label: string
  options: readonly (readonly [Value, string])[]
  value: Value
  onChange: (value: Value) => void
}

/**
 * The value is also the React key, so it must be a string or number and unique among the options.
 */
export function Switch<Value extends string | number>({label, options, value, onChange}: Props<Value>) {
  return (
    <View style={styles.switch} role="radiogroup" aria-label={label}>
      {options.map(([option, text]) => (
        <Pressable
          key={option}
          role="radio"
          aria-checked={option === value}
          style={[styles.option, option === value && styles.chosen]}
          onPress={() => onChange(option)}
        >
          <Text style={[styles.optionText, option === value && styles.chosenText]}>{text}</Text>
        </Pressable>
      ))}
    </View>
  )
}
