import {useMemo, useState} from 'react'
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
 * Mixes the three sources, page by page. The pages hold only keys. So newer records of the same products appear in the
 * same places, and the list starts again only with other products.
 */
export function useRandomPagination({products, articles, videos, size}: FlowSources) {
  const [fixed] = useState(() => ({
    articles: shuffle(articles.map((article, index): Cell => ({key: `article-${index}`, article}))),
    videos: shuffle(videos.map((video, index): Cell => ({key: `video-${index}`, video}))),
  }))
  const {cellsByKey, productKeys, assortment} = useMemo(() => {
    const cells = productCells(products)
    return {
      cellsByKey: new Map([...cells, ...fixed.articles, ...fixed.videos].map((cell) => [cell.key, cell])),
      productKeys: keysOf(cells),
      assortment: keysOf(cells).sort().join(),
    }
  }, [products, fixed])

  const start = () => ({
    assortment,
    pages: buildPages({products: productKeys, articles: keysOf(fixed.articles), videos: keysOf(fixed.videos)}, size),
    shown: 1,
  })
  const [paging, setPaging] = useState(start)
  if (paging.assortment !== assortment) setPaging(start())

  const {pages, shown} = paging
  const cells = useMemo(
    () => pages.slice(0, shown).flatMap((page) => page.flatMap((key) => cellsByKey.get(key) ?? [])),
    [pages, shown, cellsByKey],
  )
  const hasMore = shown < pages.length
  return {cells, hasMore, loadMore: () => hasMore && setPaging({...paging, shown: shown + 1})}
}
