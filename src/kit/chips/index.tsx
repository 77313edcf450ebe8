/*
 * Draws a chip that can be switched on and off like a checkbox. A press changes its own state and
 * reports the new value, and a changed `selected` prop overrides that state. Size and state each
 * pick their styles by name from the sheet, so the style names there must keep their pattern.
 */
import {useState} from 'react'
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {ImageStyle, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import type {IconName} from '@/kit/icon'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

interface ChipsProps {
  children?: ReactNode
  size?: 'large' | 'medium' | 'small'
  icon?: IconName | ImageProps['source']
  /** A press also changes the chip without the caller's help. A new value from the caller wins. */
  selected?: boolean
  disabled?: boolean
  onChange?: (selected: boolean) => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  iconStyle?: StyleProp<ViewStyle & ImageStyle>
  testID?: string
  styles?: StyleOverrides<typeof sheet>
}

export function Chips({size = 'small', selected = false, disabled = false, onChange, ...props}: ChipsProps) {
  const [isSelected, setSelected] = useState(selected)
  // The last `selected` seen. Comparing the prop with this, and not with `isSelected`, lets a
  // press stand: with the prop still false, a pressed chip stays on until the prop itself changes.
  const [given, setGiven] = useState(selected)
  if (selected !== given) {
    setGiven(selected)
    setSelected(selected)
  }
  const styles = themed(sheet, props.styles)
  // `disabled` hides the selection in the styles, while `aria-checked` still tells it.
  const state = disabled ? 'disabled' : isSelected ? 'active' : 'normal'
  return (
    <Pressable
      testID={props.testID}
      role="checkbox"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={() => {
        setSelected(!isSelected)
        onChange?.(!isSelected)
      }}
      style={({pressed}) => [
        styles.defaultStyle,
        styles[`${size}SizeWrap`],
        styles[`${state}Wrap`],
        props.style,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.reach} collapsable={false} />
      <ChipIcon icon={props.icon} style={[styles.iconView, props.iconStyle]} />
      <Text
        testID="chips-text"
        numberOfLines={1}
        style={[styles.text, styles[`${size}SizeText`], styles[`${state}Text`], props.textStyle]}
      >
        {props.children}
      </Text>
    </Pressable>
  )
}

function ChipIcon({icon, style}: {icon: ChipsProps['icon']; style: ChipsProps['iconStyle']}) {
  if (!icon) return null
  // A string is taken as the name of an icon, so a picture by address must come as an object with
  // a `uri`.
  if (typeof icon === 'string') return <KitIcon testID="chips-icon" name={icon} size={16} style={style} />
  return <Image testID="chips-icon" source={icon} style={style} />
}
