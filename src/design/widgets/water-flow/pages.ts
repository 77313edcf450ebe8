import {shuffle} from 'es-toolkit/array/shuffle'

interface Sources<Element> {
  products: readonly Element[]
  articles: readonly Element[]
  videos: readonly Element[]
}

/** Of ten places on a page: for products, articles and videos. */
const SHARES = [7, 2, 1]

/**
 * Deals all elements out, each once. A source gives its share of a page from its front; places that stay free go to the
 * products first, then to the articles, then to the videos. Each page is mixed within itself.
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
