/*
 * Turns an answer that refuses the order into a dialog with a way out. `showObstacle` asks
 * `isRefused` first and shows nothing for an order that can be bought. The operation then decides
 * whether the buyer leaves or buys the quantities that are left. Any other operation leads to the
 * address pages.
 */
import type {Calculation} from '@/api/trade/checkout'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {openGoods} from '@/services/shopping-mode'
import {errorModal, showConfirmDialog} from '@/utils/dialogs'
import {getSlot} from '../slot'
import {lacksMedicine} from './request'

interface Ways {
  addressId: number | undefined
  leave: () => void
  /** Reduces the order to these quantities, by SKU. */
  buyLess: (left: Record<string, number>) => void
}

/** Some backends leave out a `canBuy` that is false, and give only the reason. */
export function isRefused({buyCanBuyTO}: Pick<Calculation, 'buyCanBuyTO'>) {
  const {canBuy, reason} = buyCanBuyTO ?? {}
  // With `canBuy` missing, a reason alone refuses the order. With neither, or without
  // `buyCanBuyTO`, the result is false.
  return !(canBuy ?? !reason)
}

/** Returns a function that closes the dialog, if there is one. */
export function showObstacle(answer: Calculation, {addressId, leave, buyLess}: Ways) {
  if (!isRefused(answer)) return undefined
  const {buyCanBuyTO, extObj} = answer
  const {reason} = buyCanBuyTO ?? {}
  // As strings, 0 and '0' match alike, and a missing operation matches neither case below.
  const operation = String(buyCanBuyTO?.operation)
  const title = t('common.modal.tipTitle')
  if (operation === '0') return errorModal(title, reason, leave, {okText: t('common.modal.backBtn')})
  // Without quantities there is nothing to reduce the order to, so an empty `extObj` falls through
  // to the address dialog.
  if (operation === '3' && extObj && Object.keys(extObj).length) {
    const warning = lacksMedicine(extObj, getSlot()) && t('trade.preorder.tipModal.prescriptionUsed')
    const text = [reason, warning].filter(Boolean).join('\n\n')
    return showConfirmDialog(title, text, () => buyLess(extObj), {
      okText: t('trade.preorder.tipModal.continueBuy'),
      cancelText: t('trade.payResult.backToHome'),
      onCancel: openGoods,
    })
  }
  const chooseAddress = () =>
    addressId === undefined
      ? NavigationService.navigate('CreateAddress')
      : NavigationService.navigate('SelectAddress', {selectedId: addressId})
  return showConfirmDialog(title, reason, chooseAddress, {
    okText: t(addressId === undefined ? 'trade.preorder.tipModal.newAddress' : 'trade.preorder.tipModal.switchAddress'),
  })
}
