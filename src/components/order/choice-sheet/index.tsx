import {View} from 'react-native'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Radio} from '@/kit/radio'
import {createStyle} from '@/utils/style'

interface Props {
  title: string
  choices: {text: string; onPress: () => void}[]
  visible: boolean
  onClose: () => void
}

const styles = createStyle({low: {height: 'auto', minHeight: 196}})

/** Asks which way to go on. A press closes it and leads there. */
export const ChoiceSheet = ({title, choices, ...frame}: Props) => (
  <BottomSheet {...frame} title={title} style={styles.low}>
    <View role="radiogroup" aria-label={title}>
      {choices.map(({text, onPress}) => (
        <Radio.RadioItem
          key={text}
          onChange={() => {
            frame.onClose()
            onPress()
          }}
        >
          {text}
        </Radio.RadioItem>
      ))}
    </View>
  </BottomSheet>
)
