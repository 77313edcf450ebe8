import {sumBy} from 'es-toolkit/math/sumBy'
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {cut, shorten, withSize} from '@/components/common/product-name/shorten'
import {t} from '@/services/intl'
import {packOf, quantityOf} from './line/facts'

type Bought = Pick<TradeOrderLine, 'shopSku' | 'tradeQty' | 'groupType'>

interface Goods extends Pick<TradeOrder, 'skuTotalCount'> {
  tradeOrderLineList?: readonly Bought[] | null | undefined
}

/**
 * Names an order or a parcel to its buyer. Questions show this name, so that nobody cancels or confirms another order
 * than they mean.
 */
export const orderNameOf = ({tradeOrderLineList, skuTotalCount}: Goods) =>
  nameGoods(tradeOrderLineList ?? [], skuTotalCount)

/** Names goods by the first product and the count, as in "布洛芬缓释胶囊 0.3g×24粒 等3件". */
export function nameGoods(bought: readonly Bought[], count?: number | null) {
  // The goods of a bundle have lines of their own.
  const lines = bought.filter(({groupType}) => groupType !== 'GROUP_CHILD')
  const [first] = lines
  if (!first) return ''
  const name = shortNameOf(first)
  if (lines.length === 1) return `${name} ${quantityOf(first)}`
  return t('common.product.andOthers', {name, count: count ?? sumBy(lines, piecesOf)})
}

/** Goods that are sold by weight count as one piece. */
const piecesOf = ({tradeQty}: Bought) => (Number.isInteger(tradeQty) ? tradeQty! : 1)

/**
 * In units of the font size. This leaves room for the count on a line of a dialog. A name takes up to two lines, and what
 * doesn't fit on the first one goes on with the size, because phones would break "10袋" or "等3件" in two.
 */
const LINE_WIDTH = 13.5

function shortNameOf(line: Bought) {
  const {skuName, specification, shopItem} = line.shopSku ?? {}
  const size = shopItem?.specification || specification || packOf(line)
  const name = shorten(withSize(skuName ?? '', size), size, LINE_WIDTH, 2)
  return cut(name, '', LINE_WIDTH, 2) // `shorten` doesn't cut a name without a size.
}
