import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage} from '@/testing/open-page'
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

test('who buys for themselves doesn’t order for a customer, nor the other way round', async () => {
  await beginCustomerOrder(90001)
  await enterInternalMall()
  expect(await getShoppingMode()).toEqual({isInternal: true})
  await beginCustomerOrder(90001)
  expect(await getShoppingMode()).toEqual({isInternal: false, customerId: '90001'})
})
