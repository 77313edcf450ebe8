/*
 * Chooses the buttons of the SKU sheet, with their text, colour, disabled state and the action of
 * a press. The item's standing and its promotion are read first; then the cases are tried in
 * order, and the first that fits returns its buttons. A button may carry its own source and group,
 * which tell the purchase what it belongs to.
 */
import type {BuyingGroup} from '@/api/trade/group-buying'
import {CAMPAIGN_SUB_TYPE, PRESALE_TYPE} from '@/constants/campaign'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {invitationOf, isAwaited} from '../../data/promotion'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'
import type {ButtonFace} from '../button'
import {standingOf} from '../standing'
import type {ItemForSale} from '../standing'

const {presale, groupPurchasing, straightDown} = CAMPAIGN_SUB_TYPE
const {ADD_CART, BUY_NOW, BUY_NOW_ORIGIN, GROUP_PURCHASE_BUY, GROUP_PURCHASE_SHARED, GROUP_PURCHASE_SELECTED} =
  SOURCE_TYPE_MAP

export interface WayToBuy extends ButtonFace {
  does: 'add' | 'buy'
  /** The source of the purchase, if it isn't the one for which the sheet was opened. */
  source?: PurchaseSource
  /**
   * Set only to join a group that already exists; a purchase that opens a new group has none.
   */
  groupId?: number
}

/** The buttons of the SKU sheet. They depend on what the sheet was opened for. */
export function waysToBuy(
  item: ItemForSale,
  source: PurchaseSource,
  group: Pick<BuyingGroup, 'id' | 'promotionId'> | undefined,
  now = backendNow(),
): WayToBuy[] {
  const {isPrescription, isSkuShort, isActivityShort} = standingOf(item, now)
  const {sku, singlePromotion: promotion} = item.dynamicData
  // The SKU has no value for some attribute, so the buyer still has to choose one.
  const isIncomplete = (sku?.attributes?.length ?? 0) < item.staticData.itemInfo.skuAttributes.length
  // With one attribute to choose and none chosen, 0 < 1 disables both ordinary buttons. An item
  // without attributes gives 0 < 0 and isn't incomplete.
  const disabled = isSkuShort || isIncomplete
  const addCart: WayToBuy = {text: t('item.actionBar.addCart'), colour: 'buy', does: 'add', disabled}
  const buyNow: WayToBuy = {text: t('item.actionBar.buyNow'), colour: 'buy', does: 'buy', disabled}

  // If one of these buttons has opened the sheet, the sheet shows only that button.
  const openers: Partial<Record<PurchaseSource, WayToBuy[]>> = {[ADD_CART]: [addCart], [BUY_NOW]: [buyNow]}
  // Undefined for a source other than these two, so that `opener ??` below falls back to the
  // buttons of its case.
  const opener = openers[source]

  // Checked before the promotion, so a prescription medicine gets no promotion button, and no
  // button at all unless one of the two openers was pressed.
  if (isPrescription) return opener ?? []
  if (!promotion) return opener ?? [addCart, buyNow]

  const {promotionType, isStart, activity} = promotion
  // Gives the source and id of the group to join, or something falsy if the buyer opens a group of
  // their own.
  const groupToJoin = () => {
    if (source === GROUP_PURCHASE_BUY) return undefined
    // The chosen group counts only if it belongs to this very promotion: a group of promotion 7
    // isn't joined under activity 12.
    if (source === GROUP_PURCHASE_SELECTED) return group?.promotionId === activity.id && {source, groupId: group.id}
    const groupId = invitationOf(item.visit, promotion)
    return groupId && {source: GROUP_PURCHASE_SHARED, groupId}
  }
  if (promotionType === presale) {
    const face = {colour: 'presale', does: 'buy'} as const
    if (isStart) {
      const isDeposit = activity.preSellPayTypeDict === PRESALE_TYPE.deposit
      const text = t(isDeposit ? 'item.actionBar.presellBtnLabel' : 'item.actionBar.fullPresellBtnLabel')
      return [{...face, text, disabled: isActivityShort}]
    }
    if (isAwaited(promotion)) return [{...face, text: t('item.actionBar.activityUnStart'), disabled: true}]
    return opener ?? []
  }
  if (promotionType === groupPurchasing) {
    // Stands before the check of `isStart`, because the ordinary price doesn't depend on the group
    // promotion.
    if (source === BUY_NOW_ORIGIN) return [{...buyNow, source}]
    if (!isStart) return opener ?? [addCart, buyNow]
    const joined = groupToJoin()
    const text = t(joined ? 'item.actionBar.groupPurchaseBtnLabel' : 'item.actionBar.openGroupBtnLabel')
    return [
      {text, colour: 'group', does: 'buy', disabled: isActivityShort, ...(joined || {source: GROUP_PURCHASE_BUY})},
    ]
  }
  // Must come before the general case for started promotions, which would replace the cart button
  // with a purchase.
  if (promotionType === straightDown && source === ADD_CART) {
    return [{...addCart, disabled: disabled || isActivityShort}]
  }
  if (isStart) return [{...buyNow, colour: 'promotion', disabled: isActivityShort}]
  // While the promotion is awaited, the button is shown but can't be pressed; otherwise the
  // ordinary buttons return.
  return isAwaited(promotion) ? [{...buyNow, disabled: true}] : (opener ?? [addCart, buyNow])
}
