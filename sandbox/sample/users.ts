/*
 * Builds the user table: a shopper with a full history, a member of staff who also sells, and a
 * second buyer. Each starts as the blank account that a new user gets and then replaces the fields
 * that differ, so a field added to the blank account reaches all of them. Membership is worked out
 * from the user's id and a level. The seller's customers, commissions and payouts are still empty
 * here, since they need the goods and can be filled in only when the other data exists.
 */
import {picture} from '../pictures'
import type {Table} from '../records'
import type {User} from '../records/users'
import {DAY, HOUR} from '../time'
import {mobiles, PASSWORD} from './accounts'
import {shopperCoupons} from './coupons'
import {letters} from './letters'
import {
  beansOfShopper,
  coinsOfShopper,
  levels,
  LEVEL_TEMPLATE,
  paidServiceText,
  pointsOfShopper,
  type Level,
} from './membership'
import {addresses, invoiceTitles} from './address-book'
import {demands, needs} from './pharmacy'

/**
 * Makes an account with nothing in it but the basics, at the lowest entry of levels. The nickname
 * ends in the last four digits of the mobile. All lists are new on each call, so users never share
 * one. The third argument is the time of registration, and the sample users pass an earlier one.
 */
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
  member: memberOf(id, levels[0]),
  points: [],
  beans: [],
  coins: [],
  distributor: null,
  commissions: [],
  customers: [],
  invited: [],
  payoutWays: [],
  payouts: [],
  employee: {merchantInternal: true, employeeInternal: 'NOT_FOUND'},
  storeIds: [],
  customerIds: [],
  addresses: [],
  cart: [],
  coupons: [],
  cards: [],
  oldCards: [],
  letters: [],
  invoiceTitles: [],
  requestedInvoices: [],
  certifiedPeople: [],
  patients: [],
  merchantApplication: null,
  demands: [],
  needs: [],
  drafts: [],
  favouriteItemIds: [],
  followedShopIds: [],
  viewedItems: [],
  socialAccounts: [],
  wrongPasswords: 0,
  answeredWebLogins: [],
})

/**
 * The key has to equal the id that the function puts into the profile.
 */
export const users = (now: number): Table<User> => ({
  90001: shopper(now),
  90002: employee(now),
  90003: otherBuyer(now),
})

/**
 * Used for the certified person, the first patient and the guardian of the second, who are the
 * same woman. Its digits 7 to 14 hold her birthday and have to agree with the one in her profile.
 */
const ID_NUMBER = '310101199205201224'
/**
 * The answers of a patient without any complaints. The second patient spreads them first and then
 * sets an allergy. In the other order the allergy would be overwritten with 无.
 */
const healthy = {
  certificateType: 'ID_CARD_NUMBER',
  mobile: mobiles.shopper,
  liver_function: '0',
  renal_function: '0',
  special: '无',
  allergy: '无',
  pre_medical: '无',
  family_medical: '无',
}

function shopper(now: number): User {
  const user = newUser(90001, mobiles.shopper, now - 420 * DAY)
  // A spread replaces whole fields. The profile is therefore spread again inside, or the id,
  // mobile, avatar and creation time would be lost.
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
    email: 'xiaoman@songguo.example',
    member: memberOf(90001, levels[1]),
    points: pointsOfShopper(now),
    beans: beansOfShopper(now),
    coins: coinsOfShopper(now),
    cards: [{cardNo: '310000900011', merchantId: 31, shopId: 301, openedAt: now - 400 * DAY}],
    oldCards: [
      {cardNo: 'SG20190412', merchantId: 31, shopId: 302, openedAt: now - 1900 * DAY},
      {cardNo: 'SG20210708', merchantId: 32, shopId: 303, openedAt: now - 1100 * DAY},
    ],
    addresses: addresses(),
    invoiceTitles: invoiceTitles(),
    certifiedPeople: [
      {
        id: 1,
        name: '林小满',
        certificateNumber: ID_NUMBER,
        gender: 2,
        mobile: mobiles.shopper,
        isDefault: true,
        realVerified: '1',
      },
    ],
    patients: [
      {id: 1, name: '林小满', relation: '1', certificateNumber: ID_NUMBER, isDefault: true, ...healthy},
      {
        ...healthy,
        id: 2,
        name: '林知遥',
        relation: '2',
        certificateNumber: '310101201903121037',
        guardianName: '林小满',
        guardianCertificateNumber: ID_NUMBER,
        allergy: '青霉素',
      },
    ],
    demands: demands(now),
    needs: needs(now),
    staffFile: {emplid: 'SG20170318', name: '林小满'},
    favouriteItemIds: [30101, 30501, 10701, 10108, 30502, 10305, 11107, 30602, 10901, 20606, 31203, 30704, 10407],
    followedShopIds: [301, 303, 302],
    viewedItems: viewedItems(now),
    letters: letters(now),
    coupons: shopperCoupons(now),
    socialAccounts: ['wechat'],
    cart: [
      {id: 1, shopSkuId: 305011, skuQty: 1},
      {id: 2, shopSkuId: 101021, skuQty: 2},
      {id: 3, shopSkuId: 101061, skuQty: 1}, // This product is sold out.
      {id: 4, shopSkuId: 101081, skuQty: 1}, // This product isn't sold any more.
    ],
  }
}

