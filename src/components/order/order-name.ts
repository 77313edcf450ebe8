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
 * Names an order or a parcel to its buyer by the first product and the count, as in "布洛芬缓释胶囊 0.3g×24粒 等3件".
 * Questions show this name, so that nobody cancels or confirms another order than they mean.
 */
export function orderNameOf({tradeOrderLineList, skuTotalCount}: Goods) {
  // The goods of a bundle have lines of their own.
  const lines = tradeOrderLineList?.filter(({groupType}) => groupType !== 'GROUP_CHILD') ?? []
  const [first] = lines
  if (!first) return ''
  const name = shortNameOf(first)
  if (lines.length === 1) return `${name} ${quantityOf(first)}`
  return t('common.product.andOthers', {name, count: skuTotalCount ?? sumBy(lines, piecesOf)})
}

/** Goods that are sold by weight count as one piece. */
const piecesOf = ({tradeQty}: Bought) => (Number.isInteger(tradeQty) ? tradeQty! : 1)

/** In units of the font size. With it, name and count take two lines of a dialog. */
const LONGEST_NAME = 28

function shortNameOf(line: Bought) {
  const {skuName, specification, shopItem} = line.shopSku ?? {}
  const size = shopItem?.specification || specification || packOf(line)
  const name = shorten(withSize(skuName ?? '', size), size, LONGEST_NAME, 1)
  return cut(name, '', LONGEST_NAME, 1) // A name without a size is still as long as the seller has written it.
}
