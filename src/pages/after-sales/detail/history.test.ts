/*
 * Runs historyOf on a table of details and compares the tips and times of its entries, the latest
 * first. The tips are translation keys, so no language is involved. The small times tell where an
 * entry comes from: 1 and 2 belong to the backend's steps, 3 is updatedAt and 4 is stopTime.
 */
import type {ReverseOrderDetail} from '@/api/trade/after-sales'
import {historyOf} from './history'

/**
 * REFUND has no time, as it hasn't been reached. It must stay out of the history unless historyOf
 * adds it by itself, as it does while the refund is under way.
 */
const steps = [{key: 'APPLY', time: 1}, {key: 'AUDIT', time: 2}, {key: 'REFUND'}]
const accepted = {notes: {auditResult: true}}

const table: {why: string; detail: ReverseOrderDetail; entries: unknown[]}[] = [
  {
    why: 'nothing is known',
    detail: {reverseTradeOrder: {id: 1, reverseTradeOrderStatus: 'REVERSE_CANCELED'}},
    entries: [],
  },
  {
    why: 'nobody tells how the latest step stands',
    detail: {stepProcessList: [{key: 'RECEIVE', time: 1}]},
    entries: [['trade.afterSales.tip.received', 1]],
  },
  {
    why: 'the refund is under way',
    detail: {
      stepProcessList: steps,
      currentKey: 'REFUND',
      currentStatus: 'process',
      reverseTradeOrder: {id: 1, updatedAt: 3, baseDataInfo: accepted},
    },
    entries: [
      ['trade.afterSales.tip.pendingRefund', 3],
      ['trade.afterSales.tip.returned', 2],
      ['trade.afterSales.tip.submitApplication', 1],
    ],
  },
  {
    why: 'the buyer has withdrawn it, and nobody tells when',
    detail: {
      stepProcessList: steps.slice(0, 1),
      currentStatus: 'error',
      reverseTradeOrder: {
        id: 1,
        reverseTradeOrderStatus: 'REVERSE_CANCELED',
        baseDataInfo: {operationFlag: {revoke: true}},
      },
    },
    entries: [
      ['trade.afterSales.tip.revoke', undefined],
      ['trade.afterSales.tip.submitApplication', 1],
    ],
  },
  {
    why: 'the shop has refused the goods',
    detail: {
      stepProcessList: steps,
      currentKey: 'QC',
      currentStatus: 'process',
      reverseTradeOrder: {
        id: 1,
        baseDataInfo: {...accepted, operationFlag: {merchantRejectConfirm: true}, timeline: {stopTime: 4}},
      },
    },
    entries: [
      ['trade.afterSales.tip.inspectionFailed', 4],
      ['trade.afterSales.tip.returned', 2],
      ['trade.afterSales.tip.submitApplication', 1],
    ],
  },
  {
    why: 'the shop has refused the request',
    detail: {
      stepProcessList: steps.slice(0, 2),
      currentKey: 'AUDIT',
      reverseTradeOrder: {id: 1, baseDataInfo: {notes: {auditResult: false}}},
    },
    entries: [
      ['trade.afterSales.tip.refuse', 2],
      ['trade.afterSales.tip.submitApplication', 1],
    ],
  },
]

// The order of the pairs counts. While the refund is under way, REFUND comes first and takes the
// current status "process", AUDIT is "finish" because of auditResult, and APPLY is "finish" by
// default.
test.each(table)('the history has the right steps when $why', ({detail, entries}) => {
  expect(historyOf(detail).map(({tip, time}) => [tip, time])).toEqual(entries)
})
