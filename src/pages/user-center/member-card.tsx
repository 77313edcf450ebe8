/*
 * Shows the user's card with the current merchant, or what fits when there is none: a retry panel,
 * a placeholder, an offer to get a card, or nothing. `MemberCard` makes that choice from the card
 * answer that the page passes in, and `CardPanel` draws the card with its points and member code.
 * The points come from a request of their own, made only when card, merchant and user are known.
 */
import {memo} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {queryIntegral} from '@/api/member/card'
import type {MemberCardInfo} from '@/api/member/card'
import {getBeanAccount, postApiMemberWebProfileGet} from '@/api/member/profile'
import type {MemberProfile} from '@/api/member/profile'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {LoadFailed} from '@/components/common/load-failed'
import {ProductImage} from '@/components/common/product-image'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {useMemberCode} from '@/components/member/member-code-modal/use-member-code'
import type {AreaCard} from '@/components/member/use-auto-member-card'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {NoMemberShip} from './no-membership'
import {styles} from './style'

interface Props extends AreaCard {
  isLookingForMerchant: boolean
}

/**
 * `answer` collects what is left of the card request, such as its error and its retry function.
 */
export const MemberCard = memo(function MemberCard({hasCard, memberCardInfo, isLookingForMerchant, ...answer}: Props) {
  const {user, merchantInfo} = useCommonData()
  const profile = useAnswer(postApiMemberWebProfileGet).data
  // An empty `hasCard` object means that there is no answer yet. This has to be settled first: its
  // missing fields would otherwise pass the membership check below and draw a panel with "-" as
  // the merchant.
  const isKnown = Object.keys(hasCard).length > 0
  if (!isKnown) {
    if (answer.isFailed) {
      return <LoadFailed size="small" picture={false} style={styles.lost} error={answer.error} onRetry={answer.retry} />
    }
    // A placeholder makes sense only if a card may follow: for a signed-in user whose merchant
    // isn't `isQX` and is known or still being looked up. In the other cases the result is `false`
    // and nothing is drawn.
    const mayHaveCard = !!user.id && !merchantInfo.isQX && (isLookingForMerchant || !!merchantInfo.merchantId)
    return mayHaveCard && <SkeletonBlock style={styles.cardPlace} />
  }
  // The offer needs all three: no card, a merchant with `enableMerchant`, and a signed-in user.
  // Everyone else gets the panel, even without a card.
  if (!hasCard.hasCardInfo && hasCard.enableMerchant && user.id) return <NoMemberShip />
  return <CardPanel card={memberCardInfo} enableMerchant={hasCard.enableMerchant} profile={profile} />
})

interface PanelProps {
  /**
   * Partial because the panel is also drawn for users without a card. The name then falls back to
   * "-" and the points to 0.
   */
  card: Partial<MemberCardInfo>
  enableMerchant: boolean | undefined
  profile: MemberProfile | null | undefined
}

function CardPanel({card, enableMerchant, profile}: PanelProps) {
  const {merchantId} = useCommonData().merchantInfo
  const points = usePoints(card)
  // The hook gives both the handler for the button and a node, which the panel renders at its end.
  const {openMemberCode, memberCode} = useMemberCode()
  // Shared by the link for more rights and the points. Until the profile has loaded, the ids taken
  // from it are undefined and the navigation goes ahead without them.
  const openCards = () =>
    NavigationService.navigate('MemberCardList', {
      merchantId,
      enableMerchant,
      // These ids belong to the account of the health beans.
      ownerId: profile?.pointAccount?.ownerId,
      pointTypeId: getBeanAccount(profile ?? null)?.pointTypeId,
      retailFormatId: profile?.retailFormatId,
    })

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

/**
 * A small button with an optional icon before the text and an optional arrow after it. The style
 * stretches it to the height of its row, which makes the area to press larger than the text.
 */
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
  // The balance can be asked for only with a card number, a merchant and a signed-in user. If one
  // is missing, `null` takes the place of the endpoint, so the empty strings in `card` are never
  // paired with the real one.
  const isCard = !!cardNo && !!merchantId && !!user.id
  const card = {merchantId: merchantId ?? '', cardNo: cardNo ?? ''}
  const {data} = useAnswer(isCard ? queryIntegral : null, card, {exact: true})
  // Undefined and null differ here. With 120 points on the card, no answer yet gives 120, an
  // answer of 95 gives 95, and an answer of null gives 0, not 120.
  return data === undefined ? integral : (data ?? 0)
}
