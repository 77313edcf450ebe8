import type {AddressChange} from '@/api/basic/address'
import {picture} from '../pictures'
import {inDays} from './dates'

/** The user of every session, and what belongs to her. */
export const shopper = () => ({
  password: 'sandbox123',
  profile: {
    id: 90001,
    username: 'xiaoman',
    nickname: '小满',
    mobile: '19900001234',
    avatar: picture.avatar(90001),
    hasAgreeAgreement: true,
    passwordExist: true,
    createdAt: inDays(-420),
    extra: {enableAutoRecommend: 'true'},
    userDetail: {gender: 2, birthday: Date.UTC(1992, 4, 20)},
  },
  member: {
    id: 70001,
    retailFormatId: 1,
    merchantId: 31,
    isPaid: false,
    levelList: [{id: 2, levelName: '银卡会员', weight: 2, levelStatusDict: 'ENABLED', levelTemplate: {id: 1}}],
    memberCards: [],
    paidServiceRecord: {paidServiceRecordStatusDict: 'DISABLED'},
    pointAccount: {ownerId: 70001, pointTypeId: 1},
    pointAccountDOS: [
      {pointTypeId: 1, pointType: {pointTypeCode: 'POINT_TYPE_CODE'}, availableAmt: 1280},
      {pointTypeId: 2, pointType: {pointTypeCode: 'HEALTH_BEAN_TYPE_CODE'}, availableAmt: 36},
    ],
  },
  /** Empty until she applies to sell for a commission. */
  distributor: null as null | {id: number; status: 'AUDITING' | 'DISAPPROVE' | 'ENABLED' | 'DISABLED'},
  /** She works for a pharmacy that has a mall for its staff. */
  employee: {merchantInternal: true, employeeInternal: 'ENABLED', isGeneralEmployee: false, merchantId: 31},
  /** Begun and not called off, by trade contract. */
  payments: {} as Record<string, {id: number; begunAt: number} | undefined>,
  addresses: [] as (AddressChange & {id: number})[],
  cart: [
    {id: 1, shopSkuId: 5011, skuQty: 1},
    {id: 2, shopSkuId: 1021, skuQty: 2},
  ],
})
