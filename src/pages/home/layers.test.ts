/*
 * Checks what lies over Home's page: the offer of a free member card, its turns with the pop-ups,
 * and the question about changed agreements. `openHome` signs a shopper in, stores earlier answers
 * to offers, opens an empty page and waits until the layers are there. Answers are stored by
 * merchant, which is 32 for Beijing and 31 for Shanghai, and `readOffers` reads them back to show
 * what a press has changed.
 */
import {screen} from '@testing-library/react-native'
import {exitApp} from '@/platform/app-exit'
import {storage} from '@/platform/storage'
import {publishMerchantAt} from '@/services/area-merchant'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {moveTo, phoneIn} from '@/testing/phone'
import {successModal} from '@/utils/dialogs'
import type {PopUp} from '../../../sandbox/records/marketing'

// The replacement only records calls, so a test can count them while the test run goes on.
jest.mock('@/platform/app-exit', () => ({exitApp: jest.fn()}))

const OFFER = '领取会员卡'
const POP_UP = '查看活动'

const isShown = (name: string) => !!screen.queryByLabelText(name)
const readOffers = async () => JSON.parse((await storage.get('MemberCardStatus'))!)

/** Opens Home for a shopper who has a member card in Shanghai, but none in Beijing. */
async function openHome({offers = {}, city = '北京市', before, ...options}: HomeOptions = {}) {
  phoneIn(city)
  // `options` is spread last, so `as: undefined` replaces the shopper and opens Home as a guest.
  // Leaving `as` out keeps the shopper.
  const page = await openPage(
    'Home',
    {},
    {
      as: mobiles.shopper,
      stored: {MemberCardStatus: JSON.stringify(offers)},
      async before(sandbox) {
        await sandbox.setData({designPages: {home: {widgets: []}}})
        await before?.(sandbox)
      },
      ...options,
    },
  )
  // This is Home's wait between the drawn page and its layers. With less time, the card could not
  // show in any test.
  await pass(500)
  return page
}

/**
 * `stored` is left out because `openHome` builds it from `offers`, and a test's own value would
 * overwrite that.
 */
interface HomeOptions extends Omit<Options, 'stored'> {
  offers?: object
  city?: '北京市' | '上海市'
}

const popUp = (id: number): PopUp => ({
  id,
  site: 'HOME_PAGE',
  popTimes: 'EVERY_TIMES',
  photoInfoPOS: [{image: `//pictures.example/${id}.png`}],
})

