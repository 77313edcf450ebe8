/*
 * Draws a short label in a box. The type selects a pair of entries from the sheet, `…Wrapper` for
 * the box and `…Text` for the text, so a new type needs both entries there. `styles` changes
 * entries of the sheet, and `viewStyle` and `textStyle` come after those and win.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

interface TagProps {
  /** "subscript" is a ribbon with the text on it, "banner" a strip as wide as its parent. */
  type?: 'normal' | 'capsule' | 'subscript' | 'banner'
  children?: ReactNode
  viewStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /**
   * Size of the ribbon's icon, without effect on other types. 0 counts as not given and becomes
   * 40.
   */
  subscriptSize?: number
  styles?: StyleOverrides<typeof sheet>
}

export function Tag({type = 'normal', children, viewStyle, textStyle, subscriptSize, styles}: TagProps) {
  const look = themed(sheet, styles)
  // At font size 10, two Chinese characters fit into the ribbon's width of 28, so "限时特惠" needs the
  // second line.
  const isRibbon = type === 'subscript'
  return (
    <View style={[look[`${type}Wrapper`], viewStyle]}>
      {isRibbon && <KitIcon name="jiaobiao" size={subscriptSize || 40} color="#cc342c" />}
      <Text numberOfLines={isRibbon ? 2 : 1} style={[look[`${type}Text`], textStyle]}>
        {children}
      </Text>
    </View>
  )
}
