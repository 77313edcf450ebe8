/*
 * Shows what `Money` accepts: numbers, a string that already has separators, and words instead of
 * an amount.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Money} from '.'

export default {
  一般: () => <Money amount={22.8} />,
  五位数: () => <Money amount="12,999.50" />,
  // Aligned to the right, the equally wide digits must stand exactly below each other.
  上下对齐: () => (
    <View style={{alignItems: 'flex-end'}}>
      <Money amount={11111.11} />
      <Money amount={98765.4} />
      <Money amount={-20} />
    </View>
  ),
  优惠: () => <Money amount={-20} color="#FF9933" />,
  应付金额: () => <Money amount={18650} size={36} sideSize={16} />,
  优惠券: () => <Money amount={20} isShort />,
  收益: () => <Money amount={4.5} isGain />,
  面议: () => <Money amount="面议" />,
} satisfies Demos
