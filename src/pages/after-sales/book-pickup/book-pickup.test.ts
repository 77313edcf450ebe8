/*
 * Tests the booking of a courier through the texts that a buyer presses, against a sandbox that
 * plays the backend. The page tests open SFDoorToDoor, disturb the sandbox, the clock or the
 * navigation along the way, and then check the requests, the page on the screen or the stored
 * data. The last table calls hoursOf and pickupDays directly with a fixed time.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {hoursOf, pickupDays} from './times'

const DAY_S = 24 * 3600

/**
 * Goes through the address book, so the tests that call this name SelectAddress in also.
 */
async function chooseAddress() {
  await press('寄件人')
  await press(/槐荫小区/)
}

/**
 * The last tab is the latest day, so the hour is still ahead at whatever time the tests run. The
 * last 提交 belongs to the sheet, as the page behind it has a button with the same text.
 */
async function chooseHour(hour = '10:00-11:00') {
  await press('上门时间')
  await press(screen.getAllByRole('tab').at(-1)!)
  await press(hour)
  await press(screen.getAllByText('提交').at(-1)!)
}

test('a courier fetches the goods from another address, at the chosen time, also if the answer is lost', async () => {
  const params = {reverseOrderId: 712000, reverseTradeOrderCode: 'T1'}
  const {sandbox, sent, shown, stack} = await openPage('SFDoorToDoor', params, {
    as: mobiles.shopper,
    over: [['ASDetail', {asid: 712000}]],
    also: ['SelectAddress'],
  })
  // No time is chosen yet, so submit ends with a message before it looks at the address.
  await press('提交')
  expect(screen.getByText('请选择上门时间')).toBeOnTheScreen()

  await chooseAddress()
  // A page for another after-sale must not take over the address. That holds only if the shared
  // slot was emptied once the first page had read it.
  await change(() => NavigationService.navigate('SFDoorToDoor', {reverseOrderId: 712100}))
  expect(screen.queryByText(/槐荫小区/)).toBeNull()
  await change(NavigationService.goBack)
  expect(screen.getByText(/槐荫小区/)).toBeOnTheScreen()
  await chooseHour()
  expect(sent('*CreatePickupOrderFlow')).toEqual([])
  // The courier gets booked but the answer is lost, and the next request for the detail fails too,
  // so the page can't tell at once that the booking worked.
  await sandbox.trouble('*CreatePickupOrderFlow', {does: 'lose-answer', times: 1})
  await sandbox.trouble('*/buy/detail/*', {does: 'offline', times: 1})
  await press('提交')
  // The buyer picks another hour before the second try. The first booking stands already, so the
  // message has to name 10:00-11:00 and no second request may go out.
  await chooseHour('11:00-12:00')
  await press('提交')
  expect(screen.getByText(/^下单成功 \S+ 10:00-11:00 .*槐荫小区/)).toBeOnTheScreen()
  expect(sent('*CreatePickupOrderFlow')).toHaveLength(1)
  expect(shown()).toMatchObject({name: 'ASDetail', params: {asid: 712000}})
  // ASDetail was open below the booking page, and it must not be there twice.
  expect(stack()).toEqual(['Main', 'ASDetail'])
  const {returned, steps} = (await sandbox.getData()).afterSales[712000]!
  expect(returned).toMatchObject({mode: 'SF_PICK_UP', bookTime: expect.stringMatching(/ 10:00$/)})
  expect(steps.at(-1)?.stage).toBe('WAITING_FOR_QC_DONE')
})

