import type {CampaignQuery, CampaignScope} from '@/api/promotion'
import type {QueryCondition} from '@/api/query-conditions'
import {byId, page, type Call, type Service} from '../service'
import {statusOf} from '../trade/campaigns'
import {goodsOf, isOnSale} from '../trade/goods'
import {campaignGoods, campaignInfo, campaignRecord} from '../views/campaign'

const meets = (actual: string, {value, values = value ? [value] : undefined}: QueryCondition<string> = {}) =>
  !values || values.includes(actual)

/**
 * The app also asks for "cycle campaigns", but there are none: each day of a daily campaign looks like a campaign of
 * its own.
 */
function findCampaigns({data, body, merchantId, now}: Call<CampaignQuery>) {
  const found = Object.values(data.campaigns).filter(
    (campaign) =>
      meets(campaign.playType, body.promotionTemplateTypeDict) &&
      meets(statusOf(campaign, now), body.promotionCampaignStatusDict),
  )
  const records = found.map((campaign) => campaignRecord(data, campaign, now, merchantId))
  return page(records, body)
}

const findCampaignGoods = ({data, body: {ids = [], shopId}, mall, now}: Call<{ids?: number[]; shopId?: number}>) =>
  ids
    .flatMap((id) => (data.shopSkus[id] ? goodsOf(data, id) : []))
    .filter((goods) => isOnSale(goods) && (!shopId || goods.shop.id === Number(shopId)))
    .map((goods) => campaignGoods(goods, mall, now))

/**
 * A campaign applies to certain products, in every shop that sells them. The price for paying members applies to
 * everything.
 */
const scopeOf = ({data, query}: Call<unknown>): CampaignScope => ({
  itemScopeType: data.campaigns[Number(query.campaignId)] ? 'SPECIFY_CONTAINS' : 'ALL_CONTAINS',
  shopScopeType: 'ALL_CONTAINS',
})

export const promotion: Service = {
  'POST /api/promotion/web/campaign/pagingPromotionCampaign': findCampaigns,
  'POST /api/promotion/web/campaign/simpleInfo': ({data, query, now}) =>
    campaignInfo(byId(data.campaigns, query.id), now),
  'POST /api/promotion/web/campaign/scope/type': scopeOf,
  'POST /api/item/shopItem/withpmo': findCampaignGoods,
}
