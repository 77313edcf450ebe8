/*
 * Checks which badge an item gets at a given time, by the text of its message.
 */
import {messages} from '@/locales/zh-cn'
import {getBadge} from './campaign'

/**
 * The start belongs to the campaign and the end doesn't: 1000 has a badge, 999 and 2000 have none.
 */
const campaign = {campaignStartAt: 1000, campaignEndAt: 2000, lowPrc: 10}
const members = [{playType: 'MEMBERBENEFITS', memberPrice: 9}]

test.each([
  [{playType: 'SECKILL'}, 1000, '活动中'],
  [{playType: 'SECKILL'}, 999, undefined],
  [{playType: 'SECKILL'}, 2000, undefined],
  [{playType: 'SECKILL', campaignEndAt: null}, 1500, undefined],
  [{playType: 'SECKILL', campaigns: members}, 1500, undefined],
  [{playType: 'GROUP_PURCHASING'}, 1500, '拼团中'],
  [{playType: 'GROUP_PURCHASING', playTags: 3}, 1500, '{playTags}人团'],
  [{playType: 'COUPON'}, 1500, undefined],
])('%j at %d has the badge %s', (item, now, text) => {
  const badge = getBadge({...campaign, ...item}, now)
  // The message is looked up without filling it in, so "{playTags}" stays in the expected text.
  expect(badge && messages[badge.text]).toBe(text)
})
