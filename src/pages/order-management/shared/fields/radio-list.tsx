import {View} from 'react-native'
import {Radio} from '@/kit/radio'
import {createStyle} from '@/utils/style'

interface Props<Value> {
  options: readonly {label: string; value: Value}[]
  value?: Value | null | undefined
  onChange?: (value: Value) => void
  /** What is asked, for screen readers. */
  'aria-label'?: string | undefined
}

/** One answer of a few, below each other: by itself, or in a form, whose value it follows. */
export const RadioList = <Value extends string | number | boolean>({
  options,
  value: chosen,
  onChange,
  'aria-label': label,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={label} style={styles.list}>
    {options.map((option) => (
      <Radio<Value>
        key={String(option.value)}
        position="left"
        value={option.value}
        checked={option.value === chosen}
        onChange={onChange}
      >
        {option.label}
      </Radio>
    ))}
  </View>
)

// The kit keeps 5 free beside each radio.
const styles = createStyle({list: {alignSelf: 'stretch', gap: 24, marginHorizontal: -5, paddingVertical: 4}})
