/*
 * Offers the stores around the user's position, grouped by merchant, and opens a member card at
 * the chosen one. The answer of the query passes through onlyStore, which may narrow it to a
 * single store, and then becomes one MerchantStores per merchant, or NoStores if nothing is left.
 * The chosen store is state of this page, shared by all merchant groups and CardOpening, so
 * choosing a store in one group replaces the choice in another.
 */
import {useState} from 'react'
import {merchantAndShopByGift, searchMerchantAndShop} from '@/api/item/shop'
import type {ShopRecord} from '@/api/item/shop'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {shopsAround} from '@/components/shop/nearby'
import {SHOP_TYPE} from '@/constants/shop'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useRouteParams} from '@/hooks/use-route-params'
import {CardOpening} from '@/pages/member/shared/opening'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {MerchantStores} from './merchant-stores'
import {NoStores} from './no-stores'
import {onlyStore} from './only-store'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberChooseRegisterStore: {
      /** "modal" if the user comes from the offer on Home, "PreOrder" if from a gift at the checkout. */
      from?: string
      ApplyCardOfGiftCampaignId?: number
      /** The merchant whose card the gift is for. */
      merchantIdByCard?: number
      /** With `shopId`, limits the page to a single store. */
      shopMerchantId?: number | string
      shopId?: number
    }
  }
}

/** The user chooses a store nearby and opens a member card there. The stores are grouped by merchant. */
export default function OpenCard() {
  // The conversions leave out shopMerchantId, which may therefore still be a string. Its users,
  // onlyStore and NoStores, turn it into a number themselves.
  const params = useRouteParams<'MemberChooseRegisterStore'>({
    ApplyCardOfGiftCampaignId: 'number',
    merchantIdByCard: 'number',
    shopId: 'number',
  })
  const {from, ApplyCardOfGiftCampaignId: campaignId, merchantIdByCard} = params
  // The gift's merchant steps in only if the common data has no merchant id. The result goes into
  // the gift for CardOpening, not into the query below.
  const {merchantId = merchantIdByCard} = useCommonData().merchantInfo
  const {location} = useCommonPosition()
  const [store, setStore] = useState<ShopRecord>()
  // A gift changes both the request and its arguments, which then name the gift's merchant.
  // Without a campaign the last spread adds nothing, so the stores of all merchants nearby can
  // come.
  const merchants = useAnswer(campaignId ? merchantAndShopByGift : searchMerchantAndShop, {
    ...shopsAround(location),
    name: '',
    pageNo: 1,
    pageSize: 20,
    needElectronicFence: false,
    type: SHOP_TYPE.o2o,
    ...(campaignId && {merchantId: merchantIdByCard}),
  })
  // Stays undefined until there is data, so that a missing answer isn't mistaken for an empty
  // list.
  const shown = merchants.data && onlyStore(merchants.data, params)

  return (
    <PageContainer title={t('member.openCard.title')}>
      <Answered
        answer={{...merchants, data: shown}}
        skeleton={<Skeleton kind="cards" />}
        empty={<NoStores {...params} />}
      >
        {(found) => (
          <Sections role="radiogroup">
            {found.map((merchant) => (
              <MerchantStores
                key={merchant.merchantId}
                merchant={merchant}
                gift={{ApplyCardOfGiftCampaignId: campaignId, merchantIdByCard}}
                chosenId={store?.id}
                onChoose={setStore}
              />
            ))}
          </Sections>
        )}
      </Answered>
      <CardOpening
        store={store}
        gift={
          from === 'PreOrder' && campaignId ? {campaignId, merchantId, from: 'MemberChooseRegisterStore'} : undefined
        }
        getBack={from === 'modal' ? 'UserCenter' : undefined}
      />
    </PageContainer>
  )
}
