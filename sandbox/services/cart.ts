/*
 * Keeps the sandbox's cart: requests change the stored lines in `user.cart`, and prices and
 * campaigns are worked out from them anew. `currentCart` does this for each request that needs a
 * priced cart, so a change must be stored before `calculate` runs, and `changing` ensures that
 * order for the edits. A failed check throws through `fail`. Gifts and exchange purchases lie in
 * the same list as bought lines and are told apart by `rewardOf`, which holds the id of their
 * campaign.
 */
import {round} from 'es-toolkit'
import type {CampaignSkuOption, CampaignSkuQuery} from '@/api/item/product'
import type {CartCommonParams, NewCartLine} from '@/api/trade/cart'
import type {CampaignChoice, NewCampaignLine} from '@/api/trade/cart-campaigns'
import {toYuan} from '../money'
import type {CartLine} from '../records/users'
import {byId, fail, newId, type Call, type Service} from '../service'
import {cartOf, piecesLeft, rewardsOf} from '../trade/cart'
import {DEFAULT_POSITION} from '../trade/delivery'
import {goodsOf, isOnSale, qualityLimitOf, quantityOf, type Goods} from '../trade/goods'
import {cartTree, partialCart} from '../views/cart'
import {pictureOf} from '../views/front-item'

type CartCall<More = {}> = Call<Partial<CartCommonParams> & More>

/** `location` is where the goods would be delivered, `smallCarId` the shop whose cart is meant. */
function currentCart({data, user, mall, now}: Call<unknown>, {location, smallCarId}: Partial<CartCommonParams> = {}) {
  // Without a location the cart is calculated for the default position, which can decide whether
  // goods are within range.
  const {lat, lon} = location?.geo ?? DEFAULT_POSITION
  return cartOf(data, user, {mall, position: {lat, lon}, shopId: smallCarId}, now)
}

const calculate = (call: CartCall) => cartTree(call.data, currentCart(call, call.body), call.user, call.now)

/**
 * Turns an edit into a handler that first makes the change and then answers with the new cart. The
 * calculation is skipped just for an explicit `false`: a request that leaves out `needRefreshCart`
 * gets the cart.
 */
const changing =
  <More>(change: (call: CartCall<More>) => unknown) =>
  (call: CartCall<More & {needRefreshCart?: boolean}>) => {
    change(call)
    return call.body.needRefreshCart === false ? null : calculate(call)
  }

function checkLine({product, shopItem, shopSku}: Goods, quantity: number) {
  // Goods without a limit get Infinity, so the comparison below never refuses them.
  const {maxLimitQty = Infinity} = shopItem
  if (quantity > maxLimitQty) fail('trade.quantity.limited', `该商品限购${maxLimitQty}${product.unitName}`)
  if (quantity > shopSku.stock) fail('trade.stock.short', '库存不足，看看其他商品吧')
}

/** Adds all lines or none. The result is the quantity of the last line's pack that is in the cart now. */
function addToCart({user, data, body: lines}: Call<NewCartLine[]>) {
  // Works on copies of the lines, because the loop changes quantities before later lines are
  // checked. If one of them fails, `user.cart` still holds the untouched originals.
  const cart = user.cart.map((line) => ({...line}))
  let inCart = 0
  for (const {shopSkuId, skuQty, selectShopCampaign, selectPlatformCampaign} of lines) {
    const goods = goodsOf(data, shopSkuId)
    const {product, shopItem, shopSku} = goods
    if (!isOnSale(goods)) fail('trade.sku.missing', '商品已下架')
    if (product.itemType === 'GIFT') fail('trade.sku.gift', '赠品不能单独购买')
    const added = quantityOf(skuQty, product)

    // Also finds a line that was pushed earlier in the same request, so repeated packs are added
    // up. A gift of the same pack is passed over.
    const old = cart.find((one) => one.shopSkuId === shopSku.id && one.rewardOf === undefined)
    // Raises the sum to the smallest quantity on sale: with a minimum of 2, adding 1 to an empty
    // cart gives 2. Rounding to three decimals removes the traces of binary fractions.
    inCart = Math.max(shopItem.minLimitQty ?? 0, round((old?.skuQty ?? 0) + added, 3))
    // Checks the sum and not the added part: 2 pieces in the cart and 2 more break a limit of 3.
    checkLine(goods, inCart)
    const line: CartLine = old ?? {id: newId(), shopSkuId: shopSku.id, skuQty: inCart}
    if (!old) cart.push(line)
    line.skuQty = inCart
    // A missing choice leaves the earlier campaign of the line in place.
    if (selectShopCampaign) line.shopCampaignId = Number(selectShopCampaign)
    if (selectPlatformCampaign) line.platformCampaignId = Number(selectPlatformCampaign)
  }
  user.cart = cart
  return inCart
}

/**
 * Counts lines, not pieces. Lines that are off sale or out of stock stay in the cart but aren't
 * counted.
 */
const countLines = ({user, data}: Call<unknown>) =>
  user.cart.map(({shopSkuId}) => goodsOf(data, shopSkuId)).filter((goods) => isOnSale(goods) && goods.shopSku.stock > 0)
    .length

