import type {GiftCard} from '../records/trade'
import {DAY} from '../time'

const usual = {useRemark: '全场商品，礼品卡和会员卡除外'}

/**
 * 小满 has a card that pays for a whole order, one that is partly used, one that is used up and one that has expired. The
 * last card has no owner yet.
 */
export const giftCards = (now: number): GiftCard[] => [
  {
    ...usual,
    id: 8601,
    number: '8860 2026 0001 5001',
    code: 'XIAOMANCARD5001',
    ownerId: 90001,
    value: 500_00,
    startAt: now - 20 * DAY,
    endAt: now + 345 * DAY,
    uses: [],
  },
  {
    ...usual,
    id: 8602,
    number: '8860 2026 0001 1002',
    code: 'XIAOMANCARD1002',
    ownerId: 90001,
    value: 100_00,
    startAt: now - 150 * DAY,
    endAt: now + 215 * DAY,
    uses: [
      {id: 1, orderId: 700021, amount: -45_60, at: now - 96 * DAY},
      {id: 2, orderId: 700021, amount: 12_80, at: now - 92 * DAY},
      {id: 3, orderId: 700034, amount: -31_90, at: now - 41 * DAY},
    ],
  },
  {
    ...usual,
    id: 8603,
    number: '8860 2025 0001 0503',
    code: 'XIAOMANCARD0503',
    ownerId: 90001,
    value: 50_00,
    startAt: now - 300 * DAY,
    endAt: now + 65 * DAY,
    uses: [{id: 4, orderId: 700008, amount: -50_00, at: now - 210 * DAY}],
  },
  {
    ...usual,
    id: 8604,
    number: '8860 2025 0001 1004',
    code: 'XIAOMANCARD1004',
    ownerId: 90001,
    value: 100_00,
    startAt: now - 400 * DAY,
    endAt: now - 35 * DAY,
    uses: [{id: 5, orderId: 700003, amount: -63_50, at: now - 320 * DAY}],
  },
  {
    ...usual,
    id: 8605,
    number: '8860 2026 0001 2005',
    code: 'SONGGUO2026CARD',
    value: 200_00,
    startAt: now - 5 * DAY,
    endAt: now + 360 * DAY,
    uses: [],
  },
]
