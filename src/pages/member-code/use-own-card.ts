import {useEffect} from 'react'
import {searchMerchantAndShop} from '@/api/item/shop'
import type {checkCards} from '@/api/member/card'
import {useAutoMemberCard} from '@/components/member/use-auto-member-card'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useMembersOnly} from '@/hooks/use-members-only'
import {useCommonData} from '@/services/common-data'
import {getMemberCard, keepCard} from '@/services/member-card'
import {NavigationService, useIsScreenShown} from '@/services/navigation'
import {areaQueryOf} from '@/services/position'

/**
 * Where the merchant offers no cards at the user's place, the user may still have one: it is asked for itself if there
 * are stores around. Answers whether there are.
 */
async function lookAround({merchantId, lat, lon, ...city}: Parameters<typeof checkCards>[0]) {
  const query = {pageNo: 1, pageSize: 20, location: {lat, lon}, needElectronicFence: false, type: 'O2O', ...city}
  const merchants = await searchMerchantAndShop(query)
  const hasStores = !!merchants?.find((merchant) => merchant.merchantId)?.frontShopList?.length
  const card = hasStores ? await getMemberCard(merchantId).catch(() => undefined) : undefined
  if (card) await keepCard(merchantId, {...card, hasCardInfo: true, enableMerchant: false})
  return hasStores
}

/** The card at the area's merchant. Guests are led to the login page, users without a card to where one is opened. */
export function useOwnCard() {
  const {user, merchantInfo} = useCommonData()
  const {location} = useCommonPosition()
  const {memberCardInfo, hasCard} = useAutoMemberCard()
  useMembersOnly()

  const isOfferedNone = hasCard.hasCardInfo === false && !hasCard.enableMerchant
  const stores = useAnswer(
    isOfferedNone ? lookAround : null,
    {merchantId: merchantInfo.merchantId ?? '', ...areaQueryOf(location)},
    {exact: true},
  )
  const hasNoStores = stores.isError || stores.data === false
  const mayOpenOne = hasCard.hasCardInfo === false && (hasCard.enableMerchant || hasNoStores)
  const mustLeave = useIsScreenShown() && !!user.id && mayOpenOne
  useEffect(() => {
    if (!mustLeave) return
    // A tab can't be replaced without all others: whoever comes back finds the first one.
    NavigationService.navigate('Home')
    NavigationService.navigate('MemberChooseRegisterStore')
  }, [mustLeave])

  return memberCardInfo
}
