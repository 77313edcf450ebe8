/*
 * Collects at the press what an invitation needs and hands it to the share sheet. The code and the
 * shop are fetched side by side, and the distributor's id comes from the common data. The same
 * query with this id goes into the web link and into `wxPath`, so either way leads back to the
 * inviter.
 */
import {getDistributorSunCodeService} from '@/api/distribute/sharing'
import {getApiDistributeShopDetail} from '@/api/distribute/shop'
import type {DistributionShop} from '@/api/distribute/shop'
import {SHARE_KIND, useOpenShareModal} from '@/components/share'
import {lanmuLogo} from '@/constants/pictures'
import {useSendOnce} from '@/hooks/use-send-once'
import {getCommonData} from '@/services/common-data'
import {useEnv} from '@/services/environment'

/**
 * Opens the sheet that invites others to become distributors. If `known` is undefined, a press loads the shop first.
 */
export function useInvitation(known: DistributionShop | null | undefined) {
  const {url: site} = useEnv()
  const {openShareModal} = useOpenShareModal()

  return useSendOnce(async () => {
    // A shop that can't be loaded becomes null, and the sheet opens with the default logo and no
    // title. A failed code request isn't caught here, so the sheet then stays closed.
    const [code, shop] = await Promise.all([
      getDistributorSunCodeService(),
      known === undefined ? getApiDistributeShopDetail().catch(() => null) : known,
    ])
    // Without a code address, `qrUrl` falls back to the link itself, and `isSunCode` tells which
    // of the two it holds.
    const {sunCodeUrl} = code ?? {}
    const {id = ''} = getCommonData().distributorInfo
    const query = `distributorId=${id}`
    const url = `${site}/distribution/apply?${query}`
    const desc = shop?.desc ?? ''
    openShareModal({
      type: SHARE_KIND.SHOP,
      shareInfo: {
        image: shop?.logo || lanmuLogo,
        title: shop?.name ?? '',
        desc,
        content: desc,
        isPerson: true,
        url,
        qrUrl: sunCodeUrl || url,
        isSunCode: !!sunCodeUrl,
        wxPath: `package/pages/distribution-apply/index?${query}`,
      },
    })
  })
}
