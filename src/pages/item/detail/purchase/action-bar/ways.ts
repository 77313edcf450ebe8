/*
 * Decides which buttons the item's purchase bar offers and which hint goes with them. `barOf` asks
 * `standingOf` about the stock and then goes through the cases, of which the first that fits
 * returns. So the order matters: a gift is refused before `isIntegralMall` counts, and a
 * prescription item gets the ordinary pair whatever its promotion.
 */
import {CAMPAIGN_SUB_TYPE, PRESALE_TYPE} from '@/constants/campaign'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {formatPrice} from '@/utils/price'
import {invitationOf, isAwaited} from '../../data/promotion'
import type {SinglePromotion} from '../../data/records'
import {ITEM_TYPE_MAP, SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'
import type {ButtonFace} from '../button'
import {standingOf} from '../standing'
import type {ItemForSale} from '../standing'

const {presale, groupPurchasing, straightDown, seckill} = CAMPAIGN_SUB_TYPE
const {ADD_CART, BUY_NOW, BUY_NOW_ORIGIN, GROUP_PURCHASE_BUY, GROUP_PURCHASE_SHARED} = SOURCE_TYPE_MAP

interface WayToBuy extends ButtonFace {
  /** The kind of purchase for which a press opens the SKU sheet. */
  opens?: PurchaseSource
  /** The reason that a press shows in place of the SKU sheet. */
  refusal?: string | undefined
}

interface Bar {
  tip?: string | null | undefined
  /** Shows the buttons for store, cart and favourites. */
  hasEntries: boolean
  ways: WayToBuy[]
}

/**
 * The time goes only to `standingOf`. Whether a promotion has started is read from its `isStart`.
 */
export function barOf(item: ItemForSale, now = backendNow()): Bar {
  const {staticData, dynamicData, isIntegralMall} = item
  const {isPrescription, isSkuShort, isActivityShort, reason} = standingOf(item, now)
  const {sku, singlePromotion: promotion} = dynamicData
  if (!sku) return {hasEntries: false, ways: []}
  if (staticData.itemInfo.itemType === ITEM_TYPE_MAP.gift) {
    const text = t('item.actionBar.productIsGiftCantPurchased')
    return {hasEntries: true, ways: [{text, colour: 'off', disabled: true}]}
  }

  // The prescription notice goes before all other hints, and the licence text shows only if
  // neither stock nor delivery area is a problem.
  const getTip = () => {
    if (isPrescription) return t('item.actionBar.prescription')
    return isSkuShort || !dynamicData.inCoveredArea ? reason : staticData.licenceScopeTips
  }
  const tip = getTip()
  const refusal = isSkuShort ? reason : undefined
  const buyNow = t('item.actionBar.buyNow')
  if (isIntegralMall) {
    // With a promotion its own stock counts, without one that of the SKU.
    const disabled = promotion ? isActivityShort : isSkuShort
    return {tip, hasEntries: false, ways: [{text: buyNow, colour: 'buy', disabled, opens: BUY_NOW, refusal}]}
  }

  const bar = (...ways: WayToBuy[]) => ({tip, hasEntries: true, ways})
  const ordinary = {price: formatPrice({price: dynamicData.price}), text: t('item.groupSkill.aloneBuy')}
  const addCart: WayToBuy = {text: t('item.actionBar.addCart'), colour: 'buy', opens: ADD_CART, refusal}
  // The purchase button names the ordinary price only before a `seckill` or `presale` that is
  // announced and has `limitPreHeat`. Otherwise it is a plain purchase without a price.
  const pair = () => {
    const isBefore =
      (promotion?.promotionType === seckill || promotion?.promotionType === presale) &&
      !promotion.isStart &&
      promotion.isAnnounced &&
      promotion.limitPreHeat
    return bar(addCart, {...(isBefore ? ordinary : {text: buyNow}), colour: 'buy', opens: BUY_NOW, refusal})
  }
  if (isPrescription || !promotion) return pair()

  const {promotionType, isStart} = promotion
  if (promotionType === groupPurchasing) {
    // While the campaign runs, the source has to tell a purchase alone from one in a group. Before
    // the start there is no such choice, so `BUY_NOW` will do.
    const alone: WayToBuy = {
      ...ordinary,
      colour: 'buy',
      disabled: isSkuShort,
      opens: isStart ? BUY_NOW_ORIGIN : BUY_NOW,
    }
    if (!isStart) return bar({...addCart, disabled: isSkuShort}, alone)
    const together = {colour: 'group', disabled: isActivityShort} as const
    // An invited buyer gets the joining button alone, without the purchase at the ordinary price.
    if (invitationOf(item.visit, promotion)) {
      return bar({...together, text: t('item.actionBar.joinGroupBtn'), opens: GROUP_PURCHASE_SHARED})
    }
    const price = formatPrice({price: promotion.activityPrice})
    return bar(alone, {...together, price, text: t('item.actionBar.openGroupBtnLabel'), opens: GROUP_PURCHASE_BUY})
  }
  // This must come before the check of `isStart`, which would offer the ordinary pair for a
  // promotion that is still awaited.
  if (isAwaited(promotion)) {
    const text = t('item.actionBar.activityUnStart')
    return {hasEntries: true, ways: [{text, colour: 'promotion', disabled: true}]}
  }
  if (!isStart) return pair()
  if (promotionType === presale) {
    return bar({text: presaleText(promotion), colour: 'presale', disabled: isActivityShort, opens: BUY_NOW})
  }
  const buy: WayToBuy = {text: buyNow, colour: 'buy', disabled: isActivityShort, opens: BUY_NOW, refusal}
  // Of the promotions that get this far, only `straightDown` lets the item into the cart.
  return promotionType === straightDown ? bar(addCart, buy) : bar(buy)
}

/**
 * `presellPay` fills both texts. Any pay type other than the deposit, also a missing one, counts
 * as paid whole.
 */
function presaleText({activity, presellPay}: SinglePromotion) {
  const price = formatPrice({price: presellPay})
  const isDeposit = activity.preSellPayTypeDict === PRESALE_TYPE.deposit
  return t(isDeposit ? 'item.actionBar.presellBtn' : 'item.actionBar.fullPayBtn', {price})
}
