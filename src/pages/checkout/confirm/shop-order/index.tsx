/*
 * Renders a section for each shop order of the contract in the checkout context, its lines first
 * and its total last. Prices and quantities are printed as the answer gives them; nothing is
 * computed here.
 */
import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {useCheckout} from '../context'

/** What each shop sells, with what is chosen for it. */
export function ShopOrders() {
  const {contract} = useCheckout()
  return contract.renderTradeOrderTOList?.map((order) => (
    <Section key={order.shop?.id} title={order.shop?.shopName}>
      {order.renderTradeOrderLineRspVOList?.map((line) => (
        <Text
          key={line.uniqueKey}
        >{`${line.shopSku?.shopItem?.itemName} ${line.tradeOrderLinePrice?.displayUnitAmt} x${line.tradeQty}`}</Text>
      ))}
      <Text>{order.orderTotalAmt}</Text>
    </Section>
  ))
}
