/*
 * Shows `Price` with its usual, lowered, prescription and member prices. The amounts from 10000 on
 * bring out the smaller fonts.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Price} from '.'

const member = (memberPrice: number) => [{playType: 'MEMBERBENEFITS', memberPrice}]

export default {
  一般: () => <Price item={{salePrc: 22.8}} />,
  降价: () => <Price item={{lowPrc: 10999, originalPrc: 12999}} />,
  处方药不显示原价: () => <Price item={{lowPrc: 24, originalPrc: 38, medicineType: '4'}} />,
  会员价: () => <Price item={{lowPrc: 12999, campaigns: member(11699)}} />,
  // The narrow box shows whether both prices still fit on a small card.
  窄卡片上的会员价: () => (
    <View style={{width: 132, backgroundColor: '#F7F7F7'}}>
      <Price item={{lowPrc: 12999, campaigns: member(11699)}} />
    </View>
  ),
} satisfies Demos
