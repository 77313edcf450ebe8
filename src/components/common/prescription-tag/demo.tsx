/*
 * Shows the tag on a picture. The box has the picture's width, so the tag sits in the picture's
 * corner.
 */
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import type {Demos} from '@/kit/demo'
import {PrescriptionTag} from '.'

export default {
  在图片上: () => (
    <View style={{width: 112}}>
      <ProductImage src="/sandbox/pictures/product/dropper-404.svg" size={112} />
      <PrescriptionTag />
    </View>
  ),
} satisfies Demos
