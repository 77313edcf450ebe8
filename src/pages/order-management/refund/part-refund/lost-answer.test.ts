import {screen} from '@testing-library/react-native'
import {sumBy} from 'es-toolkit/math/sumBy'
import {partRefund} from '@/api/order-management/goods'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import type {Sandbox} from '../../../../../sandbox/control-client'

const order = {fulfilmentOrderId: 740700}
const page = {...order, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_NOTICE'}

const REFUND = '*/order/partRefund'
const LOOK = '*/order/getPartRefund'

const SUBMITTED = /^提交成功/
const MADE_BEFORE = /^之前的退款已成功/
const CHANGED = /^可退数量已变化，请确认后再提交/

/** Opens the refund of an order with five pieces of one product. One piece and the kind of refund are chosen. */
async function open() {
  const {sandbox, sent, stack} = await openPage('OmsRefund', page, {
    as: mobiles.employee,
    over: ['OrderManagement'],
    async before({getData, setData}) {
      const [line] = (await getData()).orders[740700]!.lines
      await setData({orders: {740700: {lines: [{...line!, quantity: 5}]}}})
    },
  })
  async function countRefunded() {
    const claims = Object.values((await sandbox.getData()).afterSales).filter(({orderId}) => orderId === 740700)
    return sumBy(claims, ({lines}) => lines[0]!.quantity)
  }
  await choose('仅退款', '不退运费')
  return {sandbox, sent, stack, countRefunded}
}

/** The sheet keeps these choices when it closes. */
async function choose(...choices: string[]) {
  await press('提交')
  for (const choice of choices) await press(choice)
  await press('取消')
}

const want = (pieces: number) => fill(/^数量/, String(pieces))

async function submit() {
  await press('提交')
  await press(screen.getAllByText('提交').at(-1)!)
}

async function reopen() {
  await pressBack()
  await change(() => NavigationService.navigate('OmsRefund', page))
}

const refundElsewhere = (refundNum: number) =>
  change(() =>
    partRefund({
      ...order,
      partRefundLineTOList: [{fulfillmentLineId: 740701, refundNum}],
      applyType: 'ONLY_REFUND_NOT_SHIP',
      isRefundShipAmt: false,
    }),
  )

/** The network is gone for a while after the refund is made, so nobody can look for it. */
async function submitAndLose({trouble, endTrouble}: Sandbox) {
  await trouble(REFUND, {does: 'slow', ms: 500, times: 1})
  await trouble(REFUND, {does: 'lose-answer', times: 1})
  await submit()
  await trouble(LOOK, {does: 'offline'})
  await pass(500)
  await endTrouble()
  expect(screen.queryByText(SUBMITTED)).toBeNull()
}

test.each([
  {does: 'lose-answer', pieces: 2},
  {does: 'do-and-fail', pieces: 5},
] as const)(
  'a refund of $pieces of 5 pieces counts as made, whatever becomes of its answer ($does)',
  async ({does, pieces}) => {
    const {sandbox, sent, stack, countRefunded} = await open()
    await want(pieces)
    await sandbox.trouble(REFUND, {does, times: 1})
    await submit()
    expect(screen.getByText(SUBMITTED)).toBeOnTheScreen()
    await pass(2000)
    expect(stack()).toEqual(['Main', 'OrderManagement'])
    expect(await countRefunded()).toBe(pieces)
    expect(sent(REFUND)).toHaveLength(1)
  },
)

test.each([
  {staff: 'press again', act: () => {}, says: SUBMITTED},
  {staff: 'want two pieces', act: () => want(2), says: MADE_BEFORE},
  {staff: 'choose another way', act: () => choose('退货退款'), says: MADE_BEFORE},
  {staff: 'add the freight', act: () => choose('退运费'), says: MADE_BEFORE},
  {staff: 'open the page again', act: () => reopen().then(() => choose('仅退款', '不退运费')), says: MADE_BEFORE},
  {staff: 'come after a colleague', act: () => refundElsewhere(3), says: CHANGED, byColleague: 3},
])('a refund that nobody could look for isn’t made again when staff $staff', async ({act, says, byColleague = 0}) => {
  const {sandbox, sent, countRefunded} = await open()
  await submitAndLose(sandbox)
  await act()
  const sentBefore = sent(REFUND).length
  await sandbox.trouble(LOOK, {does: 'fail', status: 500, times: 1})
  await submit()
  expect(screen.getByText(/^服务开小差了/)).toBeOnTheScreen()
  await submit()
  expect(screen.getByText(says)).toBeOnTheScreen()
  expect(sent(REFUND)).toHaveLength(sentBefore)
  expect(await countRefunded()).toBe(1 + byColleague)
})

test.each([{does: 'offline'}, {does: 'no-json'}, {does: 'fail', status: 500}, {does: 'fail', status: 409}] as const)(
  'a refund that has failed ($does $status) is made by the next press, and only once if that answer is lost too',
  async (trouble) => {
    const {sandbox, countRefunded} = await open()
    await sandbox.trouble(REFUND, {...trouble, times: 1})
    await submit()
    expect(screen.queryByText(SUBMITTED)).toBeNull()
    expect(await countRefunded()).toBe(0)
    await want(2)
    await submitAndLose(sandbox)
    await submit()
    expect(screen.getByText(SUBMITTED)).toBeOnTheScreen()
    expect(await countRefunded()).toBe(2)
  },
)

test('staff read why a refund has failed, and can repeat it, if a rider has taken the order meanwhile', async () => {
  const {sandbox, countRefunded} = await open()
  await sandbox.setData({orders: {740700: {steps: [{stage: 'PENDING_CARRIER_PICK', at: Date.now()}]}}})
  await sandbox.trouble(REFUND, {does: 'offline', times: 1})
  await submit()
  expect(screen.getByText(/^网络连接失败/)).toBeOnTheScreen()
  await pass(2000)
  await submit()
  expect(await countRefunded()).toBe(1)
})

test('a refund that the backend makes long after the failure is found, even if staff have sent another one since', async () => {
  const {sandbox, countRefunded} = await open()
  await sandbox.trouble(REFUND, {does: 'offline', times: 2})
  await submit()
  await want(2)
  await sandbox.trouble(LOOK, {does: 'slow', ms: 500})
  await submit()
  await pass(500)
  await refundElsewhere(1) // The first refund arrives.
  await pass(500)
  expect(screen.getByText(MADE_BEFORE)).toBeOnTheScreen()
  expect(await countRefunded()).toBe(1)

  await pass(500)
  await want(1)
  await submit()
  await pass(1000)
  expect(await countRefunded()).toBe(2) // Staff who know of the first refund can make another one.
})

test('staff read that the earlier refund was made, even if the goods then fail to load again', async () => {
  const {sandbox} = await open()
  await submitAndLose(sandbox)
  await want(2)
  await sandbox.trouble(LOOK, {does: 'slow', ms: 500})
  await submit()
  await pass(600)
  await sandbox.trouble(LOOK, {does: 'offline'})
  await pass(400)
  expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent(MADE_BEFORE)
})

test('staff who open the page again while the refund is on its way see what is left before they make another', async () => {
  const {sandbox, countRefunded} = await open()
  await sandbox.trouble('*artRefund', {does: 'slow', ms: 1500})
  await submit()
  await reopen()
  await pass(1500)
  await choose('仅退款', '不退运费')
  await submit()
  await pass(6000)
  expect(screen.getByText('当前最多可申请4件')).toBeOnTheScreen()
  expect(await countRefunded()).toBe(1)
  await want(1)
  await submit()
  await pass(3000)
  expect(await countRefunded()).toBe(2)
})
