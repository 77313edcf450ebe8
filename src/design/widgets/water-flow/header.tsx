/*
 * Draws the flow's title either as a picture or as text between two groups of bars.
 */
import {View} from 'react-native'
import type {Numeric} from '@/design/blocks/settings'
import type {Picture} from '@/design/engine/types'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {pictureUrl} from '@/utils/picture-url'
import {lengthOf} from '@/utils/scale'
import {styles} from './style'

export interface FlowHeaderSettings {
  /** With "image", `sectionTitle` takes the place of the text. */
  headerType?: string
  sectionTitle?: Picture & {width?: Numeric; height?: Numeric}
  titleText?: string
  titleColor?: string
}

/**
 * The height is also the key, so the heights within one group must differ.
 */
const Bars = ({heights}: {heights: number[]}) => (
  <View style={styles.bars}>
    {heights.map((height) => (
      <View key={height} style={[styles.bar, {height}]} />
    ))}
  </View>
)

export function WaterFlowHeader({headerType, sectionTitle, titleText, titleColor}: FlowHeaderSettings) {
  // Both conditions are needed: an "image" header without a picture address falls back to the
  // text.
  if (headerType === 'image' && sectionTitle?.src) {
    // `||` also replaces a length of zero, which would make the picture invisible. Width and
    // height fall back separately, so giving only one of them can change the proportions.
    const size = {width: lengthOf(sectionTitle.width) || 68, height: lengthOf(sectionTitle.height) || 20}
    return (
      <View style={styles.header}>
        <Image source={{uri: pictureUrl({src: sectionTitle.src})}} style={[size, styles.titlePicture]} />
      </View>
    )
  }
  // The two groups mirror each other, so the bars grow towards the title from both sides.
  return (
    <View style={styles.header}>
      <Bars heights={[2, 8, 12]} />
      <Text role="heading" numberOfLines={1} style={[styles.title, !!titleColor && {color: titleColor}]}>
        {titleText}
      </Text>
      <Bars heights={[12, 8, 2]} />
    </View>
  )
}
