/*
 * Checks where links lead when they stand in a text or on a site that the app has opened. Each row
 * pairs a link with its expected target: a `path` in the mall, a `uri` elsewhere, or undefined for
 * a refusal. In a text, a listed screen may open and "/activity?path=" is unwrapped, while the
 * rules for sites refuse the screens that sign somebody in and leave such addresses whole.
 */
import {targetOfSiteLink, targetOfTextLink} from './web-links'

/**
 * `host` decides between `path` and `uri`, and `url` is the base for links without a host, so both
 * must name the same site.
 */
const mall = {host: 'mall.example.com', url: 'https://mall.example.com'}
const token = 'token=19900005678'
const item = {path: '/items/3/12'}
const guide = {uri: 'https://other.example/a?b=1'}

// "/activity?path=" is unwrapped once: an item inside comes out alone, "/sale" keeps the whole
// address because `sc` and `dh` stand there, and a second "/activity?path=" inside is refused.
// "#top" and an empty link are refused before parsing, since against the base they would read as
// the mall's index.
test.each([
  ['navigateto://items/3/12', item],
  ['NavigateTo:///items/3/12', item],
  ['navigateto://items/3/12&JLState=2', item],
  ['/items/3/12', item],
  ['items/3/12', item],
  ['//mall.example.com/items/3/12', item],
  [' HTTPS://MALL.example.com:443/items/3/12#top\n', item],
  ['\u3000/items/3/12\u00a0', item],
  ['/activity?path=%2Fitems%2F3%2F12', item],
  ['https://mall.example.com/activity?path=navigateto://items/3/12', item],
  ['/open/ArticleCenter?a=1', {path: '/open/ArticleCenter?a=1'}],
  ['/apply/coupons?campaignId=1', {path: '/apply/coupons?campaignId=1'}],
  ['https://mall.example.com', {path: '/index'}],
  ['/sale?id=1', {path: '/sale?id=1'}],
  ['/items/3/12?a=/open/OpenGateway', {path: '/items/3/12?a=/open/OpenGateway'}],
  ['/activity?path=/sale&sc=o2o&dh=area.example', {path: '/activity?path=/sale&sc=o2o&dh=area.example'}],
  ['https://other.example/a?b=1', guide],
  ['//other.example/a?b=1', guide],
  ['/activity?path=https%3A%2F%2Fother.example%2Fa%3Fb%3D1', guide],
  ['https://mall.example.com@other.example/', {uri: 'https://mall.example.com@other.example/'}],

  [`navigateto://gateway?${token}`, undefined],
  [`NAVIGATETO://gateway/?${token}`, undefined],
  [`https://mall.example.com/gateway?${token}`, undefined],
  [`//mall.example.com//gateway?${token}`, undefined],
  [`/a/../gateway?${token}`, undefined],
  [`/items/open/OpenGateway?${token}`, undefined],
  [`/activity?path=/gateway?${token}`, undefined],
  [`/activity?path=%2Fopen%2FOpenGateway%3F${token}`, undefined],
  ['/activity?path=/activity?path=/items/3/12', undefined],
  ['/authorized-qrcode?uid=1', undefined],
  ['/web-page?uri=https://other.example', undefined],
  ['/cashier?tradeId=1', undefined],
  ['/account/destroy', undefined],
  ['weixinto://pages/index', undefined],
  ['pkzr://gateway', undefined],
  ['javascript:alert(1)', undefined],
  ['tel:12345', undefined],
  ['#top', undefined],
  ['', undefined],
  ['https://', undefined],
])('in a text, %s opens %j', (link, place) => expect(targetOfTextLink(link, mall)).toEqual(place))

test.each([
  '/member-center/paying-member-center',
  '/member-center/home?selectedMerchant=31',
  '/integral-market',
  '/buyer/coupons',
  '/gether-order?campaignId=811&campaignGroupType=PLATFORM',
  '/buyer/group/detail/5?groupId=6',
  '/distribution/apply?distributorId=7',
  '/distribution/shop/index?shopId=8',
  '/need-register',
  '/customer-service',
])('in a text, every form of a link opens %s', (path) => {
  // The path is encoded in the last form, since a bare "&" would end the `path` parameter:
  // `campaignGroupType` would then belong to "/activity" and be missing from the result.
  const forms = [path, mall.url + path, `navigateto:/${path}`, `/activity?path=${encodeURIComponent(path)}`]
  expect(forms.map((link) => targetOfTextLink(link, mall))).toEqual(forms.map(() => ({path})))
})

// Cutting at the first "&" turns "orders?tab=1&JLState=2" into "/orders?tab=1". `Orders` and
// `Login` pass here, though a link in a text can't open them.
test.each([
  ['navigateto://customer-market?tabIndex=1', {path: '/customer-market?tabIndex=1'}],
  ['navigateto://orders?tab=1&JLState=2', {path: '/orders?tab=1'}],
  ['navigateto://login?from=guide', {path: '/login?from=guide'}],
  ['navigateto://activity?path=https://a.example', {path: '/activity?path=https://a.example'}],
  ['https://mall.example.com/mapEchat?a=1', {path: '/mapEchat?a=1'}],
  ['https://other.example/a?b=1', guide],

  [`navigateto://gateway?${token}`, undefined],
  // No screen has this path.
  [`navigateto:////mall.example.com/gateway?${token}`, {path: `/mall.example.com/gateway?${token}`}],
  [`navigateto://x/open/OpenGateway?${token}`, undefined],
  [`https://mall.example.com/gateway?${token}`, undefined],
  ['navigateto://authorized-qrcode?uid=1', undefined],
  ['weixinto://pages/index', undefined],
])('on a site that the app has opened, %s opens %j', (link, place) =>
  expect(targetOfSiteLink(link, mall)).toEqual(place),
)
