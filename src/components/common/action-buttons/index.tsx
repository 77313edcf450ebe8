import {Animated} from 'react-native'
import {partition} from 'es-toolkit/array/partition'
import {Button} from '@/kit/button'
import {useFade} from '@/kit/use-fade'
import {styles} from './style'

export interface Action {
  text: string
  /** "main" is what most people want to do next. "undo" cancels, refuses or deletes something. */
  kind?: 'main' | 'undo' | undefined
  onPress: () => unknown
}

interface Props {
  /** The most important ones come first. */
  actions: Action[]
  isBusy?: boolean
  /** The main button is as high as that of other pages' bottom bars. */
  isHigh?: boolean
}

/**
 * Buttons for what can be done with an order or another record. The first main one is filled, and is at the right end.
 * Those that undo something are apart from the others, at the left end.
 */
export function ActionButtons({actions, isBusy, isHigh}: Props) {
  const main = actions.find(({kind}) => kind === 'main')
  const [undoing, others] = partition(
    actions.filter((action) => action !== main),
    ({kind}) => kind === 'undo',
  )
  const forward = main ? [main, ...others] : others
  return (
    <Animated.View style={[styles.row, isHigh && styles.highRow, {opacity: useFade(!!isBusy)}]}>
      {[...forward, ...undoing].map((action, index) => (
        <Button
          key={`${index} ${action.text}`}
          size="small"
          capsule
          type={action === main ? 'primary' : 'default'}
          textStyle={action === main ? [styles.main, isHigh && styles.highMain] : styles.plain}
          style={[
            styles.button,
            action === main && [styles.mainButton, isHigh && styles.highButton],
            index === forward.length && styles.apart,
          ]}
          onPress={() => void action.onPress()}
        >
          {action.text}
        </Button>
      ))}
    </Animated.View>
  )
}
