/*
 * Checks how elements are shared out among pages, and how the length of a video is written.
 * Elements are plain strings whose first letter tells their source, so a page can be checked by
 * counting letters.
 */
import {range} from 'es-toolkit/math/range'
import {buildPages} from './pages'
import {formatVideoTime} from './video-time'

const many = (kind: string, count: number) => range(count).map((index) => `${kind}${index}`)
const sources = ([products, articles, videos]: number[]) => ({
  products: many('p', products),
  articles: many('a', articles),
  videos: many('v', videos),
})
/**
 * Writes a page as its counts of products, articles and videos, such as "7/2/1". The places within
 * the page don't matter, so the random mix can stay on.
 */
const kindsOn = (page: string[]) => [...'pav'].map((kind) => page.filter((key) => key[0] === kind).length).join('/')

// With 30, 5 and 2 elements, the third page takes 7 products and the last article. Its two free
// places go to products, which makes 9/1/0.
test.each([
  {why: 'nothing', counts: [0, 0, 0], size: 10, pages: []},
  {why: 'everything fits on one page, whatever the shares', counts: [1, 5, 4], size: 10, pages: ['1/5/4']},
  {why: 'products alone', counts: [25, 0, 0], size: 10, pages: ['10/0/0', '10/0/0', '5/0/0']},
  {why: 'articles alone', counts: [0, 12, 0], size: 10, pages: ['0/10/0', '0/2/0']},
  {why: 'products fill the free places', counts: [30, 5, 2], size: 10, pages: ['7/2/1', '7/2/1', '9/1/0', '7/0/0']},
  {
    why: 'a small page has no share for videos',
    counts: [10, 4, 5],
    size: 6,
    pages: ['5/1/0', '5/1/0', '0/2/4', '0/0/1'],
  },
])('$why: $pages', ({counts, size, pages}) => expect(buildPages(sources(counts), size).map(kindsOn)).toEqual(pages))

// Reversing stands in for the shuffle, so the result is predictable.
test('each page takes the next elements of a source, and mixes only these', () => {
  expect(buildPages(sources([5, 0, 0]), 3, (page) => page.toReversed())).toEqual([
    ['p2', 'p1', 'p0'],
    ['p4', 'p3'],
  ])
})

test.each([
  [0, '--:--'],
  [0.5, '--:--'],
  [Infinity, '--:--'],
  [75.4, '01:15'],
  [3725, '01:02:05'],
])('a video of %s seconds shows %s', (seconds, text) => {
  expect(formatVideoTime(seconds)).toBe(text)
})
