/*
 * Checks that a refund is made once, and that staff read the right message, when its answer is
 * late, lost or wrong. Each test opens the page on a sandbox backend, sets troubles for the refund
 * request or for the lookup that follows, and moves the clock with `pass`. The result is judged
 * from three sides: the message on the screen, the requests the app has sent, and the pieces the
 * backend has really refunded.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {sumBy} from 'es-toolkit/math/sumBy'
import {partRefund} from '@/api/order-management/goods'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, pressBack, settle} from '@/testing/open-page'
import type {Sandbox} from '../../../../../sandbox/control-client'
import type {Trouble} from '../../../../../sandbox/session'

const order = {fulfilmentOrderId: 740700}
const page = {...order, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_NOTICE'}

/**
 * The request that makes a refund. `LOOK` below is both the page's source of goods and the way to
 * find out whether a refund was made, so trouble there affects the two alike.
 */
const REFUND = '*/order/partRefund'
const LOOK = '*/order/getPartRefund'

const SUBMITTED = /^提交成功/
const MADE_BEFORE = /^之前的退款已成功/
/**
 * Told apart from `MADE_BEFORE`: here pieces were refunded, but they needn't come from the refund
 * that staff sent.
 */
const MAYBE_MADE = /^之前的退款可能已成功/
const AWAITED = /^可能仍在处理中/

/**
 * Opens the refund of an order with five pieces of each product. The kind of refund is chosen, and `pieces` of each
 * product.
 */
async function open({
  pieces = [1],
  stored = {},
}: {pieces?: number[]; stored?: Partial<Record<StoredKey, string>>} = {}) {
  const {sandbox, sent, stack} = await openPage('OmsRefund', page, {
    as: mobiles.employee,
    over: ['OrderManagement'],
    stored,
    async before({getData, setData}) {
      const [line] = (await getData()).orders[740700]!.lines
      const lines = pieces.map((_, index) => ({...line!, id: 740701 + index, quantity: 5}))
      await setData({orders: {740700: {lines}}})
    },
  })
  // Asks the backend's own data, not the screen, and adds up all claims on the order, whoever made
  // them.
  async function countRefunded() {
    const claims = Object.values((await sandbox.getData()).afterSales).filter(({orderId}) => orderId === 740700)
    return sumBy(claims, ({lines}) => sumBy(lines, ({quantity}) => quantity))
  }
  await want(...pieces)
  await choose('仅退款', '不退运费')
  return {sandbox, sent, stack, countRefunded}
}

/** The sheet keeps these choices when it closes. */
async function choose(...choices: string[]) {
  await press('提交')
  for (const choice of choices) await press(choice)
  await press('取消')
}

async function want(...pieces: number[]) {
  for (const [index, quantity] of pieces.entries()) {
    fireEvent.changeText(screen.getAllByLabelText(/^数量/)[index]!, String(quantity))
    await settle()
  }
}

/**
 * The first press opens the sheet. Its own button has the same text and comes last on the screen,
 * hence `at(-1)`.
 */
async function submit() {
  await press('提交')
  await press(screen.getAllByText('提交').at(-1)!)
}

/**
 * The page is mounted anew, so the choices in its sheet are gone and a test has to choose again.
 */
async function reopen() {
  await pressBack()
  await change(() => NavigationService.navigate('OmsRefund', page))
}

/**
 * Calls the API directly, past the page and its `refundOnce`, as a colleague's device would. It
 * also stands for an earlier request that arrives late. A product with 0 pieces is left out of the
 * request.
 */
const refundElsewhere = (...pieces: number[]) =>
  change(() =>
    partRefund({
      ...order,
      partRefundLineTOList: pieces.flatMap((refundNum, index) =>
        refundNum ? {fulfillmentLineId: 740701 + index, refundNum} : [],
      ),
      applyType: 'ONLY_REFUND_NOT_SHIP',
      isRefundShipAmt: false,
    }),
  )