/** 青禾 works for the merchant of the stores, and sells for a commission. */
function employee(now: number): User {
  // Only the registration is moved back, by 760 days. The card, opened 700 days ago, is younger
  // than the account, as it should be.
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
    email: 'qinghe@songguo.example',
    distributor: {
      id: 60001,
      status: 'ENABLED',
      shop: {name: '青禾的健康小铺', desc: '自己在吃、在用的才推荐', logo: picture.avatar(90002)},
      shopItemIds: [10501, 30601, 10505, 10402],
    },
    cards: [{cardNo: '310000900022', merchantId: 31, shopId: 302, openedAt: now - 700 * DAY}],
    employee: {merchantInternal: true, employeeInternal: 'ENABLED', isGeneralEmployee: false, merchantId: 31},
    staffFile: {emplid: 'SG20150926', name: '叶青禾', certifiedAt: now - 90 * DAY},
    storeIds: [301, 302, 303, 304, 305, 306],
  }
}

/** 知夏's orders wait at the stores' desks. */
function otherBuyer(now: number): User {
  const user = newUser(90003, mobiles.buyer, now - 200 * DAY)
  // Has the same addresses as the shopper, with another receiver. The function addresses is called
  // again and each record copied, so a change to one user's address doesn't reach the other.
  return {
    ...user,
    profile: {...user.profile, username: 'zhixia', nickname: '知夏', hasAgreeAgreement: true},
    addresses: addresses().map((address) => ({...address, receiverName: '宋知夏', receiverPhone: mobiles.buyer})),
  }
}

/**
 * The member has an id of its own, 20,000 below the user's: user 90001 is member 70001. The point
 * account belongs to the member and not to the user. The id of the level serves as its weight too.
 */
function memberOf(userId: number, {id: levelId, name}: Level) {
  const id = userId - 20_000
  return {
    id,
    retailFormatId: 1,
    merchantId: 31,
    isPaid: false,
    levelList: [
      {id: levelId, levelName: name, weight: levelId, levelStatusDict: 'ENABLED', levelTemplate: {id: LEVEL_TEMPLATE}},
    ],
    memberCards: [],
    paidServiceRecord: {paidServiceRecordStatusDict: 'DISABLED', desc: paidServiceText},
    pointAccount: {ownerId: id, pointTypeId: 1},
  }
}

/**
 * These are product ids. A shop item id is made of them by adding 10,000, 20,000 or 30,000 in
 * turn, so 305 becomes 10305, 1102 becomes 21102 and 701 becomes 30701. A new id in the middle
 * shifts the ones after it to another shop. With the two items put in front there are 23. The
 * first was viewed 2 hours ago, the next four a day earlier, and so on back to 6 days.
 */
const viewedProducts = [
  305, 1102, 701, 702, 1201, 602, 505, 104, 902, 1404, 303, 705, 1001, 201, 507, 407, 108, 1302, 606, 1107, 302,
]

/** The products that the shopper has viewed in a week. They fill three pages. */
const viewedItems = (now: number) =>
  [30501, 30101, ...viewedProducts.map((id, index) => (1 + (index % 3)) * 10_000 + id)].map((shopItemId, index) => ({
    id: index + 1,
    shopItemId,
    at: now - 2 * HOUR - Math.floor((index + 3) / 4) * DAY,
  }))
