import {View} from 'react-native'
import {GradientButton} from '@/components/common/gradient-button'
import {Icon} from '@/components/common/icon'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

const ORANGES = ['#FFC35B', '#FF893F']

/** Offers the merchant's free card to who has none. Some merchants have no cards. */
export function NoMemberShip() {
  const {user, merchantInfo} = useCommonData()
  if (merchantInfo.isQX) return null
  return (
    <View style={styles.offer}>
      <Icon type="member" size={68} color="#FBDFA9" style={styles.crown} />
      <Text style={styles.offerText}>{t('user.home.freeCard')}</Text>
      <GradientButton
        colors={ORANGES}
        capsule={false}
        style={styles.offerButton}
        textStyle={styles.offerButtonText}
        onPress={() => (user.id ? NavigationService.navigate('MemberChooseRegisterStore') : void loginIntercept())}
      >
        {t('common.couponItem.get')}
      </GradientButton>
    </View>
  )
}