/** The network is gone for a while after the refund is made, so nobody can look for it. */
async function submitAndLose({trouble, endTrouble}: Sandbox) {
  // The two troubles work together: the request first takes 500 ms, then is carried out without an
  // answer. The delay leaves time to cut off `LOOK` after the press, but before the app starts to
  // look for the refund.
  await trouble(REFUND, {does: 'slow', ms: 500, times: 1})
  await trouble(REFUND, {does: 'lose-answer', times: 1})
  await submit()
  await trouble(LOOK, {does: 'offline'})
  await pass(500)
  // From here on the network works again, so whatever follows depends on what the app has
  // remembered.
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
    // The same two seconds that the form waits before it goes back.
    await pass(2000)
    expect(stack()).toEqual(['Main', 'OrderManagement'])
    expect(await countRefunded()).toBe(pieces)
    // The loss is cleared up by looking, not by sending the refund again.
    expect(sent(REFUND)).toHaveLength(1)
  },
)

// The refund of one piece has been made in each case. Only an unchanged choice may be reported as
// submitted. A different one must not pass for made, so staff read about the earlier refund
// instead.
test.each([
  {staff: 'press again', act: () => {}, says: SUBMITTED},
  {staff: 'want two pieces', act: () => want(2), says: MADE_BEFORE},
  {staff: 'choose another way', act: () => choose('退货退款'), says: MADE_BEFORE},
  {staff: 'add the freight', act: () => choose('退运费'), says: MADE_BEFORE},
  {staff: 'open the page again', act: () => reopen().then(() => choose('仅退款', '不退运费')), says: MADE_BEFORE},
  {staff: 'come after a colleague', act: () => refundElsewhere(3), says: MAYBE_MADE, byColleague: 3},
])('a refund that nobody could look for isn’t made again when staff $staff', async ({act, says, byColleague = 0}) => {
  const {sandbox, sent, countRefunded} = await open()
  await submitAndLose(sandbox)
  await act()
  // Counted after `act`, so that a request made there isn't mistaken for one from the presses
  // below.
  const sentBefore = sent(REFUND).length
  // The first press can't look, so it ends with an error and sends no refund. The second can look,
  // and finds the earlier one.
  await sandbox.trouble(LOOK, {does: 'fail', status: 500, times: 1})
  await submit()
  expect(screen.getByText(/^服务开小差了/)).toBeOnTheScreen()
  await submit()
  expect(screen.getByText(says)).toBeOnTheScreen()
  expect(sent(REFUND)).toHaveLength(sentBefore)
  // One piece from the lost refund, plus three in the colleague's case: 1 + 3 = 4. A repeated
  // refund would raise the sum.
  expect(await countRefunded()).toBe(1 + byColleague)
})

// In these cases the refund never takes effect, so the app must not block the next one. The sum
// goes from 0 to 2, and the press after the lost answer adds nothing.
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

// Both refunds fail and stay in doubt, then the one for both products arrives. The form still
// shows the second choice, so the message depends on whether that is the one that was made. The
// sum is 1 + 1 = 2 either way, as the last press adds nothing.
test.each([
  {made: 'the second one', first: [1, 0], second: [1, 1], says: SUBMITTED},
  {made: 'the first one', first: [1, 1], second: [1, 0], says: MADE_BEFORE},
])('after two refunds that have failed, staff learn that $made was made', async ({first, second, says}) => {
  const {sandbox, countRefunded} = await open({pieces: first})
  await sandbox.trouble(REFUND, {does: 'offline', times: 2})
  await submit()
  await want(...second)
  await submit()
  await refundElsewhere(1, 1) // The refund of both products arrives.
  await submit()
  expect(screen.getByText(says)).toBeOnTheScreen()
  expect(await countRefunded()).toBe(2)
})

test('a refund that a gateway has given up is made later, and only once', async () => {
  const {sandbox, sent, countRefunded} = await open()
  // The answer comes before the deed: the backend makes the refund only after ten seconds.
  await sandbox.trouble(REFUND, {does: 'do-late', ms: 10_000, times: 1})
  for (let presses = 0; presses < 2; presses++) {
    await submit()
    expect(screen.getByText(AWAITED)).toBeOnTheScreen()
    await pass(3000)
  }
  // Two rounds of 3000 ms and these 4000 ms make up the ten seconds, so the refund now exists and
  // the next press finds it. Both presses before that had to wait instead of sending.
  await pass(4000)
  await submit()
  expect(screen.getByText(SUBMITTED)).toBeOnTheScreen()
  expect(sent(REFUND)).toHaveLength(1)
  expect(await countRefunded()).toBe(1)
})

