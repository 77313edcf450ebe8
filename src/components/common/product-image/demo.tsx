/*
 * Shows `ProductImage` in several sizes and without a picture.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {ProductImage} from '.'

const row = {flexDirection: 'row', gap: 12} as const

export default {
  // The size comes from `size`, from the default of 96, and from `style`.
  大小: () => (
    <View style={row}>
      <ProductImage src="/sandbox/pictures/product/box-101.svg" size={48} />
      <ProductImage src="/sandbox/pictures/product/bottle-501.svg" />
      <ProductImage src="/sandbox/pictures/product/jar-601.svg" style={{width: 120, height: 120, borderRadius: 8}} />
    </View>
  ),
  // An empty `src` is turned into no source at all, while the second one is still requested.
  没有图片: () => (
    <View style={row}>
      <ProductImage src="" />
      <ProductImage src="/sandbox/pictures/product/missing.svg" />
    </View>
  ),
} satisfies Demos
