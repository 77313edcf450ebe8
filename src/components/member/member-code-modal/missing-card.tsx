import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {useMerchantAnswer} from '@/hooks/use-merchant-lookup'
import {Loading} from '@/kit/loading'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {forgetCards} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {useAutoMemberCard} from '../use-auto-member-card'
import {styles} from './style'

/** Shown in place of the codes while the card loads, after a failure, and if there is no card. */
export function MissingCard({onLeave}: {onLeave?: () => void}) {
  // A link may have opened the app on a page that doesn't ask for the position, but finding the card needs it.
  useLocationConsent()
  const merchant = useMerchantAnswer()
  const {merchantId, isQX} = useCommonData().merchantInfo
  const {hasCard, isFailed, error, retry} = useAutoMemberCard({isLive: true})

  function askAnew() {
    void forgetCards() // Without a known card this counts as the first question, which may open the login page.
    void retry()
  }
  const openCard = () => {
    NavigationService.navigate('MemberChooseRegisterStore')
    onLeave?.()
  }
  const draw = () => {
    if (merchantId === undefined) {
      if (merchant.isPending) return <Loading />
      return <LoadFailed size="small" error={merchant.error} onRetry={merchant.refetch} />
    }
    if (isFailed) return <LoadFailed size="small" error={error} onRetry={askAnew} />
    const hasCards = !!merchantId && !isQX
    if (hasCards && hasCard.hasCardInfo !== false) return <Loading />
    if (!hasCards || !hasCard.enableMerchant) {
      return <NoData kind="cards" size="small" text={t('member.code.notOffered')} />
    }
    const actions = [{text: t('member.code.open'), onPress: openCard}]
    return <NoData kind="cards" size="small" text={t('member.code.none')} actions={actions} />
  }
  return <View style={styles.missing}>{draw()}</View>
}
