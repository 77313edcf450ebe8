/*
 * Gathers what an item's poster needs and opens the share modal with it. The steps run one after
 * another on a press: find the merchant of the staff member, request a code that names it, then
 * work out picture and price from the item's context. If a request throws, the modal isn't
 * reached.
 */
import {queryCurrentStaffMerchantService} from '@/api/item/merchant'
import {getShareItemSunCode} from '@/api/item/product'
import {SHARE_KIND, useOpenShareModal} from '@/components/share'
import {defaultItemImage} from '@/constants/pictures'
import {useSendOnce} from '@/hooks/use-send-once'
import {getCommonData} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {blurImage, pictureUrl} from '@/utils/picture-url'
import {CURRENCY, formatPrice} from '@/utils/price'
import {useItemDetail} from '../data/context'
import {isPackageHidden} from '../pictures/picture-list'
import {offerOf} from './offer'

/**
 * Opens the item's poster, whose code leads back to this page. If a member of staff shares the item, the code names
 * their merchant.
 */
export function useShareItem() {
  const {staticData, dynamicData, hasPaid, busyWhile} = useItemDetail()
  const {openShareModal} = useOpenShareModal()
  const {url} = useEnv()

  const [share] = useSendOnce(async () => {
    const {shopId, shopItemId, mainImage, itemName, advertise, ...itemInfo} = staticData.itemInfo
    const varietyId = itemInfo.varietyId ?? ''
    // Read when the button is pressed, not when it is drawn, so a merchant that has changed in
    // between is respected.
    const {merchantId} = getCommonData().merchantInfo
    // This must come before the code is requested, because the code carries the id. Without a
    // staff merchant the id is an empty text.
    const staffMerchant = await queryCurrentStaffMerchantService({merchantId})
    const code = await getShareItemSunCode({
      shopItemId,
      shopId,
      shareMerchantId: staffMerchant?.id ?? '',
      varietyId,
      shareSource: 'NORMAL_SHARE',
    })

    const picture = pictureUrl({src: mainImage, width: 350, mode: 'pad', color: 'FFFFFF'})
    const offer = offerOf(dynamicData, itemInfo.medicineType)
    const price = formatPrice({price: offer.price})
    const address = `${url}/items/${shopId}/${shopItemId}`
    // The text below the title is the deposit if there is one, else the item's advertising line,
    // else the price. The original price is left out if no promotion has lowered the price. The
    // picture is blurred under the same rule that hides the package on the page, and an empty
    // result falls back to the default picture.
    await openShareModal({
      type: SHARE_KIND.SHOP,
      from: 'itemDetail',
      shareInfo: {
        image: (isPackageHidden(staticData, hasPaid) ? blurImage(picture) : picture) || defaultItemImage,
        title: itemName,
        content: offer.deposit || advertise || price,
        price,
        ...(offer.originalPrc && {originalPrc: formatPrice({price: offer.originalPrc})}),
        currency: CURRENCY,
        qrUrl: code?.sunCodeUrl,
        isSunCode: true,
        url: address,
        shareBrowserUrl: address,
        wxPath: `package/pages/item-detail/index?shopId=${shopId}&shopItemId=${shopItemId}&varietyId=${varietyId}`,
        from: 'itemDetail',
      },
    })
  })
  // `busyWhile` gets the promise of the running share, and the press handler itself returns
  // nothing.
  return () => void busyWhile(share())
}
