/*
 * Checks when memberPriceOf accepts a members' price and when it returns null.
 */
import {memberPriceOf} from './member-price'

/**
 * For one piece 10 is above 9.9 and is refused, but for weighed goods it is held against 19.8 and
 * accepted.
 */
const prices = {displayUnitAmt: 9.9, displaySkuAmt: 19.8}

test.each([
  {why: 'less than others pay', payAmount: 9.5, memberPrice: 9.5},
  {why: 'as much as others pay', payAmount: 9.9, memberPrice: 9.9},
  {why: 'more than others pay', payAmount: 10, memberPrice: null},
  {why: 'for a whole line of goods by weight', payAmount: 10, businessType: 'WEIGH', memberPrice: 10},
  {why: 'unknown', payAmount: 0, memberPrice: null},
])('a members’ price that is $why: $memberPrice', ({payAmount, businessType, memberPrice}) => {
  // The cheaper first entry proves that the play type decides.
  const line = {
    matchedAllBenefitList: [
      {playType: 'SECKILL', payAmount: 1},
      {playType: 'MEMBERBENEFITS', payAmount},
    ],
    tradeOrderLinePrice: prices,
    shopSku: {shopItem: {businessType}},
  }
  expect(memberPriceOf(line)).toBe(memberPrice)
})
