/*
 * Stands in for the list when there is no store to choose, and words the reason by how the user
 * came here. A wanted store that isn't in the list counts as too far away and leads to its
 * merchant's other stores. Otherwise a general message appears, and a card check may send the user
 * on.
 */
import {useEffect} from 'react'
import {checkCards} from '@/api/member/card'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {areaQueryOf} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {openGoods} from '@/services/shopping-mode'

type Props = Pick<RouteParams['MemberChooseRegisterStore'], 'from' | 'shopMerchantId' | 'shopId'>

/**
 * Explains why there is no store to choose. Whoever came from the offer of a card and already has one returns to Home, or
 * to the customer's mall.
 */
export function NoStores({from, shopMerchantId, shopId}: Props) {
  const {merchantId} = useCommonData().merchantInfo
  const {location} = useCommonPosition()
  const isStillShown = useStillShown()
  // The check needs both the arrival from the offer and a known merchant. Otherwise null takes the
  // place of the request.
  const {data} = useAnswer(from === 'modal' && merchantId ? checkCards : null, {
    merchantId: merchantId ?? '',
    ...areaQueryOf(location),
  })

  const hasCard = !!data?.hasCardInfo
  // The toast shows for 2 seconds, and the wait is just as long. If the user has left the page by
  // then, openGoods isn't called, so the page they went to stays.
  useEffect(() => {
    if (!hasCard) return
    Toast.info(t('member.openCard.hasCard'), 2)
    void isStillShown(2000).then((isShown) => isShown && openGoods())
  }, [hasCard, isStillShown])

  if (!shopId)
    return <NoData kind="shops" text={data?.enableMerchant === false && t('member.openCard.noMerchant')} hasLink />
  // From here on a shopId is given. Its merchant's id can be a string, but the search page takes a
  // number.
  const showOthers = () => NavigationService.navigate('MemberChooseRegisterShop', {merchantId: Number(shopMerchantId)})
  return (
    <NoData
      kind="shops"
      text={t('member.openCard.tooFar')}
      actions={[{text: t('member.openCard.otherStores'), onPress: showOthers}]}
    />
  )
}
