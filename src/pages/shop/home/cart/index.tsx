/*
 * Draws the bar at the bottom of a store's page: the number of goods, a button to call the store,
 * the sums and the checkout button. It keeps no state; the totals, the fees and the busy flag come
 * from the caller, which also gets the press on the checkout.
 */
import {View} from 'react-native'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormerPrice} from '@/components/common/former-price'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Money} from '@/components/common/money'
import {Touchable} from '@/components/common/touchable'
import {callStore} from '@/components/shop/call-store'
import {themes} from '@/constants/themes'
import {Badge} from '@/kit/badge'
import {Outdated} from '@/kit/outdated'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'
import {missingFor} from './totals'
import type {Totals} from './totals'

interface Props {
  totals: Totals
  /** The backend hasn't confirmed the prices yet. */
  isOutdated: boolean
  /** In yuan, like `minimumFee`, the smallest order that the store delivers. */
  deliveryFee: number
  minimumFee?: number | null
  mobile?: string | null
  isBusy: boolean
  onCheckOut: () => void
}

export function StoreCartBar({totals, isOutdated, deliveryFee, minimumFee, mobile, isBusy, onCheckOut}: Props) {
  const {count, amount, original} = totals
  const missing = missingFor(minimumFee, totals)
  // A fee of 0 is passed as null, so it is formatted like a fee that isn't known.
  const fee = formatPrice({price: deliveryFee || null})

  // The order of the cases matters: an empty cart names the whole minimum, and a filled one only
  // the rest. With a minimum of 50 and goods for 41.40, the button says that 8.60 is missing.
  const getWord = () => {
    if (!count) return t('shop.cart.minimum', {fee: formatPrice({price: minimumFee ?? 0, isShort: true})})
    return missing > 0 ? t('shop.cart.missing', {fee: formatPrice({price: missing})}) : t('shop.cart.checkout')
  }

  const summary = (
    <View style={styles.summary}>
      <Badge text={count} style={styles.badge}>
        <Facet icon="new-shopping-cart" text={t('member.basic.shopCart')} />
      </Badge>
      <Touchable style={styles.call} onPress={() => callStore(mobile)}>
        <Facet icon="customer-service" text={t('shop.cart.contact')} />
      </Touchable>
      <View style={styles.rule} />
      <Outdated isOutdated={isOutdated} style={styles.sums}>
        <View style={styles.amounts}>
          <Money amount={amount} size={18} color={themes.$colorTextRed} />
          <FormerPrice former={original} price={amount} style={styles.original} />
        </View>
        <Text numberOfLines={1} style={styles.fee}>
          {t('shop.cart.deliveryFee', {fee})}
        </Text>
      </Outdated>
    </View>
  )
  // The button is disabled only for an empty cart or a missing amount. Unconfirmed prices concern
  // the sums alone, so `isOutdated` doesn't keep the shopper from checking out.
  return (
    <BottomBar summary={summary}>
      <BarButton disabled={!count || missing > 0} loading={isBusy} style={styles.button} onPress={onCheckOut}>
        {getWord()}
      </BarButton>
    </BottomBar>
  )
}

const Facet = ({icon, text}: {icon: IconType; text: string}) => (
  <View style={styles.facet}>
    <Icon type={icon} size={20} color={themes.$colorIconBase} />
    <Text numberOfLines={1} style={styles.facetText}>
      {text}
    </Text>
  </View>
)
