/*
 * Renders the part of the checkout that belongs to one shop: its header, an optional warning, the
 * goods, the rows with choices and the subtotal. `groupLines` splits the order into groups, which
 * can carry a benefit and gifts, and the other lines, which come after them. The route's params
 * from `useCheckout` decide which benefits show, whether a way back to the cart is offered, and
 * whether the subtotal can be in points. Nothing is stored here, so each render follows the
 * `order` that is passed in.
 */
import {View} from 'react-native'
import type {CalculatedOrder} from '@/api/trade/checkout'
import {IconButton} from '@/components/common/icon-button'
import {Money} from '@/components/common/money'
import {PointPrice} from '@/components/common/point-price'
import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {BenefitRow} from './benefit-row'
import {ChoiceRows} from './choice-rows'
import {GiftRow} from './gift-row'
import {LineRow} from './line-row'
import {groupLines, hasGiftsLeft, isInvitation} from './promotions'
import {ShopHeader} from './shop-header'
import {styles} from './style'

interface Props {
  order: CalculatedOrder
  index: number
}

/**
 * A benefit row is left out for `MEMBERBENEFITS`, and outside of the cart also for an invitation,
 * but the lines and gifts of that group still show. The button back to the cart sits inside the
 * benefit row, so it can't appear without one; it also needs an order from the cart and gifts that
 * are left. Each block after the first group gets a dividing line, and the other lines get one
 * only if a group stands above them.
 */
export function ShopOrder({order, index}: Props) {
  const {isFromCart} = useCheckout().params
  const {groups, others} = groupLines(order)
  return (
    <Section>
      <ShopHeader shop={order.shop ?? {}} index={index} />
      {!!order.orderPrompt && <Text style={styles.warning}>{order.orderPrompt}</Text>}
      {groups.map(({benefit, selected, lines, gifts}, place) => (
        <View key={place} style={[styles.group, place > 0 && styles.nextGroup]}>
          {benefit && benefit.playType !== 'MEMBERBENEFITS' && (isFromCart || !isInvitation(benefit, selected)) && (
            <BenefitRow benefit={benefit} selected={selected}>
              {isFromCart && hasGiftsLeft(benefit) && (
                <IconButton
                  type="back-to-cart"
                  label={t('trade.cart.pageTitle')}
                  icon={{size: 18}}
                  linkParams={['Cart']}
                />
              )}
            </BenefitRow>
          )}
          {lines.map((line) => (
            <LineRow key={line.uniqueKey} line={line} />
          ))}
          {gifts.length > 0 && (
            <View style={styles.gifts}>
              {gifts.map((line) => (
                <GiftRow key={line.uniqueKey} line={line} />
              ))}
            </View>
          )}
        </View>
      ))}
      {others.length > 0 && (
        <View style={[styles.group, groups.length > 0 && styles.nextGroup]}>
          {others.map((line, place) => (
            <LineRow key={line.uniqueKey ?? place} line={line} />
          ))}
        </View>
      )}
      <ChoiceRows order={order} />
      <Subtotal order={order} />
    </Section>
  )
}

/**
 * Points show only in the points mall and only if there are some; otherwise the plain amount does.
 * With 500 points and an amount of 20 the type is `POINT_CASH`, and with 500 points and no amount
 * it is `POINT`. A missing count shows as "-", while a count of 0 stays 0, because `??` replaces
 * only null and undefined.
 */
function Subtotal({order: {skuTotalCount, orderTotalAmt, actualNeedPayPoints: points}}: {order: CalculatedOrder}) {
  const {isPointsMall} = useCheckout().params
  return (
    <View style={styles.subtotal}>
      <Text style={styles.subtotalText}>
        {t('trade.preorder.table.shopTotalCountLabel', {count: skuTotalCount ?? '-'})}
      </Text>
      {isPointsMall && points ? (
        <PointPrice
          pointPriceType={orderTotalAmt ? 'POINT_CASH' : 'POINT'}
          pointPrc={points}
          cashPrc={orderTotalAmt}
          size="xs"
        />
      ) : (
        <Money amount={orderTotalAmt} />
      )}
    </View>
  )
}
