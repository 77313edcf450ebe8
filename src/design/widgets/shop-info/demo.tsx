/*
 * Shows the shop's card with a short name, with a long name and a cross-border trade type, and
 * without any shop.
 */
import type {ShopRecord} from '@/api/item/shop'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import ShopInfoWidget from '.'

const of = (shop?: ShopRecord) => () => <ShopInfoWidget {...demoProps({}, shop)} />

export default {
  门店: of({id: 301, name: '松果湾药房（滨江路店）', logo: '/sandbox/pictures/storefront/301.svg'}),
  跨境: of({
    id: 304,
    name: '松果湾海外专营店（东澜保税园直发，全球营养保健精选）',
    logo: '/sandbox/pictures/shop/304.svg',
    tradeType: 'CROSS-BORDER',
  }),
  没有数据: of(),
} satisfies Demos
