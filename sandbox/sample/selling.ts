/*
 * Builds the sample data for selling on commission: the settings, one seller's customers,
 * commissions, invitations and payouts, and a ranking of other sellers. Names, mobiles and times
 * are worked out from a record's place in its list and from the time passed in, so the same time
 * gives the same people and dates. The commissions look up goods and prices in the finished data.
 * For that reason addSales runs last and writes its lists into a user who must already exist.
 */
import type {DistributionConfig} from '@/api/distribute/distributor'
import type {Data} from '../records'
import type {Commission, Customer, Invited, Payout, PayoutWay, Rival} from '../records/selling'
import {DAY, HOUR, MINUTE} from '../time'
import {goodsOf} from '../trade/goods'
import {rewardsOf} from '../trade/selling'

export const distribution = (): DistributionConfig => ({
  rewardMode: 'SHARE_LINK',
  recruitStatus: 'ENABLED',
  hasRecruitThreshold: true,
  recruitTitle: '满足以下任意一条，即可申请成为分销员',
  recruitUrl: '/distribution/recruit',
  orderAmtThreshold: 100,
  orderQtyThreshold: 1,
  shopItemsThreshold: [{itemId: 90601, itemName: '头茬枸杞', shopId: 301, shopSkus: [{shopItemId: 10601}]}],
  userInfoTypeThreshold: ['REAL_NAME'],
  agreementsThreshold: [{id: 7, title: '分销员服务协议'}],
  distributeIndexUrl: '/distribution/zone',
  withdrawThreshold: 10,
  withdrawLimit: 2000,
})

const names = [
  '沈知夏',
  '陆听雨',
  '顾清和',
  '苏念安',
  '叶舟',
  '许南乔',
  '江晚',
  '秦朗',
  '白露',
  '周予安',
  '孟晚晴',
  '程一诺',
  '温言',
  '宋时雨',
  '林深',
  '方晓',
  '何以宁',
  '唐果',
  '罗小满',
  '杜若',
]
const nameOf = (index: number) => names[index % names.length]
/**
 * Index 1 gives the digits 10014919 after the prefix. Customers use the indexes from 0, invited
 * sellers those from 40 and rivals those from 80, so no two of them share a number. All these
 * results have eight digits, and the slice cuts nothing off.
 */
const mobileOf = (index: number) => `139${String(10_007_000 + index * 7919).slice(0, 8)}`

/** 青禾 has won 16 customers herself, and sellers whom she has invited have won 7. */
const customers = (now: number): Customer[] =>
  Array.from({length: 23}, (_, index) => ({
    id: 83_001 + index,
    name: index % 9 === 4 ? undefined : nameOf(index),
    mobile: mobileOf(index),
    at: now - (2 + index * 9) * DAY - index * HOUR,
    level: index < 16 ? 1 : 2,
    remark: ['滨江小区团购群', undefined, undefined, '同事', undefined][index % 5],
  }))

// oxfmt-ignore
const sales: [daysAgo: number, shopSkuId: number, quantity: number, kind?: Commission['kind']][] = [
  [0, 105011, 2], [0.4, 306011, 1], [1, 105021, 1], [1.3, 104021, 1], [2, 106021, 2], [3, 111021, 3], [4, 105051, 1],
  [6, 306031, 1], [8, 104031, 1, 'COUPON'], [9, 105011, 4], [11, 104011, 2], [13, 106011, 1], [17, 305011, 2],
  [19, 104021, 1], [22, 105051, 2, 'POINTS'], [26, 306011, 3], [31, 105021, 2], [35, 104031, 1], [42, 111021, 2],
  [48, 106031, 1], [55, 105011, 6], [63, 304021, 1], [78, 306021, 2], [90, 105051, 3],
]

/**
 * A commission has a settledAt only once it is older than this. The sale of 13 days ago has none
 * yet, while that of 17 days ago was settled 2 days and 20 minutes ago.
 */
