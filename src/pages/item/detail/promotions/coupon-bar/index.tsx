/*
 * Shows the first two of an item's coupons in a bar, and beside it a button that receives all
 * coupons when there are more than two. A press on the bar opens the sheet with the full list. The
 * button and the sheet use the same receiving function, so a sending started in one also counts
 * for the other. Each attempt ends with a refresh of the coupons, whether it worked or not.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {CouponList} from '@/components/coupon/coupon-list'
import {receiveAllOffers} from '@/components/coupon/offers'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {Bar} from '../../bar'
import {useItemDetail} from '../../data/context'
import {styles as shared} from '../style'
import {styles} from './style'

const TOAST_SECONDS = 2

export function CouponBar() {
  const {dynamicData, busyWhile, refreshCoupons} = useItemDetail()
  const {coupons, multiPromotions} = dynamicData
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)

  const [receiveAll, isBusy] = useSendOnce(async () => {
    try {
      const {received, refused} = await busyWhile(receiveAllOffers(coupons))
      // With 3 received and 1 refused the message says 3. With none received and none refused
      // nothing was left to do, so a list of 4 coupons gives 4.
      const length = received || coupons.length // All may have been received one by one.
      // Refusals count as a failure only when not one coupon was received. A partial result is
      // told as a success with the smaller number.
      const hasFailed = refused && !received
      const text = hasFailed ? t('trade.itemDetail.drawError') : t('trade.itemDetail.drawSuccess', {length})
      Toast.info(text, TOAST_SECONDS)
    } catch (error) {
      close()
      throw error
    } finally {
      // The handler settles only after this refresh, so a rethrown error also arrives after it.
      await refreshCoupons() // After a double tap the message comes only once.
    }
  })

  // With one or two coupons the bar already names each of them, and the sheet gets no function for
  // receiving all either.
  const offersAll = coupons.length > 2
  return (
    <>
      {coupons.length > 0 && (
        <Section style={[styles.card, multiPromotions.length > 0 && shared.first]}>
          <View style={styles.bar}>
            <Bar label={t('trade.itemDetail.couponTag')} onPress={() => setOpen(true)}>
              <View style={styles.names}>
                {coupons.slice(0, 2).map(({coupon}) => (
                  <View key={coupon?.id} style={styles.ticket}>
                    <Text numberOfLines={1} style={styles.name}>
                      {coupon?.couponName}
                    </Text>
                  </View>
                ))}
              </View>
            </Bar>
          </View>
          {offersAll && (
            <Touchable aria-busy={isBusy} style={styles.reach} onPress={receiveAll}>
              <View style={styles.all}>
                <Text style={styles.allText}>{t('trade.itemDetail.promotion.getAllCoupon')}</Text>
              </View>
            </Touchable>
          )}
        </Section>
      )}
      {/* The sheet stays open when the last coupon has been received. */}
      <CouponList
        visible={isOpen}
        coupons={coupons}
        onReceiveAll={offersAll ? receiveAll : undefined}
        style={shared.sheet}
        onHide={close}
        onRefresh={refreshCoupons}
      />
    </>
  )
}
