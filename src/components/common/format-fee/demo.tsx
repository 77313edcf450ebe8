/*
 * Shows `FormatFee` with numbers, with strings, and with its sizes, colour and flags.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {FormatFee} from '.'

export default {
  一般: () => <FormatFee fee={22.8} />,
  五位数: () => <FormatFee fee="12,999.50" />,
  // Amounts of different lengths end at the same edge, which shows whether their digits line up.
  上下对齐: () => (
    <View style={{alignItems: 'flex-end'}}>
      <FormatFee fee={11111.11} />
      <FormatFee fee={98765.4} />
      <FormatFee fee={-20} />
    </View>
  ),
  优惠: () => <FormatFee fee={-20} color="#FF9933" />,
  应付金额: () => <FormatFee fee={18650} size={36} sideSize={16} />,
  优惠券: () => <FormatFee fee={20} isShort />,
  收益: () => <FormatFee fee={4.5} isGain />,
  面议: () => <FormatFee fee="面议" />,
} satisfies Demos
