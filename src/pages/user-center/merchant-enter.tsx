import {View} from 'react-native'
import {getApiItemMerchantMerchantQueryCurrent, getApiItemMerchantSettledConfigIsShow} from '@/api/item/merchant'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/** The link for merchants who want to sell in the mall. It disappears once they are accepted. */
export function MerchantEnter({isPaid}: {isPaid: boolean}) {
  const config = useAnswer(getApiItemMerchantSettledConfigIsShow).data
  const application = useAnswer(getApiItemMerchantMerchantQueryCurrent).data
  const isSettled = !!application?.status && application.status !== 'DRAFT'
  if (config?.isShow !== true || config.isShowSettled !== true || isSettled) return null

  // The page about the application loads it by itself, so it also serves until the application is known.
  const mayApply = application !== undefined && !application?.authentication?.auditStatus
  return (
    <Touchable
      style={styles.enter}
      onPress={() => NavigationService.navigate(mayApply ? 'MerchantApply' : 'MerchantAudit')}
    >
      <View style={styles.enterFace}>
        <Text style={[styles.enterText, isPaid && styles.gold]}>{t('merchant.enter.merchantSettle')}</Text>
      </View>
    </Touchable>
  )
}
