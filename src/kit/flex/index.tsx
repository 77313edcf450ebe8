/*
 * Lays out children with flexbox under shorter names, and acts as a button once it has a press
 * handler. `Flex` and `Flex.Item` each work out a layout style and pass it to `Box` ahead of the
 * caller's `style`, so the caller wins. `Box` alone chooses between a plain view and a pressable
 * one.
 */
import {Pressable, View} from 'react-native'
import type {PressableProps, StyleProp, ViewProps, ViewStyle} from 'react-native'
import {writeOutFlex} from '@/kit/theme/stylesheet'
import {styles} from './style'

const short = {start: 'flex-start', end: 'flex-end', between: 'space-between', around: 'space-around'}
/**
 * 'between' becomes 'space-between'; a value without a short form, such as 'center', passes
 * through unchanged.
 */
const full = (value: string) => short[value as keyof typeof short] ?? value

type BoxProps = Omit<ViewProps, 'style'> &
  Pick<PressableProps, 'disabled' | 'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut'> & {
    style?: StyleProp<ViewStyle>
  }

type FlexProps = BoxProps & {
  direction?: ViewStyle['flexDirection']
  wrap?: ViewStyle['flexWrap']
  justify?: 'start' | 'end' | 'between' | 'around' | NonNullable<ViewStyle['justifyContent']>
  align?: 'start' | 'end' | NonNullable<ViewStyle['alignItems']>
}

/**
 * The defaults differ from those of a `View`: a row instead of a column, and centred instead of
 * stretched children.
 */
export function Flex({direction = 'row', wrap = 'nowrap', justify = 'start', align = 'center', ...props}: FlexProps) {
  const layout = {flexDirection: direction, flexWrap: wrap, justifyContent: full(justify), alignItems: full(align)}
  return <Box {...props} style={[layout as ViewStyle, props.style]} />
}

// A `flex` that is left out or 0 becomes 1.
Flex.Item = function FlexItem({flex, ...props}: BoxProps & {flex?: number}) {
  return <Box {...props} style={[writeOutFlex({flex: flex || 1}), props.style]} />
}

function Box({style, onPress, onLongPress, onPressIn, onPressOut, ...props}: BoxProps) {
  // `disabled` alone doesn't make a button: one of the four handlers must be there.
  if (!onPress && !onLongPress && !onPressIn && !onPressOut) return <View {...props} style={style} />
  // The pressed style comes last, so it shows even if the caller's style sets an opacity.
  return (
    <Pressable
      testID="flex-touchable"
      role="button"
      {...{onPress, onLongPress, onPressIn, onPressOut, ...props}}
      style={({pressed}) => [style, pressed && styles.pressed]}
    />
  )
}
