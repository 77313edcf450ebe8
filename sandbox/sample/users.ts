import {picture} from '../pictures'
import type {Table} from '../records'
import type {User} from '../records/users'
import {DAY} from '../time'
import {mobiles, PASSWORD} from './accounts'

/** An account as a first login makes it. */
export const newUser = (id: number, mobile: string, now: number): User => ({
  profile: {
    id,
    username: `user${id}`,
    nickname: `用户${mobile.slice(-4)}`,
    mobile,
    avatar: picture.avatar(id),
    hasAgreeAgreement: false,
    createdAt: now,
    extra: {enableAutoRecommend: 'true'},
    userDetail: {},
  },
  member: member(id, {level: 1, points: 0, beans: 0}),
  distributor: null,
  employee: {merchantInternal: true, employeeInternal: 'NOT_FOUND'},
  customerIds: [],
  addresses: [],
  cart: [],
  coupons: [],
  answeredWebLogins: [],
})

export const users = (now: number): Table<User> => ({90001: shopper(now), 90002: employee(now)})

function shopper(now: number): User {
  const user = newUser(90001, mobiles.shopper, now - 420 * DAY)
  return {
    ...user,
    profile: {
      ...user.profile,
      username: 'xiaoman',
      nickname: '小满',
      hasAgreeAgreement: true,
      userDetail: {gender: 2, birthday: Date.UTC(1992, 4, 20)},
    },
    password: PASSWORD,
    member: member(90001, {level: 2, points: 1280, beans: 36}),
    cart: [
      {id: 1, shopSkuId: 305011, skuQty: 1},
      {id: 2, shopSkuId: 101021, skuQty: 2},
      {id: 3, shopSkuId: 101061, skuQty: 1}, // sold out since
      {id: 4, shopSkuId: 101081, skuQty: 1}, // taken off the shelf
    ],
  }
}

/** Works for the stores' merchant, and sells for a commission. */
function employee(now: number): User {
  const user = newUser(90002, mobiles.employee, now - 760 * DAY)
  return {
    ...user,
    profile: {
      ...user.profile,
      username: 'qinghe',
      nickname: '青禾',
      hasAgreeAgreement: true,
      userDetail: {gender: 1, birthday: Date.UTC(1988, 8, 12)},
    },
    password: PASSWORD,
    distributor: {id: 60001, status: 'ENABLED'},
    employee: {merchantInternal: true, employeeInternal: 'ENABLED', isGeneralEmployee: false, merchantId: 31},
  }
}

const LEVELS = ['普通会员', '银卡会员', '金卡会员']

function member(userId: number, {level, points, beans}: {level: number; points: number; beans: number}) {
  const id = userId - 20_000
  return {
    id,
    retailFormatId: 1,
    merchantId: 31,
    isPaid: false,
    levelList: [
      {id: level, levelName: LEVELS[level - 1], weight: level, levelStatusDict: 'ENABLED', levelTemplate: {id: 1}},
    ],
    memberCards: [],
    paidServiceRecord: {paidServiceRecordStatusDict: 'DISABLED'},
    pointAccount: {ownerId: id, pointTypeId: 1},
    pointAccountDOS: [
      {pointTypeId: 1, pointType: {pointTypeCode: 'POINT_TYPE_CODE'}, availableAmt: points},
      {pointTypeId: 2, pointType: {pointTypeCode: 'HEALTH_BEAN_TYPE_CODE'}, availableAmt: beans},
    ],
  }
}
