/*
 * Runs the app against a sandbox backend and checks where presses, links and an expired login
 * lead. Most tests call `openPage`, let its `before` hook slow down or break the request for the
 * current user, press something, move the time on with `pass` and then look at the pages. `stack`
 * lists the pages of the outer stack, while `shown` gives the page in front, so the login page is
 * "Auth" in one and "Login" in the other.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import type {Sandbox} from '../../../sandbox/control-client'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {RouteName} from '@/constants/routes'
import {changeLanguage} from '@/services/intl'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'

const as = mobiles.shopper

test('a change of language reaches the page, those below it and the tab bar, and the stack stays', async () => {
  const {stack} = await openPage('Upgrade', {}, {over: ['Guide'], also: ['Guide']})
  expect(screen.getByText('重新进入')).toBeOnTheScreen()

  await act(() => changeLanguage('en-US'))
  await settle()
  expect(stack()).toEqual(['Main', 'Guide', 'Upgrade'])
  // Hidden elements are searched too, because the pages below the front one count as hidden.
  // Without this option, Chinese text left in them would go unnoticed.
  expect(screen.queryAllByText(/\p{Script=Han}/u, {includeHiddenElements: true})).toEqual([])

  act(NavigationService.popToTop)
  await settle()
  expect(screen.getByRole('tab', {name: 'Home'})).toBeOnTheScreen()
})

test('a signed-in user can open personal pages before the start has found out who they are', async () => {
  const {shown} = await openPage(
    'Home',
    {},
    {
      as: mobiles.shopper,
      also: ['UserCenter'],
      before: (sandbox) => sandbox.trouble('*/current-user', {does: 'slow', ms: 3000}),
    },
  )
  await press('我的')
  // The tab opens at once because `onOpen` doesn't wait for the user during the start. The page's
  // content does wait, as `loadPage` holds it back until `untilStarted` resolves, so the name is
  // still missing.
  expect([shown().name, screen.queryByText('小满')]).toEqual(['UserCenter', null])
  await pass(3000)
  expect(screen.getByText('小满')).toBeOnTheScreen()
})

// A single 500 is made good by a further request, so the tab opens. Nine of them outlast the
// attempts made here: the user stays unknown, and `onOpen` returns without leaving Home. A 401 is
// an answer in itself, namely that nobody is signed in, so it leads to the login.
test.each([
  {status: 500, times: 1, page: 'UserCenter'},
  {status: 500, times: 9, page: 'Home'},
  {status: 401, times: 1, page: 'Login'},
])(
  'if the request for the user fails $times times with $status, “我的” leads to $page',
  async ({status, times, page}) => {
    const {shown} = await openPage(
      'Home',
      {},
      {
        as: mobiles.shopper,
        also: ['UserCenter'],
        before: (sandbox) => sandbox.trouble('*/current-user', {does: 'fail', status, times}),
      },
    )
    await press('我的')
    expect(shown().name).toBe(page)
  },
)

test('while the backend fails, a press on “我的” says so, and once it works again, nothing does', async () => {
  const countReasons = () => screen.queryAllByText('服务开小差了，请稍后再试').length
  const failing = {before: (sandbox: Sandbox) => sandbox.trouble('/api/*', {does: 'fail', status: 500})}
  const {sandbox} = await openPage('Home', {}, {as: mobiles.shopper, also: ['UserCenter'], ...failing})
  // The failed start has already given one message. The press must add a second one, or it would
  // seem to do nothing.
  expect(countReasons()).toBe(1)
  await press('我的')
  expect(countReasons()).toBe(2)
  // Gives both messages time to go away. Otherwise they could still be counted in the final check
  // for none.
  await pass(4000)

  await sandbox.endTrouble()
  await press('我的')
  expect(screen.getByText('小满')).toBeOnTheScreen()
  expect(countReasons()).toBe(0)
})

test('a guest who presses a personal tab during the start is led to the login after it', async () => {
  const slowly = {before: (sandbox: Sandbox) => sandbox.trouble('*/current-user', {does: 'slow', ms: 3000})}
  const {shown} = await openPage('Home', {}, slowly)
  // The cart opens first, even for a guest. `loginIntercept` then waits in the background and
  // brings up the login once the slow answer is there.
  await press('购物车')
  await pass(3000)
  expect(shown().name).toBe('Login')
})

