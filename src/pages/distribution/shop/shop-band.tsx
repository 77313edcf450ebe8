/*
 * Draws the band at the top of a shop with its logo, name and description, and a share button for
 * the owner. A press on the button fetches the shop's code and then opens the share dialog with
 * it, both within one `useSendOnce` action. The skeleton uses the same `band` style, so the layout
 * hardly moves when the shop arrives.
 */
import {View} from 'react-native'
import type {DistributionShop} from '@/api/distribute/shop'
import {getShopSunCodeService} from '@/api/distribute/sharing'
import {Avatar} from '@/components/common/avatar'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {SHARE_KIND, useOpenShareModal} from '@/components/share'
import {EarnPill} from '@/components/share/earn-pill'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {pictureUrl} from '@/utils/picture-url'
import {styles} from './style'

export const BandSkeleton = () => (
  <Skeleton fits style={styles.band}>
    <SkeletonBlock width={40} height={40} />
    <SkeletonBlock width={120} />
  </Skeleton>
)

interface Shared {
  shop: DistributionShop
  shopId: number | undefined
}

export const ShopBand = ({shop, shopId, isOwn}: Shared & {isOwn: boolean}) => (
  <View style={styles.band}>
    <Avatar src={shop.logo} size={40} shape="square" borderRadius={8} />
    <View style={styles.words}>
      <Text numberOfLines={1} style={styles.name}>
        {shop.name}
      </Text>
      <Text numberOfLines={2} style={styles.desc}>
        {shop.desc}
      </Text>
    </View>
    {isOwn && <ShareButton shop={shop} shopId={shopId} />}
  </View>
)

function ShareButton({shop: {name, logo, desc}, shopId = 0}: Shared) {
  const {openShareModal} = useOpenShareModal()
  const [share] = useSendOnce(async () => {
    // The code is awaited first, because its URL is part of what is shared. An answer without a
    // URL still opens the dialog, but a failed request doesn't.
    const code = await getShopSunCodeService({id: shopId})
    await openShareModal({
      shareInfo: {
        image: logo ? pictureUrl({src: logo}) : undefined,
        title: name ?? '',
        content: desc || t('distribution.shop.shareContent'),
        qrUrl: code?.sunCodeUrl ?? undefined,
        isSunCode: true,
      },
      type: SHARE_KIND.SHOP,
      from: 'distributionShop',
    })
  })
  return <EarnPill text={t('distribution.share.shareAndMakeMoney')} style={styles.share} onPress={share} />
}