const SETTLED_AFTER = 15 * DAY

const commissions = (data: Data, now: number): Commission[] =>
  sales.map(([daysAgo, shopSkuId, quantity, kind], index) => {
    const goods = goodsOf(data, shopSkuId)
    // The 20 minutes put even the sale of 0 days ago in the past.
    const at = now - daysAgo * DAY - 20 * MINUTE
    const {staffReward} = rewardsOf(goods, goods.shopSku.price * quantity)
    const newest = Math.ceil((daysAgo - 1) / 9) // Only people who were customers by then can have bought something.
    // Customers with a higher index joined earlier, at about 2 + 9 × index days ago. For the sale
    // of 22 days ago newest is 3, who joined 29 days ago, while customer 2 came only 20 days ago.
    // That sale has index 14, so the buyer is 3 + 70 % 20 = 13. The remainder keeps the buyer
    // below 23, the number of customers.
    const customer = newest + ((index * 5) % (23 - newest))
    return {
      id: 61_001 + index,
      at,
      amount: kind === 'POINTS' ? 30_00 : kind === 'COUPON' ? 0 : staffReward,
      kind,
      settledAt: now - at > SETTLED_AFTER ? at + SETTLED_AFTER : undefined,
      customerId: 83_001 + customer,
      level: customer < 16 ? 1 : 2,
      shopSkuId,
      quantity,
    }
  })

const invited = (now: number): Invited[] =>
  Array.from({length: 13}, (_, index) => ({
    id: 60_101 + index,
    name: index === 5 ? '' : nameOf(index + 7),
    mobile: mobileOf(index + 40),
    at: now - (5 + index * 23) * DAY,
    saleCount: (index * 7) % 19,
  }))

/**
 * Gives new records on each call. The payouts therefore hold their own copies, and a change to the
 * seller's ways leaves past payouts as they were. The order matters, because payouts takes the two
 * by position.
 */
const payoutWays = (): PayoutWay[] => {
  const person = {holderName: '周青禾', idNumber: '310101198809121016', mobile: '19900005678'}
  return [
    {id: 1, ...person},
    {id: 2, ...person, bank: {name: '松果银行', branch: '滨江支行', account: '6222000012346688'}},
  ]
}

function payouts(now: number): Payout[] {
  const [salary, bank] = payoutWays()
  return [
    {id: 62_003, amount: 20_00, at: now - 20 * DAY, way: bank, answeredAt: now - 19 * DAY},
    {
      id: 62_002,
      amount: 15_00,
      at: now - 34 * DAY,
      way: bank,
      answeredAt: now - 33 * DAY,
      refusal: '银行卡号与户名不一致',
    },
    {id: 62_001, amount: 12_00, at: now - 60 * DAY, way: salary, answeredAt: now - 58 * DAY},
  ]
}

/** 青禾 has sold for a while. Her commissions depend on the goods, so they can be worked out only with the other data. */
export function addSales(data: Data, now: number) {
  // Changes the user in place and replaces these five lists whole. It throws if user 90002 is
  // absent.
  Object.assign(data.users[90002], {
    customers: customers(now),
    commissions: commissions(data, now),
    invited: invited(now),
    payoutWays: payoutWays(),
    payouts: payouts(now),
  })
}

/**
 * Profits fall strictly from 240_00 with the index, so the list is already in order of rank.
 * Number 17 has neither name nor mobile, and some others have no name, so a reader must cope with
 * empty strings.
 */
export const rivals = (): Rival[] =>
  Array.from({length: 128}, (_, index) => ({
    id: 64_001 + index,
    name: index === 17 || index % 11 === 6 ? '' : nameOf(index * 3),
    mobile: index === 17 ? '' : mobileOf(index + 80),
    profit: Math.round(960_00 / (index + 4)),
    customers: Math.ceil(30 / (index + 2)),
  }))
