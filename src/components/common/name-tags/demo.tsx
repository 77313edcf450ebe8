/*
 * Shows the tags of shops, imported products and promotions, and what happens when room runs out.
 */
import type {Demos} from '@/kit/demo'
import {NameTags} from '.'

export default {
  店铺: () => <NameTags shopLabel={['自营', '24小时营业']} />,
  跨境商品: () => <NameTags shop={{tradeType: 'CROSS-BORDER'}} promotionList={[{playType: 'COUPON'}]} />,
  // The coupon gets its fixed word before its text. The group purchase shows only its text, here a
  // number.
  促销: () => (
    <NameTags
      promotionList={[
        {playType: 'COUPON', playTags: '满99减20'},
        {playType: 'GROUP_PURCHASING', playTags: 3},
      ]}
    />
  ),
  放不下: () => (
    <NameTags
      medicine={{medicineType: '5', transportMethod: 'COLD_CHAIN'}}
      shopLabel={['自营', '24小时营业']}
      shop={{tradeType: 'CROSS-BORDER'}}
      promotionList={[
        {playType: 'COUPON', playTags: '满99减20'},
        {playType: 'COUPON', playTags: '满12999减1299'},
      ]}
      appendTags={[{label: '医保定点'}]}
    />
  ),
  // A single tag wider than the row is held to the row's width.
  很长的标签: () => <NameTags shopLabel={['国家医保目录乙类药品，限二级以上医疗机构使用，凭处方购买']} />,
} satisfies Demos
