/*
 * Checks how partner links sign people in: the page asks first, sends the token only after
 * consent, and afterwards asks whose account it is. Each test opens a page against the sandbox,
 * delays or breaks single requests with `trouble`, and then compares the requests sent, the
 * current user and the screen shown. `pass` moves time on for the slowed answers, so a test can
 * act while a login is still under way.
 */
import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {finishLogin, reloadUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const LOGIN = '*/vemk-vorlin/login'

test('no link signs a guest in without a question', async () => {
  const {sent, shown} = await openPage('OpenGateway', {token: mobiles.employee})
  await press('不登录')
  expect([shown().name, getCommonData().user, sent(LOGIN)]).toEqual(['Home', {}, []])
})

// The press agrees as guest, id 0, but the current user is 90001 by then. The ids differ, so the
// page asks again, now naming that user, and sends nothing.
test('a guest’s consent to a link doesn’t count for the user who has signed in since', async () => {
  const {sandbox, sent} = await openPage('OpenGateway', {token: mobiles.employee})
  await sandbox.signIn(mobiles.shopper)
  await change(reloadUser)
  await press('登录')
  expect(screen.getByText(/您当前登录的是 小满/)).toBeOnTheScreen()
  expect(sent(LOGIN)).toEqual([])
})

test('whoever has signed in by a link learns whose account it is, and can sign out at once', async () => {
  const {sandbox, shown} = await openPage('OpenGateway', {token: mobiles.employee}, {also: ['About']})
  await sandbox.trouble(LOGIN, {does: 'slow', ms: 1000})
  await press('登录')
  // The person leaves while the answer is still 1000 ms away, so the question has to appear over
  // another page.
  await change(() => NavigationService.navigate('About'))
  await pass(1000)
  expect(screen.getByText('您已登录 青禾 199****5678')).toBeOnTheScreen()
  await press('退出登录')
  expect([shown().name, getCommonData().user]).toEqual(['Home', {}])
  await press('我的')
  expect(shown().name).toBe('Login')
})

test('a partner’s link signs a guest in, and its token is removed at once', async () => {
  const {sent, shown, stack} = await openPage(
    'OpenGateway',
    {token: mobiles.employee},
    {before: (sandbox) => sandbox.trouble(LOGIN, {does: 'slow', ms: 1000})},
  )
  // The token is gone from the params although nobody has pressed anything yet: it is removed when
  // the page opens, not after the login.
  expect(shown()).toEqual({key: expect.anything(), name: 'OpenGateway', params: {}})
  await press('登录')
  expect(screen.getByTestId('loading-icon')).toBeOnTheScreen()
  await pass(1000)
  expect(sent(LOGIN)).toMatchObject([{body: {token: mobiles.employee, appName: 'uc'}}])
  await press('是我的账号')
  // The link's page has left the stack, so going back can't return to it.
  expect([shown().name, stack()]).toEqual(['Home', ['Main']])
  expect(getCommonData()).toMatchObject({user: {id: 90002}, distributorInfo: {id: 60001}, referralSource: 'GW'})
})

test('a refused token is reported, and the next link or a retry signs in', async () => {
  const {sandbox, sent, shown} = await openPage('OpenGateway', {token: 'old'})
  await press('登录')
  expect(screen.getByText(/请从合作方重新进入/)).toBeOnTheScreen()
  expect(getCommonData().referralSource).toBe('GW')

  // Only the next login is refused with 401. The first retry then meets a failing user lookup, and
  // the second one meets no trouble.
  await sandbox.trouble(LOGIN, {does: 'fail', status: 401, times: 1})
  await change(() => NavigationService.navigate('OpenGateway', {token: mobiles.shopper}))
  await press('登录')
  expect([shown().name, await storage.get('authorized_from')]).toEqual(['OpenGateway', null])
  await sandbox.trouble('*/current-user', {does: 'fail'})
  await press('重试')
  expect(shown().name).toBe('OpenGateway')
  await sandbox.endTrouble()
  await press('重试')
  await press('是我的账号')
  expect(shown().name).toBe('Home')
  // Four presses try to log in, but only three requests go out: one of the two retries sends none.
  // The retries keep the consent given to the link, so no question comes between them.
  const tokens = ['old', mobiles.shopper, mobiles.shopper]
  expect(sent(LOGIN)).toMatchObject(tokens.map((token) => ({body: {token}})))
})

test('no link switches accounts without a question, and each link asks its own', async () => {
  const {sandbox, sent, shown, stack} = await openPage('About', undefined, {as: mobiles.shopper, also: ['OpenGateway']})
  const follow = (token: string) => change(() => NavigationService.navigate('OpenGateway', {token}))
  await sandbox.endLogin() // The person may sign in again, so the phone still keeps their data.
  await follow(mobiles.buyer)
  expect(screen.getByText(/小满 199\*{4}1234/)).toBeOnTheScreen()
  expect(shown().params).toEqual({})
  // Declining keeps everything as it was: the page below, user 90001, and no login request.
  await press('不切换')
  expect([stack(), getCommonData().user.id, sent(LOGIN)]).toEqual([['Main', 'About'], 90001, []])

  await follow(mobiles.buyer)
  // This button belongs to the buyer's question. The employee's link has another token and thus
  // another key, so the button is unmounted and a press on it can't agree to the new link.
  const late = screen.getByText('切换账号')
  await follow(mobiles.employee)
  expect(late).not.toBeOnTheScreen()
  await press('切换账号')
  expect(sent(LOGIN)).toMatchObject([{body: {token: mobiles.employee}}])
  expect([stack(), getCommonData().user.id]).toEqual([['Main'], 90002])
})

test('a link without a token, as after a reload, offers no switch of accounts', async () => {
  const {sent} = await openPage('OpenGateway', {}, {as: mobiles.shopper})
  // With no token the page starts with the problem already set, and the retry is left out because
  // there is nothing to send again.
  expect(screen.getByText('授权登录失败')).toBeOnTheScreen()
  for (const offer of ['切换账号', '重试']) expect(screen.queryByText(offer)).toBeNull()
  expect(sent(LOGIN)).toEqual([])
})

test('a second link asks the person whom the first one has just signed in', async () => {
  const {sent, shown} = await openPage(
    'OpenGateway',
    {token: mobiles.shopper},
    {before: (sandbox) => sandbox.trouble(LOGIN, {does: 'slow', ms: 1000})},
  )
  await press('登录')
  // The second link arrives while the first login is still running. Its question must name the
  // shopper, who is signed in by then, and not the guest who was there when it was opened.
  await change(() => NavigationService.navigate('OpenGateway', {token: mobiles.employee}))
  await pass(1000)
  await press('是我的账号')
  expect(screen.getByText(/您当前登录的是 小满 199\*{4}1234/)).toBeOnTheScreen()
  expect([shown().name, sent(LOGIN).length]).toEqual(['OpenGateway', 1])
})

test('no link signs anybody in while the current user is unknown', async () => {
  const {sandbox, sent} = await openPage(
    'OpenGateway',
    {token: mobiles.employee},
    {as: mobiles.shopper, before: (sandbox) => sandbox.trouble('*/current-user', {does: 'offline'})},
  )
  // A failed lookup must not pass for a guest, or the question would hide that the login replaces
  // somebody's account. After the retry the page knows the shopper and asks; that alone sends no
  // login.
  expect(screen.getByText(/无法确认/)).toBeOnTheScreen()
  await sandbox.endTrouble()
  await press('重试')
  expect(screen.getByText(/小满/)).toBeOnTheScreen()
  expect(sent(LOGIN)).toEqual([])
})

// In each row the login takes effect although the page sees a failure. As the user lookup fails
// too, the app can't tell at once who is signed in.
test.each([
  {who: 'a guest', as: undefined, yes: '登录', does: 'lose-answer'},
  {who: 'a guest', as: undefined, yes: '登录', does: 'do-and-fail'},
  {who: 'another user', as: mobiles.shopper, yes: '切换账号', does: 'lose-answer'},
] as const)('if a link signs $who in, but $does, the question whose account it is comes later', async (row) => {
  const {as, yes, does} = row
  const {sandbox, shown} = await openPage('OpenGateway', {token: mobiles.employee}, {as})
  await sandbox.trouble(LOGIN, {does, times: 1})
  await sandbox.trouble('*/current-user', {does: 'fail'})
  await press(yes)
  expect(screen.getByText('授权登录失败')).toBeOnTheScreen()
  // The shopper's data is dropped as well, since it may no longer fit the account that is signed
  // in.
  expect(getCommonData().user).toEqual({})
  await sandbox.endTrouble()
  await press('去购物')
  await press('我的')
  expect(screen.getByText('您已登录 青禾 199****5678')).toBeOnTheScreen()

  // The first sign-out fails and is reported, and the question stays open so that the second press
  // can succeed.
  await sandbox.trouble('*/logout', {does: 'offline', times: 1})
  await press('退出登录')
  expect(screen.getByText(/网络/)).toBeOnTheScreen()
  await press('退出登录')
  expect([shown().name, getCommonData().user]).toEqual(['Home', {}])
})

// The shopper signs in while the link's login is under way. A yes to the shopper's account, given
// before or after that login ends, must not count for the employee's, so a second question has to
// follow.
test.each(['before', 'after'])(
  'whoever has said whose their own account is, %s a slow link signs them in to another one, is asked about that one',
  async (when) => {
    const {sandbox} = await openPage('OpenGateway', {token: mobiles.employee}, {also: ['About']})
    await sandbox.trouble(LOGIN, {does: 'slow', ms: 10_000})
    await press('登录')
    await change(() => NavigationService.navigate('About'))
    await sandbox.signIn(mobiles.shopper)
    await change(finishLogin)
    expect(screen.getByText('您已登录 小满 199****1234')).toBeOnTheScreen()
    if (when === 'before') await press('是我的账号')
    await pass(10_000)
    if (when === 'after') await press('是我的账号')
    expect(screen.getByText('您已登录 青禾 199****5678')).toBeOnTheScreen()
  },
)

test('whoever restarts the app after a lost answer to such a login is asked too, and only once', async () => {
  // The stored 0 says that a guest was there before the link. The employee, 90002, is somebody
  // else, so the app asks, and the answer removes the entry.
  await openPage('Home', undefined, {as: mobiles.employee, stored: {userBeforeLink: '0'}})
  await press('是我的账号')
  expect(await storage.get('userBeforeLink')).toBeNull()
})
