import {View} from 'react-native'
import {Radio} from '@/kit/radio'

interface Props<Value> {
  /** What is asked, for screen readers. */
  question: string
  choices: readonly {value: Value; label: string}[]
  chosen?: Value | undefined
  onChoose: (value: Value) => void
  /** The side on which the marks stand. */
  position?: 'left' | 'right'
}

/** One of several, each in a row as wide as the sheet or the card in which they stand. */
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
