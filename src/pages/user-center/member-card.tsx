import {memo} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {queryIntegral} from '@/api/member/card'
import type {CardPresence, MemberCardInfo} from '@/api/member/card'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {ProductImage} from '@/components/common/product-image'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {useMemberCode} from '@/components/member/member-code-modal/use-member-code'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {NoMemberShip} from './no-membership'
import {styles} from './style'
import type {Overview} from './use-overview'

interface Props {
  presence: Partial<CardPresence>
  card: Partial<MemberCardInfo>
  beanAccount?: Overview['beanAccount']
  isLookingForMerchant: boolean
}

export const MemberCard = memo(function MemberCard({presence, card, beanAccount, isLookingForMerchant}: Props) {
  const {user, merchantInfo} = useCommonData()
  const isKnown = Object.keys(presence).length > 0
  if (!isKnown) {
    const mayHaveCard = !!user.id && !merchantInfo.isQX && (isLookingForMerchant || !!merchantInfo.merchantId)
    return mayHaveCard && <SkeletonBlock style={styles.cardPlace} />
  }
  if (!presence.hasCardInfo && presence.enableMerchant && user.id) return <NoMemberShip />
  return <CardPanel card={card} enableMerchant={presence.enableMerchant} beanAccount={beanAccount} />
})

type PanelProps = Pick<Props, 'card' | 'beanAccount'> & {enableMerchant?: boolean}

function CardPanel({card, enableMerchant, beanAccount}: PanelProps) {
  const {merchantId} = useCommonData().merchantInfo
  const points = usePoints(card)
  const {openMemberCode, memberCode} = useMemberCode()
  const openCards = () => NavigationService.navigate('MemberCardList', {merchantId, enableMerchant, ...beanAccount})

  return (
    <View style={styles.card}>
      <View style={styles.cardRow}>
        {!!card.storePic && <ProductImage src={card.storePic} size={24} style={styles.store} />}
        <Text numberOfLines={1} style={styles.merchant}>
          {card.merchantName || '-'}
        </Text>
        <Action onPress={openCards} arrow>
          {t('user.member.moreRights')}
        </Action>
      </View>
      <View style={styles.cardRow}>
        <Action icon="receipt" onPress={openCards}>{`${t('user.userCenter.points')} ${points}`}</Action>
        <Action icon="qccode" onPress={openMemberCode}>
          {t('member.basic.vipCode')}
        </Action>
      </View>
      {memberCode}
    </View>
  )
}

interface ActionProps {
  icon?: IconType
  arrow?: boolean
  onPress: () => void
  children: ReactNode
}

const Action = ({icon, arrow, onPress, children}: ActionProps) => (
  <Touchable style={styles.action} onPress={onPress}>
    {icon && <Icon type={icon} size={15} color={themes.$primaryDeep} />}
    <Text style={styles.actionText}>{children}</Text>
    {arrow && <Icon type="right" size={15} color={themes.$primaryDeep} style={styles.arrow} />}
  </Touchable>
)

/** The card's own number of points shows until the current balance has been loaded. */
function usePoints({cardNo, integral = 0}: Partial<MemberCardInfo>) {
  const {user, merchantInfo} = useCommonData()
  const {merchantId} = merchantInfo
  const isCard = !!cardNo && !!merchantId && !!user.id
  const card = {merchantId: merchantId ?? '', cardNo: cardNo ?? ''}
  const {data} = useAnswer(isCard ? queryIntegral : null, card, {exact: true})
  return data === undefined ? integral : (data ?? 0)
}
