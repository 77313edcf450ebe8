import {View} from 'react-native'
import type {DistributionShop} from '@/api/distribute/shop'
import {getShopSunCodeService} from '@/api/distribute/sharing'
import {Avatar} from '@/components/common/avatar'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {DISTRIBUTE_TYPE, useOpenShareModal} from '@/components/share'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {cdnPath, formatImgOssPath} from '@/utils/picture-url'
import {styles} from './style'

/** Keeps the band's place. */
export const BandSkeleton = () => (
  <Skeleton fits style={styles.band}>
    <SkeletonBlock round width={40} height={40} />
    <SkeletonBlock width={120} />
  </Skeleton>
)

/** Whose shop it is. */
export const ShopBand = ({shop, isOwn}: {shop: DistributionShop; isOwn: boolean}) => (
  <View style={styles.band}>
    <Avatar src={shop.logo && formatImgOssPath(shop.logo)} size={40} />
    <View style={styles.words}>
      <Text numberOfLines={1} style={styles.name}>
        {shop.name}
      </Text>
      <Text numberOfLines={2} style={styles.desc}>
        {shop.desc}
      </Text>
    </View>
    {isOwn && <ShareButton shop={shop} />}
  </View>
)

function ShareButton({shop: {id = 0, name, logo, desc}}: {shop: DistributionShop}) {
  const {openShareModal} = useOpenShareModal()
  const [share] = useSendOnce(async () => {
    const code = await getShopSunCodeService({id})
    await openShareModal({
      shareInfo: {
        image: logo ? cdnPath({src: formatImgOssPath(logo)}) : undefined, // the poster has a picture of its own
        title: name ?? '',
        content: desc || t('distribution.shop.shareContent'),
        qrUrl: code?.sunCodeUrl ?? undefined,
        isSunCode: true,
      },
      type: DISTRIBUTE_TYPE.SHOP,
      from: 'distributionShop',
    })
  })
  return (
    <Touchable style={styles.reach} onPress={share}>
      <GradientWrapper start="#FEAB00" end="#FF9330" style={styles.pill}>
        <Icon type="money" size={16} color="#fff" />
        <Text style={styles.share}>{t('distribution.share.shareAndMakeMoney')}</Text>
      </GradientWrapper>
    </Touchable>
  )
}
