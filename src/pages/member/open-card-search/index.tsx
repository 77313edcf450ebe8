/*
 * Lets the user search the stores of a single merchant and open a member card at the chosen one.
 * The route parameters decide which merchant is searched, Stores reports the choice through
 * onChoose, and the page keeps it as state for CardOpening. Because the choice lives here and not
 * in the list, it outlasts a new search that no longer finds the store.
 */
import {useState} from 'react'
import type {ShopRecord} from '@/api/item/shop'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useRouteParams} from '@/hooks/use-route-params'
import {CardOpening} from '@/pages/member/shared/opening'
import {t} from '@/services/intl'
import {Stores} from './stores'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberChooseRegisterShop: {
      merchantId?: number | undefined
      ApplyCardOfGiftCampaignId?: number | undefined
      merchantIdByCard?: number | undefined
    }
  }
}

/** The user looks for a store of one merchant, and opens a member card there. */
export default function OpenCardSearch() {
  const {
    merchantId,
    ApplyCardOfGiftCampaignId: campaignId,
    merchantIdByCard,
  } = useRouteParams<'MemberChooseRegisterShop'>({
    merchantId: 'number',
    ApplyCardOfGiftCampaignId: 'number',
    merchantIdByCard: 'number',
  })
  const {latitude = null, longitude = null} = useCommonPosition().location
  const [store, setStore] = useState<ShopRecord>()
  // With a gift, the gift's merchant counts: merchantId 32, campaign 825 and merchantIdByCard 31
  // search merchant 31. If the id that counts is missing or 0, NoData replaces the search.
  const wanted = campaignId ? merchantIdByCard : merchantId

  return (
    <PageContainer title={t('member.openCard.title')}>
      {wanted ? (
        <Stores
          merchantId={wanted}
          location={{lat: latitude, lon: longitude}}
          chosenId={store?.id}
          onChoose={setStore}
        />
      ) : (
        <NoData kind="shops" hasLink />
      )}
      <CardOpening
        store={store}
        gift={campaignId ? {campaignId, merchantId, from: 'MemberChooseRegisterShop'} : undefined}
      />
    </PageContainer>
  )
}
