import {long, usual} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {ReferralCard} from '.'

const earning = {distributionRewardType: 'CASH', distributionReward: 2.28}

export default {
  一般: () => <ReferralCard item={{...usual, ...earning}} />,
  '很长，已在店铺': () => (
    <ReferralCard item={{...long, ...earning, distributionReward: 1299.9, inDistributionVirtualShop: true}} />
  ),
  积分: () => <ReferralCard item={{...usual, distributionRewardType: 'POINTS', distributionReward: 30}} />,
  没有收益: () => <ReferralCard item={usual} />,
  只能分享: () => <ReferralCard item={{...usual, ...earning}} actions={['share']} />,
  别人的店铺: () => <ReferralCard item={{...usual, ...earning}} actions={[]} />,
} satisfies Demos
