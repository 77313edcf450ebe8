/*
 * Shows who is signed in, with avatar, name and a row of marks for paid membership, level and
 * staff, or an invitation to sign in. `Profile` reads the user from the common data and decides
 * which marks appear; `isPaid` comes from the page and changes the colours to gold. The whole row
 * is one button, and the level inside it is a second one with its own target.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {Avatar} from '@/components/common/avatar'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {cardToPress, nameAsLink} from '@/components/common/touchable/card'
import {themes} from '@/constants/themes'
import {NativeLinearGradient} from '@/kit/gradient'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {maskMobile} from '@/utils/mask'
import {STAFF_INK, styles} from './style'

export const Profile = memo(function Profile({isPaid}: {isPaid: boolean}) {
  const {user, employeeInfo} = useCommonData()
  const isSignedIn = !!user.id
  // `||` rather than `??`, so an empty nickname is skipped as well. The phone number comes next
  // and is masked, because it would otherwise stand in full on the screen; the username is the
  // last resort.
  const name = isSignedIn ? user.nickname || maskMobile(user.mobile) || user.username : t('user.home.loginOrSignUp')

  return (
    <Touchable
      {...cardToPress}
      style={styles.profile}
      onPress={() => (isSignedIn ? NavigationService.navigate('UserInfo') : void loginIntercept())}
    >
      <Avatar src={user.avatar} size={64} resizeMode="cover" backgroundColor="rgba(255, 255, 255, 0.6)" />
      <View style={styles.who}>
        <Text {...nameAsLink} numberOfLines={1} style={[styles.name, isPaid && styles.gold]}>
          {name}
        </Text>
        {isSignedIn && (
          <View style={styles.titles}>
            {isPaid && <VipMark />}
            <Level isPaid={isPaid} />
            {employeeInfo.employeeInternal === 'ENABLED' && <StaffTag />}
          </View>
        )}
      </View>
    </Touchable>
  )
})

/**
 * Kept outside the component so that the gradient gets the same array on each render.
 */
const GOLD = ['#FBEFC4', '#E3BE6B'] as const

const VipMark = () => (
  <NativeLinearGradient colors={GOLD} style={styles.vip}>
    <Text style={styles.vipText}>VIP</Text>
  </NativeLinearGradient>
)

function Level({isPaid}: {isPaid: boolean}) {
  const {memberInfo, merchantInfo} = useCommonData()
  // The level may be absent, and the empty object keeps the destructuring from throwing.
  const {levelName} = memberInfo.currentLevel ?? {}
  // One colour for the text and both icons, passed directly because the icons take it as a prop
  // and not from a style.
  const color = isPaid ? themes.$vipColor : themes.$white
  // Members without a named level get no pill at all, rather than an empty one that can be
  // pressed.
  if (!levelName) return null
  const openCard = () => NavigationService.navigate('MemberCenter', {selectedMerchant: merchantInfo.merchantId})
  return (
    <Touchable style={styles.levelReach} onPress={openCard}>
      <View style={[styles.level, isPaid && styles.goldLevel]}>
        <Icon type="member" size={12} color={color} />
        <Text numberOfLines={1} style={[styles.levelText, {color}]}>
          {levelName}
        </Text>
        <Icon type="right" size={12} color={color} />
      </View>
    </Touchable>
  )
}

const StaffTag = () => (
  <View style={styles.staff}>
    <Icon type="yuangongrenzheng" size={12} color={STAFF_INK} />
    <Text style={styles.staffText}>{t('user.home.staffTag')}</Text>
  </View>
)
