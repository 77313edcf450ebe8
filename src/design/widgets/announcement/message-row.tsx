/*
 * Draws one message of the announcement bar as a link: an icon, then a single line of text. The
 * picture of the message is used if it has an address, and a speaker icon in the theme's colour
 * otherwise.
 */
import {View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {DesignPicture} from '@/design/blocks/picture'
import {numberOr} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {Picture} from '@/design/engine/types'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {styles} from './style'

/**
 * Both sources of messages, settings and launch schedule, are brought into this shape. Sizes and
 * margins may be missing, and get their defaults in `MessageRow`.
 */
export interface Message {
  content?: string
  linkUrl?: string
  /** Hexadecimal, with or without its "#". */
  backgroundColor?: string
  iconImg?: Picture
  iconImgWidth?: Numeric
  iconImgHeight?: Numeric
  iconImgMarginLeft?: Numeric
  iconImgMarginRight?: Numeric
}

interface Props {
  message: Message
  textStyle: StyleProp<TextStyle>
  onPress: () => void
}

export function MessageRow({message, textStyle, onPress}: Props) {
  // The replacement takes off a leading "#" if there is one and puts one in front, so "FFF2D9" and
  // "#FFF2D9" both become "#FFF2D9".
  const {content, backgroundColor: color, iconImg} = message
  // This is the box of the icon. The speaker is at most 20 and never larger than its box: 40 by 40
  // gives 20, and 12 by 40 gives 12.
  const size = {width: numberOr(message.iconImgWidth, 40), height: numberOr(message.iconImgHeight, 40)}
  const margins = {
    marginLeft: numberOr(message.iconImgMarginLeft, 0),
    marginRight: numberOr(message.iconImgMarginRight, 12),
  }
  return (
    <Touchable
      role="link"
      style={[styles.row, !!color && {backgroundColor: String(color).replace(/^#?/, '#')}]}
      onPress={onPress}
    >
      {iconImg?.src ? (
        <DesignPicture src={iconImg.src} {...size} resizeMode="cover" style={[size, margins]} />
      ) : (
        <View style={[styles.ownIcon, size, margins]}>
          <KitIcon name="speaker" size={Math.min(20, size.width, size.height)} color={themes.$primaryColor} />
        </View>
      )}
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {content}
      </Text>
    </Touchable>
  )
}
