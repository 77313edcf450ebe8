/*
 * Lays out the inside of a list row: the thumb first, then a line that holds the texts, the extra
 * and the arrow. It returns a fragment, so the box that sets them side by side has to come from
 * the caller, as does the style sheet. Plain strings are wrapped in kit components here, while
 * ready elements are drawn as they are and bring their own styles.
 */
import {Children, isValidElement} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {ImageStyle, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import type {KitIconProps} from '@/kit/icon'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import type {styles as sheet} from './style'

export interface RowContentProps {
  children?: ReactNode
  thumb?: ReactNode
  extra?: ReactNode
  /** "empty" keeps the place free, so that rows with and without an arrow line up. */
  arrow?: 'horizontal' | 'down' | 'up' | 'empty'
  arrowIconProps?: Pick<KitIconProps, 'size' | 'color' | 'style'>
  multipleLine?: boolean
  /** This is ignored without `multipleLine`. */
  align?: 'top' | 'bottom'
  wrap?: boolean
  /** The style of everything to the right of the thumb. */
  lineWrapStyle?: StyleProp<ViewStyle>
  extraStyle?: StyleProp<TextStyle>
  styles: typeof sheet
}

/**
 * "empty" has no icon here, so it must be ruled out before the lookup.
 */
const arrows = {horizontal: 'right', down: 'down', up: 'up'} as const

/**
 * In `arrowIconProps`, `size` and `color` replace the defaults because they are spread later. Its
 * `style` comes before `styles.Arrow`, so the sheet wins where both set the same property.
 */
export function RowContent({thumb, multipleLine, align, arrow, styles, ...props}: RowContentProps) {
  return (
    <>
      {typeof thumb === 'string' ? (
        <Image
          testID="item-thumb"
          source={{uri: thumb}}
          resizeMode="cover"
          style={[styles.Thumb, multipleLine && styles.multipleThumb] as StyleProp<ImageStyle>}
        />
      ) : (
        thumb
      )}
      <View
        testID="item-line-style"
        style={[styles.Line, props.lineWrapStyle, multipleLine && [styles.multipleLine, align && styles[align]]]}
      >
        <View style={styles.column}>{getLines({multipleLine, styles, ...props})}</View>
        <Extra {...props} styles={styles} />
        {arrow === 'empty' && <View style={[styles.emptyArrow, styles.Arrow]} />}
        {arrow && arrow !== 'empty' && (
          <KitIcon
            testID={`item-arrow-${arrow}`}
            name={arrows[arrow]}
            size={16}
            color={styles.Arrow.color as string}
            {...props.arrowIconProps}
            style={[props.arrowIconProps?.style, styles.Arrow]}
          />
        )}
      </View>
    </>
  )
}

/**
 * Elements already get keys from `toArray`, so only the texts need the index.
 */
function getLines({children, wrap, multipleLine, styles}: RowContentProps) {
  const parts = Children.toArray(children)
  // `toArray` drops null, undefined and booleans, so they don't count as parts. JSX like
  // `共{count}件` gives three parts, though, and with `multipleLine` alone each gets a line of its
  // own and is cut there.
  const canWrap = wrap || (multipleLine && parts.length === 1)
  return parts.map((part, index) =>
    isValidElement(part) ? (
      part
    ) : (
      <Text key={index} testID="item-wrap-default" numberOfLines={canWrap ? undefined : 1} style={styles.Content}>
        {part}
      </Text>
    ),
  )
}

/**
 * The number 0 is shown as text. An element is returned untouched, so `extraStyle` and the line
 * limit have no effect on it.
 */
function Extra({extra, extraStyle, wrap, styles}: RowContentProps) {
  if (typeof extra !== 'string' && typeof extra !== 'number') return extra
  return (
    <Text testID="item-extra-extra" numberOfLines={wrap ? undefined : 1} style={[styles.Extra, extraStyle]}>
      {extra}
    </Text>
  )
}
