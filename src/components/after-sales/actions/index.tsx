import {View} from 'react-native'
import {postApiTradeReverseBuyerRevoke} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import type {PackageSearchQuery} from '@/api/trade/packages'
import {BottomBar} from '@/components/common/bottom-bar'
import {looks} from '@/components/order/actions/style'
import {TRADE_TYPE} from '@/constants/order'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {Button} from '@/kit/button'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog, successModal} from '@/utils/dialogs'
import {ReturnShippingSelect} from './shipping-sheet'
import {styles} from './style'

interface Props {
  afterSale: ReverseTradeOrder
  /** "detail": at the foot of its own page. */
  source: 'manage' | 'detail'
  /** Shows what has become of it. */
  refreshData: () => unknown
}

interface Action {
  text: MessageId
  look: keyof typeof looks
  onPress: () => void
}

/** What the buyer can do with an after-sale. The backend says what is allowed. */
export function ASActions({afterSale, source, refreshData}: Props) {
  const {id, operationList, tradeType, derivativeTradeOrderId: newOrderId, baseDataInfo} = afterSale
  const {key, open, ...sheet} = useSheet()
  const [withdraw, isBusy] = useSendOnce(async () => {
    try {
      await postApiTradeReverseBuyerRevoke({id})
    } finally {
      await refreshData() // also after a failure: perhaps only the answer got lost
    }
  })
  const askToWithdraw = () =>
    showConfirmDialog(t('trade.afterSales.ifSureToCancelApplication'), t('trade.afterSales.closeApply'), withdraw)

  const {auditRejectReason, qcRejectReason} = baseDataInfo?.notes ?? {}
  const reason = auditRejectReason || qcRejectReason
  const refusal: Action = {
    text: 'trade.afterSales.viewReason',
    look: 'main',
    onPress: () => reason && successModal(reason, '', undefined, {activeOk: true}),
  }
  const actions: Record<string, Action | false | undefined> = {
    cancelAfterSales: {text: 'trade.afterSales.cancelReturn', look: 'plain', onPress: askToWithdraw},
    confirmReceiveReplacement: {
      text: 'trade.afterSales.confirmReceipt',
      look: 'main',
      onPress: () => newOrderId && NavigationService.navigate('OrderConfirm', {orderId: newOrderId}),
    },
    checkSellerRejectReason: source === 'detail' && refusal,
    checkPlatformRejectReason: source === 'detail' && refusal,
    // What came from abroad can't be sent back.
    returnItems: tradeType !== TRADE_TYPE.cbe && {text: 'trade.order.iWantToSend', look: 'main', onPress: open},
    checkLogistics: {
      text: 'trade.order.sendAShippment',
      look: 'main',
      onPress: () =>
        NavigationService.navigate('OrderLogistics', {
          sid: JSON.stringify({reverseTradeOrderId: id} satisfies PackageSearchQuery),
        }),
    },
    viewDetail: {
      text: 'trade.afterSales.viewDetail',
      look: 'plain',
      onPress: () => NavigationService.navigate('ASDetail', {asid: id}),
    },
  }
  const offers = [...(operationList ?? []), source === 'manage' && 'viewDetail']
  const buttons = offers.map((code) => actions[code || '']).filter((action) => !!action)
  if (!buttons.length) return null
  const row = (
    <View style={[styles.row, isBusy && styles.busy]}>
      {buttons.map(({text, look, onPress}, index) => (
        <Button key={index} size="small" capsule {...looks[look]} style={styles.button} onPress={onPress}>
          {t(text)}
        </Button>
      ))}
      {key > 0 && <ReturnShippingSelect key={key} {...sheet} afterSale={afterSale} />}
    </View>
  )
  return source === 'detail' ? <BottomBar>{row}</BottomBar> : row
}
