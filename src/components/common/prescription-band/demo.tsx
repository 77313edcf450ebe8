/*
 * Shows the band on a picture. The box is as wide as the picture, because the band spans its
 * parent.
 */
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import type {Demos} from '@/kit/demo'
import {PrescriptionBand} from '.'

export default {
  在图片上: () => (
    <View style={{width: 160}}>
      <ProductImage src="/sandbox/pictures/product/dropper-404.svg" size={160} />
      <PrescriptionBand />
    </View>
  ),
} satisfies Demos
