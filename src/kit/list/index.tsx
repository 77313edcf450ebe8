/*
 * Stacks a header, a body with the rows and a footer. The rows are drawn as they come: overrides
 * in `styles` reach the list's own parts, and each `Item` takes its own.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {Item} from './item'
import {styles as sheet} from './style'

export type {ListItemProps} from './item'

interface ListProps {
  children?: ReactNode
  renderHeader?: ReactNode | (() => ReactNode)
  renderFooter?: ReactNode | (() => ReactNode)
  style?: StyleProp<ViewStyle>
  listBodyStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

export function List({children, renderHeader, renderFooter, style, listBodyStyle, ...props}: ListProps) {
  const styles = themed(sheet, props.styles)
  return (
    <View style={style}>
      <Edge testID="header" content={renderHeader} style={styles.Header} />
      <View testID="list-view" style={[styles.Body, listBodyStyle]}>
        {children}
      </View>
      <Edge testID="footer" content={renderFooter} style={styles.Footer} />
    </View>
  )
}

interface EdgeProps {
  testID: string
  content: ListProps['renderHeader']
  style: TextStyle
}

/**
 * A function is called as part of this render, not mounted as a component, so hooks in it would
 * count as those of `Edge`. Only a string gets the style and the `testID`; an element is drawn as
 * it is.
 */
function Edge({testID, content, style}: EdgeProps) {
  const shown = typeof content === 'function' ? content() : content
  if (typeof shown !== 'string') return shown
  return (
    <Text testID={testID} style={style}>
      {shown}
    </Text>
  )
}

// Makes `List.Item` and `List.Item.Brief` available to whoever imports `List`.
List.Item = Item
