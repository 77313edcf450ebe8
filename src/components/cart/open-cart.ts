import {replaceEqualDeep} from '@tanstack/react-query'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {createStore} from 'zustand/vanilla'
import {RequestError} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {CalculatedCart, CartCommonParams} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {linesIn} from '@/components/product/add-cart/use-add-to-cart'
import {DEFAULT_LOCATION} from '@/constants/address'
import {asOfNow} from '@/hooks/as-of-now'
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

interface NewChange<Line extends LineChange> {
  /** The cart shows these at once, until the backend has answered. */
  lines: Line[]
  /** Changes with the same name that have to wait are sent as one. */
  name?: string
  request(common: CartCommonParams, lines: Line[]): Promise<CalculatedCart | null>
}

/** The changes that an answer from this moment may lack. */
export const lackingAt = (moment: number, changes: readonly Change[]) =>
  changes.filter(({end = Infinity}) => end > moment)

/** The cart of one page. It shows the answer to the newest of all requests that were answered. */
export function createOpenCart({pending, changes, add}: CartQueue, tellIfChanged: () => unknown) {
  const shown = createStore<Shown>(() => ({cart: undefined, moment: 0, error: undefined}))
  const {getState, setState} = shown
  let common: CartCommonParams
  let load: (options: RequestOptions) => Promise<CalculatedCart | null>
  let reading = {sent: 0, end: Promise.resolve()}

  const lacks = (moment: number) => moment > getState().moment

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
    const sent = pending.begin()
    reading = {sent, end: ask(sent, options)}
    return reading.end
  }

  /** Makes sure that the cart holds what had ended at this moment. Returns false if it can't be read. */
  async function readUpTo(moment: number, options: RequestOptions) {
    if (lacks(moment) && reading.sent >= moment) await reading.end
    if (lacks(moment)) await read(options)
    return !lacks(moment)
  }

  const self = {
    shown,
    show,
    catchUp: () => readUpTo(pending.lastEnd(), {quiet: true}),
    tellIfChanged,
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
      add({
        name,
        lines,
        cart: self,
        async request(newest) {
          if (userId && userId !== getCommonData().user.id) return null // The next person has another cart.
          const ids = linesIn(getState().cart).map((line) => line.id)
          const left = newest.filter(({id}) => ids.includes(id)) as Line[]
          const answer = left.length ? await send(left) : null
          return isEqual(params, common) ? answer : null // The page shows another place by now.
        },
      })
    },
    /**
     * Waits for all changes, even those that a quantity field hasn't sent yet, and until the cart is read. Returns the
     * cart, with what the screen has shown before. It returns `undefined` if a change has failed. It does the same if a
     * change was never answered, because the buyer first has to check the cart. The next call then returns the cart.
     */
    async settle(isStillShown: () => Promise<boolean>) {
      const settled = pending.settle(isStillShown, () =>
        readUpTo(Math.max(pending.lastEnd(), reading.sent), {quiet: false}),
      )
      // The quantity fields have just sent what they held back, so these are all changes that the screen shows.
      const {cart, moment} = getState()
      const before = {cart: cart!, changes: lackingAt(moment, changes.getState())}
      return (await settled) ? {cart: getState().cart!, before} : undefined
    },
  }
  return self
}

export type OpenCart = ReturnType<typeof createOpenCart>
