/*
 * Shows what a line costs: a tax text for goods from abroad, then the member price or the actual
 * amount, and the unit behind it for weighed goods.
 */
import {View} from 'react-native'
import type {CartLine} from '@/api/trade/cart'
import {MemberPrice} from '@/components/common/member-price'
import {Money} from '@/components/common/money'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {isFromAbroad} from '@/utils/product'
import {isWeighed} from './quantity'
import {styles} from './style'

export function Price({line, isForMembers}: {line: CartLine; isForMembers: boolean}) {
  // A line without a price leaves all three undefined. A tariff of 0 counts as none and gives the
  // tax-included text, just as a member price of 0 gives the actual amount.
  const {actualAmt, memberPrice, tariff} = line.price ?? {}
  const unit = isWeighed(line) && line.sku?.marketingUnit
  return (
    <>
      {isFromAbroad(line.item) && (
        <Text style={styles.tax}>
          {tariff ? t('trade.cart.tariff', {tariff: formatPrice({price: tariff})}) : t('trade.order.taxIncluded')}
        </Text>
      )}
      <View style={styles.amount}>
        {isForMembers && memberPrice ? (
          <MemberPrice size="sm" memberPrice={memberPrice} normalPrice={actualAmt} containerStyle={styles.forMembers} />
        ) : (
          <Money amount={actualAmt} />
        )}
        {!!unit && <Text style={styles.unit}>/{unit}</Text>}
      </View>
    </>
  )
}