const select = ({user, body}: CartCall<{cartLines: {id: number; isSelected: boolean}[]}>) => {
  for (const {id, isSelected} of body.cartLines) byId(user.cart, id).isSelected = isSelected
}

function changeQuantity({user, data, body}: CartCall<{cartLines: {id: number; skuQty: number}[]}>) {
  for (const {id, skuQty} of body.cartLines) {
    const line = byId(user.cart, id)
    const goods = goodsOf(data, line.shopSkuId)
    const quantity = quantityOf(skuQty, goods.product)
    const {minLimitQty = 0} = goods.shopItem
    // The minimum applies to reductions too, so a line can't drop below it this way; removing the
    // line is a separate request.
    if (quantity < minLimitQty) fail('trade.quantity.few', `该商品${minLimitQty}${goods.product.unitName}起售`)
    // A smaller quantity is accepted even if it is still too large.
    if (quantity > line.skuQty) checkLine(goods, quantity)
    line.skuQty = quantity
  }
}

/** Gifts and exchange purchases stay apart from bought lines. */
function changeSku({user, data, body: {cartLine}}: CartCall<{cartLine: {id: number; shopSkuId: number}}>) {
  const line = byId(user.cart, cartLine.id)
  const goods = goodsOf(data, cartLine.shopSkuId)
  // Without this exit, `other` below would be the line itself. Its quantity would be doubled, and
  // the line would then be filtered out of the cart.
  if (goods.shopSku.id === line.shopSkuId) return
  if (goods.shopItem.id !== goodsOf(data, line.shopSkuId).shopItem.id) fail('trade.sku.other', '请选择同一商品的规格')
  if (!isOnSale(goods)) fail('trade.sku.missing', '商品已下架')
  if (line.rewardOf) {
    // A reward may change to a pack that its own campaign offers in this shop, even though both
    // packs belong to the same item.
    const offered = rewardsOf(data, byId(data.campaigns, line.rewardOf), goods.shop.id)
    if (!offered.some(({shopSku}) => shopSku === goods.shopSku)) failAsOther()
  }
  // A line that already has the new pack is merged with this one, provided both are bought or both
  // belong to the same campaign. Lines of 2 and 1 become one line of 3.
  const other = user.cart.find((one) => one.shopSkuId === goods.shopSku.id && one.rewardOf === line.rewardOf)
  const quantity = round(line.skuQty + (other?.skuQty ?? 0), 3)
  // The merged quantity is checked before anything changes, so a refusal leaves both lines as they
  // were.
  checkLine(goods, quantity)
  if (other) user.cart = user.cart.filter((one) => one !== other)
  // The edited line survives with its id, so the app can still refer to it after a merge.
  Object.assign(line, {shopSkuId: goods.shopSku.id, skuQty: quantity})
}

function chooseCampaigns({user, body}: CartCall<{cartLines: CampaignChoice[]}>) {
  for (const {id, ...choice} of body.cartLines) {
    const line = byId(user.cart, id)
    // `undefined` means that the choice isn't touched, while `null` is stored and so replaces the
    // chosen campaign.
    if (choice.selectShopCampaign !== undefined) line.shopCampaignId = choice.selectShopCampaign
    if (choice.selectPlatformCampaign !== undefined) line.platformCampaignId = choice.selectPlatformCampaign
  }
}

function removeLines({user, body}: CartCall<{cartLineIds: number[]}>) {
  user.cart = user.cart.filter(({id}) => !body.cartLineIds.includes(id))
}

function moveToFavourites(call: CartCall<{cartLineIds: number[]}>) {
  const {user, data, body} = call
  // The items are looked up first, because the lines can no longer be found once they are removed.
  const itemIds = body.cartLineIds.map((id) => goodsOf(data, byId(user.cart, id).shopSkuId).shopItem.id)
  // The moved items go to the front, and a Set keeps the first of equal ids: moving item 5 into
  // the favourites 3, 5 gives 5, 3.
  user.favouriteItemIds = [...new Set([...itemIds, ...user.favouriteItemIds])]
  removeLines(call)
}

interface PartialBody {
  selectShopCampaign?: number | string
  selectPlatformCampaign?: number | string
}

function calculateCampaign(call: CartCall<PartialBody>) {
  const {selectShopCampaign, selectPlatformCampaign} = call.body
  const id = selectShopCampaign ?? selectPlatformCampaign
  // Without a chosen campaign the answer is the total of the whole cart, or null for a visitor who
  // isn't signed in.
  if (!id) return call.userIfAny ? {total: calculate(call).total} : null
  const campaign = byId(call.data.campaigns, id)
  if (campaign.groupType === 'SKU') return null
  // A visitor without an account has no deals, but still gets an answer about the campaign.
  return partialCart(campaign, call.userIfAny ? currentCart(call, call.body).deals : [])
}

const failAsOther = () => fail('trade.reward.other', '该商品不参加活动')

/**
 * The same campaign can have a deal in several shops, so both ids must match. The cart is
 * recalculated here, so the result reflects the lines stored at this moment.
 */
