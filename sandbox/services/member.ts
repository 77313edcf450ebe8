/*
 * Answers a member's requests about their profile, levels, points, beans and coins. Most handlers
 * read the user's record, narrow it down with the helpers for balances and membership, and pass
 * the result through a view. Point balances and coins are looked up by merchant, which a request
 * names either directly or through a card number that cardNamed resolves. The exchange is where
 * points are turned into beans; it checks the card first and then leaves the change to
 * exchangePoints. Times such as expiry are compared with the now of the call.
 */
import type {getMemberCardChangeLog, getMemberCardDetails} from '@/api/member/coins'
import type {
  postApiMemberWebLevelBenefitQuery,
  postApiMemberWebLevelDifferenceQuery,
  postApiMemberWebLevelPaging,
} from '@/api/member/levels'
import type {
  getBeanTransactions,
  postApiMemberWebPointExpiringPointQuery,
  postApiMemberWebPointTransDetailPaging,
  postHealthyBeansExchange,
  postQueryExchangePointRule,
} from '@/api/member/points'
import {clamp, orderBy, sumBy} from 'es-toolkit'
import {toYuan} from '../money'
import {LEVEL_TEMPLATE, levels, paidRights} from '../sample/membership'
import {byId, fail, page, type CallOf, type Service} from '../service'
import {DAY} from '../time'
import {entriesOf, pointsOf} from '../trade/balances'
import {cardNamed} from '../trade/member-cards'
import {coinsAt, exchangePoints, exchangeRuleOf, leftOfCoins, statusOfCoins} from '../trade/membership'
import {goodsOf} from '../trade/goods'
import {
  coinBatch,
  coinChange,
  levelCondition,
  memberBenefit,
  memberLevel,
  memberProfile,
  POINT_TYPES,
  transaction,
} from '../views/membership'

/**
 * Points and beans come from one endpoint. The app sends the direction as a condition for points, and as a text for
 * beans.
 */
function findTransactions({
  user,
  body,
}: CallOf<typeof postApiMemberWebPointTransDetailPaging> | CallOf<typeof getBeanTransactions>) {
  const asked = body.operateTypeDict
  const isOfPoints = typeof asked === 'object'
  // The value 'UP' for points and the text 'up' for beans become the same here. Anything else is
  // taken as a request for what was spent.
  const isEarned = (isOfPoints ? asked.value : asked).toUpperCase() === 'UP'
  // The comparison with 0 binds first, so this reads (amount > 0) === isEarned. An entry of 0
  // would therefore be listed with what was spent.
  const found = entriesOf(user, isOfPoints ? 'points' : 'beans').filter(({amount}) => amount > 0 === isEarned)
  // Sorting comes before paging, so that the first page holds the newest entries of the whole
  // list.
  return page(orderBy(found, ['at'], ['desc']), body, transaction)
}

/**
 * The rights of the paid membership do not depend on ownerId. In the other case it is the id of a
 * level, and 0 is looked up if it is missing.
 */
function findBenefits({body}: CallOf<typeof postApiMemberWebLevelBenefitQuery>) {
  const rights = body.ownerTypeDict === 'PAID_SERVICE' ? paidRights : byId(levels, body.ownerId ?? 0).rights
  return rights.map(memberBenefit)
}

