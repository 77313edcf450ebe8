/*
 * Shows a banner that leads members to their rights and others towards a card of the store's
 * merchant. The user and the position decide what is asked, and the answer decides both the texts
 * and where a press goes. For guests, or for a store without a merchant, no request is made.
 */
import {checkHasMoreCardsNew} from '@/api/member/card'
import type {ShopDetail} from '@/api/item/shop'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {Text} from '@/kit/text'
import {areaQueryOf} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

export function MemberBanner({id, merchantId}: Pick<ShopDetail, 'id' | 'merchantId'>) {
  const {user, merchantInfo} = useCommonData()
  const {location} = useCommonPosition()
  // This request is repeated when the user returns, perhaps with a new card.
  const cards = useAnswer(user.id && merchantId ? checkHasMoreCardsNew : null, {
    ...areaQueryOf(location),
    shopMerchantId: merchantId ?? 0,
  })
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  if (merchantInfo.isQX) return null
  // The answer must say that the card is missing. Until it does, a user who is logged in counts as
  // a member, also while the request is pending or when there is no merchant to ask about.
  const isMember = !!user.id && !cards.data?.hasNoMemberCardMerchant

  // The order matters: isMember already implies a login, so the second branch catches the guests
  // and the last one is left for users who are logged in but have no card.
  const open = () => {
    if (isMember) NavigationService.navigate('PointsArticleView', {shopMerchant: merchantId})
    else if (!user.id) void loginIntercept()
    else NavigationService.navigate('MemberChooseRegisterStore', {shopMerchantId: merchantId ?? 0, shopId: id})
  }
  // The outer element carries the press and a larger touch area, the gradient inside it the
  // visible height. The part that looks like a button has no handler of its own.
  return (
    <Touchable style={styles.memberReach} onPress={open}>
      <GradientWrapper start="#FBF0DC" end="#F3DDB6" style={styles.member}>
        <Icon type="member" size={16} color="#7A5420" />
        <Text numberOfLines={1} style={styles.memberText}>
          {t(isMember ? 'shop.head.member' : 'shop.head.openCardText')}
        </Text>
        <GradientWrapper start="#6B4A1F" end="#4A3114" style={styles.memberButton}>
          <Text style={styles.memberButtonText}>{t(isMember ? 'shop.head.memberRights' : 'shop.head.openCard')}</Text>
        </GradientWrapper>
      </GradientWrapper>
    </Touchable>
  )
}
