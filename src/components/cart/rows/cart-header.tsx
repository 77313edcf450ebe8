import {useState} from 'react'
import {View} from 'react-native'
import {useCart, useCartActions} from '@/components/cart/context'
import {Header} from '@/components/common/header'
import {HeaderButton} from '@/components/common/header/header-button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {CouponSheet} from './coupon-sheet'
import {styles} from './style'

export function CartHeader() {
  const {isInTab} = useCartActions()
  const title = t('trade.cart.pageTitle')
  if (!isInTab) return <Header title={title} rightContent={<PlatformCoupons />} />
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <PlatformCoupons />
    </View>
  )
}

function PlatformCoupons() {
  const [isOpen, setOpen] = useState(false)
  const {totalLineCnt, platformCartCouponList: coupons} = useCart().cart?.group ?? {}
  if (totalLineCnt === 0 || !coupons?.length) return null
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
