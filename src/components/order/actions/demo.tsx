/*
 * Demo entries that show an order's buttons in typical states, without a backend: the operation
 * codes are written by hand, and refreshing does nothing.
 */
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import type {Demos} from '@/kit/demo'
import {OrderActions} from '.'

/**
 * Returns a component for the given codes. They are set after `...order`, so they win over an
 * `operationList` in it, while `props` come last and can replace the source `manage`.
 */
const actions =
  (codes: string[], order?: Partial<TradeOrder>, props?: Partial<ComponentProps<typeof OrderActions>>) => () => (
    <View style={{paddingHorizontal: 12, paddingVertical: 7, backgroundColor: '#fff'}}>
      <OrderActions
        order={{id: 1, ...order, operationList: codes.map((operation) => ({operation}))}}
        source="manage"
        refreshData={() => {}}
        {...props}
      />
    </View>
  )

export default {
  待付款: actions(['pay', 'buyerCancelBeforePay']),
  一起付款: actions(['pay', 'buyerCancelBeforePay'], {isInGroup: true}),
  冷链配送: actions(['coldChainReceiptOrder', 'checkPickUpCode', 'orderPartReceipt', 'OrderRejectionOfGoods'], {
    orderType: 'COLD_CHAIN_SELF_RAPID',
  }),
  已完成: actions(['comment', 'buyerApplyReverse', 'buyerApplyInvoice', 'buyAgain', 'deleteOrder']),
  订单详情: actions(['comment', 'buyerApplyReverse', 'viewInvoice', 'buyAgain'], {}, {source: 'detail'}),
} satisfies Demos
