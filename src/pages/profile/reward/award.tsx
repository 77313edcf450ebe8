/*
 * Congratulates the buyer in a dialog and shows what they were given: health beans, coupons or
 * both. The kind of reward decides the sum, the text under the button and the page that the button
 * opens, where coupons win over beans. The caller holds the visibility, so the cross, the button
 * and the escape key all go through `onClose`.
 */
import {ScrollView, View} from 'react-native'
import type {ProfileReward} from '@/api/coupon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Button} from '@/kit/button'
import {NativeLinearGradient} from '@/kit/gradient'
import {KitIcon} from '@/kit/icon'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './award-style'
import {Ticket} from './ticket'

interface Props {
  reward: ProfileReward
  visible: boolean
  onClose: () => void
}

const GROUND = ['#FFE3B8', '#FFF8EC', '#FFFFFF'] as const

/**
 * A press beside the card doesn't close the dialog, so the message isn't lost by accident.
 */
export function Award({reward, visible, onClose}: Props) {
  // An absent number counts as 0, and `Number` also takes one that comes as a text.
  const beans = Number(reward.healthPoint ?? 0)
  const coupons = reward.couponPrize ?? []
  // One entry can stand for several coupons. Quantities of 2 and none make 2 + 1 = 3, as a missing
  // or zero quantity counts as one.
  const count = coupons.reduce((sum, {coupon}) => sum + (coupon?.sendQty || 1), 0)
  const hasCoupons = coupons.length > 0
  const seeMore = () => {
    // Closes before it navigates, so that the dialog isn't left open when the buyer comes back.
    onClose()
    NavigationService.navigate(hasCoupons ? 'MyCoupon' : 'HealthyBeansRecordList')
  }
  const sum = () => {
    // The beans are above 0 here, because `ClaimBar` opens the dialog only for a reward with beans
    // or coupons.
    if (!hasCoupons) return t('user.profileReward.beans', {count: beans})
    if (beans > 0) return t('user.profileReward.couponsAndBeans', {count, beans})
    return t('user.profileReward.coupons', {count})
  }
  const title = t('user.profileReward.congratulations')
  return (
    <Modal visible={visible} maskClosable={false} onEscape={onClose} title={title} style={styles.column}>
      <NativeLinearGradient colors={GROUND} style={styles.card}>
        <View style={styles.disc}>
          <KitIcon svg={false} name="gift" size={40} color={themes.$white} />
        </View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.sum}>{sum()}</Text>
        {hasCoupons && (
          <ScrollView style={styles.coupons} contentContainerStyle={styles.tickets}>
            {coupons.map((coupon, index) => (
              <Ticket key={index} data={coupon} />
            ))}
          </ScrollView>
        )}
        <Button type="primary" capsule style={styles.more} onPress={seeMore}>
          {t('user.profileReward.more')}
        </Button>
        <Text style={styles.place}>
          {t(hasCoupons ? 'user.profileReward.couponsPlace' : 'user.profileReward.beansPlace')}
        </Text>
      </NativeLinearGradient>
      <Touchable aria-label={t('common.modal.closeBtn')} style={styles.close} onPress={onClose}>
        <KitIcon name="close" size={22} color={themes.$white} />
      </Touchable>
    </Modal>
  )
}
