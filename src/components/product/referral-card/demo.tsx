/*
 * Samples of the referral card, which differ in the kind of reward, the length of the texts,
 * whether the item is in the shop, and the buttons asked for.
 */
import {long, usual} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {ReferralCard} from '.'

const earning = {distributionRewardType: 'CASH', distributionReward: 2.28}
const all = ['remove', 'add', 'share'] as const

export default {
  一般: () => <ReferralCard item={{...usual, ...earning}} actions={all} />,
  '很长，已在店铺': () => (
    <ReferralCard
      item={{...long, ...earning, distributionReward: 1299.9, inDistributionVirtualShop: true}}
      actions={all}
    />
  ),
  积分: () => (
    <ReferralCard item={{...usual, distributionRewardType: 'POINTS', distributionReward: 30}} actions={all} />
  ),
  没有收益: () => <ReferralCard item={usual} actions={all} />,
  只能分享: () => <ReferralCard item={{...usual, ...earning}} actions={['share']} />,
  // Without `actions` the card decides by the seller id, so the buttons here depend on who is
  // using the demo.
  不是分销员: () => <ReferralCard item={{...usual, ...earning}} />,
} satisfies Demos
