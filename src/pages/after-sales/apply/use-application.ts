import {useEffect, useRef, useState} from 'react'
import {RequestError} from '@/api/request'
import {postApiTradeReverseBuyerRender} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {usePersistFn} from '@/hooks/use-persist-fn'

interface Claim {
  orderId: number
  lineIds: number[]
  type: string | undefined
}

export interface Application {
  order: ReverseTradeOrder
  /** Keys of `AFTERSALES_APPLY_REASON_TYPE`. */
  reasons: string[]
}

async function load({orderId, lineIds, type}: Claim, quantities: number[]): Promise<Application> {
  const reverseTradeOrder = {
    reverseTradeOrderType: type,
    tradeOrderId: orderId,
    reverseTradeOrderLineList: lineIds.map((tradeOrderLineId, index) => ({
      tradeOrderLineId,
      reverseQty: quantities[index],
    })),
  }
  const answer = await postApiTradeReverseBuyerRender({reverseTradeOrder}, {focusLogin: true})
  const order = answer?.reverseTradeOrder
  if (!order) throw new RequestError('reverse.render.empty', '')
  return {order, reasons: answer.availableReasons ?? []}
}

/**
 * Asks the backend what can be claimed and refunded, again after each change of a quantity. Only the newest answer
 * counts. The previous answer stays until then, and also after a failure.
 */
export function useApplication(claim: Claim) {
  const [application, setApplication] = useState<Application>()
  /** The quantities on the screen, in the order of the lines. */
  const [quantities, setQuantities] = useState<number[]>([])
  const [status, setStatus] = useState<'asking' | 'answered' | 'failed'>('asking')
  const newest = useRef<Promise<Application | undefined>>(undefined)

  async function ask(wanted: number[]) {
    setStatus('asking')
    const answer = load(claim, wanted).catch((error: unknown) => {
      if (!(error instanceof RequestError)) console.error(error)
      if (newest.current === answer) setStatus('failed')
      return undefined
    })
    newest.current = answer
    const next = await answer
    if (!next || newest.current !== answer) return undefined
    setStatus('answered')
    setApplication(next)
    if (!wanted.length) setQuantities(next.order.reverseTradeOrderLineList?.map((line) => line.reverseQty ?? 0) ?? [])
    return next
  }

  const begin = usePersistFn(() => ask(quantities))
  useEffect(() => void begin(), [begin])

  return {
    application,
    quantities,
    isAsking: status === 'asking',
    changeQuantity(index: number, quantity: number) {
      const wanted = quantities.map((own, at) => (at === index ? quantity : own))
      setQuantities(wanted)
      void ask(wanted)
    },
    ask: begin,
    /**
     * Waits for the answer for the quantities on the screen. A failed request is sent once more; if that fails too, the
     * result is undefined.
     */
    getLatest: async () => (await newest.current) ?? begin(),
  }
}