const dealOf = (call: Call<unknown>, campaignId: number | string, shopId: number) =>
  currentCart(call).deals.find((deal) => deal.campaign.id === Number(campaignId) && deal.shopId === shopId) ??
  fail('trade.campaign.none', '活动已结束')

function findRewards(call: Call<CampaignSkuQuery>): {shopSkuRenderExtList: CampaignSkuOption[]} {
  const shopId = Number(call.body.shopId)
  const deal = dealOf(call, call.body.id, shopId)
  const {campaign} = deal
  // `joinLimit` shows this number at any time, while `limitQty` stays 0 until the campaign is met.
  // The buyer can thus see an offer before being able to take it.
  const most = 'pieces' in campaign ? campaign.pieces : 0
  return {
    shopSkuRenderExtList: rewardsOf(call.data, campaign, shopId).map((goods) => ({
      id: goods.shopSku.id,
      skuId: goods.sku.id,
      skuName: goods.product.name,
      image: pictureOf(goods),
      attributes: goods.sku.attributes,
      salePrc: toYuan(goods.shopSku.price),
      businessDiscountPrc: 'exchangePrice' in campaign ? toYuan(campaign.exchangePrice) : 0,
      restQuantity: goods.shopSku.stock,
      limitQty: deal.isMet ? most : 0,
      joinLimit: most,
    })),
  }
}

/**
 * Replaces the whole earlier choice of rewards for one campaign in one shop. The first line
 * decides the campaign and the shop for all, so the list must not be empty.
 */
function takeRewards(call: Call<{campaignCartLineList: NewCampaignLine[]}>) {
  const {user, data, body} = call
  const [first] = body.campaignCartLineList
  const shopId = goodsOf(data, first.shopSkuId).shop.id
  const campaignId = Number(first.selectShopCampaign)
  const isOld = ({rewardOf, shopSkuId}: CartLine) =>
    rewardOf === campaignId && goodsOf(data, shopSkuId).shop.id === shopId
  const before = user.cart
  // The old rewards must go before `dealOf` recalculates the cart, so that the deal is worked out
  // without them and a buyer can swap one gift for another.
  user.cart = before.filter((line) => !isOld(line))
  try {
    const deal = dealOf(call, campaignId, shopId)
    if (!deal.isMet) fail('trade.campaign.unmet', '还未满足活动条件')
    const offered = rewardsOf(data, deal.campaign, shopId)
    let pieces = piecesLeft(deal)
    const lines = body.campaignCartLineList.map(({shopSkuId, skuQty}): CartLine => {
      const goods = offered.find(({shopSku}) => shopSku.id === shopSkuId) ?? failAsOther()
      const quantity = quantityOf(skuQty, goods.product)
      checkLine(goods, quantity)
      // The lines share one allowance, which is checked after the loop: with 1 piece left, a
      // request for 2 ends at -1 and is refused.
      pieces -= quantity
      return {id: newId(), shopSkuId, skuQty: quantity, rewardOf: campaignId}
    })
    if (pieces < 0) fail('trade.reward.many', '已超出可选数量')
    user.cart = [...user.cart, ...lines]
  } catch (error) {
    // The old rewards were already taken out, so any failure has to put them back. Throwing the
    // error again still lets the request fail.
    user.cart = before
    throw error
  }
}

function checkQuantity({data, body, userIfAny, now}: Call<{generalCode?: string; number: number}>) {
  const product = Object.values(data.products).find(({skus}) =>
    skus.some((sku) => sku.generalCode === body.generalCode),
  )
  // A code that belongs to no product has no limit to check and passes as GREEN.
  return {qualityLimitFlag: product ? qualityLimitOf(product, body.number, userIfAny, now) : 'GREEN'}
}

/**
 * Both ways of adding share `addToCart`: one answers whether something is in the cart, the other
 * with the quantity. The handlers that aren't wrapped in `changing` don't answer with a new cart,
 * so after taking rewards it has to be rendered again.
 */
export const cart: Service = {
  'POST /api/trade/cart/count': countLines,
  'POST /api/trade/cart/render': (call: CartCall) => (call.userIfAny ? calculate(call) : {group: {totalLineCnt: 0}}),
  'POST /api/trade/cart/partial-render': calculateCampaign,
  'POST /api/trade/cart/batch-add': (call) => addToCart(call) > 0,
  'POST /api/trade/cart/batch-add-v1': addToCart,
  'POST /api/trade/cart/update-selected-status': changing(select),
  'POST /api/trade/cart/update-quantity': changing(changeQuantity),
  'POST /api/trade/cart/update-sku': changing(changeSku),
  'POST /api/trade/cart/update-campaign': changing(chooseCampaigns),
  'POST /api/trade/cart/batch-delete': changing(removeLines),
  'POST /api/trade/cart/move-to-favorite': changing(moveToFavourites),
  'POST /api/item/shopSku/effect-scope': findRewards,
  'POST /api/trade/cart/campaign/batch-add': takeRewards,
  'POST /api/trade/order/queryQualityLimit': checkQuantity,
}
