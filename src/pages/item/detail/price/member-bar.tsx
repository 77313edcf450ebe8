/*
 * Weighs the member price against the ordinary price and that of a promotion, and links to the
 * members' page if the member price is the lowest. The saving is counted from the price that
 * applies at the moment.
 */
import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Mark} from '@/components/common/mark'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'
import {useItemDetail} from '../data/context'
import {styles} from './style'

/** Tells buyers who aren't paying members what they would save. */
export function MemberBar() {
  const {memberPrice, price, singlePromotion} = useItemDetail().dynamicData
  const {isPaid} = useCommonData().memberInfo
  if (!memberPrice || !price || isPaid) return null
  // Without a promotion, or with one that has no activityPrice, both sides of the minimum below
  // are the ordinary price.
  const promotionPrice = singlePromotion?.activityPrice ?? price
  // A promotion at 6715 beats a member price of 7000, so there is no bar, even if that promotion
  // is still to start. Equal prices save nothing and hide it too.
  if (Math.min(price, promotionPrice) <= memberPrice) return null
  // With a running promotion at 6715, a member price of 5000 saves 1715; before the start, the
  // ordinary price is the one to compare with.
  const payable = singlePromotion?.isStart ? promotionPrice : price
  return (
    <Touchable role="link" onPress={() => NavigationService.navigate('PayingMemberCenterPage')}>
      <GradientWrapper start="#FFF6DE" end="#FBE7B9" style={styles.memberBar}>
        <View style={styles.memberTexts}>
          <View style={styles.memberLine}>
            <Mark name="member" style={styles.memberMark} />
            <Text style={styles.memberPrice}>
              {t('trade.itemDetail.member.price')}
              {formatPrice({price: memberPrice})}
            </Text>
          </View>
          <Text style={styles.saving}>
            {t('trade.itemDetail.save.money')}
            {formatPrice({price: payable - memberPrice})}
          </Text>
        </View>
        <Arrow />
      </GradientWrapper>
    </Touchable>
  )
}