describe('the free card', () => {
  // An open offer blocks another one for the same merchant. A user's refusal counts only while
  // that merchant is remembered in memory, so after a restart the card is offered again. A guest's
  // refusal is read from storage and lasts: refusing 31 doesn't matter in Beijing, where 32
  // serves, but refusing 32 does.
  test.each<HomeOptions & {who: string; isOffered: boolean}>([
    {who: 'a user without one', isOffered: true},
    {who: 'a user with one', city: '上海市', isOffered: false},
    {who: 'a user who has not answered the last offer', offers: {32: {isOpen: true}}, isOffered: false},
    {who: 'a user who refused before the app was closed', offers: {32: {isReject: true}}, isOffered: true},
    {who: 'a guest', as: undefined, offers: {31: {isReject: true}}, isOffered: true},
    {who: 'a guest who has refused it', as: undefined, offers: {32: {isReject: true}}, isOffered: false},
    {who: 'a guest who refuses all', as: undefined, offers: {isReject: true}, isOffered: false},
    {
      who: 'a guest who has no page yet',
      as: undefined,
      // Advertising needs a drawn page, so a failed one keeps the card away.
      before: (sandbox) => sandbox.trouble('*/design-data', {does: 'fail'}),
      isOffered: false,
    },
    {
      who: 'a user of whom nothing is known',
      // A failed request must not pass for the answer that the user has no card.
      before: (sandbox) => sandbox.trouble('*/hasCardInfo', {does: 'fail'}),
      isOffered: false,
    },
  ])('is offered to $who: $isOffered', async ({who: _, isOffered, ...options}) => {
    await openHome(options)
    expect(isShown(OFFER)).toBe(isOffered)
  })

  test('a refusal holds as long as the same merchant serves the user', async () => {
    await openHome({offers: {31: {isReject: true}}})
    // The new offer is written down as open for 32 as soon as it shows, and the refusal for 31
    // stays beside it.
    expect(await readOffers()).toEqual({31: {isReject: true}, 32: {isOpen: true, isReject: false}})
    await press('关闭')
    expect(await readOffers()).toMatchObject({32: {isOpen: false, isReject: true}})
    // The new position asks the user again, but 32 still serves there and was considered last, so
    // its refusal holds.
    await moveTo(39.95, 116.45)
    expect(isShown(OFFER)).toBe(false)
  })

  test('stays closed, even if the merchant of a chosen place was found only while it showed', async () => {
    await openHome({as: undefined, city: '上海市'})
    // The card opened for Shanghai's merchant 31, and now 32 takes over. Closing must be stored
    // under 32, or the card would come straight back.
    await change(() => publishMerchantAt({addressComponent: {adcode: '110101'}}))
    await press('关闭')
    expect(isShown(OFFER)).toBe(false)
    expect(await readOffers()).toMatchObject({32: {isReject: true}})
  })

  test('isn’t offered at a new place before the user’s cards are known', async () => {
    // The open offer for 32 keeps the card away in Beijing. In Shanghai, Beijing's answer of
    // having no card must not be used while the new one is under way.
    const {sandbox} = await openHome({offers: {32: {isOpen: true}}})
    await sandbox.trouble('*/hasCardInfo', {does: 'slow', ms: 1000})
    await change(() => publishMerchantAt({latitude: 31.2, longitude: 121.4, addressComponent: {adcode: '310101'}}))
    expect(isShown(OFFER)).toBe(false)
  })

  test('opens the page where a member card is made', async () => {
    const {shown} = await openHome()
    await press(OFFER)
    expect(shown()).toMatchObject({name: 'MemberChooseRegisterStore', params: {from: 'modal'}})
    // Following the offer ends it without a refusal, so it may be made again later.
    expect(await readOffers()).toEqual({32: {isOpen: false, isReject: false}})
  })

  test('comes after the waiting pop-ups', async () => {
    await openHome({before: (sandbox) => sandbox.setData({popUps: [popUp(1), popUp(2)]})})
    for (const _ of [1, 2]) {
      expect([isShown(POP_UP), isShown(OFFER)]).toEqual([true, false])
      await press('关闭')
      // The queue leaves 200 ms between two pop-ups. The card follows only after the second one is
      // closed.
      await pass(200)
    }
    expect([isShown(POP_UP), isShown(OFFER)]).toEqual([false, true])
  })

  test('never covers a message of the app', async () => {
    await openHome({before: () => successModal('注销成功', '', undefined, {ofApp: true})})
    expect(isShown(OFFER)).toBe(false)
    await press('确定')
    await pass(500)
    expect(isShown(OFFER)).toBe(true)
  })

  test('holds up later pop-ups', async () => {
    await openHome({
      async before(sandbox) {
        await sandbox.setData({popUps: [popUp(1)]})
        // The card shows after 500 ms, the list of pop-ups arrives later. An open card is not
        // pushed aside by it.
        await sandbox.trouble('*/play-up/get', {does: 'slow', ms: 2000})
      },
    })
    await pass(2000)
    expect([isShown(POP_UP), isShown(OFFER)]).toEqual([false, true])
    await press('关闭')
    expect([isShown(POP_UP), isShown(OFFER)]).toEqual([true, false])
  })
})

describe('agreements that have changed', () => {
  const openUnagreed = () =>
    openHome({
      // The waiting pop-up makes it visible when advertising is released.
      before: (sandbox) => sandbox.setData({users: {90001: {profile: {hasAgreeAgreement: false}}}, popUps: [popUp(1)]}),
    })
  const isAsked = () => !!screen.queryByText('协议更新提示')

  test('the user can agree after ten seconds; only then is anything advertised', async () => {
    const {sent} = await openUnagreed()
    // During the countdown the button shows the seconds left, and pressing it must change nothing.
    await press('10s')
    expect(isAsked()).toBe(true)
    await pass(10_000)
    expect(isShown(POP_UP)).toBe(false)
    await press('同意')
    expect(sent('/api/privacy/agreeAgreement')).toMatchObject([{body: {version: 1}}])
    expect([isAsked(), isShown(POP_UP)]).toEqual([false, true])
  })

  test('the user can read a document first, and has the full time again afterwards', async () => {
    const {shown} = await openUnagreed()
    await pass(5000)
    await press('《隐私政策》')
    expect(shown()).toMatchObject({name: 'Article', params: {articleId: 1, title: {text: '隐私政策'}}})
    await change(NavigationService.goBack)
    // Half of the time had passed before the document was opened. The countdown starts anew
    // instead of going on at 5 s.
    expect(screen.getByText('10s')).toBeTruthy()
  })

  test('a refusal closes the app', async () => {
    const {sent} = await openUnagreed()
    await press('暂不使用')
    expect(exitApp).toHaveBeenCalledTimes(1)
    expect(sent('/api/privacy/agreeAgreement')).toEqual([])
  })
})
