import {useEffect} from 'react'
import {searchMerchantAndShop} from '@/api/item/shop'
import type {checkCards} from '@/api/member/card'
import {withOptionsOfNow} from '@/api/request'
import {useAutoMemberCard} from '@/components/member/use-auto-member-card'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {areaQueryOf} from '@/services/area-merchant'
import {isBackendOut, useCommonData} from '@/services/common-data'
import {getMemberCard, keepCard} from '@/services/member-card'
import {NavigationService, useIsScreenShown} from '@/services/navigation'

/** After a refusal there is no card. */
function throwIfOut(error: unknown) {
  if (isBackendOut(error)) throw error
  return undefined
}

/**
 * Users can have a card even where the merchant offers none. If there are stores nearby, this asks for that card and
 * keeps it. Returns whether there are stores.
 */
async function checkNearbyStores({merchantId, lat, lon, ...city}: Parameters<typeof checkCards>[0]) {
  const query = {pageNo: 1, pageSize: 20, location: {lat, lon}, needElectronicFence: false, type: 'O2O', ...city}
  const getCard = withOptionsOfNow(getMemberCard)
  const merchants = await searchMerchantAndShop(query)
  const hasStores = !!merchants?.find((merchant) => merchant.merchantId)?.frontShopList?.length
  const card = hasStores ? await getCard(merchantId).catch(throwIfOut) : undefined
  if (card) await keepCard(merchantId, {...card, hasCardInfo: true, enableMerchant: false})
  return hasStores
}

/**
 * The user's card at the area's merchant. Guests are sent to the login page, and users without a card to the page that
 * opens one.
 */
export function useOwnCard() {
  const {user, merchantInfo} = useCommonData()
  const {location} = useCommonPosition()
  const {memberCardInfo, hasCard} = useAutoMemberCard({isLive: true})

  const isOfferedNone = hasCard.hasCardInfo === false && !hasCard.enableMerchant
  const stores = useAnswer(
    isOfferedNone ? checkNearbyStores : null,
    {merchantId: merchantInfo.merchantId ?? '', ...areaQueryOf(location)},
    {exact: true},
  )
  const hasNoStores = (stores.isError && !isBackendOut(stores.error)) || stores.data === false
  const mayOpenOne = hasCard.hasCardInfo === false && (hasCard.enableMerchant || hasNoStores)
  const mustLeave = useIsScreenShown() && !!user.id && mayOpenOne
  useEffect(() => {
    if (!mustLeave) return
    // `replace` would close all other tabs too. Going to Home first means that "back" leads there.
    NavigationService.navigate('Home')
    NavigationService.navigate('MemberChooseRegisterStore')
  }, [mustLeave])

  return {card: memberCardInfo, stores}
}
