import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {FormatFee} from '.'

export default {
  一般: () => <FormatFee fee={22.8} />,
  五位数: () => <FormatFee fee="12,999.50" />,
  上下对齐: () => (
    <View style={{alignItems: 'flex-end'}}>
      <FormatFee fee={11111.11} />
      <FormatFee fee={98765.4} />
      <FormatFee fee={-20} />
    </View>
  ),
  优惠: () => <FormatFee fee={20} sign="-¥" color="#FF9933" />,
  应付金额: () => <FormatFee fee={18650} size={36} sideSize={16} />,
  不补零: () => <FormatFee fee={12.5} padFloat={false} />,
  面议: () => <FormatFee fee="面议" />,
} satisfies Demos
