/*
 * Draws one line of an order: an area to press with the goods, and below it the line's buttons. A
 * reward takes the compact `Reward` form and gets no buttons, while other lines get a picture,
 * facts and amounts. A press runs the caller's `onPress` if there is one, and otherwise opens the
 * item. Without an order the line has no buttons.
 */
import {View} from 'react-native'
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import type {Source} from '@/components/order/actions/types'
import {openPack} from '@/components/product/card-parts/open-item'
import {TRADE_TYPE} from '@/constants/order'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {enterPointsMall} from '@/services/shopping-mode'
import {getProductPromotionTag} from '@/utils/product'
import {OrderLineActions} from './actions'
import {Amounts} from './amounts'
import {isReward, orderLineNameOf, packOf} from './facts'
import {LinePicture} from './picture'
import {Reward} from './reward'
import {styles} from './style'

export interface LineProps {
  line: TradeOrderLine
  /** The lines of a parcel come without their order. */
  order?: TradeOrder | undefined
  /** Prices show only with "detail". */
  source: Source
  /**
   * Replaces the opening of the item. The card in a list uses it to open the order instead.
   */
  onPress?: (() => void) | undefined
}

export function OrderLineItem({line, order, source, onPress}: LineProps) {
  const isPlain = !isReward(line)
  return (
    <View style={styles.line}>
      <Touchable role="link" style={styles.product} onPress={onPress ?? (() => openItem(line, order))}>
        {isPlain ? <Product line={line} order={order} source={source} /> : <Reward line={line} />}
      </Touchable>
      {order && isPlain && <OrderLineActions order={order} line={line} source={source} />}
    </View>
  )
}

/**
 * The order's shop comes first, and the sku's own shop id is the fallback, which lines without an
 * order depend on. A line without a sku has nothing to open, so the press does nothing.
 */
function openItem({shopSku}: TradeOrderLine, order: TradeOrder | undefined) {
  if (!shopSku) return
  openPack(shopSku, {
    shopId: order?.shop?.id ?? shopSku.shopId,
    // The order's code tells the item's page that this buyer may see the medicine.
    ...(shopSku.rxFlag && {orderCode: order?.orderCode}),
  })
  // This switches the item's page to the points mall. The page below keeps its own mode.
  if (order?.tradeType === TRADE_TYPE.points) void enterPointsMall()
}

/**
 * Both codes count as cancelled. A line with no status doesn't.
 */
const CANCELLED = ['CANCELED', 'CANCEL_ALL']

/**
 * The note about a cancelled line needs both the source "detail" and the lack of an order, so it
 * appears in parcels but not on a line drawn with its order. The source also decides whether
 * `Amounts` is asked to show the price.
 */
function Product({line, order, source}: LineProps) {
  const {shopSku: sku, campaignSubType, status} = line
  const pack = packOf(line)
  return (
    <>
      <LinePicture
        src={sku?.image}
        size={88}
        isInsured={sku?.validMedicalInsuranceItem}
        tag={getProductPromotionTag(campaignSubType)}
      />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {orderLineNameOf(line)}
        </Text>
        <NameTags medicine={sku?.shopItem} businessType={sku?.businessType} />
        {!!pack && (
          <Text numberOfLines={2} style={styles.note}>
            {pack}
          </Text>
        )}
        {!order && source === 'detail' && CANCELLED.includes(status ?? '') && (
          <Text style={styles.cancelled}>{t('trade.order.canceledBySeller')}</Text>
        )}
      </View>
      <Amounts line={line} order={order} hasPrice={source === 'detail'} />
    </>
  )
}
