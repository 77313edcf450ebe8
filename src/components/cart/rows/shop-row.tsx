/*
 * Draws the head of a shop's goods in the cart: a checkbox for its lines, a link to the shop and,
 * if there are coupons, a button that opens their sheet. The parent owns the checkbox's state and
 * learns of a press through `onCheck`. The row itself only remembers whether the sheet is open,
 * and hands the cart's `reload` to it.
 */
import {memo, useState} from 'react'
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import type {CartShop} from '@/api/trade/cart'
import {useCartActions} from '@/components/cart/context'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Checkbox} from '@/kit/checkbox'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {CouponSheet} from './coupon-sheet'
import {styles} from './style'

/**
 * Without a shop the row is still drawn, but its name is empty and neither the checkbox nor the
 * link does anything.
 */
interface Props {
  shop: CartShop | null | undefined
  coupons: MemberCoupon[] | null | undefined
  type: 'valid' | 'invalid'
  checked?: boolean
  disabled?: boolean
  onCheck: (shopId: number, checked: boolean) => void
}

export const ShopRow = memo(function ShopRow({shop, coupons, type, checked = false, disabled, onCheck}: Props) {
  const {reload} = useCartActions()
  // The sheet is mounted as long as there are coupons, even while closed, so closing it doesn't
  // reset the state it holds.
  const [isOpen, setOpen] = useState(false)
  const name = shop?.name ?? ''
  return (
    <View style={styles.shop}>
      {type === 'valid' && (
        <Checkbox
          aria-label={`${t('common.selectFooter.selectAll')} ${name}`}
          checked={checked}
          disabled={disabled}
          onChange={(next) => shop && onCheck(shop.id, next)}
        />
      )}
      <Touchable
        role="link"
        style={styles.shopLink}
        onPress={() => shop && NavigationService.openLink(`/shops/${shop.id}/index`)}
      >
        {!!shop && <NameTags noWrap shop={shop} />}
        <Text numberOfLines={1} style={styles.shopName}>
          {name}
        </Text>
        <KitIcon name="right" size={14} color={themes.$colorIconAssist} />
      </Touchable>
      {!!coupons?.length && (
        <>
          <Touchable style={styles.shopCoupons} onPress={() => setOpen(true)}>
            <Text style={styles.couponText}>{t('trade.cart.table.getCouponBtn')}</Text>
          </Touchable>
          <CouponSheet visible={isOpen} coupons={coupons} onClose={() => setOpen(false)} onReceived={reload} />
        </>
      )}
    </View>
  )
})
