/*
 * Asks a question in a sheet that slides over the page and gives the answer as a promise.
 * `chooseAction` opens a layer that draws `Sheet`, and each press in it ends in `answer`, which
 * closes the layer and resolves the promise with the key of the action. Cancelling or closing the
 * popup resolves with null.
 */
import {use} from 'react'
import {Pressable, View} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {Modal} from '@/kit/modal'
import {openLayer} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {styles} from './style'

/**
 * The keys of `actions` are the possible answers and the values are the texts on the rows. Rows
 * follow the order of the keys, but JavaScript puts integer-like keys first.
 */
interface Question<Action extends string> {
  title?: string
  actions: Record<Action, string>
  cancel: string
}

/** Returns null if the person chooses none of the actions. */
export const chooseAction = <Action extends string>(question: Question<Action>) =>
  new Promise<Action | null>((resolve) => {
    // `close` gets its value only when `openLayer` returns, so an answer during that call would
    // throw.
    const answer = (action: string | null) => {
      close()
      resolve(action as Action | null)
    }
    const draw = (visible: boolean) => <Sheet {...question} visible={visible} onAnswer={answer} />
    // A layer that is lost still settles the promise, so the caller doesn't wait forever.
    const close = openLayer(draw, 500, {onLost: () => resolve(null)})
  })

interface SheetProps extends Question<string> {
  visible: boolean
  onAnswer: (action: string | null) => void
}

function Sheet({title, actions, cancel, visible, onAnswer}: SheetProps) {
  const insets = use(SafeAreaInsetsContext)
  // The popup's own title is only for screen readers.
  const name = title || Object.values(actions).join(', ')
  return (
    <Modal popup visible={visible} title={name} onClose={() => onAnswer(null)} style={styles.sheet}>
      {!!title && (
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
      )}
      {Object.entries(actions).map(([action, text], index) => (
        <Row key={action} text={text} isFirst={!title && index === 0} onPress={() => onAnswer(action)} />
      ))}
      <View style={styles.gap} />
      <Row isFirst text={cancel} onPress={() => onAnswer(null)} />
      <View style={{height: insets?.bottom}} />
    </Modal>
  )
}

const Row = ({text, isFirst, onPress}: {text: string; isFirst: boolean; onPress: () => void}) => (
  <Pressable
    role="button"
    style={({pressed}) => [styles.action, isFirst && styles.first, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text numberOfLines={2} style={styles.text}>
      {text}
    </Text>
  </Pressable>
)
