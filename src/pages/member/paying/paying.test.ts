import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {mobiles, openPage, press, settle} from '@/testing/open-page'

const open = (paidServiceRecord: object | null, data = {}) =>
  openPage('PayingMemberCenterPage', undefined, {
    as: mobiles.shopper,
    before: (sandbox) => sandbox.setData({users: {90001: {member: {paidServiceRecord}}}, ...data}),
  })

test.each([
  {
    status: 'DISABLED',
    card: '暂未开通付费会员',
    title: '精选权益',
    right: '专家讲座',
    levelId: undefined,
    way: '立即开通',
  },
  {status: 'EXPIRED', card: '暂未开通付费会员', title: '精选权益', right: '免费检测', levelId: 2, way: '立即开通'},
  {status: 'ENABLED', card: '有效期至：2030-01-31', title: '权益介绍', right: '免费检测', levelId: 2, way: '我要续费'},
])(
  'a membership in the state $status shows "$card" and the button "$way"',
  async ({status, card, title, right, levelId, way}) => {
    const {shown} = await open({
      paidServiceRecordStatusDict: status,
      expiredAt: new Date('2030-01-31T12:00').getTime(),
    })
    for (const text of [card, title]) expect(screen.getByText(text)).toBeVisible()
    await press(right)
    expect(shown()).toMatchObject({name: 'RightsDetailPage', params: {levelId, index: 3}})
    NavigationService.goBack()
    await settle()
    await press(way)
    expect(shown()).toMatchObject({name: 'ItemDetail', params: {itemId: 91504, shopId: 303}})
  },
)

test('if no shop sells the membership, a message says so and the page stays', async () => {
  const {stack} = await open(null, {shopItems: {31504: {productId: 101}}})
  await press('立即开通')
  expect(screen.getByText('未查询到付费会员商品信息')).toBeOnTheScreen()
  expect(stack()).toEqual(['Main', 'PayingMemberCenterPage'])
})