test('goods that were sent back by a parcel meanwhile aren’t reported as fetched by a courier', async () => {
  const {sandbox, shown} = await openPage(
    'SFDoorToDoor',
    {reverseOrderId: 712000, reverseTradeOrderCode: 'T1'},
    {as: mobiles.shopper, also: ['SelectAddress']},
  )
  await chooseAddress()
  await chooseHour()
  // Written straight into the sandbox: the goods are on their way, but in another mode than
  // SF_PICK_UP. The page must not take this for its own booking when its request fails.
  const returned = {mode: 'SELF_DELIVERY', carrier: '松果速运', code: 'SG1', at: Date.now()} as const
  const {steps} = (await sandbox.getData()).afterSales[712000]!
  const sentBack = [...steps, {stage: 'WAITING_FOR_QC_DONE' as const, at: Date.now()}]
  await sandbox.setData({afterSales: {712000: {returned, steps: sentBack as typeof steps}}})
  await sandbox.trouble('*CreatePickupOrderFlow', {does: 'offline', times: 1})
  await press('提交')
  expect(screen.queryByText(/下单成功/)).toBeNull()
  expect(shown().name).toBe('SFDoorToDoor')
})

test('a courier comes only at a time that is still ahead, even if the phone is two days behind', async () => {
  // Only the sandbox's clock moves ahead by two days; the phone's stays behind.
  const {sandbox, sent} = await openPage(
    'SFDoorToDoor',
    {reverseOrderId: 712000, reverseTradeOrderCode: 'T1'},
    {as: mobiles.shopper, before: (one) => one.passTime(2 * DAY_S)},
  )
  const chooseFirst = async () => {
    await press('上门时间')
    // The first entry is the earliest time, so it is the first to run out.
    await press(screen.getAllByRole('radio')[0]!)
    await press(screen.getAllByText('提交').at(-1)!)
  }
  await chooseFirst()
  jest.setSystemTime(Date.now() + DAY_S * 1000) // The phone has slept.
  await press('提交')
  expect(sent('*CreatePickupOrderFlow')).toEqual([])

  await chooseFirst()
  await press('提交')
  const {bookTime} = (await sandbox.getData()).afterSales[712000]!.returned!
  // bookTime carries no zone, hence the added offset. The sandbox is two days ahead of the phone,
  // and a start up to one hour before its present time still passes.
  expect(Date.parse(`${bookTime}+08:00`)).toBeGreaterThan(Date.now() + 2 * DAY_S * 1000 - 3_600_000)
})

test.each<{when: string; before: Options['before']}>([
  {when: 'the goods were collected from a store', before: ({setData}) => setData({orders: {702000: {address: null}}})},
  {
    when: 'the backend knows no address',
    // Without data there is no address of the order, so the hours depend on the chosen one.
    before: ({trouble}) => trouble('*QueryReverseTradeOrderFlow', {does: 'answer', data: null}),
  },
])('a courier fetches the goods from a chosen address if $when', async ({before}) => {
  const params = {reverseOrderId: 712000, reverseTradeOrderCode: 'T1'}
  const {sandbox, sent, shown} = await openPage('SFDoorToDoor', params, {
    as: mobiles.shopper,
    also: ['SelectAddress'],
    before,
  })
  // With no address yet, the row for the time leads to the address book instead of the sheet.
  await press('上门时间')
  await press(/望潮大厦/)
  await chooseHour()
  await chooseAddress() // The courier may come to this one at other hours.
  await press('提交')
  expect(sent('*CreatePickupOrderFlow')).toEqual([])
  await chooseHour()

  await press('寄件人')
  const {addresses} = (await sandbox.getData()).users[90001]!
  // The id stays the same but the text of the address changes. The hour was chosen for the former
  // text, so it has to be chosen again.
  await sandbox.setData({users: {90001: {addresses: addresses.map((one) => ({...one, poi: '晴川公寓'}))}}})
  await change(NavigationService.goBack)
  await press('提交')
  expect(sent('*CreatePickupOrderFlow')).toEqual([])
  await chooseHour()
  await press('提交')
  expect(sent('*CreatePickupOrderFlow')).toMatchObject([{body: [{sendAddress: {id: 503}}]}])
  expect(shown()).toMatchObject({name: 'ASDetail', params: {asid: 712000}})
})

