/*
 * A picture and a text that act as one link, with a toast to prove the press. The `role` given
 * here replaces the default `button`, because `Touchable` spreads its props after it.
 */
import {ProductImage} from '@/components/common/product-image'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Touchable} from '.'

export default {
  商品行: () => (
    <Touchable
      role="link"
      style={{flexDirection: 'row', alignItems: 'center', gap: 12}}
      onPress={() => Toast.info('已按下')}
    >
      <ProductImage src="/sandbox/pictures/product/box-101.svg" size={64} />
      <Text>布洛芬缓释胶囊 0.3g×24粒</Text>
    </Touchable>
  ),
} satisfies Demos