export const member: Service = {
  'POST /api/member/web/profile/get': ({user}) => memberProfile(user),
  'POST /api/member/web/profile/aggMemberInfo': ({user, merchantId}) =>
    merchantId ? memberProfile(user) : fail('member.merchant.empty', '商家为空'),

  'POST /api/member/web/level/paging': ({body}: CallOf<typeof postApiMemberWebLevelPaging>) =>
    page(body.levelTemplateId.value === LEVEL_TEMPLATE ? levels.map(memberLevel) : [], body),
  'POST /api/member/web/level/benefit/query': findBenefits,
  'POST /api/member/web/level/difference/query'({user, body}: CallOf<typeof postApiMemberWebLevelDifferenceQuery>) {
    // The caller names the level to be reached; nothing here works out which one comes next. The
    // condition is then measured for this user.
    const level = byId(levels, body.levelId)
    return {nextLevel: {levelName: level.name}, nextLevelDifference: levelCondition(level, user)}
  },
  'POST /api/member/web/profile/paid/query': () => ({id: 1}),
  'POST /api/pellmar/func/bbc_item_RenderItemByPaidServicePeriodCodeFunc'({data}) {
    // The first shop item whose product is a paid membership is taken. Each shop item looked at
    // must have its product in data.products, or the lookup fails.
    const sold = Object.values(data.shopItems).find(
      ({productId}) => data.products[productId].businessType === 'PAYING_MEMBER',
    )
    if (!sold) return {}
    // The first SKU is enough to find the shop and the product. The answer names the itemId of the
    // product, not the id of the shop item.
    const {shopItem, shop} = goodsOf(data, sold.shopSkuIds[0])
    return {item: {id: data.products[shopItem.productId].itemId}, shop: {id: shop.id}}
  },

  'POST /api/member/web/point/trans/detail/paging': findTransactions,
  'POST /api/member/web/point/expiring/point/query'({
    user,
    body,
    now,
  }: CallOf<typeof postApiMemberWebPointExpiringPointQuery>) {
    // The id may come as a text, while it is needed as a number: '31' becomes 31.
    const merchantId = Number(body.merchantId)
    const until = now + body.offsetDay * DAY
    // Entries with a status or without an expiry date are passed over. One that ends exactly now
    // is already gone, while one that ends exactly at the limit still counts.
    const expiring = entriesOf(user, 'points', merchantId).filter(
      ({status, expiresAt}) => !status && expiresAt && now < expiresAt && expiresAt <= until,
    )
    // Some of the expiring points may already be spent.
    const most = sumBy(expiring, ({amount}) => amount)
    // If 40 points expire and 1280 are left, this gives 40; if 30 are left, it gives 30. A
    // negative balance gives 0.
    return {value: clamp(pointsOf(user, 'points', merchantId), 0, most)}
  },
  'POST /api/member/web/point/queryExchangePointRule'({user, body}: CallOf<typeof postQueryExchangePointRule>) {
    // The merchant of the card decides which rule applies, and null tells the app that this
    // merchant has none.
    const rule = exchangeRuleOf(cardNamed(user, body.cardNo).merchantId)
    if (!rule) return null
    return {exchangeRuleId: rule.id, sourceAmt: rule.points, targetAmt: rule.beans, sourcePointTypeName: '健康豆'}
  },
  'POST /api/member/web/point/queryMerchantPoint': ({user, body}: CallOf<typeof postQueryExchangePointRule>) => ({
    availableAmt: pointsOf(user, 'points', cardNamed(user, body.cardNo).merchantId),
    targetPointTypeId: POINT_TYPES.beans,
  }),
  'POST /api/member/web/point/exchange'({user, body, now}: CallOf<typeof postHealthyBeansExchange>) {
    const {merchantId} = cardNamed(user, body.cardNo)
    // This has to end the request before any points move, or one merchant's card could be used in
    // the name of another.
    if (merchantId !== Number(body.merchantId)) fail('member.card.merchant', '会员卡与商家不符')
    // Nothing before this call looks at the amount, so refusing one that is too large or negative
    // is up to exchangePoints.
    exchangePoints(user, {merchantId, points: body.changeAmt}, now)
    return true
  },

  'POST /api/member/card/coin/details/query'({user, body, now}: CallOf<typeof getMemberCardDetails>) {
    const merchantId = Number(body.merchantId)
    // The status of a batch is worked out for the present moment, so the same batch can move from
    // one list to another as time passes.
    const found = user.coins.filter(
      (batch) => batch.merchantId === merchantId && statusOfCoins(batch, now) === body.status,
    )
    // The total does not depend on the status asked for, so it stays the same whichever list is
    // shown. The sum is converted to yuan once, at the end.
    return {
      totalAmount: toYuan(sumBy(coinsAt(user, merchantId, now), leftOfCoins)),
      coinDetailVOList: found.map(coinBatch),
    }
  },
  'POST /api/member/card/coin/change-log/query'({user, body}: CallOf<typeof getMemberCardChangeLog>) {
    // An unknown rule gives an empty log and not a failure.
    const changes = user.coins.find(({ruleId}) => ruleId === Number(body.ruleId))?.changes ?? []
    return {coinChangeLogVOList: orderBy(changes, ['at'], ['desc']).map(coinChange)}
  },
}
