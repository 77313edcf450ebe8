import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {LayoutChangeEvent, TextProps} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props extends TextProps {
  /** While it is folded. */
  numberOfLines: number
}

/** Characters that fit into a line, however narrow it is. */
const SHORT_LINE = 7

const heightOf = ({nativeEvent}: LayoutChangeEvent) => nativeEvent.layout.height

/** A text that is folded to some lines. If that hides anything, a word below it unfolds it and folds it again. */
export function ReadMoreText(props: Props) {
  const {numberOfLines, children} = props
  const isShort =
    typeof children === 'string' && children.length <= numberOfLines * SHORT_LINE && !/[\r\n]/.test(children)
  // Lists use their rows again: nothing unfolded or measured may stay for another text.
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
