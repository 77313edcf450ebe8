import {CAMPAIGN_SUB_TYPE, PRESALE_TYPE} from '@/constants/campaign'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {needsPrescription} from '@/utils/medicine'
import {formatPrice} from '@/utils/price'
import type {GroupToJoin, ItemDetail} from '../data/context'
import {invitationOf, isAwaited} from '../data/promotion'
import {isShort} from '../data/quantity'
import type {SinglePromotion} from '../data/records'
import {ITEM_TYPE_MAP, SERVICE_TIME_TYPE_MAP, SOURCE_TYPE_MAP} from '../data/vocabulary'
import type {PurchaseSource} from '../data/vocabulary'
import type {ButtonFace} from './button'

const {presale, groupPurchasing, straightDown, seckill} = CAMPAIGN_SUB_TYPE
const {ADD_CART, BUY_NOW, BUY_NOW_ORIGIN, GROUP_PURCHASE_BUY, GROUP_PURCHASE_SHARED, GROUP_PURCHASE_SELECTED} =
  SOURCE_TYPE_MAP

export type ItemForSale = Pick<ItemDetail, 'staticData' | 'dynamicData' | 'visit' | 'isPointsMall'> &
  Partial<Pick<ItemDetail, 'unanswered'>>

/** A button at the bottom of the page. */
interface SheetOpener extends ButtonFace {
  /** The kind of purchase for which a press opens the SKU sheet. */
  opens?: PurchaseSource
  /** The reason that a press shows in place of the SKU sheet. */
  refusal?: string | undefined
}

interface Bar {
  tip?: string | null | undefined
  /** Shows the buttons for store, cart and favourites. */
  hasEntries: boolean
  openers: SheetOpener[]
}

/** The bar at the bottom of the page. */
export function barOf(item: ItemForSale, now = backendNow()): Bar {
  const {staticData, dynamicData, isPointsMall} = item
  const {isPrescription, isSkuShort, isActivityShort, reason} = standingOf(item, now)
  const {sku, singlePromotion: promotion} = dynamicData
  if (!sku) return {hasEntries: false, openers: []}
  if (staticData.itemInfo.itemType === ITEM_TYPE_MAP.gift) {
    const text = t('item.actionBar.productIsGiftCantPurchased')
    return {hasEntries: true, openers: [{text, colour: 'off', disabled: true}]}
  }

  const getTip = () => {
    if (isPrescription) return t('item.actionBar.prescription')
    return isSkuShort || !dynamicData.inCoveredArea ? reason : staticData.licenceScopeTips
  }
  const tip = getTip()
  const refusal = isSkuShort ? reason : undefined
  const buyNow = t('item.actionBar.buyNow')
  const buy: SheetOpener = {text: buyNow, colour: 'buy', disabled: isActivityShort, opens: BUY_NOW, refusal}
  if (isPointsMall) return {tip, hasEntries: false, openers: [buy]}

  const bar = (...openers: SheetOpener[]) => ({tip, hasEntries: true, openers})
  const known = (price: number | null | undefined) => (item.unanswered ? undefined : price)
  const ordinary = {price: formatPrice({price: known(dynamicData.price)}), text: t('item.groupSkill.aloneBuy')}
  const addCart: SheetOpener = {text: t('item.actionBar.addCart'), colour: 'buy', opens: ADD_CART, refusal}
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
    const alone: SheetOpener = {
      ...ordinary,
      colour: 'buy',
      disabled: isSkuShort,
      opens: isStart ? BUY_NOW_ORIGIN : BUY_NOW,
    }
    if (!isStart) return bar({...addCart, disabled: isSkuShort}, alone)
    const together = {colour: 'group', disabled: isActivityShort} as const
    if (invitationOf(item.visit, promotion)) {
      return bar({...together, text: t('item.actionBar.joinGroupBtn'), opens: GROUP_PURCHASE_SHARED})
    }
    const price = formatPrice({price: known(promotion.activityPrice)})
    return bar(alone, {...together, price, text: t('item.actionBar.openGroupBtnLabel'), opens: GROUP_PURCHASE_BUY})
  }
  if (isAwaited(promotion)) {
    const text = t('item.actionBar.activityUnStart')
    return {hasEntries: true, openers: [{text, colour: 'promotion', disabled: true}]}
  }
  if (!isStart) return pair()
  if (promotionType === presale) {
    return bar({
      text: presaleText(promotion, known(promotion.presellPay)),
      colour: 'presale',
      disabled: isActivityShort,
      opens: BUY_NOW,
    })
  }
  return promotionType === straightDown ? bar(addCart, buy) : bar(buy)
}

/** A button of the SKU sheet. */
export interface WayToBuy extends ButtonFace {
  does: 'add' | 'buy'
  /** The source of the purchase, if it isn't the one for which the sheet was opened. */
  source?: PurchaseSource
  groupId?: number
}

