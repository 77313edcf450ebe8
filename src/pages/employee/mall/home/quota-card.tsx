/*
 * Shows who is signed in and how much of their quota for purchases at reduced prices is left, as
 * an amount and as a bar. The merchant comes from the shared employee info, and a change of it
 * asks for the balance again. The link below the bar opens the rules.
 */
import {View} from 'react-native'
import {getInnerPurchaseBalance} from '@/api/item/purchase'
import {Avatar} from '@/components/common/avatar'
import {Icon} from '@/components/common/icon'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {Progress} from '@/kit/progress'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

export function QuotaCard() {
  const {user, employeeInfo} = useCommonData()
  // This is the merchant that the user buys from, which for general staff follows their place.
  // While it is unknown, null is passed instead of the request.
  const {userMerchantId: merchantId = ''} = employeeInfo
  // At another place the quota may come from another merchant. If it fails to load, the old one stays, since ¥0 would
  // look used up.
  const {data} = useAnswer(merchantId ? getInnerPurchaseBalance : null, {merchantId})
  const balance = data?.balance || 0
  // A total of 0 also guards the bar: percent is then 0 instead of the result of a division by
  // zero. With 2,981.76 left of 3,000, it is 99.392.
  const total = data?.totalAmount || 0
  // The amount tests data itself and not the fallback, so it stays blank before the first answer,
  // while a balance that really is 0 is shown as a price.
  return (
    <Section style={styles.card}>
      <View style={styles.row}>
        <Avatar size={40} resizeMode="cover" src={user.avatar} />
        <View style={styles.person}>
          <Text numberOfLines={1} style={styles.name}>
            {user.nickname}
          </Text>
          <View style={styles.badge}>
            <Icon type="yuangongrenzheng" size={12} color={themes.$primaryDeep} />
            <Text numberOfLines={1} style={styles.badgeText}>
              {t('user.home.staffTag')}
            </Text>
          </View>
        </View>
        <View style={styles.quota}>
          <Text style={styles.label}>
            {t('employee.mall.quota')}
            <Text style={styles.balance}>{data === undefined ? ' ' : formatPrice({price: balance})}</Text>
          </Text>
          <Progress
            aria-label={t('employee.mall.quota')}
            percent={total && (balance / total) * 100}
            height={4}
            style={styles.track}
            barStyle={styles.bar}
          />
          <Touchable
            role="link"
            style={styles.rules}
            onPress={() => NavigationService.navigate('EmployeeBenefitsStatement')}
          >
            <Text style={styles.label}>{t('employee.mall.rules')}</Text>
            <Icon type="right" size={12} color={themes.$colorTextSecondary} />
          </Touchable>
        </View>
      </View>
    </Section>
  )
}
