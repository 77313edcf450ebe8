import {BottomSheet} from '@/components/common/bottom-sheet'
import {Choices} from '@/components/common/choices'
import {createStyle} from '@/utils/style'

interface Props {
  title: string
  /** Names the record that the choice is for. */
  about: string
  choices: {text: string; onPress: () => void}[]
  visible: boolean
  onClose: () => void
}

const styles = createStyle({low: {height: 'auto', minHeight: 196}})

/** A sheet with several ways to go on. A press closes the sheet and runs the choice. */
export const ChoiceSheet = ({title, choices, ...frame}: Props) => (
  <BottomSheet {...frame} title={title} style={styles.low}>
    <Choices
      question={title}
      choices={choices.map(({text}, value) => ({value, label: text}))}
      onChoose={(index) => {
        frame.onClose()
        choices[index]!.onPress()
      }}
    />
  </BottomSheet>
)
