import {useMemo, useState} from 'react'
import {difference} from 'es-toolkit/array/difference'
import {shuffle} from 'es-toolkit/array/shuffle'
import type {ArticleRecord} from '@/api/item/article'
import type {FrontItem} from '@/api/item/search'
import {numberRepeated} from '@/components/common/rows/keys'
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
}

function numbered(cells: Cell[]) {
  const keys = numberRepeated(keysOf(cells))
  return cells.map((cell, index) => ({...cell, key: keys[index]}))
}

const keysOf = (cells: Cell[]) => cells.map(({key}) => key)

/** The keys name the product and not its shop, because the same product comes from another shop at another place. */
const cellsOf = ({products, articles, videos}: FlowSources) => ({
  products: numbered(products.map((product) => ({key: `product-${product.itemId}`, product}))),
  articles: numbered(articles.map((article) => ({key: `article-${article.id}`, article}))),
  videos: numbered(videos.map((video) => ({key: `video-${video.src}`, video}))),
})

/**
 * Mixes the three sources, page by page. The order holds only keys, so newer records of the same things appear in the
 * same places.
 */
export function useRandomPagination(sources: FlowSources, size: number) {
  const {products, articles, videos, cellsByKey} = useMemo(() => {
    const cells = cellsOf(sources)
    return {...cells, cellsByKey: new Map(Object.values(cells).flatMap((kind) => kind.map((cell) => [cell.key, cell])))}
  }, [sources])

  const start = () => {
    const keys = {products: keysOf(products), articles: shuffle(keysOf(articles)), videos: shuffle(keysOf(videos))}
    return {cellsByKey, order: buildPages(keys, size).flat(), shown: size}
  }
  const [paging, setPaging] = useState(start)
  const {order, shown} = paging
  if (paging.cellsByKey !== cellsByKey) {
    const added = difference([...cellsByKey.keys()], order)
    const isOtherList = products.length > 0 && products.every(({key}) => added.includes(key))
    // Somebody may be shopping, so what is known keeps its place. What is new takes the places of what has gone.
    const kept = order.flatMap((key) => (cellsByKey.has(key) ? key : (added.shift() ?? [])))
    setPaging(isOtherList ? start() : {cellsByKey, order: [...kept, ...added], shown})
  }

  const cells = useMemo(
    () => order.slice(0, shown).flatMap((key) => cellsByKey.get(key) ?? []),
    [order, shown, cellsByKey],
  )
  const hasMore = shown < order.length
  return {cells, hasMore, loadMore: () => hasMore && setPaging({...paging, shown: shown + size})}
}
