/*
 * Draws a radio as a list row that can be pressed over its whole width. `useChoice` gives the
 * checked state and the press handler, and a group steers the row through the `checked` and
 * `onChange` props it adds. The icon only shows the state.
 */
import {isValidElement} from 'react'
import {View} from 'react-native'
import {List} from '@/kit/list'
import type {ListItemProps} from '@/kit/list'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import {RadioIcon} from './radio'
import type {RadioProps} from './radio'
import {styles as sheet} from './style'
import {useChoice} from './use-choice'

type RadioItemProps<Value> = Omit<RadioProps<Value>, 'position' | 'testID'> & {
  /**
   * "none" leaves out the icon, but the row can still be chosen.
   */
  position?: keyof typeof places | 'none'
  listItemProps?: Omit<ListItemProps, 'onPress' | 'onClick'>
}

/**
 * The slot of the list item that takes the icon: "left" gives `thumb`, "right" gives `extra`.
 */
const places = {left: 'thumb', right: 'extra'} as const

export function RadioItem<Value = string>({position = 'right', disabled = false, ...props}: RadioItemProps<Value>) {
  const {children, textStyle, style, listItemProps} = props
  // `disabled` was taken out of `props` above, so it has to be passed on separately.
  const [isSelected, select] = useChoice({disabled, ...props})
  const styles = themed(sheet, props.styles)
  const icon = (
    <View
      style={[position === 'left' ? styles.rowIconBefore : styles.rowIconAfter, disabled && styles.disabledWrapper]}
    >
      <RadioIcon isSelected={isSelected} {...props} />
    </View>
  )
  // The order counts: `listItemProps` may replace the role and labels, but not the icon in its
  // slot or the press handler. An element as child is drawn as it is, while text gets the row's
  // style and at most three lines.
  return (
    <List.Item
      role="radio"
      aria-label={props['aria-label']}
      aria-checked={isSelected}
      aria-disabled={disabled}
      {...listItemProps}
      {...(position !== 'none' && {[places[position]]: icon})}
      style={[listItemProps?.style, style]}
      onPress={select}
    >
      {isValidElement(children) ? (
        children
      ) : (
        <Text
          numberOfLines={3}
          style={[styles.radioItemContent, styles.rowText, disabled && styles.disabledWrapper, textStyle]}
        >
          {children}
        </Text>
      )}
    </List.Item>
  )
}
