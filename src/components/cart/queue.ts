import {difference} from 'es-toolkit/array/difference'
import {takeWhile} from 'es-toolkit/array/takeWhile'
import {createStore} from 'zustand/vanilla'
import {RequestError} from '@/api/request'
import type {CalculatedCart} from '@/api/trade/cart'
import {cartChangesOf, forEachShopper} from '@/hooks/pending-changes'
import {markUnderWay} from '@/platform/under-way'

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
  /** The moment at which it was answered or has failed. */
  end?: number
}

/** What the buyer wants of lines, by their ids. */
export function wantedBy(changes: readonly Change[]) {
  const wanted = new Map<number, LineChange>()
  for (const line of changes.flatMap(({lines}) => lines)) wanted.set(line.id, {...wanted.get(line.id), ...line})
  return wanted
}

/** A change that has to be sent. */
interface Press extends Change {
  /** Presses in one cart with the same name that have to wait are sent as one. */
  name?: string | undefined
  /** The cart in which it was pressed. */
  cart: PressedCart
  request(lines: LineChange[]): Promise<CalculatedCart | null>
}

/** What the queue needs of the cart in which something was pressed. */
interface PressedCart {
  /** Reads the cart if its answer may lack a change that has ended. Returns false if that fails. */
  catchUp(): Promise<boolean>
  /** Shows the answer to a request of this moment. */
  show(answer: CalculatedCart | null, moment: number): void
  /** Call this after a failure, as soon as the cart is read. */
  tellIfChanged(): unknown
}

/**
 * Sends what a person presses in their cart, one press after the other. People leave the page before the answers come. So
 * the queue belongs to the person, and each cart that they open draws the changes that its own answer may lack.
 */
function createQueue(shopperId?: number) {
  const pending = cartChangesOf(shopperId)
  /** Changes that were answered long ago stay here, because a cart below other pages may not have been read since then. */
  const changes = createStore<readonly Change[]>(() => [])
  let waiting: readonly Press[] = []
  let isSending = false

  function end(ended: readonly Change[]) {
    const moment = pending.end()
    const follow = (change: Change) => (ended.includes(change) ? {lines: change.lines, end: moment} : change)
    changes.setState((all) => all.map(follow), true)
    return moment
  }

  /** Returns whether the change was made. */
  async function send(together: readonly Press[]) {
    const {cart, request} = together.at(-1)!
    const newest = new Map(together.flatMap(({lines}) => lines).map((line) => [line.id, line]))
    const begin = pending.begin()
    try {
      const answer = await request([...newest.values()])
      const moment = end(together)
      // If something else has begun or ended in between, the answer may lack it.
      cart.show(answer, moment === begin + 1 ? moment : begin)
      return true
    } catch (reason) {
      if (!(reason instanceof RequestError)) console.error(reason)
      end(together)
      pending.fail(reason)
      return false
    }
  }

  async function sendAll() {
    isSending = true
    let hasFailed = false
    let {cart} = waiting[0]!
    for (let [first] = waiting; first; [first] = waiting) {
      const {name} = first
      cart = first.cart
      await cart.catchUp()
      // What was pressed in another cart since then has to come in between.
      const ofCart = takeWhile(waiting, (one) => one.cart === cart)
      const together = ofCart.filter((one) => one === first || (name && one.name === name))
      waiting = difference(waiting, together)
      if (!(await send(together))) hasFailed = true
    }
    isSending = false
    const isRead = await cart.catchUp()
    if (!hasFailed) return
    if (isRead) return void cart.tellIfChanged()
    // Nobody knows which changes were made. Goods that were to be deleted may still be there, and must take presses.
    changes.setState((all) => all.filter((change) => !change.end), true)
    pending.beUnsure()
  }

  return {
    pending,
    changes,
    add(press: Press) {
      waiting = [...waiting, press]
      changes.setState((all) => [...all, press], true)
      if (!isSending) void pending.add(markUnderWay(sendAll))
    },
  }
}

export type CartQueue = ReturnType<typeof createQueue>

export const queueOf = forEachShopper(createQueue)
