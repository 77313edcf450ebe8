/*
 * Draws a campaign's products as cards below a header. The outer component reads the chosen
 * campaign from a JSON setting and draws nothing if a basic setting is missing; the inner one asks
 * for the goods and for the campaign. It hands the refetch of the goods to the campaign hook, so
 * that both are renewed together. While either is pending, skeletons stand in for the cards;
 * afterwards the status and the cards decide whether the widget is shown at all.
 */
import {useMemo} from 'react'
import {postApiItemShopItemWithpmo} from '@/api/item/product'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {ItemList} from '@/components/product/item-list'
import type {ItemListOptions} from '@/components/product/item-list'
import {themes} from '@/constants/themes'
import {listOf} from '@/design/blocks/settings'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {readJson} from '@/utils/json'
import {Header} from './header'
import type {SaleHeaderSettings} from './header'
import {isWorthShowing, toCard} from './status'
import {styles} from './style'
import {useCampaign} from './use-campaign'

interface Settings extends SaleHeaderSettings, Omit<ItemListOptions, 'markImage'> {
  /** A `ChosenCampaign` as JSON. */
  activityInfo: string
  /** "1" gives round corners. */
  borderType: string
  markImage: string | Picture
}

interface ChosenCampaign {
  id?: number | string
  shopSkuIdList?: (number | string)[]
  platformChannelType?: string
}

type Props = DesignWidgetProps<Settings>

/** The page designer has no switches for these. */
const SHOWN = {showName: true, showLowPrice: true, showHighPrice: true}

export default function FlashSale({designContext, shopInfo}: Props) {
  const {id, ...chosen} = readJson<ChosenCampaign>(designContext.activityInfo, {})
  // An `itemNum` that is missing, zero or not a number hides the widget, and so does a shop info
  // without an id. Having no shop info at all is fine: `shopId` is then undefined.
  if (!id || !Number(designContext.itemNum) || (shopInfo && !shopInfo.id)) return null
  // The key gives another campaign a fresh `Sale`, with no state left from the one before.
  return <Sale key={id} {...chosen} id={id} settings={designContext} shopId={shopInfo?.id} />
}

/**
 * Stands outside the component, so that it is the same function on each render. The merchant id is
 * ignored only if the query names a shop.
 */
const askGoods = (query: Parameters<typeof postApiItemShopItemWithpmo>[0]) =>
  postApiItemShopItemWithpmo(query, {ignoreMerchantId: !!query.shopId})

interface SaleProps extends ChosenCampaign {
  id: number | string
  settings: Props['designContext']
  shopId?: number
}

function Sale({id, shopSkuIdList, platformChannelType, settings, shopId}: SaleProps) {
  const ids = listOf(shopSkuIdList).map(Number)
  const goods = useAnswer(askGoods, {ids, shopId, channelCode: platformChannelType}, {once: 'half-hourly'})
  const campaign = useCampaign(id, goods.refetch)

  const {data} = goods
  // Entries without a `shopSkuTO` must go first, because `toCard` reads its fields unchecked.
  const cards = useMemo(() => data?.filter(({shopSkuTO}) => shopSkuTO).map(toCard) ?? [], [data])
  const options = useMemo(() => {
    const {markImage} = settings
    return {...SHOWN, ...settings, markImage: typeof markImage === 'string' ? markImage : markImage?.src}
  }, [settings])

  const isPending = campaign.isPending || goods.isPending
  const {status} = campaign
  // While pending, the chosen ids stand for the goods: if none are chosen, or the status is
  // already known to be "ENDED", no skeletons appear.
  const isVisible = isPending
    ? ids.length > 0 && status !== 'ENDED'
    : isWorthShowing({status, cards, hideSoldOut: settings.hideSoldOut})
  if (!isVisible) return null

  const borderRadius = String(settings.borderType) === '1' ? 8 : 0
  // With 6 chosen ids and an `itemNum` of 4, four skeletons are drawn.
  return (
    <GradientWrapper start={themes.$tagRedBg} end="#fef1ff" style={[styles.card, {borderRadius}]}>
      <Header {...settings} {...campaign} campaignId={id} />
      <ItemList
        data={isPending ? [] : cards}
        skeletons={isPending ? Math.min(ids.length, Number(settings.itemNum)) : 0}
        options={options}
        borderRadius={borderRadius}
        contentContainerStyle={styles.list}
        isNoShowAddCart
      />
    </GradientWrapper>
  )
}
