/*
 * Tests how notes on customers are saved and shown when answers fail, get lost or come late, and
 * how the lists page, search and mask phone numbers. All tests act as the same distributor, the
 * sandbox's user 90002. The order of events is the point of most of them: a trouble holds an
 * answer back, the test acts in between, and `pass` then lets the answer arrive.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {LONG_MS} from '@/hooks/use-read-again'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, scrollToEnd, settle, visitOtherApp} from '@/testing/open-page'
import type {Trouble} from '../../../../sandbox/session'

const as = mobiles.employee
/**
 * Customer 83001 as the list shows them at first, the name followed by the note.
 */
const noted = '沈知夏(滨江小区团购群)'

/**
 * The submit event carries the text itself, so the field isn't filled first.
 */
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

  // Fails once only, so the next press on the same dialog can succeed.
  await sandbox.trouble('*/customer/remark', {does: 'fail', times: 1})
  await press('备注 沈知夏')
  await fill('请输入备注', '团长')
  await press('确定')
  expect(screen.queryByText('备注成功')).toBeNull()
  // The dialog wasn't opened again: after the failure its field must still be there to type in.
  await fill('请输入备注', '')
  await press('确定')
  // The failed attempt was sent as well, which makes three. An emptied note goes out as an empty
  // text, since leaving it out wouldn't remove the old one.
  expect(sent('*/customer/remark').map(({body}) => body)).toMatchObject([
    {id: 83004, remark: '老同学'},
    {id: 83001, remark: '团长'},
    {id: 83001, remark: ''},
  ])
  expect(screen.getByText('沈知夏')).toBeVisible()

  // The list underneath was loaded while customer 83001 still had a note, so it has to learn of
  // the change made on the search page.
  await change(() => NavigationService.goBack())
  expect(screen.getByText('沈知夏')).toBeVisible()
  expect(screen.queryByText(noted)).toBeNull()
  expect(screen.getByText('苏念安(老同学)')).toBeVisible()
})

test('a list that loads brings the notes of other phones, and the button that saves never writes an old one back', async () => {
  const {sandbox, sent} = await openPage('DistributionCustomer', {}, {as})
  const saved = () => sent('*/customer/remark').map(({body}) => (body as {remark: string}).remark)
  // Changes the backend's data without the app noticing. The whole list is written back with only
  // customer 83004 replaced.
  async function writeOnOtherPhone(remark: string) {
    const {customers} = (await sandbox.getData()).users[90002]!
    const changed = customers.map((one) => (one.id === 83004 ? {...one, remark} : one))
    await sandbox.setData({users: {90002: {customers: changed}}})
  }
  await press('备注 苏念安')
  await fill('请输入备注', '老同学')
  await press('确定')
  await writeOnOtherPhone('邻居')
  // The app still knows its own note and not the newer one. Confirming it unchanged must send
  // nothing, or it would overwrite what the other phone wrote.
  await press('备注 苏念安')
  await press('确定')
  expect(saved()).toEqual(['老同学'])

  // One millisecond more than `LONG_MS` away from the app is enough for the list to load again on
  // return.
  await visitOtherApp(LONG_MS + 1)
  expect(screen.getByText('苏念安(邻居)')).toBeVisible()
  await press('备注 苏念安')
  expect(screen.getByDisplayValue('邻居')).toBeOnTheScreen()
})

// In both cases the app can't tell whether the first note has reached the backend. Typing the
// original note again must therefore be sent, although it equals the last one the app got from a
// list.
test.each<{when: string; trouble: Trouble; reopen?: boolean}>([
  {when: 'a press whose answer got lost', trouble: {does: 'lose-answer', times: 1}},
  {when: 'a press that is still being sent', trouble: {does: 'slow', ms: 1000, times: 1}, reopen: true},
])('the old note can be saved again after $when', async ({trouble, reopen}) => {
  const {sandbox, sent} = await openPage('DistributionCustomer', {}, {as})
  await sandbox.trouble('*/customer/remark', trouble)
  await press('备注 沈知夏')
  await fill('请输入备注', '团长')
  await press('确定')
  // Closes and reopens the dialog while the first note is still on its way, so the second is
  // written in a fresh one.
  if (reopen) {
    await press('取消')
    await press('备注 沈知夏')
  }
  await fill('请输入备注', '滨江小区团购群')
  await press('确定')
  // Gives the slow answer its 1000 ms to arrive. It must not bring the first note back.
  await pass(1000)
  expect(sent('*/customer/remark').map(({body}) => body)).toMatchObject([{remark: '团长'}, {remark: '滨江小区团购群'}])
  expect(screen.getByText(noted)).toBeVisible()
})

