import {useMemo, useState} from 'react'
import {difference} from 'es-toolkit/array/difference'
import {shuffle} from 'es-toolkit/array/shuffle'
import type {ArticleRecord} from '@/api/item/article'
import type {FrontItem} from '@/api/item/search'
import {buildPages} from './pages'

export interface FlowVideo {
  src?: string
  title?: string
  videoFrame?: unknown
}

export type Cell = {key: string} & ({product: FrontItem} | {article: ArticleRecord} | {video: FlowVideo})

export interface FlowSources {
  products: FrontItem[]
  articles: ArticleRecord[]
  videos: FlowVideo[]
  size: number
}

/** The keys name the product and not its shop, because the same product comes from another shop at another place. */
function productCells(products: FrontItem[]): Cell[] {
  const times = new Map<FrontItem['itemId'], number>()
  return products.map((product) => {
    const time = (times.get(product.itemId) ?? 0) + 1
    times.set(product.itemId, time)
    return {key: `product-${product.itemId}-${time}`, product}
  })
}

const keysOf = (cells: Cell[]) => cells.map(({key}) => key)

/**
 * Mixes the three sources, page by page. The order holds only keys, so newer records of the same products appear in the
 * same places.
 */
export function useRandomPagination({products, articles, videos, size}: FlowSources) {
  const [fixed] = useState(() => ({
    articles: shuffle(articles.map((article, index): Cell => ({key: `article-${index}`, article}))),
    videos: shuffle(videos.map((video, index): Cell => ({key: `video-${index}`, video}))),
  }))
  const {cellsByKey, productKeys} = useMemo(() => {
    const cells = productCells(products)
    return {
      cellsByKey: new Map([...cells, ...fixed.articles, ...fixed.videos].map((cell) => [cell.key, cell])),
      productKeys: keysOf(cells),
    }
  }, [products, fixed])

  const start = () => {
    const keys = {products: productKeys, articles: keysOf(fixed.articles), videos: keysOf(fixed.videos)}
    return {productKeys, order: buildPages(keys, size).flat(), shown: size}
  }
  const [paging, setPaging] = useState(start)
  const {order, shown} = paging
  if (paging.productKeys !== productKeys) {
    const added = difference(productKeys, order)
    const isOtherList = added.length === productKeys.length
    // Somebody may be shopping, so known products keep their places. New ones take the places of those that have gone.
    const kept = order.flatMap((key) => (cellsByKey.has(key) ? key : (added.shift() ?? [])))
    setPaging(isOtherList ? start() : {productKeys, order: [...kept, ...added], shown})
  }

  const cells = useMemo(
    () => order.slice(0, shown).flatMap((key) => cellsByKey.get(key) ?? []),
    [order, shown, cellsByKey],
  )
  const hasMore = shown < order.length
  return {cells, hasMore, loadMore: () => hasMore && setPaging({...paging, shown: shown + size})}
}
