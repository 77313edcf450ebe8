import {useRef} from 'react'
import {sumBy} from 'es-toolkit/math/sumBy'
import {createStore} from 'zustand/vanilla'
import {isUnanswered} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {NewCartLine} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {DEFAULT_DISTRICTS, DEFAULT_LOCATION} from '@/constants/address'
import {Toast} from '@/kit/toast'
import {getCommonData, shopperIdOf} from '@/services/common-data'
import {subtract} from '@/utils/arithmetic'

type Goods = Pick<NewCartLine, 'shopSkuId' | 'skuQty'>

/**
 * Goods that were added without an answer, so that nobody knows whether they are in the cart. By shopper and SKU, this
 * holds the quantity from before.
 */
const unanswered = createStore<Record<string, number | undefined>>(() => ({}))

/** A buyer who has seen the cart knows what is in it. Their next press then means one more. */
export const forgetUnanswered = () => unanswered.setState({}, true)

interface Node {
  type?: string
  cartLine?: Goods | null
  children?: Node[] | null
}

const goodsIn = ({cartLine, children}: Node): Goods[] => (cartLine ? [cartLine] : (children ?? []).flatMap(goodsIn))

/** The answer holds the goods of all stores, whatever the place. */
async function getGoods(options?: RequestOptions) {
  const {longitude: lon, latitude: lat} = DEFAULT_LOCATION
  const cart = await postApiTradeCartRender({location: {districtList: DEFAULT_DISTRICTS}, geo: {lon, lat}}, options)
  return goodsIn(cart?.group ?? {})
}

/** If not even this question is answered, the phone has no network, so goods that it sends don't arrive either. */
const askInBackground = () => getGoods({quiet: true, preventToLogin: true}).catch(() => undefined)

const quantityOf = ({shopSkuId}: Goods, goods: Goods[]) =>
  sumBy(goods, (one) => (one.shopSkuId === shopSkuId ? one.skuQty : 0))

/**
 * `add` puts goods into the cart with the given endpoint. If the answer is lost, the goods count as added when the cart
 * holds more of them than before, and the next press adds only what is missing, on whatever page that is. `add` returns
 * the endpoint's answer, or how many pieces are in the cart.
 *
 * `look` notes what the cart holds. `add` doesn't wait for that, so call `look` a little earlier: when a finger touches
 * the button, or when the sheet with the button opens.
 */
export function useAddToCart<Answer extends number | boolean | null>(post: (lines: NewCartLine[]) => Promise<Answer>) {
  const noted = useRef<Promise<Goods[] | undefined>>(undefined)

  async function add(line: NewCartLine): Promise<NonNullable<Answer> | number> {
    const key = `${shopperIdOf(getCommonData())}/${line.shopSkuId}`
    let before = unanswered.getState()[key]
    const countInCart = async () => quantityOf(line, await getGoods())
    function finish<Result>(result: Result) {
      if (before !== undefined) Toast.hide() // The message about the failed try would ask for another one.
      unanswered.setState({[key]: undefined})
      return result
    }

    const looking = noted.current ?? askInBackground()
    noted.current = undefined
    let {skuQty} = line
    if (before !== undefined) {
      const inCart = await countInCart()
      before = Math.min(before, inCart) // Another phone may have emptied the cart.
      skuQty = subtract(skuQty, subtract(inCart, before))
      if (skuQty <= 0) return finish(inCart)
    }
    try {
      return finish((await post([{...line, skuQty}])) ?? (await countInCart())) // An empty answer isn't a refusal.
    } catch (error) {
      if (!isUnanswered(error)) throw error
      const goods = await looking
      before ??= goods && quantityOf(line, goods)
      unanswered.setState({[key]: before})
      const inCart = await countInCart()
      if (before === undefined || subtract(inCart, before) < line.skuQty) throw error
      return finish(inCart)
    }
  }

  return {add, look: () => void (noted.current = askInBackground())}
}
