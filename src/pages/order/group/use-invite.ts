/*
 * Gets a code for the group and then opens the share poster with the item's facts and prices.
 */
import {postApiGroupSunCode} from '@/api/trade/group-buying'
import {SHARE_KIND, useOpenShareModal} from '@/components/share'
import {useSendOnce} from '@/hooks/use-send-once'
import {CURRENCY, isReduced} from '@/utils/price'
import type {Group} from './find-group'

/** Opens a poster of the item. Its QR code leads to the group. */
export function useInvite({orderLineId, groupId, shopSkuTO, groupPurchasingPrice}: Group) {
  const {openShareModal} = useOpenShareModal()
  return useSendOnce(async () => {
    // The code comes first because the poster needs its URL. If the request fails, no poster
    // opens.
    const code = await postApiGroupSunCode({orderLineId, groupId})
    const usualPrice = shopSkuTO?.salePrc ?? undefined
    // `deletePrice` is added just for a reduced price: 34.30 against 49.00 shows both. Otherwise
    // the spread of `false` adds nothing.
    await openShareModal({
      type: SHARE_KIND.ORIGIN,
      shareInfo: {
        image: shopSkuTO?.image ?? undefined,
        title: shopSkuTO?.skuName ?? undefined,
        price: groupPurchasingPrice ?? undefined,
        ...(isReduced(groupPurchasingPrice, usualPrice) && {deletePrice: usualPrice}),
        currency: CURRENCY,
        qrUrl: code?.sunCodeUrl ?? undefined,
        isSunCode: true,
      },
    })
  })
}
