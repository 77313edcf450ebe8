/*
 * Builds the entries in two passes: it first gathers the events, then looks up a tip from each
 * event's key and state. The position in the list matters, because only the first event can take
 * on the current status.
 */
import type {ReverseOrderDetail} from '@/api/trade/after-sales'
import {AS_STATUS_TIPS} from '@/constants/after-sales'

/** The steps so far, the latest first. The backend's steps lack withdrawals and refusals, so these are added here. */
export function historyOf({reverseTradeOrder, stepProcessList, currentKey, currentStatus}: ReverseOrderDetail) {
  if (!stepProcessList?.length) return []
  const {reverseTradeOrderStatus, updatedAt, baseDataInfo} = reverseTradeOrder ?? {}
  const {notes, operationFlag, timeline} = baseDataInfo ?? {}
  const isRefusedGoods = !!operationFlag?.merchantRejectConfirm
  const stopTime = timeline?.stopTime
  // Nothing is sorted by time, so the added events must stay ahead of the backend's steps. The
  // filter makes a new array, which keeps reverse from turning round the list that Progress also
  // reads.
  const events = [
    reverseTradeOrderStatus === 'REVERSE_CANCELED' && {
      key: operationFlag?.revoke ? 'REVOKE' : 'REVERSE_CANCELED',
      time: stopTime,
    },
    currentKey === 'REFUND' && currentStatus === 'process' && {key: 'REFUND', time: updatedAt},
    isRefusedGoods && {key: 'QC', time: stopTime},
    ...stepProcessList.filter(({time}) => time).reverse(),
  ].filter((event) => !!event)

  // The verdicts on the request and the goods outrank the current status: refused goods give
  // QC_error even while currentStatus is "process".
  const stateOf = (key: string, isLatest: boolean) => {
    if (key === 'AUDIT' && notes?.auditResult != null) return notes.auditResult ? 'finish' : 'error'
    if (key === 'QC' && isRefusedGoods) return 'error'
    return (isLatest && currentStatus) || 'finish'
  }
  return events.map(({key, time}, index) => ({key, time, tip: AS_STATUS_TIPS[`${key}_${stateOf(key, index === 0)}`]}))
}
