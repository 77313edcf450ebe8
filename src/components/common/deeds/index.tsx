import {View} from 'react-native'
import {partition} from 'es-toolkit/array/partition'
import {Button} from '@/kit/button'
import {styles} from './style'

export interface Deed {
  text: string
  /** "main": what most people want next. "undo": what cancels, refuses or deletes. */
  kind?: 'main' | 'undo' | undefined
  onPress: () => unknown
}

interface Props {
  /** Those that matter most come first. */
  deeds: Deed[]
  isBusy?: boolean
}

/**
 * What can be done with the thing that a card or a page is about. The first main deed has the one filled button, at the right
 * end. What undoes something stands at the left end, out of the way.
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
