/*
 * Checks the labels, tips and pictures of statuses. Message ids are looked up in the Chinese
 * texts, so that the cases show what people read.
 */
import {messages, type MessageId} from '@/locales/zh-cn'
import {getBuyerOrderStatus, getBuyerOrderStatusTip, getOrderStatusIcon} from './order-status'

const read = (id?: MessageId | '') => id && messages[id]

const pickUp = {deliveryMode: 'SITE_PICK_UP'}

// PENDING_SELF_DELIVER has a label only for orders that are picked up, but a tip for the others
// too. 403 is found as a number and as a text, because the keys of an object are texts.
test.each([
  ['UN_DELIVERY', {}, '待发货', '稍安勿躁，包裹正在分拣中…'],
  ['UN_DELIVERY', pickUp, '待备货', '稍安勿躁，包裹正在分拣中…'],
  ['UN_RECEIVED', {}, '待收货', '包裹正在飞奔而来'],
  ['UN_RECEIVED', pickUp, '待自提', '包裹分拣完成，等待买家到店取货'],
  ['PENDING_PAY', pickUp, '待付款', '请尽快支付，超时订单将自动关闭'],
  ['PENDING_SELF_DELIVER', {}, '未知状态', '包裹分拣完成，等待买家到店取货'],
  ['403', {}, '已提货', undefined],
  [403, {}, '已提货', undefined],
])('an order in %p with %j is called %s', (status, options, label, tip) => {
  expect(read(getBuyerOrderStatus(status, options))).toBe(label)
  expect(read(getBuyerOrderStatusTip(status, options))).toBe(tip)
})

test('an order without a status has no label, and one without a picture keeps the space for it', () => {
  expect(getBuyerOrderStatus(undefined)).toBe('')
  expect(getOrderStatusIcon('GROUPING')).toEqual({path: {}, size: {width: 113, height: 113}})
  expect(getOrderStatusIcon('DELIVERING')).toEqual(getOrderStatusIcon('PARTIAL_DELIVERY'))
})
