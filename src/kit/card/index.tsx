/*
 * Draws a card as a container, with a header, body and footer that callers nest inside it. The
 * parts share no state or context: each merges the common sheet with its own overrides, so an
 * override given to KitCard doesn't reach the header. The caller's other view props come before
 * style, so a caller can replace the testID, while its style is added after the sheet's.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {ImageStyle, StyleProp, ViewProps} from 'react-native'
import {Image} from '@/kit/image'
import {TextOrElement} from '@/kit/text/text-or-element'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

type PartProps = ViewProps & {styles?: StyleOverrides<typeof sheet>}

export function KitCard({
  type = 'normal',
  style,
  styles,
  ...props
}: PartProps & {
  /** A "column" reaches from edge to edge of the screen and has square corners. */
  type?: 'normal' | 'column'
}) {
  // The order of the styles matters: cardColumnWrap comes after cardWrap, so its zero padding and
  // radius win.
  const {cardWrap, cardColumnWrap} = themed(sheet, styles)
  return <View testID="card-wrapper" {...props} style={[cardWrap, type === 'column' && cardColumnWrap, style]} />
}

/**
 * There are no children here, because the header builds its own from these fields.
 */
type HeaderProps = Omit<PartProps, 'children'> & {
  title?: ReactNode
  thumb?: ReactNode
  thumbStyle?: StyleProp<ImageStyle>
  extra?: ReactNode
}

// A string thumb is taken as an image address and gets the sheet's size plus thumbStyle. Anything
// else is drawn as it is, so thumbStyle has no effect on it.
KitCard.Header = function Header({title, thumb, thumbStyle, extra, style, styles, ...props}: HeaderProps) {
  const look = themed(sheet, styles)
  return (
    <View testID="card-header" {...props} style={[look.headerWrap, style]}>
      <View style={look.headerLeftWrap}>
        {typeof thumb === 'string' ? (
          <Image testID="card-thumb" source={{uri: thumb}} style={[look.headerImage, thumbStyle]} />
        ) : (
          thumb
        )}
        <TextOrElement content={title} style={look.headerTitle} />
      </View>
      <TextOrElement content={extra} style={look.headerExtra} />
    </View>
  )
}

KitCard.Body = function Body({style, styles, ...props}: PartProps) {
  return <View testID="card-body" {...props} style={[themed(sheet, styles).bodyWrap, style]} />
}

type FooterProps = Omit<PartProps, 'children'> & {content?: ReactNode; extra?: ReactNode}

KitCard.Footer = function Footer({content, extra, style, styles, ...props}: FooterProps) {
  const look = themed(sheet, styles)
  return (
    <View testID="card-footer" {...props} style={[look.footerWrap, style]}>
      <TextOrElement content={content} style={look.footerContent} />
      <TextOrElement content={extra} style={look.footerExtra} />
    </View>
  )
}
