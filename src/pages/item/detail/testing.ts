/*
 * Builds items and promotions for tests from a few facts, so that a test names only what matters
 * to it. The defaults describe an item in stock and a running promotion; given facts replace them
 * field by field, not deeply.
 */
import type {ItemDynamicData, ItemStaticData, SinglePromotion} from './data/records'
import type {ItemForSale} from './purchase/buttons'

interface Facts {
  item?: Partial<ItemStaticData['itemInfo']>
  /**
   * This and the next field aren't picked out by `itemFor` but reach the static data through its
   * rest parameter, as would any new field that it doesn't name.
   */
  isGeneralShop?: boolean
  licenceScopeTips?: string
  /**
   * Replaces fields of the whole dynamic data, such as price or stock, not only of its `sku`.
   */
  sku?: Partial<ItemDynamicData>
  /**
   * Without it the item has no promotion; even an empty object gives it the default one.
   */
  promotion?: Partial<SinglePromotion>
  /**
   * The activity to which the visitor was invited, with group 5.
   */
  invitedTo?: number
  isPointsMall?: boolean
  unanswered?: ItemForSale['unanswered']
}

/** A promotion that runs and has stock. `own` replaces any of its fields. */
export const promotionOf = (own: Partial<SinglePromotion>): SinglePromotion => ({
  promotionType: 'SECKILL',
  activityTag: '',
  activity: {id: 12, code: ''},
  activityPrice: 30,
  activityStock: 9,
  startTimeRest: 0,
  expiredRest: 0,
  isStart: true,
  isAnnounced: false,
  limitPreHeat: false,
  ...own,
})

/** An item that anybody can buy for ¥40. The given facts replace its own. */
export const itemFor = ({
  item,
  sku,
  promotion,
  invitedTo,
  isPointsMall = false,
  unanswered,
  ...shop
}: Facts): ItemForSale => ({
  staticData: {
    itemInfo: {
      shopItemId: 1,
      shopId: 1,
      shopName: '',
      varietyId: 1,
      status: 'ON_SHELF',
      itemStatus: 'CREATED',
      skuAttributes: [{attrKey: '规格'}],
      ...item,
    },
    site: {},
    isGeneralShop: false,
    shopSkuList: [],
    itemSeries: [],
    itemDetail: {},
    images: [],
    manual: [],
    carousel: [],
    ...shop,
  },
  dynamicData: {
    sku: {id: 1, attributes: [{attrKey: '规格', attrVal: '10片'}]},
    price: 40,
    selectedSkuStock: 9,
    singlePromotion: promotion && promotionOf(promotion),
    multiPromotions: [],
    coupons: [],
    memberPrice: null,
    deliveryFeeTemplate: {isFree: true, shipAmt: 0},
    distributeMode: [],
    merchantId: 1,
    shopItemLiveStatusTO: {},
    inCoveredArea: true,
    ...sku,
  },
  visit: {isFromLive: false, ...(invitedTo && {activityId: invitedTo, groupId: 5})},
  isPointsMall,
  unanswered,
})
