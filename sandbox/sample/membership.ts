import type {CoinBatch, LedgerEntry} from '../records/membership'
import type {Hue} from '../pictures/colours'
import type {Data} from '../records'
import {DAY, HOUR} from '../time'
import {pointsOf} from '../trade/balances'
import {earnPoints} from '../trade/membership'

interface Right {
  name: string
  /** The name of a Phosphor icon. */
  mark: string
  hue: Hue
  text: string
}

export interface Level {
  id: number
  name: string
  text: string
  /**
   * The conditions for the level: growth points in all, the amount of a single purchase, or the number of purchases.
   */
  needs: {code: 'SUM_EXPERIENCE' | 'MAX_AMOUNT' | 'TRADE_TIMES'; value: number}[]
  rights: Right[]
}

const points: Right = {
  name: '购物积分',
  mark: 'coins',
  hue: 'gold',
  text: '每消费 1 元得 1 积分，可以兑换健康豆，也可以在积分商城使用。',
}
const birthday: Right = {name: '生日礼遇', mark: 'cake', hue: 'rose', text: '生日当月到店，可领取一份营养滋补小样。'}
const pharmacist: Right = {
  name: '药师咨询',
  mark: 'chat-circle-dots',
  hue: 'teal',
  text: '执业药师在线解答用药问题，每天 8:30 到 21:00。',
}
const checks: Right = {
  name: '免费检测',
  mark: 'heartbeat',
  hue: 'blue',
  text: '每月可在任一门店免费测量血压和血糖两次。',
}
const freight: Right = {name: '免邮两次', mark: 'truck', hue: 'green', text: '每月两次门店配送免运费，下单时自动抵扣。'}
const steward: Right = {
  name: '健康管家',
  mark: 'first-aid-kit',
  hue: 'violet',
  text: '专属药师为您建立用药档案，按时提醒复购和复查。',
}

/** All levels have this template in common. */
export const LEVEL_TEMPLATE = 1

/** The levels from the lowest up. 小满 has the second, and new members have the first. */
// oxfmt-ignore
export const levels: Level[] = [
  {id: 1, name: '普通会员', text: '开通会员卡即为普通会员，长期有效。', needs: [], rights: [points, pharmacist]},
  {id: 2, name: '银卡会员', text: '累计获得 1000 成长值即可成为银卡会员。每获得 1 积分，同时获得 1 成长值，使用积分不会减少成长值。',
    needs: [{code: 'SUM_EXPERIENCE', value: 1000}], rights: [points, pharmacist, birthday, checks]},
  {id: 3, name: '金卡会员', text: '累计获得 6000 成长值即可成为金卡会员，等级有效期一年，到期后按当时的成长值重新评定。',
    needs: [{code: 'SUM_EXPERIENCE', value: 6000}], rights: [points, pharmacist, birthday, checks, freight, steward]},
]

// oxfmt-ignore
export const paidRights: Right[] = [
  {name: '会员价', mark: 'tag', hue: 'orange', text: '带有会员价标记的商品，按会员价结算。'},
  {name: '专属优惠券', mark: 'ticket', hue: 'rose', text: '每月初发放一组会员专享券，当月有效。'},
  {name: '优先配送', mark: 'truck', hue: 'green', text: '门店订单优先拣货，高峰期也不用久等。'},
  {name: '专家讲座', mark: 'book-open-text', hue: 'blue', text: '每周一场线上健康讲座，可以提前提问，也能看回放。'},
]

export const paidServiceText = `
<p><b>有月卡、季卡和年卡可选</b>，自付款成功时起生效；提前续费，有效期自动顺延。</p>
<p>会员价不与限时秒杀同时使用。处方药、礼品卡不参加会员优惠。</p>
<p>开通后 7 天内没有使用任何权益，可以联系客服全额退款。</p>`

type Row = [daysAgo: number, amount: number, reason: string, more?: Partial<LedgerEntry>]