test('a note that was just saved shows also when an older list arrives after it', async () => {
  const {sandbox} = await openPage('DistributionCustomer', {}, {as})
  // Stands for a list that was read before the save: it has another note for customer 83004, and
  // no other customers.
  const old = {data: [{userId: 83004, nickname: '苏念安', remark: '邻居'}], total: 1}
  // Both troubles apply to the same request, so the list comes after 1000 ms and holds `old`.
  await sandbox.trouble('*/customer/page', {does: 'slow', ms: 1000})
  await sandbox.trouble('*/customer/page', {does: 'answer', data: old})
  await visitOtherApp(LONG_MS + 1)
  await press('备注 苏念安')
  await fill('请输入备注', '老同学')
  await press('确定')
  expect(screen.getByText('苏念安(老同学)')).toBeVisible()
  await pass(1000)
  // The missing customer proves that the old list has arrived. Without this check, the next one
  // could pass merely because nothing had happened yet.
  expect(screen.queryByText(/^沈知夏/)).toBeNull()
  expect(screen.getByText('苏念安(老同学)')).toBeVisible()
})

test('a note that is saved only after somebody else has signed in never shows in their list', async () => {
  const {sandbox} = await openPage('DistributionCustomer', {}, {as})
  await sandbox.trouble('*/customer/remark', {does: 'slow', ms: 1000})
  await sandbox.trouble('*/customer/remark', {does: 'answer', data: null})
  await press('备注 沈知夏')
  await fill('请输入备注', '团长')
  await press('确定')
  await press('取消')
  // The user changes while the save is still waiting for its answer.
  await change(() => refresh('user', {id: 1}))
  await pass(1000)
  // The list keeps the note the backend has. The late answer belongs to the user before and must
  // not touch it.
  expect(screen.getByText(noted)).toBeOnTheScreen()
})

test('a customer who comes again with the next page shows once', async () => {
  const {sandbox} = await openPage('DistributionCustomer', {}, {as})
  const {customers} = (await sandbox.getData()).users[90002]!
  const [first, ...others] = customers
  // The copy in front moves everybody down one place. The customer at `customers[9]`, tenth
  // before, is now eleventh and comes again with the second page of ten.
  await sandbox.setData({users: {90002: {customers: [{...first, id: 83999}, first, ...others]}}})
  const name = customers[9]!.name!
  await scrollToEnd()
  // Matches only the beginning, since a note may follow the name.
  expect(screen.getAllByText(new RegExp(`^${name}`))).toHaveLength(1)
})

const mobile = '13912345678'

// Each list has the number in a different field: `username`, `mobile` or the order's `userName`.
// The first two lists hide the middle four digits, while an order shows only the first digit and
// the customer's level.
test.each([
  {page: 'DistributionCustomer', list: '*/customer/page', row: {userId: 1, username: mobile}, shows: '139****5678'},
  {page: 'DistributionMySubordinate', list: '*/subordinates', row: {id: 1, mobile}, shows: '139****5678'},
  {
    page: 'DistributionOrders',
    list: '*/distribute/order/page',
    row: {id: 1, tradeOrderCode: '1', distributeLevel: 1, tradeOrderLine: {user: {userName: mobile}}},
    shows: '1***(一级)',
  },
] as const)('$page shows no whole phone number, even if the backend answers it', async ({page, list, row, shows}) => {
  const data = {data: [row], total: 1}
  await openPage(page, {}, {as, before: ({trouble}) => trouble(list, {does: 'answer', data})})
  expect(screen.getByText(shows)).toBeVisible()
})

test('a search looks only in the chosen tab, and an empty one opens nothing', async () => {
  const {sent, stack} = await openPage('DistributionCustomer', {}, {as, also: ['DistributionCustomeSearch']})
  await press('间接')
  // A lone space counts as empty, so the stack must stay as it is.
  await search(' ')
  expect(stack()).toEqual(['Main', 'DistributionCustomer'])
  await search('同事')
  // The first request comes from opening the page, the second from choosing the other tab, and the
  // third is the search, which keeps that tab's level 2. The blank search sent none.
  expect(sent('*/customer/page').map(({query}) => query)).toMatchObject([
    {distributeLevel: '1'},
    {distributeLevel: '2'},
    {distributeLevel: '2', remark: '同事'},
  ])
})
