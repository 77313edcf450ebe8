/*
 * Follows links through `gotoPage` and checks which page opens, with which params, and whether the
 * user was requested first. `follow` starts on the Upgrade page, which none of the links lead to,
 * so the name of the shown page proves that the link was followed.
 */
import {CLIENT_WEB_DOMAIN} from '@/constants/environments'
import {finishLogin} from '@/services/login'
import {change, mobiles, openPage, pressBack} from '@/testing/open-page'
import {gotoPage} from './goto-page'

async function follow(link: string, as?: string) {
  const page = await openPage('Upgrade', {}, {as, stored: {merchantId: '31'}})
  // Opening the page may ask for the user too, so only the requests beyond this number count.
  const asked = page.sent('*/current-user').length
  await change(() => gotoPage(link, {from: 'home'}))
  return {...page.shown(), hasAskedForUser: page.sent('*/current-user').length > asked}
}

const variety = {varietyId: '88', shareSource: 'NORMAL_SHARE', customShareSource: true, shopId: 1, shopItemId: 1}

// A link that merely begins like one to an item, such as /items-spring or /variety-show, must open
// as an address. An empty `merchantId` counts as missing, and the stored 31 takes its place.
test.each([
  ['/items/12/345?x=1#top', 'ItemDetail', {shopId: 12, shopItemId: 345, from: 'home'}],
  ['/items/12/345 ', 'ItemDetail', {shopId: 12, shopItemId: 345, from: 'home'}],
  ['/variety?varietyId=88&merchantId=7', 'ItemDetail', {...variety, merchantId: '7', shareMerchantId: '7'}],
  ['/variety?varietyId=88&merchantId=', 'ItemDetail', {...variety, merchantId: '31', shareMerchantId: '31'}],
  ['/items-spring', 'Activity', {path: '/items-spring'}],
  ['/items/notes/12', 'NoteList', {shopItemId: '12'}],
  ['/variety-show?varietyId=88', 'Activity', {path: '/variety-show?varietyId=88'}],
  ['/variety', 'Activity', {path: '/variety'}],
  ['/search?keyword=x', 'Search', {keyword: 'x'}],
  ['/season', 'Activity', {path: '/season', from: 'home'}],
])('%s opens %s', async (link, name, params) => expect(await follow(link)).toMatchObject({name, params}))

// A campaign needs a subdomain, and either no path at all or one below /mactivity/. The slashes in
// `?next=/a/b` don't make a path, because the query is cut off first, but a single closing slash
// does. The shopper is signed in, so the request for the user succeeds and the address opens in
// every case.
test.each([
  [`https://m.${CLIENT_WEB_DOMAIN}/mactivity/spring`, true],
  [`https://m.${CLIENT_WEB_DOMAIN}?next=/a/b`, true],
  [`https://m.${CLIENT_WEB_DOMAIN} `, true],
  [`https://m.${CLIENT_WEB_DOMAIN}/`, false],
  [`https://${CLIENT_WEB_DOMAIN}/mactivity/spring`, false],
  ['https://other.test/mactivity/spring', false],
])('%s is a campaign: %s', async (link, hasAskedForUser) =>
  expect(await follow(link, mobiles.shopper)).toMatchObject({
    name: 'Activity',
    params: {path: link.trim()},
    hasAskedForUser,
  }),
)

test('a campaign leads a guest to the login, even if they have closed it before, and opens after it', async () => {
  const link = `https://m.${CLIENT_WEB_DOMAIN}/mactivity/spring`
  const {sandbox, shown} = await openPage('Upgrade')
  await change(() => gotoPage(link))
  // Closes the login, so that the second call comes from a guest who has already turned it down.
  await pressBack()
  await change(() => gotoPage(link))
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  // The link isn't followed again after the login: the address must have survived it.
  expect(shown()).toMatchObject({name: 'Activity', params: {path: link}})
})
