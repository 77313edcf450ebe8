/*
 * Lists the products of one order under its shop's name, with a button to evaluate the order
 * unless its status is EVALUATED; a missing status keeps the button. Pressing the title opens the
 * order, and the button passes the order's id on to the form. Each line goes through soldAs to
 * become a sku for the product row, and the shop's id is set after the spread, so it replaces one
 * from the pack.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {BoughtSku, TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {Icon} from '@/components/common/icon'
import {Section} from '@/components/common/section'
import {EvaluatedProduct} from '@/components/evaluation/product'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {themes} from '@/constants/themes'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  order: TradeOrder
  /**
   * Hides the outlet icon; the shop's name stays.
   */
  isInternal?: boolean
}

export const OrderEvaluationCard = memo(function OrderEvaluationCard({order, isInternal}: Props) {
  const {id: orderId, shop, tradeOrderLineList: lines, tradeOrderCommentStatus: status} = order
  return (
    <Section
      title={
        <View style={styles.shop}>
          {!isInternal && <Icon type="outlet" size="xxs" color={themes.$colorText} />}
          <Text numberOfLines={1} style={styles.name}>
            {shop?.shopName}
          </Text>
        </View>
      }
      onTitlePress={() => NavigationService.navigate('OrderDetail', {orderId})}
    >
      {lines?.map((line) => (
        <EvaluatedProduct key={line.id} sku={{...soldAs(line), shopId: shop?.id}} quantity={line.tradeQty} />
      ))}
      {status !== 'EVALUATED' && (
        <Button
          type="secondary"
          size="small"
          capsule
          style={styles.evaluate}
          onPress={() => NavigationService.navigate('CreateComment', {orderId, from: 'comment-center'})}
        >
          {t('member.comment.comment')}
        </Button>
      )}
    </Section>
  )
})

/** Either the line or its pack may say that the product is sold by weight. */
function soldAs({shopSku, itemBusinessType}: TradeOrderLine): BoughtSku {
  // A weighed line overrides the pack's own type. For any other line the spread of `false` adds
  // nothing, so a pack that is itself marked as weighed stays so.
  const isWeighed = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.weight
  return {...shopSku, ...(isWeighed && {businessType: itemBusinessType})}
}
