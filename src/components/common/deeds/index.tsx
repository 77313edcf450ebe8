import {View} from 'react-native'
import {partition} from 'es-toolkit/array/partition'
import {Button} from '@/kit/button'
import {styles} from './style'

export interface Deed {
  text: string
  /** "main" is what most people want to do next. "undo" cancels, refuses or deletes something. */
  kind?: 'main' | 'undo' | undefined
  onPress: () => unknown
}

interface Props {
  /** The most important ones come first. */
  deeds: Deed[]
  isBusy?: boolean
}

/**
 * Buttons for what can be done with an order, or whatever else a card or page is about. The first main deed has the
 * only filled button, at the right end. Those that undo something stand apart at the left end.
 */
export function Deeds({deeds, isBusy}: Props) {
  const main = deeds.find(({kind}) => kind === 'main')
  const [undoing, others] = partition(
    deeds.filter((deed) => deed !== main),
    ({kind}) => kind === 'undo',
  )
  const forward = main ? [main, ...others] : others
  return (
    <View style={[styles.row, isBusy && styles.busy]}>
      {[...forward, ...undoing].map((deed, index) => (
        <Button
          key={`${index} ${deed.text}`}
          size="small"
          capsule
          type={deed === main ? 'primary' : 'default'}
          textStyle={deed === main ? styles.main : styles.plain}
          style={[styles.button, deed === main && styles.mainButton, index === forward.length && styles.apart]}
          onPress={() => void deed.onPress()}
        >
          {deed.text}
        </Button>
      ))}
    </View>
  )
}
