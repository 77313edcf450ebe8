/** @jest-environment node */
import {resolvePath} from '@/services/links'
import {pictures} from '../pictures'
import {designPages} from '../sample/pages'
import {launchSchedules} from '../sample/pages/schedules'
import {visitor} from '../visitor'

/**
 * As one text, the pages can be searched for links and pictures however deeply these are nested.
 */
const laidOut = JSON.stringify([designPages(), launchSchedules()])

test('every link on a designed page leads to a screen, another designed page or a site of the sandbox', async () => {
  const paths = Object.values(designPages()).map(({path}) => path)
  // Matches only values that start with a slash, and stops before a question mark, so queries are
  // cut off.
  const links = [...laidOut.matchAll(/"(?:link|linkUrl|href|moreLink|moreNavigateUrl)":"(\/[^"?]*)/g)]
  // A path that resolves to Activity has no screen of its own, so it must be a designed page or
  // else a site of the sandbox.
  const leadsOutside = (link: string) => resolvePath(link).routes[0]!.name === 'Activity' && !paths.includes(link)
  // If the pattern stopped matching, the loop below would pass without checking anything.
  expect(links.length).toBeGreaterThan(20)
  for (const link of links.map(([, link]) => link).filter(leadsOutside)) {
    // The link is compared along with the status so that a failure names it.
    expect([link, (await visitor()(`GET ${link}`)).status]).toEqual([expect.stringMatching(/^\/sandbox\/web\//), 200])
  }
})

test('every picture on a designed page can be drawn', async () => {
  for (const [, path] of laidOut.matchAll(/\/sandbox\/pictures([^"]+)/g)) {
    // The first byte of a PNG isn't valid text and decodes to a replacement character, which the
    // dot matches. In a drawing, NaN or undefined would betray a failed calculation.
    const whole = path.endsWith('.png') ? /^.PNG/ : /^<svg(?!.*(NaN|undefined))/
    expect(await (await pictures.request(path)).text()).toMatch(whole)
  }
})

test.each([
  {why: 'the index page of the platform’s site is Home', query: 'host=www.mall.example&path=/index', title: '首页'},
  {
    why: 'the index page of any other site is Market',
    query: 'host=beijing.mall.example&path=/index',
    title: '送药上门',
  },
  {
    why: 'a query in the path doesn’t matter',
    query: 'host=beijing.mall.example&path=/category%3FfId=2',
    title: '全部分类',
  },
  {
    why: 'a shop’s page is found by its owner',
    query: 'host=a.example&path=/shops/302/index&owner=302',
    title: '店铺首页',
  },
  {why: 'a shop that doesn’t exist has no page', query: 'host=a.example&path=/shops/9/index&owner=9', title: undefined},
])('$why', async ({query, title}) => {
  // A request that fails has no data, so the title is undefined for a page that isn't found.
  expect((await visitor()(`GET /api/design/page/design-data?${query}`)).data?.page.title).toBe(title)
})
