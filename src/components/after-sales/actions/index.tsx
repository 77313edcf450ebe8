/*
 * Offers the buyer the buttons for what can be done with an after-sale. The codes in
 * `operationList` pick entries from the `actions` table, and codes that are unknown or ruled out
 * there add no button. Most entries lead to another page, while withdrawing asks first and then
 * sends a request from here. The after-sale's own page shows the buttons in a bottom bar, a list
 * shows them inside the card.
 */
import {View} from 'react-native'
import {postApiTradeReverseBuyerRevoke} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import type {PackageSearchQuery} from '@/api/trade/packages'
import {ActionButtons} from '@/components/common/action-buttons'
import type {Action} from '@/components/common/action-buttons'
import {BottomBar} from '@/components/common/bottom-bar'
import {useOutdated} from '@/components/common/paged-list/use-outdated'
import {TRADE_TYPE} from '@/constants/order'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {outOfReach} from '@/kit/out-of-reach'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog, successModal} from '@/utils/dialogs'
import {afterSaleNameOf} from '../after-sale-name'
import {ReturnShippingSelect} from './shipping-sheet'
import {styles} from './style'

interface Props {
  afterSale: ReverseTradeOrder
  /** "detail" is the after-sale's own page, "manage" a list. */
  source: 'manage' | 'detail'
  /**
   * Awaited as the last part of a withdrawal, so that `withdraw` doesn't settle before the refresh
   * does.
   */
  refreshData: () => unknown
}

export function AfterSaleActions({afterSale, source, refreshData}: Props) {
  const {id, operationList, tradeType, derivativeTradeOrderId: newOrderId, baseDataInfo} = afterSale
  // The shipping sheet is mounted only when `key` is above 0, and a different key mounts a fresh
  // one. The rest of `useSheet` goes to the sheet as its props.
  const {key, open, ...sheet} = useSheet()
  const [isOutdated, markOutdated] = useOutdated(afterSale)
  // If the request throws, the after-sale isn't marked and the buttons can be used for another
  // try. Marking comes before the refresh, because until new data arrive the old `operationList`
  // would still offer the withdrawal.
  const [withdraw, isBusy] = useSendOnce(async () => {
    await postApiTradeReverseBuyerRevoke({id})
    markOutdated()
    await refreshData()
  })
  const askToWithdraw = () =>
    showConfirmDialog(t('trade.afterSales.ifSureToCancelApplication'), t('trade.afterSales.closeApply'), withdraw, {
      about: afterSaleNameOf(afterSale),
      okText: t('trade.afterSales.cancelReturn'),
      cancelText: t('trade.order.thinkAgain'),
    })

  const {auditRejectReason, qcRejectReason} = baseDataInfo?.notes ?? {}
  // `||` and not `??`, so that an empty audit reason also gives way to the other one.
  const reason = auditRejectReason || qcRejectReason
  const refusal: Action = {
    text: t('trade.afterSales.viewReason'),
    // Without a reason a press does nothing, rather than opening an empty dialog.
    onPress: () => reason && successModal(reason, '', undefined, {isOkFilled: true}),
  }
  // The keys are the codes of `operationList`. An entry that is `false` hides its button even
  // though the code was sent.
  const actions: Record<string, Action | false | undefined> = {
    cancelAfterSales: {text: t('trade.afterSales.cancelReturn'), kind: 'undo', onPress: askToWithdraw},
    confirmReceiveReplacement: {
      text: t('trade.afterSales.confirmReceipt'),
      kind: 'main',
      // A press does nothing as long as the after-sale has no id of a new order.
      onPress: () => newOrderId && NavigationService.navigate('OrderConfirm', {orderId: newOrderId}),
    },
    checkSellerRejectReason: source === 'detail' && refusal,
    checkPlatformRejectReason: source === 'detail' && refusal,
    // Goods from abroad can't be sent back.
    returnItems: tradeType !== TRADE_TYPE.cbe && {text: t('trade.order.iWantToSend'), kind: 'main', onPress: open},
    checkLogistics: {
      text: t('trade.order.sendAShippment'),
      // The page takes its search as one JSON text in `sid`, so the after-sale's id is wrapped in
      // an object first.
      onPress: () =>
        NavigationService.navigate('OrderLogistics', {
          sid: JSON.stringify({reverseTradeOrderId: id} satisfies PackageSearchQuery),
        }),
    },
    viewDetail: {
      text: t('trade.afterSales.viewDetail'),
      onPress: () => NavigationService.navigate('ASDetail', {asid: id}),
    },
  }
  // A list adds the link to the detail page last, whatever the codes are.
  const offers = [...(operationList ?? []), source === 'manage' && 'viewDetail']
  // Both codes for a refusal share the object `refusal`, so the `Set` turns the two into one
  // button. An empty code finds no entry, and the filter drops it together with the `false` ones.
  const offered = [...new Set(offers.map((code) => actions[code || '']))].filter((action) => !!action)
  // Happens only on the detail page, where it avoids an empty bottom bar; a list has at least
  // `viewDetail`.
  if (!offered.length) return null
  const row = (
    <>
      <ActionButtons actions={offered} isBusy={isBusy || isOutdated} />
      {key > 0 && <ReturnShippingSelect key={key} {...sheet} afterSale={afterSale} />}
    </>
  )
  return source === 'detail' ? (
    <BottomBar>{row}</BottomBar>
  ) : (
    <View style={styles.inCard} {...outOfReach(isOutdated)}>
      {row}
    </View>
  )
}
