/*
 * Stacks a picture, a title, a further text and the children, in that order, in a centred column.
 * The sheet and the caller's `styles` go through `themed` together, and the result dresses the
 * parts.
 */
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'
import {TextOrElement} from '@/kit/text/text-or-element'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

type EmptyStateProps = PropsWithChildren<{
  /**
   * Any truthy element here wins, and `imgUrl` is then ignored.
   */
  image?: ReactNode
  imgUrl?: ImageProps['source']
  title?: ReactNode
  assistText?: ReactNode
  /**
   * Reaches only the outer box, after the sheet's own style, so it can override that; the inner
   * parts change through `styles`.
   */
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}>

export function EmptyState({image, imgUrl, title, assistText, style, styles, children}: EmptyStateProps) {
  const look = themed(sheet, styles)
  return (
    <View testID="empty-state-wrap" style={[look.emptyStateWrap, style]}>
      {image || <Image testID="empty-state-imgUrl" source={imgUrl} style={look.backgroundImg} />}
      <TextOrElement testID="empty-state-title" content={title} style={look.title} />
      <TextOrElement testID="empty-state-assistText" content={assistText} style={look.assistText} />
      {children}
    </View>
  )
}
