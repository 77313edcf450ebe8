/*
 * Draws one radio: an icon and a label in a row that can be pressed. `useChoice` keeps whether it
 * is selected, and its `select` handles the press; the state then goes to the icon and to
 * `aria-checked`. `RadioIcon` and `Label` each get the caller's `styles` and call `themed` for
 * themselves.
 */
import {Pressable, View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'
import {useChoice} from './use-choice'
import type {ChoiceProps} from './use-choice'

export interface RadioProps<Value> extends ChoiceProps<Value> {
  /** The side of the label on which the icon stands. */
  position?: 'right' | 'left'
  iconSize?: number
  checkedIconColor?: string
  unCheckIconColor?: string
  textStyle?: StyleProp<TextStyle>
  /**
   * Goes on the pressable row. The row's direction and the opacity of a disabled radio come after
   * it, so it can't change those.
   */
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  'aria-label'?: string
  testID?: string
}

export function SingleRadio<Value = string>({position = 'right', disabled = false, ...props}: RadioProps<Value>) {
  // `disabled` was taken out of `props` for its default, so it is handed over by itself. `props`
  // still holds `children`, which `select` reports if there is no value.
  const [isSelected, select] = useChoice({disabled, ...props})
  const styles = themed(sheet, props.styles)
  return (
    <View testID={props.testID} style={styles.container}>
      <Pressable
        testID="radio-touchable"
        role="radio"
        aria-label={props['aria-label']}
        aria-checked={isSelected}
        disabled={disabled}
        onPress={select}
        style={[
          styles.wrapper,
          props.style,
          position === 'right' ? styles.iconAfter : styles.iconBefore,
          disabled && styles.disabledWrapper,
        ]}
      >
        <View style={styles.reach} collapsable={false} />
        <RadioIcon isSelected={isSelected} {...props} />
        <Label {...props} />
      </Pressable>
    </View>
  )
}

function Label({children, textStyle, styles}: Pick<RadioProps<unknown>, 'children' | 'textStyle' | 'styles'>) {
  // Only a text or a number is wrapped in `Text`. Other content is returned as it is, so
  // `textStyle` has no effect on it.
  if (typeof children !== 'string' && typeof children !== 'number') return children
  return <Text style={[themed(sheet, styles).radioItemContent, textStyle]}>{children}</Text>
}

type IconProps = Pick<RadioProps<unknown>, 'iconSize' | 'checkedIconColor' | 'unCheckIconColor' | 'styles'>

export function RadioIcon({isSelected, iconSize = 20, styles, ...colors}: IconProps & {isSelected: boolean}) {
  const {checkedColor, unCheckedColor} = themed(sheet, styles)
  return isSelected ? (
    <KitIcon name="single-choice" size={iconSize} color={colors.checkedIconColor ?? (checkedColor.color as string)} />
  ) : (
    <KitIcon name="not-selected" size={iconSize} color={colors.unCheckIconColor ?? (unCheckedColor.color as string)} />
  )
}
