import {View} from 'react-native'
import {Radio} from '@/kit/radio'

interface Props<Value> {
  question: string
  choices: readonly {value: Value; label: string}[]
  chosen?: Value | undefined
  onChoose: (value: Value) => void
  position?: 'left' | 'right'
}

/** A list of radio buttons, one in each row. The rows are as wide as their sheet or card. */
export const Choices = <Value extends string | number | boolean>({
  question,
  choices,
  chosen,
  onChoose,
  position,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={question}>
    {choices.map(({value, label}) => (
      <Radio.RadioItem
        key={String(value)}
        position={position}
        checked={value === chosen}
        onChange={() => onChoose(value)}
      >
        {label}
      </Radio.RadioItem>
    ))}
  </View>
)
