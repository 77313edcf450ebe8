/*
 * Checks links in both directions: from an address to the screen that it opens, and from a screen
 * back to an address that may be stored or reported. The rows run against the app's real route
 * tables, so a path changed there can fail here.
 */
import {getPathFromState, getPathOf, getStateFromPath, readSchemeQuery, resolvePath} from '.'
import type {ScreenState} from '.'

/**
 * Flattens a nested state into the names on the way down, followed by the last screen's
 * parameters. "/login" gives "Auth", then "Login". Parameters of an outer route aren't shown.
 */
function seen(state: ScreenState): unknown[] {
  const {name, params, state: inner} = state.routes.at(-1)!
  return inner ? [name, ...seen(inner)] : params ? [name, params] : [name]
}

// Words in a path must match in case, so "/balance" isn't "/Balance" and falls through to
// Activity. "items/notes/12" fits the item's pattern too, but the fixed word "notes" wins over a
// parameter. "/open/" counts only before the first "?", which keeps the web page's `uri` whole.
// "75%" can't be decoded and stays as it is.
test.each([
  ['', ['Main', 'Home']],
  ['/', ['Main', 'Home']],
  ['/buyer/index', ['Main', 'UserCenter']],
  ['/o2o/index', ['AliasMain', 'AliasHome', {businessType: 'o2o'}]],
  ['/login', ['Auth', 'Login']],
  ['/items/3/12?dId=7#top', ['ItemDetail', {shopId: '3', shopItemId: '12', dId: '7'}]],
  ['items/notes/12', ['NoteList', {shopItemId: '12'}]],
  ['/items?shopId=3&shopItemId=12', ['ItemDetailWithoutId', {shopId: '3', shopItemId: '12'}]],
  ['/employee-certification/index', ['employeeCertification']],
  ['/gether-order', ['GetherOrder']],
  ['/Balance?tradeId=5', ['Balance', {tradeId: '5'}]],
  ['/balance', ['Activity', {path: '/balance'}]],
  ['/items/3/12/extra', ['Activity', {path: '/items/3/12/extra'}]],
  [
    '/variety?varietyId=101&merchantId=31',
    ['ItemDetail', expect.objectContaining({varietyId: '101', merchantId: '31'})],
  ],
  ['/variety', ['Activity', {path: '/variety'}]],
  ['/some/where?x=1', ['Activity', {path: '/some/where?x=1'}]],
  ['/items/3/12?q=75%', ['ItemDetail', {shopId: '3', shopItemId: '12', q: '75%'}]],
  ['/activity?path=/sale?id=1', ['Activity', {path: '/sale?id=1'}]],
  ['/web-page?title=undefined&uri=NaN&type=constructor&tab=__proto__&id=null', ['WebPage']],
  ['/items/75%/12', ['ItemDetail', {shopId: '75%', shopItemId: '12'}]],
  ['open/Balance?tradeId=5&statuscode=0', ['Balance', {schemeQuery: 'tradeId%3D5%26statuscode%3D0'}]],
  ['/shop/open/About?', ['About']],
  ['/web-page?uri=https://partner.example/open/y', ['WebPage', {uri: 'https://partner.example/open/y'}]],
  ['/open/UserCenter', ['Main', 'UserCenter']],
  ['/open/Login', ['Auth', 'Login']],
  ['/open/constructor', ['Activity', {path: '/open/constructor'}]],
])('the link "%s" leads to %j', (link, screens) => expect(seen(getStateFromPath(link))).toEqual(screens))

// `getStateFromPath` turns "/" into "/index" before it looks for a screen, while `resolvePath`
// takes the path as it comes.
test('"/" is the first tab only in a link from outside', () =>
  expect(seen(resolvePath('/'))).toEqual(['Activity', {path: '/'}]))

// Parameters named in the pattern fill the path and leave the query, so `shopId` 3 and
// `shopItemId` 12 give "/items/3/12" and just `dId` follows the "?". Objects, lists and functions
// are dropped. ShopHome lacks a value for its path and is named by "/open/" instead. A
// `schemeQuery` is unpacked first, so its parameters are filtered one by one.
test.each([
  ['UserCenter', undefined, '/buyer/index'],
  ['ItemDetail', {shopId: 3, shopItemId: '12', dId: 7, live: {id: 1}, onClose() {}}, '/items/3/12?dId=7'],
  ['PoiMapPicker', {center: '121.47,31.23', from: 'home'}, '/poi/map-picker?from=home'],
  ['WebPage', {uri: 'https://doctor.example/?token=a', title: '问诊'}, '/web-page'],
  ['Login', {token: 'a'}, '/login'],
  ['Search', {brandIds: '703', districts: ['310000']}, '/search?brandIds=703'],
  ['ShopHome', {}, '/open/ShopHome'],
  ['Balance', {schemeQuery: 'tradeOrderIdList%3D7%26token%3Da'}, '/Balance?tradeOrderIdList=7'],
  ['Activity', {path: '/a?b=1'}, '/activity?path=%2Fa%3Fb%3D1'],
  ['Activity', {path: '/a', domain: 'a.example', withLoc: 'true'}, '/activity?path=%2Fa&domain=a.example&withLoc=true'],
  ['Activity', {path: 'https://doctor.example/chat?token=a#b'}, '/activity?path=https%3A%2F%2Fdoctor.example%2Fchat'],
  // The order code would tell who has bought this medicine.
  ['ItemDetail', {shopId: 3, shopItemId: 12, orderCode: 'A1'}, '/items/3/12'],
])('the address of %s with %j is %s', (name, params, address) => expect(getPathOf(name, params)).toBe(address))

// The screen itself still receives the token. It is left out only when the state is turned back
// into an address.
test('the address of a screen that a link has opened leaves out private parameters of the link', () =>
  expect(getPathFromState(getStateFromPath('/buyer/order-confirm?orderId=1&token=a'))).toBe(
    '/buyer/order-confirm?orderId=1',
  ))

// The second text ends in the middle of an escape, so decoding throws and the result is an empty
// object rather than an error.
test.each([
  ['orderId%3D5%26type%3DMT', {orderId: '5', type: 'MT'}],
  ['%E0%A4%A', {}],
  [undefined, {}],
])('the link text %j holds %j', (text, query) => expect(readSchemeQuery(text)).toEqual(query))
