/*
 * Opens the code page in the app against a sandbox backend and checks where the user ends up. The
 * phone's city decides whether the shopper has a card there, and `before` changes the backend or
 * the stored data ahead of the page. The last group repeats this for a merchant without cards,
 * where the nearby stores decide between the panel and another page.
 */
import {screen} from '@testing-library/react-native'
import {mapValues} from 'es-toolkit'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'
import type {Sandbox} from '../../../sandbox/control-client'

const CARD = '310000900011'

/** The shopper has a card in Shanghai, but none in Beijing. */
const openCode = (options: Options = {}) => openPage('VipCode', {}, {as: mobiles.shopper, ...options})

const isShown = (text: string) => screen.queryAllByText(text).length > 0

test('the page shows the code of the user’s card', async () => {
  phoneIn('上海市')
  await openCode()
  expect(isShown(CARD)).toBe(true)
  // A page is left with "back", so the close button of a dialog must not show here.
  expect(screen.queryByLabelText('关闭')).toBeNull()
})

test('a guest is led to the login page', async () => {
  const {shown} = await openCode({as: undefined})
  expect(shown().name).toBe('Login')
  // "Back" must not return to the code page, which would lead the guest to the login again.
  await change(NavigationService.goBack)
  expect(shown().name).toBe('Home')
})

test('a user without a card is led to the page that opens one', async () => {
  phoneIn('北京市')
  const {shown} = await openCode()
  expect(shown().name).toBe('MemberChooseRegisterStore')
  await change(NavigationService.goBack)
  expect(shown().name).toBe('Home')
})

test('whoever had no card when the app started sees the one that a store has given them since', async () => {
  phoneIn('上海市')
  // The stored entry denies the card, so what the page shows has to come from a newer answer.
  await openCode({before: () => refresh('cardInfo', {31: {hasCardInfo: false, enableMerchant: true}})})
  expect(isShown(CARD)).toBe(true)
})

test('a member can load the code again if nobody could tell whether they have a card', async () => {
  phoneIn('上海市')
  const {sandbox, shown} = await openCode({before: ({trouble}) => trouble('*/hasCardInfo', {does: 'lose-answer'})})
  expect(shown().name).toBe('VipCode')
  await sandbox.endTrouble()
  await press('重试')
  expect(isShown(CARD)).toBe(true)
})

describe('where the merchant offers no cards', () => {
  const openWhereNone = (before?: (sandbox: Sandbox) => unknown) =>
    openCode({
      // The merchant's answer is set first, and the test's own changes are added to it.
      async before(sandbox) {
        await sandbox.trouble('*/hasCardInfo', {does: 'answer', data: {hasCardInfo: false, enableMerchant: false}})
        await before?.(sandbox)
      },
    })

  test('a card that the user still has is shown', async () => {
    await openWhereNone()
    expect(isShown(CARD)).toBe(true)
  })

  // The stores and the card are asked for one after the other. Losing either answer must leave the
  // user here with a retry, not count as "no card".
  test.each(['*/bind/cardInfo', '*/merchantAndShop'])(
    'a card that the user still has can be loaded again after %s was lost',
    async (path) => {
      const {sandbox, shown} = await openWhereNone(({trouble}) => trouble(path, {does: 'lose-answer'}))
      expect(shown().name).toBe('VipCode')
      await sandbox.endTrouble()
      await press('重试')
      expect(isShown(CARD)).toBe(true)
    },
  )

  test('a user without a card is told that there are none', async () => {
    // The stores stay open, so `useOwnCard` sees no reason to leave and the panel has to explain.
    await openWhereNone((sandbox) => sandbox.setData({users: {90001: {cards: []}}}))
    expect(isShown('当前定位商家暂不支持会员卡服务')).toBe(true)
  })

  test('and no store, the user is led to the stores of other merchants', async () => {
    const {shown} = await openWhereNone(async (sandbox) => {
      const {shops} = await sandbox.getData()
      // With each shop closed, the search finds no store and `hasNoStores` becomes true.
      await sandbox.setData({shops: mapValues(shops, () => ({status: 'CLOSE' as const}))})
    })
    expect(shown().name).toBe('MemberChooseRegisterStore')
  })
})
