/*
 * Draws one line of goods with its picture, name, options, prices, quantity and at most one
 * platform promotion. Goods sold by weight are priced by the whole line and others by the piece,
 * and that choice runs through all the price logic. A members' price replaces the usual one only
 * where it is lower.
 */
import {View} from 'react-native'
import type {CalculatedLine} from '@/api/trade/checkout'
import {FormerPrice} from '@/components/common/former-price'
import {Money} from '@/components/common/money'
import {PointPrice} from '@/components/common/point-price'
import {NameTags} from '@/components/common/name-tags'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {roundQuantity} from '@/utils/number'
import {formatPrice, isReduced} from '@/utils/price'
import {getProductPromotionTag, getRewardTag, isFromAbroad} from '@/utils/product'
import {useCheckout} from '../context'
import {BenefitRow} from './benefit-row'
import {memberPriceOf} from './member-price'
import {Picture} from './picture'
import {isInvitation} from './promotions'
import {SkuOptions} from './sku-options'
import {styles} from './style'

export function LineRow({line}: {line: CalculatedLine}) {
  const {isPointsMall, isFromCart} = useCheckout().params
  const {shopSku, tradeOrderLinePrice: price, tradeQty} = line
  const item = shopSku?.shopItem
  const unit = shopSku?.marketingUnit ?? ''
  const isWeighed = item?.businessType === ITEM_BUSINESS_TYPE_DICT.weight
  // Must follow the same rule as memberPriceOf, which compares with the line amount for weighed
  // goods and the unit amount for others. Otherwise a line's price would be compared with that of
  // a single piece.
  const cashPrice = isWeighed ? price?.displaySkuAmt : price?.displayUnitAmt
  const memberPrice = memberPriceOf(line)
  // A price from memberPriceOf isn't enough by itself, since that function also lets through one
  // equal to the usual price.
  const isForMembers = isReduced(memberPrice, cashPrice)
  // With 9.9 for all and 9.5 for members, 9.5 is shown and 9.9 is handed on as the former price.
  // The members' price also steps in when the usual one is missing.
  const ownPrice = isForMembers ? memberPrice : (cashPrice ?? memberPrice)
  // The campaign's tag wins over the reward's. Neither is shown when the members' price applies.
  const tag = getProductPromotionTag(line.campaignSubType) ?? getRewardTag(line.promotionTag)
  // Only the first platform promotion is shown, and only if it has an id. One that still waits for
  // the buyer to choose goods is left out unless they came from the cart, where that choice is
  // made.
  const benefit = line.matchedPlatformBenefitList?.[0]
  return (
    <View style={styles.line}>
      <View style={styles.product}>
        <Picture line={line} size={72} tag={isForMembers ? undefined : tag} />
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.name}>
            {item?.itemName}
          </Text>
          <NameTags medicine={item} businessType={item?.businessType} />
          <SkuOptions line={line} />
          {isWeighed && (
            <Text style={styles.note}>
              {t('trade.preorder.table.weightItemUnitPrice', {
                price: formatPrice({price: price?.displayUnitAmt}),
                unit,
              })}
            </Text>
          )}
        </View>
        <View style={styles.amounts}>
          {isPointsMall && price?.pointUnitAmt ? (
            <PointPrice
              pointPriceType={shopSku?.pointPriceType}
              pointPrc={price.pointUnitAmt}
              cashPrc={cashPrice}
              size="xs"
              color={themes.$gray}
            />
          ) : (
            <>
              <Money amount={ownPrice} color={themes.$colorText} />
              <FormerPrice former={cashPrice} price={ownPrice} style={styles.note} />
            </>
          )}
          {isFromAbroad(item) && (
            <Text style={styles.note}>
              {price?.taxAmt
                ? t('trade.preorder.table.itemTaxFee', {fee: formatPrice({price: price.taxAmt})})
                : t('trade.order.taxIncluded')}
            </Text>
          )}
          <Text style={styles.note}>{isWeighed ? `${roundQuantity(tradeQty)}${unit}` : `x${tradeQty ?? '-'}`}</Text>
        </View>
      </View>
      {!!benefit?.id && (isFromCart || !isInvitation(benefit)) && <BenefitRow benefit={benefit} numberOfLines={1} />}
    </View>
  )
}
