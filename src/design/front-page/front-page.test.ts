/*
 * Checks how Home shows the page kept by an earlier run, replaces it with a newer one, and drops
 * it when it no longer holds. The tests set the sandbox's pages and network troubles, let time go
 * by, and then compare the one-character texts on the screen, the requests sent and the stored
 * page. `openAgain` prepares a second start by carrying the stored page over from a first one.
 */
import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {refresh} from '@/services/common-data'
import {change, leaveAndReturn, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'
import type {Sandbox} from '../../../sandbox/control-client'
import type {Widget} from '../../../sandbox/records/design'

const KEPT = 'designPage.scope'
const PAGE = '*/design-data'
const OLD = '没能更新，这是上次的内容'

const text = (content: string): Widget => ({key: 'text', config: {content}})
const sale: Widget = {
  key: 'flash-sale',
  config: {activityInfo: '{"id":801,"shopSkuIdList":["111011"]}', itemNum: 4},
}
const rooms: Widget = {key: 'live-section', serviceData: {_DATA_: {data: []}}}
const layOut = (sandbox: Sandbox, ...widgets: Widget[]) => sandbox.setData({designPages: {home: {widgets}}})

/** Opens Home on a phone that has shown these widgets before. For a second, no answer comes. */
async function openAgain(
  widgets: Widget[],
  before?: Options['before'],
  changes: (kept: string) => object = () => ({}),
) {
  await openPage('Home', {}, {before: (sandbox) => layOut(sandbox, ...widgets)})
  const kept = (await storage.get(KEPT))!
  // `changes` is spread after the kept page, so a case can overwrite that page or add another
  // entry beside it.
  return openPage(
    'Home',
    {},
    {
      stored: {[KEPT]: kept, ...changes(kept)},
      async before(sandbox) {
        await layOut(sandbox, ...widgets)
        await sandbox.trouble('/api/*', {does: 'slow', ms: 1000})
        // This runs last, so that a test can replace the layout or end the slowness set just
        // above.
        await before?.(sandbox)
      },
    },
  )
}

/**
 * Only a text that is exactly one of these characters counts, so other words on the screen don't
 * disturb the comparison.
 */
const shown = () => screen.queryAllByText(/^(旧|新|同|末)$/).map(({children}) => children[0])

beforeEach(() => void phoneIn('上海市'))

test('the kept page shows at once, down to the first widget whose data are not kept, and is then updated', async () => {
  const {sent} = await openAgain([text('旧'), text('同'), sale, rooms, text('末')], (sandbox) =>
    layOut(sandbox, text('新'), text('同'), sale, rooms, text('末')),
  )
  // The answers are still a second away, so this comes from storage alone. 末 is held back, because
  // widgets before it lack their data.
  expect(shown()).toEqual(['旧', '同'])
  await pass(3000)
  expect(shown()).toEqual(['新', '同', '末'])
  // `sale` is the same in both pages and keeps its object when the new one comes, so its request
  // isn't repeated.
  expect([sent(PAGE).length, sent('*/withpmo').length]).toEqual([1, 1])
})

test('the phone keeps no prices', async () => {
  const config = {itemList: [{price: 12.34}], itemIds: '1'}
  const widgets = [
    {...text('旧'), config},
    {...text('旧'), serviceData: {_DATA_: {price: 12.34}}},
  ]
  await openPage('Home', {}, {before: (sandbox) => layOut(sandbox, ...widgets)})
  const kept = await storage.get(KEPT)
  // This shows that the config was kept without its price. Otherwise, dropping the whole config
  // would pass too.
  expect(kept).toContain('itemIds')
  expect(kept).not.toContain('12.34')
})

// The lookbehind matches an empty place, so the first case puts a 9 in front of the value of
// `madeFor` and makes it differ, whatever it was.
test.each([
  {why: 'an update of the app', changes: (kept: string) => ({[KEPT]: kept.replace(/(?<="madeFor":")/, '9')})},
  {why: 'a change of language', changes: () => ({language: 'en-US'})},
  {why: 'damage to its text', changes: () => ({[KEPT]: '{"'})},
  {why: 'a start that ended as soon as the page was shown', changes: () => ({'designPage.trial': '1'})},
])('the kept page is not used after $why', async ({changes}) => {
  await openAgain([text('旧')], undefined, changes)
  expect(shown()).toEqual([])
  await pass(3000)
  expect(shown()).toEqual(['旧'])
})

// The cases take different paths: `takeSite` forgets the pages of a scope whose host changes,
// while `usePageData` forgets a front page that its site's list no longer names.
test.each([
  {
    why: 'the platform has moved to another site',
    data: {appConfig: {platformDesignDomain: 'new.example'}},
    next: ['旧'],
  },
  {why: 'the page was deleted', data: {designPages: {home: {onlyOn: 'areas' as const}}}, next: []},
])('the kept page is deleted when $why', async ({data, next}) => {
  await openAgain([text('旧')], (sandbox) => sandbox.setData(data))
  expect(shown()).toEqual(['旧'])
  await pass(1000)
  // The site's answer has removed the old page by now, but a page from the new site needs another
  // slow request.
  expect([shown(), await storage.get(KEPT)]).toEqual([[], null])
  await pass(2000)
  expect(shown()).toEqual(next)
})

test.each([
  {way: 'a press', update: () => press('重试')},
  {way: 'a return to the app', update: () => visitOtherApp()},
])('without an answer, the kept page stays, says that it is old, and is updated by $way', async ({update}) => {
  const {sandbox, sent} = await openAgain([text('旧'), sale, rooms, text('末')], async (one) => {
    await layOut(one, text('新'), sale)
    // The slowness has to end first, so that requests fail at once instead of hanging.
    await one.endTrouble()
    await one.trouble('/api/*', {does: 'offline'})
  })
  // Once the request has failed, 末 no longer waits for the widgets before it.
  expect(shown()).toEqual(['旧', '末'])
  expect(screen.getByText(OLD)).toBeTruthy()
  await sandbox.endTrouble()
  await update()
  expect(shown()).toEqual(['新'])
  expect(screen.queryByText(OLD)).toBeNull()
  // One request failed offline, and `retryAll` repeated it through `retryWidgets`.
  expect(sent('*/withpmo')).toHaveLength(2)
})

test('the page is requested again for another user, and the last one’s is not kept for the next start', async () => {
  const {sandbox, sent} = await openPage('Home', {}, {before: (one) => layOut(one, text('旧'))})
  await sandbox.signIn()
  await sandbox.trouble(PAGE, {does: 'offline'})
  await change(() => refresh('user'))
  // The new user's request fails, so the old page stays on the screen, although storage has
  // already lost it.
  expect([sent(PAGE).length, shown(), await storage.get(KEPT)]).toEqual([2, ['旧'], null])
})

test('a late page of the last user does not cover the next one’s', async () => {
  // Only the first request is slow, so the next user's request overtakes it.
  const {sandbox, sent} = await openPage(
    'Home',
    {},
    {before: (one) => one.trouble(PAGE, {does: 'slow', ms: 2000, times: 1})},
  )
  await layOut(sandbox, text('新'))
  await sandbox.signIn()
  await change(() => refresh('user'))
  // The next user's page is already here, so 旧 can reach only the late answer. `put` drops that
  // one, because the entry in the store has a newer edition.
  await layOut(sandbox, text('旧'))
  await pass(2000)
  expect([sent(PAGE).length, shown()]).toEqual([2, ['新']])
})

test('a page that Android could not read again is not kept', async () => {
  // At three bytes each in UTF-8, these characters take about 1.5 MB.
  await openPage('Home', {}, {before: (sandbox) => layOut(sandbox, text('新'.repeat(500_000)))})
  expect(await storage.get(KEPT)).toBeNull()
})

const NIGHT = 8 * 60 * 60_000
const goods: Widget = {key: 'goods', config: {SHOP: '10701', itemListType: 'twoInLine', contentShow: ['showLowPrice']}}

test.each<{why: string; night(sandbox: Sandbox): Promise<unknown>}>([
  {why: 'a night', night: () => visitOtherApp(NIGHT)},
  {why: 'a night on another page', night: () => leaveAndReturn(() => visitOtherApp(NIGHT))},
  {why: 'a night after which the phone’s clock was set back', night: () => visitOtherApp(-NIGHT)},
  {
    why: 'a night after which the phone has a network only later',
    // Failing to renew doesn't change the edition, so the page still counts as new and no notice
    // appears. The second, short visit is what asks again.
    async night(sandbox) {
      await sandbox.trouble('*', {does: 'offline'})
      await visitOtherApp(NIGHT)
      expect(shown()).toEqual(['旧'])
      expect(screen.getByText(/¥99/)).toBeVisible()
      expect(screen.queryByText(OLD)).toBeNull()
      expect(screen.queryByTestId('toast-message')).toBeNull()
      await sandbox.endTrouble()
      await visitOtherApp()
    },
  },
])('after $why, Home shows what the operator has changed, and the new price', async ({night}) => {
  // Prices are in hundredths, so 99_00 shows as ¥99.
  const setPrice = (sandbox: Sandbox, price: number) => sandbox.setData({shopSkus: {107011: {price}}})
  const {sandbox, sent} = await openPage(
    'Home',
    {},
    {before: (one) => Promise.all([layOut(one, text('旧'), goods), setPrice(one, 99_00)])},
  )
  await setPrice(sandbox, 77_00)
  await layOut(sandbox, text('新'), goods)
  const countRequests = () => [sent('*/front-item').length, sent('/api/design/*').length]
  const before = countRequests()
  // Twenty minutes is less than the half hour after which a page is old, so this return must send
  // nothing. It proves that the later update comes from the age of the data, not from just any
  // return.
  await leaveAndReturn(() => visitOtherApp(20 * 60_000))
  expect(countRequests()).toEqual(before)
  await night(sandbox)
  expect(screen.getByText(/¥77/)).toBeVisible()
  expect(shown()).toEqual(['新'])
  expect(await storage.get(KEPT)).toContain('新')
})
