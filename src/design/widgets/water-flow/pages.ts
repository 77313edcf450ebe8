import {shuffle} from 'es-toolkit/array/shuffle'

interface Sources<Element> {
  products: readonly Element[]
  articles: readonly Element[]
  videos: readonly Element[]
}

/** The places for products, articles and videos, of every ten on a page. */
const SHARES = [7, 2, 1]

/**
 * Puts every element on a page, each once. A source gives its share of each page. Places that stay free go to products
 * first, then to articles, then to videos. Each page is mixed within itself.
 */
export function buildPages<Element>(
  {products, articles, videos}: Sources<Element>,
  size: number,
  mix: (page: Element[]) => Element[] = shuffle,
) {
  const stacks = [[...products], [...articles], [...videos]]
  const pages: Element[][] = []
  while (stacks.some((stack) => stack.length)) {
    const page = stacks.flatMap((stack, source) => stack.splice(0, Math.floor((size * SHARES[source]) / 10)))
    for (const stack of stacks) page.push(...stack.splice(0, size - page.length))
    pages.push(mix(page))
  }
  return pages
}
