/*
 * Draws the cart's title bar in one of two forms: a plain bar inside the tab, or the common
 * `Header` with its buttons on the right elsewhere. Both hold `PlatformCoupons`, which pairs a
 * button with the sheet it opens and keeps the open state to itself, so opening the sheet doesn't
 * render the header again.
 */
import {memo, useState} from 'react'
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {useCartActions} from '@/components/cart/context'
import {Header} from '@/components/common/header'
import {HeaderButton} from '@/components/common/header/header-button'
import {useFollowStatusBar} from '@/components/common/header/use-follow-status-bar'
import {ServiceIcon} from '@/components/shortcuts/service-button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {CouponSheet} from './coupon-sheet'
import {styles} from './style'

interface Props {
  /** The platform's coupons that the buyer can receive. */
  coupons: MemberCoupon[] | null | undefined
}

export const CartHeader = memo(function CartHeader({coupons, isInternal}: Props & {isInternal: boolean}) {
  useFollowStatusBar()
  const {isInTab} = useCartActions()
  const title = t('trade.cart.pageTitle')
  // The service icon belongs to this form only, so `isInternal` changes nothing in the tab.
  if (!isInTab) {
    const buttons = (
      <>
        <PlatformCoupons coupons={coupons} />
        {isInternal && <ServiceIcon />}
      </>
    )
    return <Header title={title} rightContent={buttons} />
  }
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <PlatformCoupons coupons={coupons} />
    </View>
  )
})

function PlatformCoupons({coupons}: Props) {
  // The state has to come before the early return, because hooks must run in every render.
  const [isOpen, setOpen] = useState(false)
  if (!coupons?.length) return null
  return (
    <>
      <HeaderButton
        label={t('trade.cart.table.getCouponBtn')}
        style={styles.couponText}
        onPress={() => setOpen(true)}
      />
      <CouponSheet visible={isOpen} coupons={coupons} onClose={() => setOpen(false)} />
    </>
  )
}
