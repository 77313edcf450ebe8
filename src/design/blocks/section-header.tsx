/*
 * Draws the line above a widget's content: an icon, a title as picture or text, and a link to
 * more. Widgets pass their settings straight on, so nearly everything is optional and empty values
 * have fallbacks. The header doesn't navigate itself but hands the link to `gotoPage`.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import type {GotoPage, Picture} from '@/design/engine/types'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {pictureUrl} from '@/utils/picture-url'
import {createStyle} from '@/utils/style'

/** Most widgets have these settings, and pass them on to the header. */
export interface HeaderSettings {
  showTitle?: boolean
  /**
   * Not enough alone: the icon also needs an `iconImage` with an address.
   */
  showIcon?: boolean
  iconImage?: Picture
  /** With "image", `sectionTitle` takes the place of the text. */
  headerType?: string
  /**
   * Without an address, `titleText` is shown even if `headerType` is "image". With one, that text
   * describes the picture to screen readers.
   */
  sectionTitle?: Picture
  titleText?: string
  /**
   * An empty colour counts as none, here and in the two colours below.
   */
  titleColor?: string
  /**
   * Only a missing value brings the default words. An empty text stays empty.
   */
  moreWords?: string
  moreColor?: string
  moreIconColor?: string
  moreLink?: string
}

interface Props extends HeaderSettings {
  /**
   * Changes only the width in which the title picture is requested. It is still drawn 136 by 36.
   */
  picWidth?: number
  /**
   * Without it the link is still shown, but a press does nothing.
   */
  gotoPage?: GotoPage
  headerWrapStyle?: StyleProp<ViewStyle>
}

/**
 * The title shrinks and is cut at 200, and the automatic margin pushes "more" to the right edge.
 */
const styles = createStyle({
  row: {height: 44, paddingHorizontal: 8, flexDirection: 'row', alignItems: 'center'},
  icon: {width: 20, height: 20, marginRight: 4},
  picture: {width: 136, height: 36},
  title: {flexShrink: 1, maxWidth: 200, fontSize: 16, lineHeight: 22, fontWeight: 'bold'},
  more: {
    minWidth: 80,
    height: 44,
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  moreWords: {maxWidth: 100, fontSize: 12, lineHeight: 16},
})

export function SectionHeader({showTitle, iconImage, sectionTitle, titleText, moreLink, gotoPage, ...props}: Props) {
  if (!showTitle) return null
  const {showIcon, headerType, picWidth = 68, titleColor, moreWords, moreColor, moreIconColor} = props
  // The `!!` turns an empty address into false, because React Native can't render a bare string
  // outside a text.
  return (
    <View style={[styles.row, props.headerWrapStyle]}>
      {!!showIcon && !!iconImage?.src && (
        <Image source={{uri: pictureUrl({src: iconImage.src, width: 20, height: 20})}} style={styles.icon} />
      )}
      {headerType === 'image' && sectionTitle?.src ? (
        <Image
          alt={titleText}
          source={{uri: pictureUrl({src: sectionTitle.src, width: picWidth, height: 20})}}
          style={styles.picture}
        />
      ) : (
        <Text role="heading" numberOfLines={1} style={[styles.title, {color: titleColor || themes.$colorText}]}>
          {titleText}
        </Text>
      )}
      {/* Some pages have `true` in place of the link, which leads nowhere. */}
      {!!moreLink && (
        <Touchable role="link" style={styles.more} onPress={() => typeof moreLink === 'string' && gotoPage?.(moreLink)}>
          <Text numberOfLines={1} style={[styles.moreWords, {color: moreColor || themes.$gray}]}>
            {moreWords ?? t('common.viewMoreModal.viewMore')}
          </Text>
          <Icon type="right" size="xxs" color={moreIconColor || themes.$gray} />
        </Touchable>
      )}
    </View>
  )
}