const toLedger = (rows: Row[], first: number, now: number): LedgerEntry[] =>
  rows.map(([daysAgo, amount, reason, more], index) => ({
    id: first + index,
    at: now - daysAgo * DAY - (index % 7) * HOUR,
    amount,
    reason,
    ...more,
  }))

/** 小满's points from before her orders in the app. They fill more than a page. */
export function pointsOfShopper(now: number) {
  const expires = (daysAgo: number) => ({expiresAt: now + (365 - daysAgo) * DAY})
  const shopping = [12, 19, 31, 44, 52, 66, 73, 88, 97, 110, 124, 139, 151, 166, 180, 201].map(
    (daysAgo, index): Row => [daysAgo, 18 + ((index * 37) % 83), '购物', expires(daysAgo)],
  )
  const rows: Row[] = [
    [8, 60, '参与活动', {...expires(8), isBenefit: true}],
    [27, 30, '完成健康问卷', {...expires(27), isBenefit: true}],
    [35, -100, '兑换健康豆'],
    [58, -80, '积分抵扣'],
    [81, 50, '生日礼遇', {...expires(81), isBenefit: true}],
    [103, -40, '积分商城订单取消', {status: 'CANCEL'}],
    [364, 40, '购物', expires(364)], // These points expire tomorrow.
    [371, 45, '购物', {status: 'EXPIRED', expiresAt: now - 6 * DAY}],
    ...shopping,
  ]
  return toLedger(rows, 1, now).map((entry) => ({...entry, merchantId: 31}))
}

export const beansOfShopper = (now: number) =>
  toLedger(
    [
      [35, 10, '积分兑换'],
      [42, -20, '健康豆抵扣'],
      [60, 20, '健康打卡七天'],
      [95, 16, '参与活动'],
      [120, -10, '健康豆抵扣'],
      [160, 20, '新会员礼'],
    ],
    1,
    now,
  )

/** One batch of coins in each state. One of them has more changes than its card shows at once. */
// oxfmt-ignore
export const coinsOfShopper = (now: number): CoinBatch[] => [
  {ruleId: 3101, name: '权益电子币', merchantId: 31, beginsAt: now - 90 * DAY, endsAt: now + 275 * DAY, changes: [
    {at: now - 90 * DAY, kind: 1, place: '会员中心', amount: 50_00},
    ...Array.from({length: 11}, (_, index) => ({
      at: now - (80 - index * 7) * DAY, kind: 3 as const, place: index % 3 ? '滨江路店' : '梧桐里店', amount: 1_50 + index * 50,
    })),
  ]},
  {ruleId: 3104, name: '满意度问卷电子币', merchantId: 31, beginsAt: now - 12 * DAY, endsAt: now + 18 * DAY, changes: [
    {at: now - 12 * DAY, kind: 1, place: '问卷活动', amount: 5_00},
  ]},
  {ruleId: 3098, name: '换季活动电子币', merchantId: 31, beginsAt: now - 120 * DAY, endsAt: now - 30 * DAY, changes: [
    {at: now - 120 * DAY, kind: 1, place: '换季活动', amount: 10_00},
    {at: now - 101 * DAY, kind: 3, place: '滨江路店', amount: 10_00},
  ]},
  {ruleId: 3087, name: '会员日电子币', merchantId: 31, beginsAt: now - 200 * DAY, endsAt: now - 110 * DAY, changes: [
    {at: now - 200 * DAY, kind: 1, place: '会员日活动', amount: 8_00},
    {at: now - 188 * DAY, kind: 3, place: '滨江路店', amount: 3_00},
  ]},
]

const BALANCE = 1280

/** Books the points of 小满's orders first. An older entry then fills the balance up to `BALANCE`. */
export function openLedger(data: Data, now: number) {
  earnPoints(data, now)
  const user = data.users[90001]
  const amount = BALANCE - pointsOf(user)
  user.points.push({id: 99, at: now - 400 * DAY, amount, reason: '原会员卡积分转入', merchantId: 31})
}
