import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {MoreButton} from '.'

const MockPage = () => <MoreButton entries={['message', 'cart', {type: 'home', text: 'common.recommend.mayLike'}]} />
// Jest moves this call above the constants, so `MockPage` may be read only when the page renders,
// inside the inner function.
jest.mock('@/pages/activity', () => ({__esModule: true, default: () => <MockPage />}))

async function open(options?: Options) {
  const page = await openPage('Activity', {path: '/trial'}, options)
  // Proves that the menu starts closed, so a later match for this text comes from the open menu.
  expect(screen.queryByText('购物车')).toBeNull()
  await press('更多')
  return page
}

test('the menu is still open when the person comes back from a page that it has opened', async () => {
  const {shown} = await open()
  await press('购物车')
  expect(shown().name).toBe('Cart')
  // Going back must not close the menu; only the press on its close button below does.
  await change(NavigationService.goBack)
  expect(screen.getByText('购物车')).toBeOnTheScreen()
  await press('关闭')
  expect(screen.queryByText('购物车')).toBeNull()

  await press('更多')
  await press('猜你喜欢') // The page has replaced the text of the entry "home".
  expect(shown().name).toBe('Home')
})

test('the menu counts the unread messages, and a guest has to sign in to read them', async () => {
  const isRead = false
  // 120 letters exceed what the badge can show: it stops at "99+", while the spoken label gives
  // the full number.
  const letters = Array.from({length: 120}, (_, at) => ({id: at + 1, typeId: 1, at, isRead, title: '', text: ''}))
  const {shown} = await open({as: mobiles.shopper, before: (sandbox) => sandbox.setData({users: {90001: {letters}}})})
  expect(screen.getByText('99+')).toBeOnTheScreen()
  await press('消息 120')
  expect(shown().name).toBe('MessageCenter')

  const guest = await open({also: ['MessageCenter']})
  // The label must match exactly, so this also checks that a guest gets no count.
  await press(screen.getByLabelText('消息'))
  expect(guest.shown().name).toBe('Login')
  await guest.sandbox.signIn()
  // Finishing the login leads on to the page that the guest had asked for.
  await change(finishLogin)
  expect(guest.shown().name).toBe('MessageCenter')
})
