import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {ImageStyle, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import {CommonImage} from '@/components/common/image'
import {Touchable} from '@/components/common/touchable'
import type {ImageProps} from '@/kit/image'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import {useIntl} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  imgOpt?: {
    img?: ImageProps['source']
    /** 60 unless given, like the height. */
    width?: number
    height?: number
    style?: StyleProp<ImageStyle>
    /** Stands in for a picture. */
    imgEle?: ReactNode
  }
  emptyLabel?: ReactNode
  textStyle?: StyleProp<TextStyle>
  /** Leads back to shopping. */
  hasLink?: boolean
  /** The page's own button. */
  buttonText?: ReactNode
  render?: (() => ReactNode) | null
  style?: StyleProp<ViewStyle>
}

/** Stands where a list or a page has nothing to show, in the middle of the room that it gets. */
export function Empty({imgOpt = {}, emptyLabel, textStyle, hasLink, buttonText, render, style}: Props) {
  const {img, width = 60, height = 60, imgEle} = imgOpt
  return (
    <View style={[styles.block, style]}>
      {img ? <CommonImage source={img} style={[{width, height}, imgOpt.style]} /> : imgEle}
      {!!emptyLabel && <TextOrElement content={emptyLabel} style={[styles.label, textStyle]} />}
      {hasLink && <ShoppingLink />}
      {buttonText}
      {render?.()}
    </View>
  )
}

function ShoppingLink() {
  const {formatMessage} = useIntl()
  return (
    <Touchable role="link" style={styles.link} onPress={() => NavigationService.navigate('Main', {screen: 'Home'})}>
      <Text style={styles.linkText}>{formatMessage({id: 'common.empty.text', defaultMessage: '去购物'})}</Text>
      <Icon type="right" size="xxs" style={styles.linkIcon} />
    </Touchable>
  )
}