test('the courier comes to the chosen address as it is now, and not at all if it was deleted', async () => {
  const {sandbox, sent, shown} = await openPage(
    'SFDoorToDoor',
    {reverseOrderId: 712000, reverseTradeOrderCode: 'T1'},
    {as: mobiles.shopper, also: ['SelectAddress']},
  )
  await chooseAddress()
  await chooseHour()
  const {addresses} = (await sandbox.getData()).users[90001]!
  await sandbox.setData({users: {90001: {addresses: []}}})
  await press('提交')
  expect(screen.getByText('该地址已删除，请重新选择')).toBeOnTheScreen()
  expect(sent('*CreatePickupOrderFlow')).toEqual([])

  await sandbox.setData({users: {90001: {addresses}}})
  await chooseAddress()
  // Same id, other district: the request must carry the district as it is at submit, not as it was
  // when the address was chosen.
  const districtList = [{id: 110000, code: 'CODE110000', name: '北京市', level: 1}]
  const moved = addresses.map((one) => (one.id === 503 ? {...one, districtList} : one))
  await sandbox.setData({users: {90001: {addresses: moved}}})
  // The hour needn't be chosen again, because here it belongs to the order's own address, which
  // hasn't changed.
  await press('提交')
  expect(sent('*CreatePickupOrderFlow')).toMatchObject([{body: [{sendAddress: {id: 503, districtList}}]}])
  expect(shown().name).toBe('ASDetail')
})

test('buyers who leave before the courier is booked find the after-sale as it is then', async () => {
  const {sandbox} = await openPage(
    'SFDoorToDoor',
    {reverseOrderId: 712000, reverseTradeOrderCode: 'T1'},
    {as: mobiles.shopper, over: [['ASDetail', {asid: 712000}]], also: ['ASDetail', 'SelectAddress']},
  )
  await chooseAddress()
  await chooseHour()
  // The slow address list holds up submit before the booking is sent, which leaves time to go
  // back.
  await sandbox.trouble('*/address/list', {does: 'slow', ms: 1000, times: 1})
  await press('提交')
  await change(NavigationService.goBack)
  await pass(1000)
  // ASDetail was open below all along, so it has to catch up with a booking made after the buyer
  // returned to it.
  expect(screen.queryByText('我要寄件')).toBeNull()
})

const hours = {startTm: '09:00', endTm: '18:00'}
/**
 * The offset makes this the same moment in whatever zone the tests run.
 */
const at = (time: string) => Date.parse(`2026-12-28T${time}+08:00`)

// counts has the number of times for each offered day, and first is the text of the earliest. At
// 10:30 today still has 9, beginning with the visit within an hour. At 18:10 and 20:00 today is
// left out, so two days with 10 each remain. Without usable hours the days are there but have no
// times.
test.each([
  {why: 'in the evening', now: '20:00', answer: hours, counts: [10, 10], first: '09:00-10:00'},
  {why: 'in the last working hour', now: '18:10', answer: hours, counts: [10, 10], first: '09:00-10:00'},
  {why: 'in the morning', now: '10:30', answer: hours, counts: [9, 10, 10], first: '一小时之内'},
  {why: 'in the night', now: '00:30', answer: hours, counts: [10, 10, 10], first: '09:00-10:00'},
  {why: 'without hours', now: '10:30', answer: undefined, counts: [0, 0], first: undefined},
  {
    why: 'with working hours from midnight on',
    now: '10:30',
    answer: {...hours, startTm: '00:00'},
    counts: [0, 0, 0],
    first: undefined,
  },
])('a courier can be booked for the right hours $why', ({now, answer, counts, first}) => {
  const days = pickupDays(hoursOf(answer), at(now))
  expect(days.map(({times}) => times.length)).toEqual(counts)
  expect(days[0]?.times[0]?.text).toBe(first)
})
