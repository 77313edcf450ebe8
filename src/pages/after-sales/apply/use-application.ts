import {useEffect, useRef, useState} from 'react'
import {RequestError} from '@/api/request'
import {postApiTradeReverseBuyerRender} from '@/api/trade/after-sales'
import type {ReverseTradeOrder, ReverseTradeOrderLine} from '@/api/trade/after-sales'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useTellFailure} from '@/hooks/use-tell-failure'
import {leaveToPage} from '@/services/failures'
import {t} from '@/services/intl'

interface Claim {
  orderId: number
  lineIds: number[]
  type: string | undefined
}

export interface Application {
  order: ReverseTradeOrder
  /** The largest refund. Exchanges have none. */
  mostRefund: number
  /** Keys of `AFTERSALES_APPLY_REASON_TYPE`. */
  reasons: string[]
}

/** By the ids of the order's lines. Lines with a quantity of 0 aren't claimed. */
export type Quantities = Record<number, number>

export const lineIdOf = ({tradeOrderLineId = 0}: ReverseTradeOrderLine) => tradeOrderLineId

async function load({orderId, lineIds, type}: Claim, quantities: Quantities): Promise<Application> {
  const reverseTradeOrder = {
    reverseTradeOrderType: type,
    tradeOrderId: orderId,
    reverseTradeOrderLineList: lineIds
      .map((tradeOrderLineId) => ({tradeOrderLineId, reverseQty: quantities[tradeOrderLineId]}))
      .filter(({reverseQty}) => reverseQty !== 0),
  }
  const answer = await postApiTradeReverseBuyerRender({reverseTradeOrder}, {focusLogin: true, failsOnPage: true})
  const order = answer?.reverseTradeOrder
  const isExchange = (type ?? order?.reverseTradeOrderType) === 'SALE_EXCHANGE'
  const mostRefund = isExchange ? 0 : order?.availableRefundAmt
  if (order && typeof mostRefund === 'number') {
    const lines = order.reverseTradeOrderLineList?.map((line) => ({
      ...line,
      reverseQty: line.reverseQty ?? quantities[lineIdOf(line)] ?? line.canReverseQty ?? 0,
    }))
    return {order: {...order, reverseTradeOrderLineList: lines}, mostRefund, reasons: answer.availableReasons ?? []}
  }
  const error = new RequestError('request.failed', order ? t('trade.asApply.noRefundAmount') : '')
  leaveToPage(error)
  throw error
}

/**
 * Asks the backend what can be claimed and refunded, again after each change of a quantity. Only the newest answer
 * counts. The previous answer stays until then, and also after a failure.
 */
export function useApplication(claim: Claim) {
  const [application, setApplication] = useState<Application>()
  /** The lines on the screen. Those that aren't claimed are missing from the newest answer. */
  const [lines, setLines] = useState<ReverseTradeOrderLine[]>([])
  const [quantities, setQuantities] = useState<Quantities>({})
  const [isAsking, setAsking] = useState(true)
  const [error, setError] = useState<unknown>()
  useTellFailure(error)
  const newest = useRef<Promise<Application | undefined>>(undefined)

  async function ask(wanted: Quantities) {
    setAsking(true)
    const answer = load(claim, wanted).catch((reason: unknown) => {
      if (!(reason instanceof RequestError)) console.error(reason)
      if (newest.current === answer) {
        setAsking(false)
        setError(reason)
      }
      return undefined
    })
    newest.current = answer
    const next = await answer
    if (!next || newest.current !== answer) return undefined
    setAsking(false)
    setApplication(next)
    const claimed = next.order.reverseTradeOrderLineList ?? []
    if (lines.length) setLines(lines.map((line) => claimed.find((one) => lineIdOf(one) === lineIdOf(line)) ?? line))
    else {
      setLines(claimed)
      setQuantities(Object.fromEntries(claimed.map((line) => [lineIdOf(line), line.reverseQty ?? 0])))
    }
    return next
  }

  const begin = usePersistFn(() => ask(quantities))
  useEffect(() => void begin(), [begin])

  return {
    application,
    lines,
    quantities,
    isAsking,
    error,
    changeQuantity(lineId: number, quantity: number) {
      const wanted = {...quantities, [lineId]: quantity}
      setQuantities(wanted)
      if (Object.values(wanted).some(Boolean)) void ask(wanted)
    },
    ask: begin,
    /**
     * Waits for the answer for the quantities on the screen. A failed request is sent once more; if that fails too, the
     * result is undefined.
     */
    getLatest: async () => (await newest.current) ?? begin(),
  }
}
