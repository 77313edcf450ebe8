/*
 * Draws product pictures with different combinations of marks. `demo` repeats an item at 172, 112
 * and 88, because the size decides what fits: at 88 high, below the limit of 104, a sold-out
 * prescription medicine loses its band.
 */
import {View} from 'react-native'
import {PromotionTag} from '@/components/common/promotion-tag'
import type {Demos} from '@/kit/demo'
import {MarkedProductImage} from '.'
import type {MarkedProduct} from '.'

const picture = (name: string) => `/sandbox/pictures/product/${name}.svg`
const row = {flexDirection: 'row', flexWrap: 'wrap', gap: 12} as const

/**
 * Returns a function, so the pictures are created only when the demo is drawn.
 */
const demo = (item: MarkedProduct) => () => (
  <View style={row}>
    <MarkedProductImage item={item} showSoldout />
    <MarkedProductImage item={item} showSoldout hasSmallMarks style={{width: 112, height: 112}} />
    <MarkedProductImage item={item} showSoldout hasSmallMarks style={{width: 88, height: 88, borderRadius: 8}} />
  </View>
)

/**
 * The end is 3,600,000 ms, one hour, after this module loads. It isn't renewed when the demo is
 * drawn again.
 */
const campaign = {playType: 'SECKILL', campaignStartAt: 1, campaignEndAt: Date.now() + 3_600_000}

export default {
  一般: demo({mainImage: picture('box-101')}),
  处方药: demo({mainImage: picture('dropper-404'), medicineType: '4'}),
  售罄: demo({mainImage: picture('monitor-704'), availableQuantity: 0}),
  售罄的处方药: demo({mainImage: picture('dropper-404'), medicineType: '5', availableQuantity: 0}),
  医保: demo({mainImage: picture('box-102'), supportDlMedical: true}),
  医保处方药: demo({mainImage: picture('box-103'), medicineType: '4', dlItemVO: {validMedicalInsuranceItem: true}}),
  自定义角标: demo({mainImage: picture('jar-601'), itemFootMarkType: 'CUSTOMIZE', itemFootMark: picture('bottle-501')}),
  // The tag comes in as `otherElement`, which is enough to get a box around a picture without
  // marks.
  活动: () => (
    <MarkedProductImage
      item={{mainImage: picture('bottle-502')}}
      otherElement={<PromotionTag item={campaign} wrapStyle={{position: 'absolute', bottom: 0, left: 0}} />}
    />
  ),
  没有图片: demo({}),
} satisfies Demos
