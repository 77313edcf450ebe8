/*
 * Provides sample cart lines for the demo page, one for each look that `CartLineRow` can take on.
 * `demo` lays a case's own fields over the shared `line` and wraps the row in the cart's context
 * and a store of ticks, as the real list does. Ticking and swiping work on local state, and
 * deleting or moving only shows a toast.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {createStore} from 'zustand/vanilla'
import type {CartLine} from '@/api/trade/cart'
import {CartProvider} from '@/components/cart/context'
import {usual} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {CartLineRow, CheckedContext} from '.'

type Props = Partial<ComponentProps<typeof CartLineRow>>

const image = usual.mainImage
/**
 * `businessType` is spelled out because the cases for goods by weight and for services override
 * it.
 */
const item = {id: 10701, itemName: '上臂式电子血压计', mainImage: image, businessType: 'NORMAL'}
const sku = {
  id: 107011,
  image,
  attributes: [
    {attrKey: '款式', attrVal: '标准款'},
    {attrKey: '袖带', attrVal: '常规袖带'},
  ],
}
/**
 * Cases replace whole fields of this line, since the spread is shallow. A case that gives `price:
 * {actualAmt: 9.9}` keeps nothing of the price below, and a changed `item` or `sku` must spread
 * the old one itself.
 */
const line: CartLine = {
  id: 1,
  skuQty: 2,
  isEnabled: true,
  maxLimitQty: 20,
  shopId: 301,
  shopSkuId: sku.id,
  shop: {id: 301},
  item,
  sku,
  price: {actualAmt: 229},
}

/**
 * The shop's and the platform's campaign differ in `groupType`, so that a line can carry one of
 * each at the same time.
 */
const ofShop = {id: 1, groupType: 'SHOP', playType: 'FULL_OFF', playTags: '满2件9折', playDescription: '常备药满2件9折'}
const ofPlatform = {
  id: 2,
  groupType: 'PLATFORM',
  playTags: '满99减10',
  playDescription: '全场维生素与矿物质满99减10，上不封顶',
}
/**
 * It has no tags or description, unlike the two above.
 */
const forMembers = {id: 3, groupType: 'SHOP', playType: 'MEMBERBENEFITS'}
/**
 * The matched campaigns are also among the optional ones, so the current choice can be found in
 * the list of choices.
 */
const promoted = {
  optionalCampaignList: [ofShop, ofPlatform],
  matchShopCampaign: ofShop,
  matchPlatformCampaign: ofPlatform,
}

const LONG = '国家统一医保编码 上臂式全自动电子血压计 家用语音播报大屏测量仪'
/**
 * Everything that takes up space comes together here: a long name, tags, a long pack, a five-digit
 * price and both promotions. The quantity of 128 is also above the limit of 100.
 */
const long: CartLine = {
  ...line,
  ...promoted,
  item: {
    ...item,
    itemName: LONG,
    medicineType: '4',
    transportMethod: 'COLD_CHAIN',
    isDtp: true,
    validMedicalInsuranceItem: true,
  },
  sku: {...sku, attributes: [{attrKey: '规格', attrVal: '家庭三人装，附赠分装药盒与用药提醒卡'}]},
  price: {actualAmt: 12345.67},
  skuQty: 128,
  maxLimitQty: 100,
}

/** The sandbox doesn't know this line, so it refuses every change. */
const demo = (own: Partial<CartLine>, props?: Props) =>
  function Demo() {
    // The line starts ticked unless the case disables it. The initializer makes the store once, so
    // a tick survives later renders.
    const [checked] = useState(() => createStore<number[]>(() => (own.isEnabled === false ? [] : [line.id])))
    const [isOpen, setOpen] = useState(false)
    // There is a single line, so `onCheck` replaces the whole list with its id or with an empty
    // one. `props` comes last, so a case can override anything above it, such as `type`.
    return (
      <CartProvider>
        <CheckedContext value={checked}>
          <CartLineRow
            line={{...line, ...own}}
            isSwipedOpen={isOpen}
            onSwipeOpen={() => setOpen(true)}
            onCheck={(id, next) => checked.setState(next ? [id] : [], true)}
            onDelete={() => void Toast.info('删除')}
            onMove={() => void Toast.info('移入收藏夹')}
            {...props}
          />
        </CheckedContext>
      </CartProvider>
    )
  }

/**
 * The keys are the captions of the cases. Some differ only in numbers: 不可勾选 has a quantity of 7
 * over a limit of 6, and 限购不足一份 has a quantity of 1 over a limit of 0.
 */
export default {
  一般: demo({}),
  有促销: demo(promoted),
  会员价: demo({
    optionalCampaignList: [forMembers],
    matchShopCampaign: forMembers,
    price: {actualAmt: 12999, memberPrice: 11699},
  }),
  '很长，超过限购': demo(long),
  称重: demo({
    item: {...item, itemName: '宁夏枸杞', businessType: 'WEIGH'},
    sku: {...sku, attributes: null, marketingUnit: 'kg', adjustStep: 0.1},
    price: {actualAmt: 128.5},
    skuQty: 1.5,
    maxLimitQty: 5,
  }),
  '跨境，买家缴税': demo({
    item: {...item, commerceType: 'CROSS_BORDER_COMMERCE_BONDED'},
    price: {actualAmt: 12345.67, tariff: 1123.4},
  }),
  '跨境，商家包税': demo({item: {...item, commerceType: 'CROSS_BORDER_COMMERCE_BONDED'}}),
  赠品: demo({sourceType: 'PREFERENTIAL_GIFT', price: {actualAmt: 0}, skuQty: 1}),
  换购: demo({sourceType: 'PREFERENTIAL_EXCHANGE', price: {actualAmt: 9.9}, skuQty: 1}),
  '直降，直播中': demo(
    {matchSkuCampaign: {playType: 'STRAIGHT_DOWN'}, item: {...item, shopItemLiveStatusTO: {living: true}}},
    {showLiving: true},
  ),
  不可勾选: demo({isEnabled: false, skuQty: 7, maxLimitQty: 6}),
  限购不足一份: demo({maxLimitQty: 0, skuQty: 1}),
  服务: demo({item: {...item, itemName: '居家护理', businessType: 'SERVICE'}}),
  失效: demo({invalidType: 'OUT_OF_RANGE'}, {type: 'invalid', isLastInShop: true}),
  活动末行: demo(promoted, {isLastInCampaign: true}),
} satisfies Demos
