import {checkOut} from '@/testing/buying'
import {pass, press} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

const ofAddress = {lat: 31.21, lon: 121.47}
const ofPhone = {lat: 31.195861, lon: 121.479216}

test.each([
  {who: 'without a position, of the delivery address', city: undefined, near: ofAddress},
  {
    who: 'whose phone is still being located, of the delivery address',
    city: '上海市' as const,
    after: 20_000,
    near: ofAddress,
  },
  {who: 'with a position, of that', city: '上海市' as const, near: ofPhone},
])('stores to collect from are those near a buyer $who', async ({city, after, near}) => {
  jest.spyOn(console, 'warn').mockImplementation()
  phoneIn(city, after)
  const options: Parameters<typeof checkOut>[2] = {
    also: ['PreorderSwitchShop'],
    async before(sandbox) {
      const {addresses} = (await sandbox.getData()).users[90001]!
      await sandbox.setData({users: {90001: {addresses: addresses.map((one) => ({...one, location: ofAddress}))}}})
    },
  }
  const {sent} = await checkOut([101011], {}, options)
  await press('到店自提')
  await press('切换门店')
  await pass(2000)
  expect(sent('*/search/shop').at(-1)?.body).toMatchObject({shipType: ['SELF'], location: near})
})
