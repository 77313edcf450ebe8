import {partition} from 'es-toolkit/array/partition'
import {createPendingChanges} from '@/hooks/use-debounced-action'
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
  /** Changes with the same name that have to wait are sent as one. */
  name?: string | undefined
  /** Resolves to false if the cart on the screen may lack the change. */
  send(lines: LineChange[]): Promise<boolean>
}

/** What the buyer wants of lines, by their ids. */
export function wantedBy(changes: readonly Change[]) {
  const wanted = new Map<number, LineChange>()
  for (const line of changes.flatMap(({lines}) => lines)) wanted.set(line.id, {...wanted.get(line.id), ...line})
  return wanted
}

interface Cart {
  read: () => Promise<unknown>
  /** Called when the cart shows what has become of the changes. */
  onEnd: (changes: Change[]) => void
}

/** Sends the changes of a cart one after the other, so that the last answer holds them all. */
export function createChangeQueue({read, onEnd}: Cart) {
  const {add, finish} = createPendingChanges()
  let waiting: Change[] = []
  let failed: Change[] = []
  let isSending = false
  let isReadMeanwhile = false

  function end(done: Change[]) {
    onEnd([...done, ...failed])
    failed = []
  }

  async function sendAll() {
    isSending = true
    while (waiting[0]) {
      const {name, send} = waiting[0]
      const [next, others] = partition(waiting, (change, place) => !place || (!!name && change.name === name))
      waiting = others
      const newest = new Map(next.flatMap(({lines}) => lines).map((line) => [line.id, line]))
      if (await send([...newest.values()])) end(next)
      else failed.push(...next)
    }
    isSending = false
    if (!failed.length && !isReadMeanwhile) return
    isReadMeanwhile = false
    await read()
    end([])
  }

  return {
    add(change: Change) {
      waiting.push(change)
      if (!isSending) void add(markUnderWay(sendAll))
    },
    /** Waits until all changes have ended. */
    finish,
    /** True until the cart shows what has become of a failed change. */
    hasFailed: () => failed.length > 0,
    /** Call this when the cart is read. The answer may lack a change that is under way, so the cart is read again then. */
    noteReading() {
      isReadMeanwhile ||= isSending
    },
  }
}
