/*
 * Walks through three deeds, a payout, an exchange and a claim, while their requests go wrong, and
 * checks that each is done exactly once. A row plans up to two troubles, one after the other, and
 * presses the deed's button until the page shows the end, at most four times. The sandbox's
 * records are counted before and after, so a deed done twice fails the test just like one that is
 * never done.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Sandbox} from '../../sandbox/control-client'
/**
 * The newest toast, or undefined when none is showing.
 */
const messages = () => screen.queryAllByTestId('toast-message').map((one) => one.children.join('')).at(-1)
const sale = {id: 1, at: 0, settledAt: 1, customerId: 83001, level: 1, shopSkuId: 105011, quantity: 1} as const
const commissions = [{...sale, amount: 100_00}]
const deeds = {
  payout: {
    open: () => openPage('DistributionWithdraw', {payMethod: {id: 1}}, {as: mobiles.employee, before: (s: Sandbox) => s.setData({distribution: {withdrawLimit: 20}, users: {90002: {commissions}}})}),
    path: '*/withdraw/apply', search: '*/withdraw/page', button: '申请发放', ends: () => !!screen.queryByText('申请成功'),
    count: async (s: Sandbox) => (await s.getData() as any).users[90002].payouts.length,
  },
  exchange: {
    open: () => openPage('HealthyBeansExchange', {cardNo: '310000900011', merchantId: 31, pointTypeId: 1}, {as: mobiles.shopper}),
    path: '*/point/exchange', search: '*/queryMerchantPoint', button: '立即兑换', ends: () => /^兑换成功/.test(messages() ?? ''),
    count: async (s: Sandbox) => (await s.getData() as any).users[90001].points.filter((c: any) => c.reason === '兑换健康豆').length,
  },
  claim: {
    // The claim's form gets its reason here, before the first trouble is planned, so that the
    // troubles meet only the submission.
    open: async () => {
      const page = await openPage('AsApply', {tradeOrderId: 701700, tradeOrderLineId: '701701', asType: 'SALE_REFUND'}, {as: mobiles.shopper})
      await press('售后原因'); await press('确定'); return page
    },
    path: '*/buyer/apply', search: '*/reverse/buy/page', button: '提交', ends: () => !screen.queryByText('问题描述'),
    count: async (s: Sandbox) => Object.values((await s.getData() as any).afterSales).filter((c: any) => c.orderId === 701700).length,
  },
}
const ways = [{does: 'answer', data: null}, {does: 'lose-answer'}, {does: 'do-and-fail'}, {does: 'offline'}, {does: 'fail', status: 500}] as const
/**
 * 3 deeds × 5 first troubles × 5 second troubles × 3 values of `lost` make 225 rows.
 */
const rows = Object.keys(deeds).flatMap((deed) => ways.flatMap((a) => ways.flatMap((b) => [0, 1, 2].map((lost) => ({deed, a, b, lost})))))
test.each(rows)('$deed $a $b lost $lost', async ({deed, a, b, lost}) => {
  const d = deeds[deed as keyof typeof deeds]
  const {sandbox} = await d.open()
  const before = await d.count(sandbox)
  const log: any[] = []
  // The last two rounds plan no trouble, which leaves the page two undisturbed presses to finish.
  for (const trouble of [a, b, undefined, undefined]) {
    if (trouble) await sandbox.trouble(d.path, {...trouble, times: 1})
    // The page's search for what became of the deed can fail too, `lost` times in a row.
    if (trouble && lost) await sandbox.trouble(d.search, {does: 'offline', times: lost})
    await press(d.button)
    log.push(messages())
    if (d.ends()) break
    await sandbox.endTrouble()
    await pass(4000)
  }
  const done = Math.round((await d.count(sandbox)) - before)
  if (done !== 1 || !d.ends()) throw new Error(JSON.stringify({done, ends: d.ends(), log}))
})