/** The buttons of the SKU sheet. They depend on what the sheet was opened for. */
export function waysToBuy(
  item: ItemForSale,
  source: PurchaseSource,
  group: GroupToJoin | undefined,
  now = backendNow(),
): WayToBuy[] {
  const {isPrescription, isSkuShort, isActivityShort} = standingOf(item, now)
  const {sku, singlePromotion: promotion} = item.dynamicData
  // The SKU has no value for some attribute, so the buyer still has to choose one.
  const isIncomplete = (sku?.attributes?.length ?? 0) < item.staticData.itemInfo.skuAttributes.length
  const disabled = isSkuShort || isIncomplete
  const addCart: WayToBuy = {text: t('item.actionBar.addCart'), colour: 'buy', does: 'add', disabled}
  const buyNow: WayToBuy = {text: t('item.actionBar.buyNow'), colour: 'buy', does: 'buy', disabled}

  // If one of these buttons has opened the sheet, the sheet shows only that button.
  const sameButton: Partial<Record<PurchaseSource, WayToBuy[]>> = {[ADD_CART]: [addCart], [BUY_NOW]: [buyNow]}
  const pressed = sameButton[source]

  if (isPrescription) return pressed ?? []
  if (!promotion) return pressed ?? [addCart, buyNow]

  const {promotionType, isStart, activity} = promotion
  const groupToJoin = () => {
    if (source === GROUP_PURCHASE_BUY) return undefined
    if (source === GROUP_PURCHASE_SELECTED) return group?.promotionId === activity.id && {source, groupId: group.id}
    const groupId = invitationOf(item.visit, promotion)
    return groupId && {source: GROUP_PURCHASE_SHARED, groupId}
  }
  if (promotionType === presale) {
    const face = {colour: 'presale', does: 'buy'} as const
    if (isStart) return [{...face, text: presaleText(promotion), disabled: isActivityShort}]
    if (isAwaited(promotion)) return [{...face, text: t('item.actionBar.activityUnStart'), disabled: true}]
    return pressed ?? []
  }
  if (promotionType === groupPurchasing) {
    if (source === BUY_NOW_ORIGIN) return [{...buyNow, source}]
    if (!isStart) return pressed ?? [addCart, buyNow]
    const joined = groupToJoin()
    const text = t(joined ? 'item.actionBar.groupPurchaseBtnLabel' : 'item.actionBar.openGroupBtnLabel')
    return [
      {text, colour: 'group', does: 'buy', disabled: isActivityShort, ...(joined || {source: GROUP_PURCHASE_BUY})},
    ]
  }
  if (promotionType === straightDown && source === ADD_CART) {
    return [{...addCart, disabled: disabled || isActivityShort}]
  }
  if (isStart) return [{...buyNow, colour: 'promotion', disabled: isActivityShort}]
  return isAwaited(promotion) ? [{...buyNow, disabled: true}] : (pressed ?? [addCart, buyNow])
}

/** The text of a presale's button. It names the amount in the bar, where no price stands beside the button. */
function presaleText({activity}: SinglePromotion, amount?: number | null) {
  const isDeposit = activity.preSellPayTypeDict === PRESALE_TYPE.deposit
  if (amount == null) return t(isDeposit ? 'item.actionBar.presellBtnLabel' : 'item.actionBar.fullPresellBtnLabel')
  return t(isDeposit ? 'item.actionBar.presellBtn' : 'item.actionBar.fullPayBtn', {price: formatPrice({price: amount})})
}

function standingOf({staticData, dynamicData, unanswered}: ItemForSale, now: number) {
  const {itemInfo, isGeneralShop} = staticData
  const {sku, selectedSkuStock, singlePromotion, inCoveredArea} = dynamicData
  const isExpired =
    itemInfo.serviceTimeTypeDict === SERVICE_TIME_TYPE_MAP.timeRange && now > (itemInfo.serviceValidityExpireAt ?? now)

  const getReason = () => {
    if (!inCoveredArea) return t('item.actionBar.notDelivered')
    if (!selectedSkuStock || (singlePromotion && singlePromotion.activityStock < 1)) {
      return t(isGeneralShop ? 'item.actionBar.soldOutHere' : 'item.actionBar.soldOutCantBuy')
    }
    if (isShort(selectedSkuStock, sku)) return t('item.actionBar.stockOutCantBuy')
    return isExpired ? t('item.actionBar.expire') : undefined
  }
  const isPrescription = needsPrescription(itemInfo.medicineType)
  // The stock is that of the last choice. A press asks for the present one.
  if (unanswered) return {isPrescription, isSkuShort: false, isActivityShort: false}
  return {
    isPrescription,
    /**
     * Too little is in stock, or the service has expired. `isActivityShort` tells the same of the promotion's stock, if
     * there is a promotion.
     */
    isSkuShort: isExpired || isShort(selectedSkuStock, sku),
    isActivityShort: isExpired || isShort(singlePromotion?.activityStock ?? selectedSkuStock, sku),
    reason: getReason(),
  }
}
