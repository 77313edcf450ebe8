import {fireEvent, screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, press, scrollToEnd, settle} from '@/testing/open-page'

const as = mobiles.employee
const noted = '沈知夏(滨江小区团购群)'

async function search(word: string) {
  await press('搜索')
  fireEvent(screen.getByPlaceholderText('客户备注'), 'submitEditing', {nativeEvent: {text: word}})
  await settle()
}

test('a note that wasn’t saved stays in its field, and an emptied one disappears from all lists', async () => {
  const {sandbox, sent, shown} = await openPage('DistributionCustomer', {}, {as, also: ['DistributionCustomeSearch']})
  await press('备注 苏念安')
  await fill('请输入备注', '老同学')
  await press('确定')
  expect(screen.getByText('苏念安(老同学)')).toBeVisible()

  await search('滨江')
  expect(shown()).toMatchObject({name: 'DistributionCustomeSearch', params: {tab: 'direct', keyword: '滨江'}})
  expect(screen.queryByText('苏念安(老同学)')).toBeNull()

  await sandbox.trouble('*/customer/remark', {does: 'fail', times: 1})
  await press('备注 沈知夏')
  await fill('请输入备注', '团长')
  await press('确定')
  expect(screen.queryByText('备注成功')).toBeNull()
  await fill('请输入备注', '')
  await press('确定')
  expect(sent('*/customer/remark').map(({body}) => body)).toMatchObject([
    {id: 83004, remark: '老同学'},
    {id: 83001, remark: '团长'},
    {id: 83001, remark: ''},
  ])
  expect(screen.getByText('沈知夏')).toBeVisible()

  await change(() => NavigationService.goBack())
  expect(screen.getByText('沈知夏')).toBeVisible()
  expect(screen.queryByText(noted)).toBeNull()
  expect(screen.getByText('苏念安(老同学)')).toBeVisible()
})

test('a customer who comes again with the next page shows once', async () => {
  const {sandbox} = await openPage('DistributionCustomer', {}, {as})
  const {customers} = (await sandbox.getData()).users[90002]!
  const [first, ...others] = customers
  await sandbox.setData({users: {90002: {customers: [{...first, id: 83999}, first, ...others]}}})
  const name = customers[9]!.name!
  await scrollToEnd()
  expect(screen.getAllByText(new RegExp(`^${name}`))).toHaveLength(1)
})

test.each(['DistributionCustomer', 'DistributionMySubordinate'] as const)(
  'on %s, whoever is known only by their phone number isn’t shown with all of it',
  async (page) => {
    await openPage(page, {}, {as})
    expect(screen.getByText(/^1\d\d\*{4}\d{4}$/)).toBeVisible()
  },
)

test('a search looks only in the chosen tab, and an empty one opens nothing', async () => {
  const {sent, stack} = await openPage('DistributionCustomer', {}, {as, also: ['DistributionCustomeSearch']})
  await press('间接')
  await search(' ')
  expect(stack()).toEqual(['Main', 'DistributionCustomer'])
  await search('同事')
  expect(sent('*/customer/page').map(({query}) => query)).toMatchObject([
    {distributeLevel: '1'},
    {distributeLevel: '2'},
    {distributeLevel: '2', remark: '同事'},
  ])
})
