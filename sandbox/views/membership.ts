/*
 * Maps a user's membership records to the shapes of the member API: profile, levels, benefits,
 * point entries and coins. Each function is a plain conversion that changes nothing in the
 * records. Balances and growth are asked from the trade code at the moment of the call, and coin
 * amounts leave here in yuan.
 */
import type {PointRecord} from '@/api/member/card'
import type {CoinBatch as CoinBatchView, CoinChange} from '@/api/member/coins'
import type {LevelCondition, MemberBenefit, MemberLevel} from '@/api/member/levels'
import type {PointTransaction} from '@/api/member/points'
import type {MemberProfile} from '@/api/member/profile'
import {timeInChina} from '@/utils/clock'
import {toYuan} from '../money'
import {picture} from '../pictures'
import type {CoinBatch, LedgerEntry} from '../records/membership'
import type {User} from '../records/users'
import {LEVEL_TEMPLATE, type Level} from '../sample/membership'
import {growthOf, pointsOf} from '../trade/balances'
import {leftOfCoins} from '../trade/membership'

export const POINT_TYPES = {points: 1, beans: 2}

export const memberProfile = (user: User): MemberProfile => ({
  ...user.member,
  pointAccountDOS: [
    {
      pointTypeId: POINT_TYPES.points,
      pointType: {pointTypeCode: 'POINT_TYPE_CODE'},
      availableAmt: pointsOf(user),
    },
    {
      pointTypeId: POINT_TYPES.beans,
      pointType: {pointTypeCode: 'HEALTH_BEAN_TYPE_CODE'},
      availableAmt: pointsOf(user, 'beans'),
    },
  ],
})

/**
 * Without a user the condition only states what the level needs. With one, each part also gets the
 * difference: growth 300 against a need of 500 gives -200, so a negative number is what is still
 * lacking.
 */
export function levelCondition({needs}: Level, user?: User): LevelCondition | undefined {
  const [head, tail] = needs.map(({code, value}): LevelCondition => ({
    left: {code, name: ''},
    right: {value},
    ...(user && {difference: growthOf(user) - value}),
  }))
  // A single need is returned bare, two become a head and a tail, and a level without needs gives
  // undefined.
  return tail ? {head, tail} : head
}

export const memberLevel = (level: Level): MemberLevel => ({
  id: level.id,
  levelName: level.name,
  levelDesc: level.text,
  levelTemplate: {id: LEVEL_TEMPLATE},
  upCondition: levelCondition(level),
})

export const memberBenefit = ({name, mark, hue, text}: Level['rights'][0]): MemberBenefit => ({
  benefitName: name,
  benefitIcon: picture.entrance(mark, hue),
  benefitDesc: text,
})

/**
 * The amount loses its sign here, so an entry of -50 shows as 50, while pointRecord keeps the -50.
 * An entry without a status counts as SUCCESS.
 */
export const transaction = ({id, at, amount, reason, status, expiresAt}: LedgerEntry): PointTransaction => ({
  id,
  remark: reason,
  transDetailReason: reason,
  totalAmt: Math.abs(amount),
  tradeDate: at,
  expireDate: expiresAt,
  transDetailStatusDict: status ?? 'SUCCESS',
})

export const pointRecord = ({at, amount, reason}: LedgerEntry): PointRecord => ({
  ddlName: reason,
  thisIntegral: amount,
  creDate: timeInChina(at),
})

/**
 * The amount is what is left of the batch, not what it began with. The first ten characters of
 * each time are kept, the length of a date such as 2026-12-27.
 */
export const coinBatch = (batch: CoinBatch): CoinBatchView => ({
  ruleId: batch.ruleId,
  ruleName: batch.name,
  amount: toYuan(leftOfCoins(batch)),
  useBeginDate: timeInChina(batch.beginsAt).slice(0, 10),
  useEndDate: timeInChina(batch.endsAt).slice(0, 10),
})

export const coinChange = ({at, kind, place, amount}: CoinBatch['changes'][0]): CoinChange => ({
  placePointName: place,
  createDate: timeInChina(at),
  changeType: kind,
  amount: toYuan(amount),
})