describe('“会员码”', () => {
  // Only the first request is slow. Later ones, such as those after signing in, get their answer
  // without this delay.
  const slowly = {before: (sandbox: Sandbox) => sandbox.trouble('*/current-user', {does: 'slow', ms: 3000, times: 1})}
  const findCode = () => screen.queryByText('医保支付')

  // This test comes first, because the dialog’s file loads only once.
  test('does not open the code over a tab that is pressed while its file loads', async () => {
    const {shown} = await openPage('Home', {}, {as})
    // A bare press in a synchronous `act` doesn't wait for the dialog's file, so the next press
    // comes while it loads. That press calls `closeMemberCode` before it changes the tab, which
    // must call off the opening.
    act(() => void fireEvent.press(screen.getByText('会员码')))
    await press('购物车')
    expect([shown().name, findCode()]).toEqual(['TabCart', null])
  })

  test.each([
    {who: 'a guest', as: undefined, leadsTo: 'Login'},
    {who: 'a member', as, leadsTo: 'the code'},
    {who: 'a member who has gone on', as, goOn: '送药上门', leadsTo: 'Market'},
  ])('leads $who to $leadsTo during the start', async ({as, goOn, leadsTo}) => {
    const {shown} = await openPage('Home', {}, {as, ...slowly})
    await press('会员码')
    // The code is a dialog without a page that could open early and wait. So `onOpen` asks for the
    // user even during the start and shows the loading sign meanwhile.
    expect(screen.getByLabelText('加载中')).toBeTruthy()
    if (goOn) await press(goOn)
    await pass(3000)
    // The dialog isn't a route, so `shown` can't tell that it is open. Its text is looked for
    // first, and the page's name counts only without it.
    expect(findCode() ? 'the code' : shown().name).toBe(leadsTo)
  })

  // Two presses wait for the same answer here. The one on the cart leads to the login and, after
  // it, back to the cart. The one on the code must end at `isStillWanted`, or the dialog would
  // open over the cart.
  test('does not open the code over the cart for which a guest has signed in since', async () => {
    const {sandbox, shown} = await openPage('Home', {}, slowly)
    await press('会员码')
    await press('购物车')
    await pass(3000)
    await sandbox.signIn(as)
    await change(finishLogin)
    expect([shown().name, findCode()]).toEqual(['TabCart', null])
  })
})

test('after a start without an answer, tabs show that they wait to know the user, and the last press counts', async () => {
  const {sandbox, shown} = await openPage(
    'Home',
    {},
    {as, before: ({trouble}) => trouble('*/current-user', {does: 'offline'})},
  )
  await sandbox.endTrouble()
  // The start is over without a user, so a press on a personal tab now sends its own request, and
  // each of these takes a second.
  await sandbox.trouble('*/current-user', {does: 'slow', ms: 1000})
  await press('会员码')
  await pass(500)
  await press('我的')
  await pass(700)
  // About 1200 ms after the first press, its request of 1000 ms is over, but that of the second
  // press, made at 500 ms, is not. The sign stays because each press clears `asking` only if it
  // still holds that press's own object.
  expect(screen.getByLabelText('加载中')).toBeTruthy()
  await pass(1000)
  expect([shown().name, screen.queryByText('医保支付')]).toEqual(['UserCenter', null])
})

test('a page that shows nothing to a guest gives way to the login page, however long the start takes', async () => {
  const slowly = {before: (sandbox: Sandbox) => sandbox.trouble('*/current-user', {does: 'slow', ms: 3000})}
  const {stack} = await openPage('Orders', {}, slowly)
  await pass(3000)
  // The login takes the place of Orders instead of lying above it, so going back from the login
  // leads to the tabs and not to an empty page.
  expect(stack()).toEqual(['Main', 'Auth'])
})

test('a sheet is not a screen of its own, because an iPhone would show that above every dialog', async () => {
  const {stack} = await openPage('InvoiceList', {from: 'order', orderId: 5}, {as: mobiles.shopper, over: ['Orders']})
  expect(stack()).toEqual(['Main', 'Orders', 'InvoiceList'])
  // Three routes give only two screens, those of Main and Orders. `StackWithSheets` draws the
  // route with `from` in a plain view above them.
  const screens = screen.UNSAFE_root.findAll(({type, props}) => String(type) === 'RNSScreen' && !!props.screenId)
  expect(screens).toHaveLength(2)
})

// Each tap in the first row passes a new `handleUrlChange` function, so the parameters of two taps
// are never equal by identity. A double tap must be recognised all the same.
test.each([
  ['name', () => NavigationService.push('WebPage', {uri: 'https://partner.example', handleUrlChange: () => {}})],
  ['address', () => NavigationService.openLink('/items/301/10701')],
])('a double tap on a card that opens a page by its %s opens the page once', async (_, tap) => {
  const {stack} = await openPage('About')
  // Both taps happen in one `change`, before the new page can come into sight. The stack then
  // holds Main, About and one new page.
  await change(() => {
    tap()
    tap()
  })
  expect(stack()).toHaveLength(3)
  await change(NavigationService.goBack)
  // Going back must end the protection against double taps. Otherwise the same card could not be
  // opened again.
  await change(tap)
  expect(stack()).toHaveLength(3)
  await change(tap) // The page is in sight now, so this press was made on it.
  expect(stack()).toHaveLength(4)
})

const place = {name: '银杏大厦', longitude: 116.480631, latitude: 39.996312}

test.each<[RouteName, object]>([
  ['CreateAddress', {poi: place}],
  ['InvoiceCreate', {id: 602}],
])(
  'after an expired login, going back without signing in also closes %s, which shows the last user’s data',
  async (page, params) => {
    const {sandbox, stack} = await openPage<RouteName>(page, params, {as: mobiles.shopper, over: ['About']})
    await sandbox.endLogin()
    // The app learns that the login has expired only from its next request. That request is bound
    // to fail, so its error is swallowed here.
    await change(() => getApiBasicAddressList().catch(() => {}))
    expect(stack()).toEqual(['Main', 'About', page, 'Auth'])
    // One step back removes two pages, the login and the one below it with the last user's data.
    // About shows nothing personal and stays.
    await change(NavigationService.goBack)
    expect(stack()).toEqual(['Main', 'About'])
  },
)
