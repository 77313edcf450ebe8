import {request} from '@/api/request'
import {postApiUserWebLoginLogout} from '@/api/user/login'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {screen} from '@testing-library/react-native'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'
import {beginCustomerOrder, enterInternalMall, getShoppingMode} from '.'

beforeEach(() => void phoneIn('上海市'))

test.each(['Home', 'UserCenter'] as const)(
  '%s asks nothing in a staff’s mode, whatever way leads there',
  async (name) => {
    const {sent} = await openPage(name, undefined, {as: mobiles.employee})
    for (const enter of [enterInternalMall, () => beginCustomerOrder(90001)]) {
      await change(() => NavigationService.push('About'))
      await change(enter)
      const before = sent().length
      await change(NavigationService.goBack)
      await change(() => NavigationService.navigate('Market'))
      await change(() => NavigationService.navigate(name))
      const late = sent().slice(before)
      expect(late.filter(({headers}) => headers['sale-channel']).map(({path}) => path)).toEqual([])
    }
  },
)

test('an order of the staff’s own mall is asked for there, the list above which it opens is not', async () => {
  const {sent} = await openPage(
    'Orders',
    {tab: 'all'},
    {
      as: mobiles.shopper,
      also: ['OrderDetail'],
      before: ({setData}) => setData({orders: {700700: {isInHouse: true}}}),
    },
  )
  const before = sent('/api/*').length
  await press(screen.getAllByText('蒙脱石散')[0])
  await change(NavigationService.goBack)
  const asked = sent('/api/*').slice(before)
  expect(asked.map(({path, headers}) => [path, headers['sale-channel']])).toEqual([
    ['/api/trade/order/detail', 'INTERNAL'],
    ['/api/trade/order/page', undefined],
  ])
})

test('who buys for themselves doesn’t order for a customer, nor the other way round', async () => {
  await beginCustomerOrder(90001)
  await enterInternalMall()
  expect(await getShoppingMode()).toMatchObject({isInternal: true, customerId: undefined})
  await beginCustomerOrder(90001)
  expect(await getShoppingMode()).toMatchObject({isInternal: false, customerId: '90001'})
})

test.each([
  {who: 'the same person', mobile: mobiles.employee, isKept: true},
  {who: 'somebody else', mobile: mobiles.shopper, isKept: false},
])('after a login that has expired, $who finds the mode: $isKept', async ({mobile, isKept}) => {
  for (const enter of [enterInternalMall, () => beginCustomerOrder(90001)]) {
    const {sandbox, shown} = await openPage('About', undefined, {as: mobiles.employee})
    await change(enter)
    const mode = await getShoppingMode()
    await postApiUserWebLoginLogout()
    await change(() => void request('/api/user/web/current-user').catch(() => {}))
    expect(shown().name).toBe('Login')
    await sandbox.signIn(mobile)
    await change(finishLogin)
    expect(await getShoppingMode()).toEqual(isKept ? mode : {isInternal: false, isForPoints: false})
  }
})
