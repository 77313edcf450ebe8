import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {LayoutChangeEvent, TextProps} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props extends TextProps {
  numberOfLines: number
}

/** Even the narrowest line holds this many characters. */
const SHORT_LINE = 7

const heightOf = ({nativeEvent}: LayoutChangeEvent) => nativeEvent.layout.height

/** A long text that is folded to a few lines, with a button that shows the whole text and folds it again. */
export function ReadMoreText(props: Props) {
  const {numberOfLines, children} = props
  const isShort =
    typeof children === 'string' && children.length <= numberOfLines * SHORT_LINE && !/[\r\n]/.test(children)
  // Lists reuse their rows. With a key of its own, no text gets the height or the open state of another.
  return isShort ? <Text {...props} /> : <MeasuredText key={String(children)} {...props} />
}

function MeasuredText({numberOfLines, ...props}: Props) {
  const [isOpen, setOpen] = useState(false)
  const [foldedHeight, setFoldedHeight] = useState(0)
  const [fullHeight, setFullHeight] = useState(0)
  const isRight = StyleSheet.flatten(props.style)?.textAlign === 'right'
  return (
    <View>
      <View onLayout={(event) => !isOpen && setFoldedHeight(heightOf(event))}>
        <Text {...props} numberOfLines={isOpen ? undefined : numberOfLines} />
      </View>
      {!!foldedHeight && fullHeight > foldedHeight && (
        <Touchable style={[styles.action, isRight && styles.right]} onPress={() => setOpen(!isOpen)}>
          <Text style={styles.actionText}>{t(isOpen ? 'common.replyList.packUp' : 'common.replyList.expand')}</Text>
        </Touchable>
      )}
      {!fullHeight && (
        <View aria-hidden style={styles.behind}>
          <View onLayout={(event) => setFullHeight(heightOf(event))}>
            <Text {...props} />
          </View>
        </View>
      )}
    </View>
  )
}
