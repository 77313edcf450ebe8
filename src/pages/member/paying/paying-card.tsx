/*
 * Draws the card at the top of the paid membership page, with the user's avatar and name and the
 * state of the membership. The person comes from the common data, the membership from the page.
 */
import {View} from 'react-native'
import type {MemberProfile} from '@/api/member/profile'
import {Avatar} from '@/components/common/avatar'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {dayInChina} from '@/utils/date'
import {styles} from './style'

interface Props {
  record: NonNullable<MemberProfile['paidServiceRecord']>
  isEffective: boolean
}

/**
 * The two inputs differ: EXPIRED alone changes the ring, while isEffective decides on the badge
 * and the last line. A DISABLED or empty record thus gets the plain ring, no badge and the text
 * for non-members, and expiredAt isn't read.
 */
export function PayingCard({record: {paidServiceRecordStatusDict: status, expiredAt}, isEffective}: Props) {
  // An empty nickname gives way to the username as well, not just a missing one.
  const {nickname, username, avatar} = useCommonData().user
  return (
    <GradientWrapper isDiagonal start="#FBEFCF" end="#E6C27A" style={styles.card}>
      <Icon type="member" size={148} color="rgba(122,83,18,.12)" style={styles.crown} />
      <View style={styles.person}>
        <View style={[styles.ring, status === 'EXPIRED' && styles.expired]}>
          <Avatar src={avatar} size={40} />
        </View>
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.name}>
            {nickname || username}
          </Text>
          {isEffective && <Text style={styles.badge}>VIP</Text>}
        </View>
      </View>
      <Text style={styles.until}>
        {isEffective ? t('user.member.validUntil', {date: dayInChina(expiredAt)}) : t('user.member.notPayingMember')}
      </Text>
    </GradientWrapper>
  )
}
