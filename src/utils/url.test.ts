/*
 * Tables of inputs and results pin down how addresses are split, queries read and share links
 * built.
 */
import {parseUrl, readQuery, getSharedItemUrl} from './url'

// Only the listed parts are compared. A port is matched but not returned, and a path without a
// leading slash fails the whole pattern, so "buyer/orders" gives "/".
test.each([
  [
    'https://mall.example.com:8443/items/3/12?dId=7&a=1#top',
    {
      protocol: 'https',
      hostname: 'mall.example.com',
      pathname: '/items/3/12',
      search: '?dId=7&a=1',
      querystring: 'dId=7&a=1',
      hash: '#top',
      url: '/items/3/12?dId=7&a=1',
    },
  ],
  ['//cdn.example.com/a.png', {protocol: '', hostname: 'cdn.example.com', pathname: '/a.png'}],
  ['http://localhost:8200', {hostname: 'localhost', pathname: '/', url: '/'}],
  ['/buyer/orders', {hostname: '', pathname: '/buyer/orders'}],
  ['?a=1', {pathname: '/', url: '/?a=1'}],
  ['buyer/orders', {pathname: '/', search: '', url: '/'}],
  ['pkzr://open/Balance', {protocol: '', hostname: '', pathname: '/'}],
  [undefined, {pathname: '/', url: '/'}],
])('%s is taken apart', (url, parts) => expect(parseUrl(url)).toMatchObject(parts))

// Of a repeated name the last value wins, so `b` is 3. A "+" reads as a space.
test.each([
  ['?a=1&b=2&b=3&c&d=%E7%BB%B4C+%E7%89%87', {a: '1', b: '3', c: '', d: '维C 片'}],
  ['?off=75%', {off: '75%'}],
  ['a=undefined&b=NaN&c=constructor', {}],
])('the query %s reads %j', (search, data) => expect(readQuery(search)).toEqual(data))

// The share code is user, then item: 9:1. An `orderLineId` takes precedence over item fields.
test.each([
  [{shopItemId: 1, skuId: 2, shopId: 3}, '/items/1/2/3'],
  [{shopItemId: 1, skuId: 2, shopId: 3, userId: 9, categoryId: 4}, '/items/1/2/3?shareCode=9:1&categoryId=4'],
  [{orderLineId: 5, groupId: 6}, '/buyer/group/detail/5?groupId=6'],
])('%j is shared as %s', (shared, link) => expect(getSharedItemUrl({sharePathPrefix: '', ...shared})).toBe(link))
