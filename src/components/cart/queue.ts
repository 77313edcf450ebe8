import {createStore} from 'zustand/vanilla'
import {RequestError} from '@/api/request'
import type {CalculatedCart} from '@/api/trade/cart'
import {createPendingChanges, forEachShopper} from '@/hooks/pending-changes'
import {markUnderWay} from '@/platform/under-way'
import {getCommonData, shopperIdOf} from '@/services/common-data'

/** What a change makes of a line. */
export interface LineChange {
  id: number
  isSelected?: boolean
  skuQty?: number
  /** A line that goes or is replaced takes no press until then. */
  becomes?: 'another one' | 'nothing'
}

export interface Change {
  lines: LineChange[]
  /** Changes in one cart with the same name that have to wait are sent as one. */
  name?: string | undefined
  /** The cart in which it was pressed. */
  cart: OpenCart
  request(lines: LineChange[]): Promise<CalculatedCart | null>
  /** The moment at which it was answered or has failed. */
  end?: number
}

/** What the buyer wants of lines, by their ids. */
export function wantedBy(changes: readonly Pick<Change, 'lines'>[]) {
  const wanted = new Map<number, LineChange>()
  for (const line of changes.flatMap(({lines}) => lines)) wanted.set(line.id, {...wanted.get(line.id), ...line})
  return wanted
}

/** The cart of a page, as `createOpenCart` makes it. */
interface OpenCart {
  /** Whether the cart may lack a change that has ended at this moment. */
  lacks(end: number | undefined): boolean
  /** Reads the cart if it may lack a change that has ended. Returns false if that fails. */
  catchUp(): Promise<boolean>
  /** Leaves out the lines that are gone. */
  findLines(lines: LineChange[]): LineChange[]
  show(answer: CalculatedCart | null, moment: number): void
  /** Call this after a failure, as soon as the cart is read. */
  tellIfChanged(): unknown
}

/**
 * Sends what a person changes in their cart, one change after the other. People leave the page before the answers come.
 * So the queue belongs to the person, and each cart that they open draws the changes that its own answer may lack.
 *
 * The queue counts moments to know which these are. Each request is a moment, and each end of a change. An answer holds the
 * changes that had ended when its request was sent.
 */
function createQueue() {
  const changes = createStore<readonly Change[]>(() => [])
  const {getState, setState} = changes
  const pending = createPendingChanges()
  let now = 0
  let lastEnd = 0
  let isSending = false

  function end(ended: readonly Change[]) {
    lastEnd = ++now
    setState((all) => all.map((change) => (ended.includes(change) ? {...change, end: lastEnd} : change)), true)
  }

  const findWaiting = () => getState().filter((change) => !change.end)

  async function send(together: readonly Change[]) {
    const {cart, request} = together.at(-1)!
    const newest = new Map(together.flatMap(({lines}) => lines).map((line) => [line.id, line]))
    const lines = cart.findLines([...newest.values()])
    const sent = ++now
    const answer = lines.length ? await request(lines) : null
    const isAlone = now === sent // Otherwise the answer may lack something that has ended meanwhile.
    end(together)
    cart.show(answer, isAlone ? lastEnd : sent)
  }

  async function sendAll({cart}: Change) {
    isSending = true
    let hasFailed = false
    for (let [first] = findWaiting(); first; [first] = findWaiting()) {
      const {name} = first
      cart = first.cart
      await cart.catchUp()
      const together = findWaiting().filter((one) => one === first || (name && one.name === name && one.cart === cart))
      try {
        await send(together)
      } catch (reason) {
        if (!(reason instanceof RequestError)) console.error(reason)
        end(together)
        pending.fail(reason)
        hasFailed = true
      }
    }
    isSending = false
    const isRead = await cart.catchUp()
    if (!hasFailed) return
    if (isRead) cart.tellIfChanged()
    else pending.beUnsure()
  }

  return {
    changes,
    add(change: Change) {
      setState((all) => [...all.filter(({end: at}) => isSending || change.cart.lacks(at)), change], true)
      if (!isSending) void pending.add(markUnderWay(() => sendAll(change)))
    },
    /** For a request that another page sends, such as the choice of a gift. */
    follow(request: Promise<unknown>) {
      void pending.add(request.catch(pending.fail).then(() => end([])))
    },
    settle: pending.settle,
    /** Returns the moment of a request that is sent now. */
    begin: () => ++now,
    lastEnd: () => lastEnd,
  }
}

export type CartQueue = ReturnType<typeof createQueue>

export const queueOf = forEachShopper(createQueue)

/** Orders wait for this request, which changes the cart. */
export function followCartChange<Answer>(request: Promise<Answer>) {
  queueOf(shopperIdOf(getCommonData())).follow(request)
  return request
}
