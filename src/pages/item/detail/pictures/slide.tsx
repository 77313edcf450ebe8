/*
 * Draws one picture of an item at a given width, with a mark in its corner, a band when it is
 * hidden and a badge during a live broadcast. The badge is a sibling of the touchable and not a
 * part of it.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {LiveStatus} from '@/api/item/search'
import {PrescriptionBand} from '@/components/common/prescription-band'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {LiveBadge} from '@/components/product/card-parts/live-badge'
import type {ItemPicture} from './picture-list'
import {styles} from './style'

interface Props {
  picture: ItemPicture
  label: string
  width: number
  /**
   * An empty string draws no mark.
   */
  mark: string
  isHidden: boolean
  live: LiveStatus
  onPress: () => void
}

export const Slide = memo(function Slide({picture, label, width, mark, isHidden, live, onPress}: Props) {
  // A marked picture is handed on as an object with a uri, an ordinary one as the bare url.
  const {url, isMarked} = picture
  return (
    <View>
      <Touchable aria-label={label} onPress={onPress}>
        <ProductImage src={isMarked ? {uri: url} : url} size={width} />
        {!!mark && <ProductImage src={mark} defaultSource={null} style={styles.mark} />}
        {isHidden && <PrescriptionBand />}
      </Touchable>
      {live.living && <LiveBadge status={live} />}
    </View>
  )
})
