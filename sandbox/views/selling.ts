/*
 * Shows what a seller sees: goods with their rewards, sales, profits, customers, invited sellers
 * and withdrawals. A sale and a profit are two views of the same commission, so they share the
 * helpers for its code and for the amount paid. Names and mobile numbers of buyers are masked on
 * the way out of a sale. Amounts are kept in fen and leave here in yuan.
 */
import type {DistributionCustomer, Subordinate} from '@/api/distribute/customers'
import type {Distributor} from '@/api/distribute/distributor'
import type {DistributionOrder, ProfitRecord} from '@/api/distribute/income'
import type {DistributionShop} from '@/api/distribute/shop'
import type {PayoutMethod, PayoutReceiver, Withdrawal} from '@/api/distribute/withdraw'
import type {FrontItem} from '@/api/item/search'
import {maskForDistributors, maskMobile} from '@/utils/mask'
import {toYuan} from '../money'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Commission, Customer, Invited, Payout, PayoutWay, Seller} from '../records/selling'
import type {User} from '../records/users'
import type {Mall} from '../service'
import {goodsOf, type Goods} from '../trade/goods'
import {codeOf} from '../trade/ids'
import {statusOf} from '../trade/orders'
import {commissionsOf, rewardsOf, sellerOf, shopIdOf} from '../trade/selling'
import {frontItem, pictureOf} from './front-item'

export const distributor = ({id, status, reason, parentId, applyRecord}: Seller): Distributor => ({
  id,
  status,
  reason,
  parentId,
  applyRecord,
})

/**
 * Adds the seller's fields to an ordinary front item. Without a seller, or one with no list of
 * items, the goods count as not in the seller's shop.
 */
export function soldItem(
  data: Data,
  goods: Goods,
  seller: Seller | null | undefined,
  mall: Mall,
  now: number,
): FrontItem {
  // The rewards follow from the current price of the SKU. A reward of 0 makes the reward type
  // null.
  const {reward, staffReward} = rewardsOf(goods, goods.shopSku.price)
  return {
    ...frontItem(data, goods, mall, now),
    distributionRewardType: reward ? 'CASH' : null,
    distributionReward: toYuan(reward),
    employeeReward: toYuan(staffReward),
    inDistributionVirtualShop: !!seller?.shopItemIds?.includes(goods.shopItem.id),
  }
}

/**
 * A seller without an id counts as 0, both for the shop's id and as distributorId.
 */
export const sellersShop = ({id = 0, shop}: Seller): DistributionShop => ({
  id: shopIdOf(id),
  distributorId: id,
  ...shop,
})

/**
 * A sale tied to an order shows that order's code; any other gets one made from its own id and
 * time.
 */
const codeOfSale = ({orders}: Data, {id, at, orderId}: Commission) => (orderId ? orders[orderId].code : codeOf(id, at))

/**
 * A recorded payment wins, even one of 0. Without it the current price is used: 2 pieces at 1500
 * fen give 3000.
 */
const paidFor = ({shopSkus}: Data, {shopSkuId, quantity, paid}: Commission) =>
  toYuan(paid ?? shopSkus[shopSkuId].price * quantity)

export function sale(data: Data, {customers}: User, commission: Commission): DistributionOrder {
  const {id, amount, kind, level, shopSkuId, quantity, customerId, orderId, settledAt} = commission
  const goods = goodsOf(data, shopSkuId)
  // The name and mobile number in the seller's own customer list come first, and the buyer's
  // account only fills in what is missing.
  const buyer = customers.find((customer) => customer.id === customerId)
  // The type says undefined because a customer may have no account among the users.
  const account: User | undefined = data.users[customerId]
  // With an order, its real status is shown. Without one, the commission decides: settled means
  // COMPLETE, anything else UN_RECEIVED.
  return {
    id,
    tradeOrderCode: codeOfSale(data, commission),
    tradeQty: quantity,
    tradeAmt: paidFor(data, commission),
    distributeLevel: level,
    rewardType: kind ?? 'CASH',
    reward: toYuan(amount),
    tradeOrderLine: {
      displayStatus: orderId ? statusOf(data, data.orders[orderId]) : settledAt ? 'COMPLETE' : 'UN_RECEIVED',
      user: {
        nickName: maskForDistributors(buyer?.name ?? account?.profile.nickname),
        userName: maskMobile(buyer?.mobile ?? account?.profile.mobile),
      },
      shopSku: {
        skuName: goods.product.name,
        image: pictureOf(goods),
        salePrc: toYuan(goods.shopSku.price),
        attributes: goods.sku.attributes,
      },
    },
  }
}

/**
 * A commission without an order uses its own id as orderId, so the field is filled either way.
 */
export const profit = (data: Data, commission: Commission): ProfitRecord => ({
  id: commission.id,
  orderId: commission.orderId ?? commission.id,
  tradeOrderCode: codeOfSale(data, commission),
  reward: toYuan(commission.amount),
  tradeAmt: paidFor(data, commission),
  createdAt: commission.at,
  updatedAt: commission.settledAt,
  settleStatus: commission.settledAt ? 'SETTLE' : 'TO_SETTLE',
})

export function customerView(data: Data, user: User, {id, name, mobile, remark, at}: Customer): DistributionCustomer {
  // The first entry gives the time of the latest order, so commissionsOf has to return the newest
  // first. A customer without orders has the count 0 and no time.
  const own = commissionsOf(data, user).filter(({customerId}) => customerId === id)
  return {
    userId: id,
    nickname: name,
    username: maskMobile(mobile),
    remark,
    createdAt: at,
    orderRecentTime: own[0]?.at,
    orderQuantity: own.length,
  }
}

export function subordinate(data: Data, {id, name, mobile, at, saleCount}: Invited): Subordinate {
  // This sellerOf finds the user behind an invited seller, not a shop. If there is none, the count
  // stored with the invitation and a drawn avatar take the place of the real ones.
  const account = sellerOf(data, id)
  return {
    id,
    name,
    mobile: maskMobile(mobile),
    avatar: account?.profile.avatar ?? picture.avatar(id),
    createdAt: at,
    profitOrderQuantity: account ? commissionsOf(data, account).length : saleCount,
  }
}

/**
 * A way without a bank is shown as a wallet, and the bank fields are then absent rather than
 * undefined.
 */
const receiver = ({holderName, bank}: PayoutWay): PayoutReceiver => ({
  holderName,
  mainImage: picture.entrance(bank ? 'bank' : 'wallet', bank ? 'blue' : 'teal'),
  ...(bank && {bankName: bank.name, bankBranchName: bank.branch, account: bank.account}),
})

export const payoutMethod = (way: PayoutWay): PayoutMethod => ({id: way.id, receiverInfo: receiver(way)})

/**
 * A refusal outranks the answer time: a refused payout is DISAPPROVE and has no withdrawAt, though
 * it may have been answered. Without a refusal, an answer means SUCCESS and no answer TO_AUDIT.
 */
export const withdrawal = ({id, amount, at, way, answeredAt, refusal}: Payout): Withdrawal => ({
  id,
  withdrawAmt: toYuan(amount),
  createdAt: at,
  applyAt: at,
  withdrawAt: refusal ? undefined : answeredAt,
  status: refusal ? 'DISAPPROVE' : answeredAt ? 'SUCCESS' : 'TO_AUDIT',
  remark: refusal,
  receiverType: way.bank ? 'BANK' : 'SALARY',
  receiverInfo: receiver(way),
})