// Four ways for a refund to be left without a clear result when the app stops. `waitMs` lets the
// break or the timeout happen first, and the other two stop at once.
test.each<{why: string; troubles: Trouble[]; waitMs?: number}>([
  {why: 'has no answer yet', troubles: [{does: 'slow', ms: 10_000}]},
  {why: 'was given up by a gateway', troubles: [{does: 'do-late', ms: 10_000}]},
  {why: 'broke off on its way', troubles: [{does: 'slow', ms: 1500}, {does: 'offline'}], waitMs: 1500},
  {why: 'has timed out', troubles: [{does: 'slow', ms: 80_000}], waitMs: 61_000},
])('after a restart nothing is refunded for some minutes if the last refund $why', async ({troubles, waitMs = 0}) => {
  const {sandbox} = await open()
  for (const trouble of troubles) await sandbox.trouble(REFUND, trouble)
  await submit()
  await pass(waitMs)
  // What the app has written down about the refund. It is the one thing carried over to the second
  // start, and the `!` relies on it being there.
  const unansweredRefunds = (await storage.get('unansweredRefunds'))!

  const {sent} = await open({stored: {unansweredRefunds}})
  await submit()
  expect(screen.getByText(AWAITED)).toBeOnTheScreen()
  expect(sent(REFUND)).toEqual([])
  // After five minutes without a trace of the refund, it no longer holds up a new one.
  await pass(5 * 60_000)
  await submit() // The choice is still there.
  expect(screen.getByText(SUBMITTED)).toBeOnTheScreen()
})

test('staff read why a refund has failed, and can repeat it, if a rider has taken the order meanwhile', async () => {
  const {sandbox, countRefunded} = await open()
  // Moves the order on after the page has loaded it, so the change in the order itself must not be
  // taken for a sign that the refund was made.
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
  // Slows each lookup from here on, which leaves a gap for the first refund to arrive while the
  // second press is still being handled.
  await sandbox.trouble(LOOK, {does: 'slow', ms: 500})
  await submit()
  await pass(500)
  await refundElsewhere(1) // The first refund arrives.
  await pass(500)
  // One piece matches the first refund and not the second, which wanted two, so staff read about
  // the earlier one.
  expect(screen.getByText(MADE_BEFORE)).toBeOnTheScreen()
  expect(await countRefunded()).toBe(1)

  // The reload of the goods is slowed as well. It has to finish before a new quantity is typed.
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
  // At 600 ms the lookup of 500 ms is over and the reload is on its way. Cutting the network now
  // makes the reload fail, and its error must not cover the message, which has to stay the last
  // one.
  await pass(600)
  await sandbox.trouble(LOOK, {does: 'offline'})
  await pass(400)
  expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent(MADE_BEFORE)
})

test('staff who open the page again while the refund is on its way see what is left before they make another', async () => {
  const {sandbox, countRefunded} = await open()
  // The pattern starts after the first letter of the name, so it matches `partRefund` and
  // `getPartRefund` alike and slows both.
  await sandbox.trouble('*artRefund', {does: 'slow', ms: 1500})
  await submit()
  await reopen()
  await pass(1500)
  await choose('仅退款', '不退运费')
  await submit()
  await pass(6000)
  // One of five pieces is gone, so 5 - 1 = 4 are left. The press showed this and made no refund;
  // only the new choice after it does.
  expect(screen.getByText('当前最多可申请4件')).toBeOnTheScreen()
  expect(await countRefunded()).toBe(1)
  await want(1)
  await submit()
  await pass(3000)
  expect(await countRefunded()).toBe(2)
})

test('staff who press again before they know of the first refund don’t make another, even if the page counts it', async () => {
  const {sandbox, countRefunded} = await open()
  await sandbox.trouble(REFUND, {does: 'slow', ms: 500, times: 1})
  await sandbox.trouble(REFUND, {does: 'lose-answer', times: 1})
  await submit()
  // Set while the refund is under way, and for one lookup only. That is the one after the lost
  // answer at 500 ms, so the reopened page loads without delay.
  await sandbox.trouble(LOOK, {does: 'slow', ms: 3000, times: 1})
  await pass(500)
  await reopen()
  // The goods already count the first refund, 5 - 1 = 4, but nobody has told staff of it. The next
  // press must therefore report it rather than make a second one.
  expect(screen.getByText('x4')).toBeOnTheScreen()
  await choose('仅退款', '不退运费')
  await submit()
  await pass(3000)
  expect(screen.getByText(MADE_BEFORE)).toBeOnTheScreen()
  expect(await countRefunded()).toBe(1)
})
