import {useRef} from 'react'
import {sumBy} from 'es-toolkit/math/sumBy'
import {createStore} from 'zustand/vanilla'
import {forSamePerson} from '@/api/changes'
import {getSession, isUnanswered, mayBeDone} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {CalculatedCart, CartLine, NewCartLine} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {DEFAULT_DISTRICTS, DEFAULT_LOCATION} from '@/constants/address'
import {asOfNow} from '@/hooks/as-of-now'
import {askToCheck, followNewGoods, limitWait} from '@/hooks/pending-changes'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {getCommonData, shopperIdOf} from '@/services/common-data'
import {t} from '@/services/intl'
import {isSignedIn, loginIntercept} from '@/services/login'
import {subtract} from '@/utils/arithmetic'

type Goods = Pick<NewCartLine, 'shopSkuId' | 'skuQty'>

interface Unanswered {
  /** The quantity from before, if that is known. */
  before: number | undefined
  /** The login session in which `before` was read. */
  session: number
}

/** Goods that may have been added, although the answer was lost or was the status 500, by shopper and SKU. */
const unanswered = createStore<Record<string, Unanswered | undefined>>(() => ({}))

/** The presses that aren't answered yet, by shopper and SKU. */
const underWay = createStore<Record<string, Promise<unknown> | undefined>>(() => ({}))

/**
 * A buyer who has seen the cart knows what is in it, and their next press means one more. Call this when the buyer comes
 * to the cart, and the returned function once the cart shows. Goods that were added in between stay noted.
 */
export function noteUnanswered() {
  const {getState, setState} = unanswered
  const known = getState()
  return () => {
    if (getState() === known) setState({}, true)
  }
}

interface Node {
  type?: string
  cartLine?: CartLine | null
  children?: Node[] | null
}

const linesBelow = ({cartLine, children}: Node): CartLine[] =>
  cartLine ? [cartLine] : (children ?? []).flatMap(linesBelow)

/** All lines of a cart, also those that can't be bought. */
export const linesIn = (cart: CalculatedCart | null | undefined) => linesBelow(cart?.group ?? {})

/** The answer holds the goods of all stores, whatever the place. */
async function getGoods(options?: RequestOptions) {
  const {longitude: lon, latitude: lat} = DEFAULT_LOCATION
  const location = {districtList: DEFAULT_DISTRICTS}
  return linesIn(await postApiTradeCartRender({location, geo: {lon, lat}}, options))
}

const askInBackground = (ask = getGoods) => ask({quiet: true, preventToLogin: true}).catch(() => undefined)

/** Reads the cart, and notes the login session and which presses were under way. */
const lookNow = () => ({goods: askInBackground(), presses: underWay.getState(), session: getSession()})

/** To a guest, and after a login has expired, the cart looks empty. So what was read before a login proves nothing. */
const isOfSession = ({session}: {session: number}) => session === getSession()

const quantityOf = ({shopSkuId}: Goods, goods: Goods[]) =>
  sumBy(goods, (one) => (one.shopSkuId === shopSkuId ? one.skuQty : 0))

/**
 * `add` puts goods into the cart with the given endpoint. If the answer is lost, or is the status 500, the goods count as
 * added when the cart holds more of them than before. The next press adds only what is missing, on whatever page that is.
 * `add` returns the endpoint's answer, or how many pieces are in the cart.
 *
 * `look` notes what the cart holds. `add` doesn't wait for that, so call `look` a little earlier: when a finger touches
 * the button, or when the sheet with the button opens.
 */
export function useAddToCart<Answer extends number | boolean | null>(post: (lines: NewCartLine[]) => Promise<Answer>) {
  const noted = useRef<ReturnType<typeof lookNow>>(undefined)

  async function add(line: NewCartLine) {
    // A guest signs in first, because a press that waits for the login would hold up the next one.
    if (!isSignedIn() && !(await loginIntercept())) throw new PlatformError('cancelled')
    const key = `${shopperIdOf(getCommonData())}/${line.shopSkuId}`
    const addNow = asOfNow(addInTurn)
    // The cart can't tell which of two presses has added the goods, so the second one waits, on whatever page that is.
    const getEarlier = () => underWay.getState()[key]
    for (let earlier = getEarlier(); earlier; earlier = getEarlier()) {
      await forSamePerson(limitWait(earlier))
      if (getEarlier() === earlier) return endWithCheck()
    }
    const press = addNow(key, line)
    const end = press.catch(() => {}).finally(() => underWay.setState({[key]: undefined}))
    underWay.setState({[key]: end})
    void followNewGoods(end)
    return press
  }

  async function addInTurn(key: string, line: NewCartLine): Promise<NonNullable<Answer> | number> {
    const last = unanswered.getState()[key]
    const note = (goods?: Unanswered) => unanswered.setState({[key]: goods})
    // The buyer may leave before the last of these requests is sent.
    const [send, ask, askUser] = [asOfNow(post), asOfNow(getGoods), asOfNow(getApiUserWebCurrentUser)]
    const countInCart = async (ifSignedOut: RequestOptions) => {
      await askUser(undefined, ifSignedOut) // The cart is answered without a login too, and would be empty.
      return quantityOf(line, await ask())
    }

    // If another press has begun or ended since, the cart may hold its goods too.
    const {current} = noted
    const look = current?.presses === underWay.getState() && isOfSession(current) ? current : lookNow()
    let before = last?.before
    let {skuQty} = line
    function finish<Result>(result: Result) {
      if (before !== undefined) Toast.hide() // The message about the failed try would ask for another one.
      note()
      return result
    }

    if (last) {
      const inCart = await forSamePerson(countInCart({focusLogin: true}))
      const isKnown = (before !== undefined && isOfSession(last)) || !inCart
      before = Math.min(before ?? 0, inCart) // Another phone may have emptied the cart.
      skuQty = subtract(skuQty, subtract(inCart, before))
      if (!isKnown || skuQty < 0) {
        note()
        return endWithCheck()
      }
      if (!skuQty) return finish(inCart)
    }
    const seen = await Promise.race([look.goods, undefined]) // Undefined if the answer hasn't come yet.
    try {
      const answer = await send([{...line, skuQty}])
      if (answer != null) return finish(answer)
    } catch (error) {
      if (!mayBeDone(error)) throw error
      const goods = await look.goods
      before ??= goods && quantityOf(line, goods)
      // An answer that came after the request was sent may count the new goods already.
      const known = last || seen || !before ? before : undefined
      note({before: known, session: look.session})
      const inCart = await countInCart({preventToLogin: true})
      if (!isOfSession(look)) throw error
      if (before !== undefined && subtract(inCart, before) >= line.skuQty) return finish(inCart)
      // After a status of 500 nothing comes later, so the goods were refused. An earlier try may still arrive.
      if (!last && !isUnanswered(error) && (known !== undefined || !inCart)) note()
      throw error
    }
    const goods = await askInBackground(ask)
    return finish(goods ? quantityOf(line, goods) : skuQty) // An empty answer isn't a refusal.
  }

  return {add, look: () => void (noted.current = lookNow())}
}

/** Nobody knows whether the last press has added the goods, and only the buyer knows how many they want. */
async function endWithCheck(): Promise<never> {
  await askToCheck(t('common.product.mayBeAdded'))
  throw new PlatformError('cancelled')
}
