import {replaceEqualDeep} from '@tanstack/react-query'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {createStore} from 'zustand/vanilla'
import {RequestError} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {CalculatedCart, CartCommonParams} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {DEFAULT_LOCATION} from '@/constants/address'
import {asOfNow} from '@/hooks/use-debounced-action'
import {getCommonData, refresh, shopperIdOf} from '@/services/common-data'
import type {CartQueue, Change, LineChange} from './queue'

interface Shown {
  /** The newest answer. Lines that it didn't change stay the same objects. */
  cart: CalculatedCart | undefined
  /** The answer holds all changes that had ended at this moment. */
  moment: number
  /** Why the last reading has failed. */
  error: unknown
}

export interface NewChange<Line extends LineChange> {
  /** The cart shows these at once, until the backend has answered. */
  lines: Line[]
  /** Changes with the same name that have to wait are sent as one. */
  name?: string
  request(common: CartCommonParams, lines: Line[]): Promise<CalculatedCart | null>
}

interface Node {
  type?: string
  cartLine?: {id: number} | null
  children?: Node[] | null
}
const idsIn = ({cartLine, children}: Node): number[] => (cartLine ? [cartLine.id] : (children ?? []).flatMap(idsIn))

/** The changes that an answer from this moment may lack. */
export const lackingAt = (moment: number, changes: readonly Change[]) =>
  changes.filter(({end = Infinity}) => end > moment)

/** The cart of one page. It shows the answer to the newest of all requests that were answered. */
export function createOpenCart(queue: CartQueue, tellIfChanged: () => unknown) {
  const shown = createStore<Shown>(() => ({cart: undefined, moment: 0, error: undefined}))
  const {getState, setState} = shown
  let common: CartCommonParams
  let load: (options: RequestOptions) => Promise<CalculatedCart | null>
  let reading = {sent: 0, end: Promise.resolve()}

  const lacks = (end = Infinity) => end > getState().moment

  function show(answer: CalculatedCart | null, moment: number) {
    const {cart} = getState()
    if (!answer || !lacks(moment)) return
    setState({cart: replaceEqualDeep(cart, answer), moment, error: undefined})
    const hasOtherCount = cart && cart.group?.totalLineCnt !== answer.group?.totalLineCnt
    if (hasOtherCount && shopperIdOf(getCommonData())) void refresh('cartCount')
  }

  async function ask(sent: number, options: RequestOptions) {
    setState({error: undefined})
    try {
      show((await load(options)) ?? {}, sent)
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      if (sent === reading.sent) setState({error})
    }
  }

  function read(options: RequestOptions) {
    const sent = queue.begin()
    reading = {sent, end: ask(sent, options)}
    return reading.end
  }

  /** Makes sure that the answer holds what had ended at this moment. Returns false if the cart can't be read. */
  async function catchUp(moment = queue.lastEnd()) {
    if (lacks(moment)) await (reading.sent < moment ? read({quiet: true}) : reading.end)
    return !lacks(moment)
  }

  const self = {
    shown,
    lacks,
    show,
    catchUp,
    tellIfChanged,
    findLines(lines: LineChange[]) {
      const ids = idsIn(getState().cart?.group ?? {})
      return lines.filter(({id}) => ids.includes(id))
    },
    /** Reads the cart as the page needs it now. */
    reload(params: CartCommonParams) {
      common = params
      const geo = params.location.geo ?? {lon: DEFAULT_LOCATION.longitude, lat: DEFAULT_LOCATION.latitude}
      load = asOfNow((options) => postApiTradeCartRender({...params, geo}, options))
      return read({failsOnPage: true})
    },
    change<Line extends LineChange>({name, lines, request}: NewChange<Line>) {
      const params = common
      const {id: userId} = getCommonData().user
      const send = asOfNow((newest: Line[]) => request(params, newest))
      queue.add({
        name,
        lines,
        cart: self,
        async request(newest) {
          if (userId && userId !== getCommonData().user.id) return null // The next person has another cart.
          const answer = await send(newest as Line[])
          return isEqual(params, common) ? answer : null // The page shows another place by now.
        },
      })
    },
    /**
     * Waits for all changes, even those that a quantity field hasn't sent yet, and until the cart is read. Returns the
     * cart, with what the screen has shown before. It returns `undefined` if a change has failed, and once if nobody knows
     * what has become of one: then the buyer first has to check the cart.
     */
    async settle(isStillShown: () => Promise<boolean>) {
      const settled = queue.settle(isStillShown, async () => {
        const newest = Math.max(queue.lastEnd(), reading.sent)
        if (!(await catchUp(newest))) await read({quiet: false})
        return !lacks(newest)
      })
      const {cart, moment} = getState()
      const before = {cart: cart!, changes: lackingAt(moment, queue.changes.getState())}
      return (await settled) ? {cart: getState().cart!, before} : undefined
    },
  }
  return self
}
