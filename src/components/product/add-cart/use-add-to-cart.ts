import {useRef} from 'react'
import {sumBy} from 'es-toolkit/math/sumBy'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {NewCartLine} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {DEFAULT_DISTRICTS, DEFAULT_LOCATION} from '@/constants/address'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {round} from '@/utils/round'

type Goods = Pick<NewCartLine, 'shopSkuId' | 'skuQty'>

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

const subtract = (a: number, b: number) => round(a - b, WEIGHT_DECIMAL_PLACES)

/**
 * `add` puts goods into the cart with the given endpoint. If the answer is lost, the goods count as added when the cart
 * holds more of them than before, and the next press doesn't add them again. `add` returns the endpoint's answer, or how
 * many pieces are in the cart.
 *
 * `look` notes what the cart holds. `add` doesn't wait for that, so call `look` a little earlier: when a finger touches
 * the button, or when the sheet with the button opens.
 */
export function useAddToCart<Answer extends number | boolean | null>(post: (lines: NewCartLine[]) => Promise<Answer>) {
  const noted = useRef<Promise<Goods[] | undefined>>(undefined)

  const addOnce = useSafeRetry(async ({line, before}: {line: NewCartLine; before: Promise<Goods[] | undefined>}) => {
    const had = await before
    const inCart = quantityOf(line, await getGoods())
    return had && subtract(inCart, quantityOf(line, had)) >= line.skuQty ? {line, inCart} : undefined
  })

  async function add(line: NewCartLine): Promise<Answer | number> {
    const sent = {line, before: noted.current ?? askInBackground()}
    noted.current = undefined
    const answer = await addOnce(async (made) => {
      const arrived = made?.line.shopSkuId === line.shopSkuId ? made.line.skuQty : 0
      const skuQty = subtract(line.skuQty, arrived)
      return made && skuQty <= 0 ? made : post([{...line, skuQty}])
    }, sent)
    return answer && typeof answer === 'object' ? answer.inCart : answer
  }

  return {add, look: () => void (noted.current = askInBackground())}
}
