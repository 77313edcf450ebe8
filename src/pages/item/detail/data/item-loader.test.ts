/*
 * Runs the item loader against a sandbox backend whose answers can be slowed, refused or lost. The
 * tests start requests without awaiting them, let time pass, and then look at the store. They
 * cover which SKU and address win when requests overlap or fail, whose address is used, and how
 * coupons and evaluations load beside the purchase.
 */
import {updateDefaultAddress} from '@/services/address'
import {forgetPerson, refresh} from '@/services/common-data'
import {mobiles, openPage, pass, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {moveTo} from '@/testing/phone'
import type {Sandbox} from '../../../../../sandbox/control-client'
import {createItemLoader} from './item-loader'

const DYNAMIC = '*/shopItem/dynamic'
const [cheapest, dearer, disabled] = [107011, 107012, 107013]
/**
 * Passed to the loader as a choice, so its name needn't be that of the stored address 503.
 */
const beijing = {addressId: 503, displayAddress: '北京市', provinceId: 110000, cityId: 110100, regionId: 110105}

/**
 * Creates the loader but sends nothing for the item yet, so that a test can first change data or
 * cause trouble.
 */
async function open(options?: Options, firstAddressId?: number) {
  const {sandbox, sent} = await openPage('Upgrade', undefined, options)
  const {store, loadAll, followAddress, actions} = createItemLoader({shopId: 301, shopItemId: 10701}, firstAddressId)
  // Reduces the state to what most tests compare: the SKU's id and the place, or the word that
  // stands in for an item.
  const shown = () => {
    const {item: found} = store.getState()
    if (typeof found === 'string') return {item: found}
    const {dynamicData, addressInfo} = found
    return {sku: dynamicData.sku?.id, place: addressInfo.displayAddress}
  }
  return {sandbox, sent, loadAll, followAddress, ...actions, shown, store}
}

async function openLoaded(options?: Options, firstAddressId?: number) {
  const page = await open(options, firstAddressId)
  void page.loadAll()
  await settle()
  return page
}

test('the page opens with the cheapest SKU on sale, its coupons and the evaluations', async () => {
  const page = await open()
  // This SKU is now first in the price order, but it is disabled, so the page must pass over it.
  await page.sandbox.setData({shopSkus: {[disabled]: {price: 100}}})
  void page.loadAll()
  expect(page.shown()).toEqual({item: 'loading'})
  await settle()
  expect(page.shown()).toEqual({sku: cheapest, place: '上海市黄浦区'})
  expect(page.store.getState()).toMatchObject({
    item: {staticData: {shopSkuList: [{id: disabled}, {id: cheapest}, {id: dearer}]}},
    coupons: {[cheapest]: [{promotionCampaignID: 821}, {promotionCampaignID: 822}, {promotionCampaignID: 823}]},
    evaluations: {total: 25},
  })
})

const off = {skuStatusDict: 'DISABLED'} as const

// The item and its SKU are needed to show anything. Coupons and evaluations are extras, whose
// failure must not hide the item.
test.each([
  {why: 'no SKU can be chosen', shopSkus: {[cheapest]: off, [dearer]: off}, shows: {item: 'missing'}},
  {why: 'the item fails', fails: '*/shopItem/static', shows: {item: 'failed'}},
  {why: 'its SKU fails', fails: DYNAMIC, shows: {item: 'failed'}},
  {why: 'only the evaluations fail', fails: '*/page-comment-with-children', shows: {sku: cheapest}},
  {why: 'only the coupons fail', fails: '*/queryCampaignCoupon', shows: {sku: cheapest}},
])('when $why, the page shows $shows', async ({shopSkus = {}, fails, shows}) => {
  const {sandbox, loadAll, shown} = await open()
  await sandbox.setData({shopSkus})
  if (fails) await sandbox.trouble(fails, {does: 'fail'})
  void loadAll()
  await settle()
  expect(shown()).toMatchObject(shows)
})

test('overlapping changes of SKU and address all count, and a late answer is ignored', async () => {
  const {sandbox, reload, shown} = await openLoaded()
  // Only the first request is slow. It is still under way when the later choices are answered.
  await sandbox.trouble(DYNAMIC, {does: 'slow', ms: 3000, times: 1})
  void reload({skuId: dearer})
  await settle()
  expect(shown()).toEqual({sku: cheapest, place: '上海市黄浦区'})
  // This request also carries the dearer SKU, because that choice has no answer yet.
  void reload({address: beijing})
  await settle()
  expect(shown()).toEqual({sku: dearer, place: '北京市'})
  void reload({skuId: cheapest})
  // The slow answer for the dearer SKU arrives now. It belongs to an earlier choice and must not
  // replace the cheapest one.
  await pass(3000)
  expect(shown()).toEqual({sku: cheapest, place: '北京市'})
})

test.each([
  {newer: 'an answer', failures: 0},
  {newer: 'a refusal', failures: 1},
])('an older answer to the same choice never replaces $newer', async ({failures}) => {
  // Both requests ask for the same thing, so a comparison of the choices can't tell them apart.
  // The order of the calls has to.
  const {sandbox, reload, store} = await openLoaded()
  const chosen = failures ? {skuId: dearer} : {}
  await sandbox.trouble(DYNAMIC, {does: 'slow', ms: 3000, times: 1})
  void reload(chosen)
  await settle()
  await sandbox.trouble(DYNAMIC, {does: 'fail', times: failures})
  void reload(chosen)
  await settle()
  const newest = store.getState().item
  await pass(3000)
  // Compares identity, because an older answer with equal contents would be a replacement too.
  expect(store.getState().item).toBe(newest)
})

test('a chosen SKU or address stays, whether a full load is under way or begins later', async () => {
  const {sandbox, sent, loadAll, reload, shown} = await openLoaded({as: mobiles.shopper})
  await sandbox.trouble('*/shopItem/static', {does: 'slow', ms: 1000, times: 1})
  void loadAll()
  await settle()
  // The full load has no answer yet, so this request repeats it together with the new SKU and
  // address.
  void reload({skuId: dearer, address: beijing})
  await pass(1000)
  expect(shown()).toEqual({sku: dearer, place: '北京市'})
  // One request when the page opened, one for the slow full load and one for the change that
  // overtook it.
  expect(sent('*/shopItem/static')).toHaveLength(3)

  // The phone was located late.
  void loadAll()
  await settle()
  expect(shown()).toEqual({sku: dearer, place: '北京市'})
  void reload({address: {...beijing, addressId: 504, displayAddress: '天津市'}})
  // Sent before the new address has an answer, so the full load must take that address along.
  void loadAll()
  await settle()
  expect(shown()).toEqual({sku: dearer, place: '天津市'})
})

test('the address with which the page was opened stays when the phone is located', async () => {
  const {sandbox, loadAll, shown} = await open({as: mobiles.shopper}, 503)
  void loadAll()
  await settle()
  expect(shown()).toMatchObject({place: expect.stringContaining('槐荫小区')})
  // With the list out of reach and the phone elsewhere, the address can only stay if it is taken
  // from the shown item.
  await sandbox.trouble('*/address/list', {does: 'fail'})
  await moveTo(39.9, 116.4)
  void loadAll()
  await settle()
  expect(shown()).toMatchObject({place: expect.stringContaining('槐荫小区')})
})

test('a deleted address gives way to the default one, but not because the addresses fail to load', async () => {
  const {sandbox, followAddress, shown} = await openLoaded({as: mobiles.shopper}, 503)
  const {addresses} = (await sandbox.getData()).users[90001]!
  await sandbox.setData({users: {90001: {addresses: addresses.filter(({id}) => id !== 503)}}})
  // The address is already deleted, but the first attempt to read the list fails. That proves
  // nothing about the address, so it stays until the second attempt succeeds.
  await sandbox.trouble('*/address/list', {does: 'fail', status: 400, times: 1})
  void followAddress()
  await settle()
  expect(shown()).toMatchObject({place: expect.stringContaining('槐荫小区')})
  void followAddress()
  await settle()
  expect(shown()).toMatchObject({place: expect.stringContaining('梧桐里小区')})
})

test.each<{who: string; next(sandbox: Sandbox): Promise<unknown>}>([
  {who: 'has signed out', next: forgetPerson},
  {
    who: 'is followed by another',
    async next(sandbox) {
      // Without addresses of their own, the next person can't get one that merely looks like a
      // leftover.
      await sandbox.setData({users: {90003: {addresses: []}}})
      await sandbox.signIn(mobiles.buyer)
      // The loader compares the signed-in user's id with the one kept with the item, so the new
      // user has to be known first.
      await refresh('user')
    },
  },
])('the address of a person who $who goes', async ({next}) => {
  const {sandbox, loadAll, shown} = await openLoaded({as: mobiles.shopper})
  expect(shown()).toMatchObject({place: expect.stringContaining('梧桐里小区')})
  await next(sandbox)
  void loadAll()
  await settle()
  expect(shown()).toMatchObject({place: '上海市黄浦区'})
})

test('an item shows although an address is still being saved', async () => {
  const {sandbox, loadAll, shown} = await open({as: mobiles.shopper})
  await sandbox.trouble('*/address/save', {does: 'hang'})
  // This promise stays open for the whole test, and loading the item must not depend on its end.
  void updateDefaultAddress(503).catch(() => {})
  void loadAll()
  await settle()
  expect(shown()).toMatchObject({sku: cheapest})
})

test.each([400, 500])(
  'after a change that is refused with %i, later requests ask for the old SKU and address',
  async (status) => {
    const {sandbox, sent, reload, loadAll, shown} = await openLoaded()
    const before = shown()
    // Two refusals, because each drops one part of the change. The first drops the address, the
    // second, met by the full load, drops the SKU. The third request then asks for the old SKU and
    // the old address.
    await sandbox.trouble(DYNAMIC, {does: 'fail', status, times: 2})
    void reload({skuId: dearer, address: beijing})
    await settle()
    void loadAll()
    await settle()
    expect(shown()).toEqual(before)
    void reload()
    await settle()
    expect(shown()).toEqual(before)
    expect(sent(DYNAMIC).at(-1)?.body).toMatchObject({shopSkuId: cheapest, provinceId: 310000})
  },
)

test('an address without an answer stays chosen, also if the buyer then chooses a SKU that is refused', async () => {
  const {sandbox, reload, loadChosen, shown} = await openLoaded()
  // Being offline is no refusal, so the address is kept for the next request.
  await sandbox.trouble(DYNAMIC, {does: 'offline', times: 1})
  void reload({address: beijing})
  await settle()
  await sandbox.trouble(DYNAMIC, {does: 'fail', times: 1})
  // This request asks for Beijing and the dearer SKU together. Its refusal drops the SKU, which
  // was chosen last, and keeps the address.
  void reload({skuId: dearer})
  await settle()
  // Something is still without an answer, so this asks again, now for Beijing and the SKU shown
  // before.
  void loadChosen()
  await settle()
  expect(shown()).toEqual({sku: cheapest, place: '北京市'})
})

test('after coupons were received, the remaining ones are loaded with a short delay', async () => {
  const {sandbox, sent, refreshCoupons, store} = await openLoaded()
  const before = store.getState().coupons
  await sandbox.setData({couponCampaigns: {822: {endAt: 0}}})
  void refreshCoupons()
  await settle()
  // The same object as before: the reload waits 500 ms first.
  expect(store.getState().coupons).toBe(before)
  await pass(500)
  expect(store.getState().coupons).toMatchObject({[cheapest]: [{promotionCampaignID: 821}, {promotionCampaignID: 823}]})
  expect(sent('*/queryCampaignCoupon').at(-1)?.body).toMatchObject({skuId: cheapest, shopType: 'SELF_SUPPORT'})
})

test('coupons that are under way still come after the buyer has chosen a SKU that is refused', async () => {
  const {sandbox, loadAll, reload, store} = await open()
  await sandbox.trouble('*/queryCampaignCoupon', {does: 'slow', ms: 1500})
  void loadAll()
  await settle()
  // The first drawing waits at most 400 ms for the extras, so the item shows now while its coupons
  // are still loading.
  await pass(400)
  await sandbox.trouble(DYNAMIC, {does: 'fail', times: 1})
  // Choosing a SKU gives up the coupon request of the shown one. After the refusal they must be
  // asked for anew, which takes another 1500 ms.
  void reload({skuId: dearer})
  await settle()
  await pass(1500)
  expect(store.getState().coupons[cheapest]).toHaveLength(3)
})

test('coupons and evaluations that never come don’t hold up the purchase, however many SKUs the buyer looks at', async () => {
  const {sandbox, reload} = await openLoaded()
  for (const path of ['*/queryCampaignCoupon', '*/page-comment-with-children']) {
    await sandbox.trouble(path, {does: 'hang'})
  }
  // Watches from here on, so the requests of the first load aren't counted.
  const fetch = jest.spyOn(globalThis, 'fetch')
  for (const skuId of [dearer, cheapest]) {
    void reload({skuId})
    await settle()
  }
  // Requests for the SKU itself are left out, since they were answered. An aborted signal marks a
  // request that no longer occupies the phone.
  const waiting = fetch.mock.calls.filter(([url, init]) => !`${url}`.endsWith('/dynamic') && !init?.signal?.aborted)
  fetch.mockRestore()
  // One for coupons and one for evaluations, both of the SKU chosen last.
  expect(waiting).toHaveLength(2) // Phones send only a few requests at once.
})

test('a buyer who can’t be located gets their default address, even without its position', async () => {
  const {sandbox, loadAll, store} = await open({as: mobiles.shopper})
  const {addresses} = (await sandbox.getData()).users[90001]!
  const districtList = [110000, 110100, 110101].map((id, index) => ({id, code: '', name: '', level: index + 1}))
  // Only the default address moves to Beijing and loses its position; the others stay as they are.
  const inBeijing = addresses.map((one) => (one.isDefault ? {...one, districtList, location: null} : one))
  await sandbox.setData({users: {90001: {addresses: inBeijing}}})
  void loadAll()
  await settle()
  // The default address is taken even though the item isn't delivered there, and the page is told
  // so.
  expect(store.getState().item).toMatchObject({addressInfo: {addressId: 502}, dynamicData: {inCoveredArea: false}})
})
