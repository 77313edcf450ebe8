import {View} from 'react-native'
import {Radio} from '@/kit/radio'

interface Props<Value> {
  /** What is asked, for screen readers. */
  question: string
  choices: readonly {value: Value; label: string}[]
  chosen: Value | undefined
  onChoose: (value: Value) => void
}

/** In a sheet: one of several, each in a row of its own. */
export const Choices = <Value extends string | number | boolean>({
  question,
  choices,
  chosen,
  onChoose,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={question}>
    {choices.map(({value, label}) => (
      <Radio.RadioItem key={String(value)} checked={value === chosen} onChange={() => onChoose(value)}>
        {label}
      </Radio.RadioItem>
    ))}
  </View>
)
