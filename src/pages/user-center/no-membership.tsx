/*
 * Draws a banner with a button for getting a card. The press leads signed-in users to the choice
 * of a store, where they register, and sends others to the sign-in first.
 */
import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/**
 * The first colour fills the button up to its middle, and the change to the second happens in the
 * other half. Being outside the component, the array stays the same object between renders.
 */
const FROM_MIDDLE = [0.5, 1]

/** Offers the merchant's free card to users without one. Merchants with `isQX` have no cards. */
export function NoMemberShip() {
  const {user, merchantInfo} = useCommonData()
  // This must stay below the hook, since hooks have to run in the same order on every render.
  if (merchantInfo.isQX) return null
  return (
    <View style={styles.offer}>
      <Icon type="member" size={68} color="#FBDFA9" style={styles.crown} />
      <Text style={styles.offerText}>{t('user.home.freeCard')}</Text>
      <Touchable
        style={styles.offerReach}
        onPress={() => (user.id ? NavigationService.navigate('MemberChooseRegisterStore') : void loginIntercept())}
      >
        <GradientWrapper start="#FFC35B" end="#FF893F" locations={FROM_MIDDLE} style={styles.offerButton}>
          <Text style={styles.offerButtonText}>{t('common.couponItem.get')}</Text>
        </GradientWrapper>
      </Touchable>
    </View>
  )
}
