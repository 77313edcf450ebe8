/*
 * Tests the prescription page and `getPictures` by opening pages and pressing their buttons.
 * Several tests revolve around `preOrderCommonData`, the shared entry that describes the open
 * checkout: they fill it beforehand or change it midway, then check whether buying starts a new
 * checkout or returns to the open one. The typed note 请按门铃 is the sign that a checkout has
 * survived.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {getInnerPurchaseDetail} from '@/api/item/purchase'
import {ImageViewer} from '@/kit/image-viewer'
import {messages as english} from '@/locales/en-us'
import {getCommonData, refresh} from '@/services/common-data'
import {setTextLanguage} from '@/services/intl/texts'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, press, settle} from '@/testing/open-page'
import {getPictures} from './original'

const as = mobiles.shopper

test.each([
  {id: 50002, status: '待使用', canBuy: true},
  {id: 50006, status: '待使用', canBuy: false}, // This prescription wasn't made in this mall.
  {id: 50004, status: '药师驳回', canBuy: false},
])('the prescription of demand $id shows $status, and can be bought: $canBuy', async ({id, status, canBuy}) => {
  await openPage('PrescriptionView', {id}, {as})
  expect(screen.getByText(status)).toBeVisible()
  // `getByText` would throw if several medicines had the same dose, so the first match is taken.
  expect(screen.getAllByText('口服，1片/次，每日1次')[0]).toBeVisible()
  // `queryByText` gives null instead of throwing, so one line covers both the present and the
  // absent button.
  expect(!!screen.queryByText('去购药')).toBe(canBuy)
})

test('in English too, the dose stands as the doctor wrote it', async () => {
  const before = () => setTextLanguage({locale: 'en-US', fenwa: 'en-us', messages: english})
  await openPage('PrescriptionView', {id: 50002}, {as, before})
  expect(screen.getAllByText('口服，1片/次，每日1次')[0]).toHaveProp('lang', 'zh-CN')
})

test('a prescription is delivered in its own shop’s way, even after a checkout of goods that must be collected', async () => {
  // Leaves the values of an earlier checkout behind: goods to be collected, with a location and an
  // activity of their own.
  const before = () =>
    refresh('preOrderCommonData', {
      redirectParams: {
        tradeType: 'o2o',
        orderLineList: [{skuShopRelation: {id: 106011}, tradeQty: 1, orderedQty: 1}],
        orderSource: 'LIVE_NORMAL',
        locationList: {id: 503},
        distributeMode: ['SITE_PICK_UP'],
        overCoveredArea: true,
        activityTag: 'SECKILL',
      },
    })
  const {shown} = await openPage('PrescriptionView', {id: 50005}, {as, before, also: ['PreOrder']})
  await press('去购药')
  expect(shown()).toMatchObject({name: 'PreOrder', params: {from: 'prescription-list'}})
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent('快递')
  const {redirectParams, ...rest} = getCommonData().preOrderCommonData!
  // `toEqual` fails on any defined leftover, so `locationList`, `activityTag` and the old order
  // line must all be gone by now.
  expect(redirectParams).toEqual({tradeType: 'B2C', orderLineList: [], distributeMode: ['SITE_SHIPPING']})
  expect(rest).toMatchObject({shopAndPurchaseMap: {303: 50005}, baseData: {purchaseDetailId: 50005}})
})

test('looking at the prescription keeps the values of its open checkout', async () => {
  const {shown, stack} = await openPage('PrescriptionDetail', {id: 50002}, {as, also: ['PreOrder', 'PrescriptionView']})
  await press('立即购买')
  await fill('选填，请详细说明您的需求', '请按门铃')
  // The answer that has opened the checkout may have written the id as a text.
  const {baseData} = getCommonData().preOrderCommonData!
  // The same prescription is now known as '50002' while the page's id is the number 50002. A
  // strict comparison of the two would start a new checkout and lose the note.
  await refresh('preOrderCommonData', (now) => ({...now, baseData: {...baseData, purchaseDetailId: '50002' as never}}))
  await press('查看处方单')
  await press('去购药')
  // The press lands on the checkout's own submit button. It must not carry people away from the
  // checkout, which the next expectations check.
  fireEvent.press(screen.getByRole('button', {name: '提交订单'})) // The second tap of a double tap lands here.
  await settle()
  expect(shown().name).toBe('PreOrder')
  expect(screen.getByDisplayValue('请按门铃')).toBeVisible()

  await press('查看处方单')
  // A second detail page now lies above the checkout. Buying there must go back to the checkout
  // below, so the stack ends up with three pages instead of growing.
  await change(() => NavigationService.push('PrescriptionDetail', {id: 50002}))
  await settle()
  await press('立即购买')
  expect(stack()).toEqual(['Main', 'PrescriptionDetail', 'PreOrder'])
  expect(screen.getByDisplayValue('请按门铃')).toBeVisible()

  // The open checkout is for another prescription, so a new one starts.
  await press('查看处方单')
  // The open checkout now belongs to demand 50005, while the page on top still shows 50002.
  await refresh('preOrderCommonData', (now) => ({...now, baseData: {purchaseDetailId: 50005}}))
  await press('去购药')
  expect(getCommonData().preOrderCommonData).toMatchObject({baseData: {purchaseDetailId: 50002}})
  expect(screen.queryByDisplayValue('请按门铃')).toBeNull()
})

test('a link to another patient’s prescription replaces everything on the page, even the pictures', async () => {
  // Route parameters can carry extra names. This one is named like the demand's own list of
  // pictures, and the viewer must still show the demand's pictures.
  const forged = {preScImageListByObs: '["https://evil.example/a.png"]'}
  await openPage('PrescriptionView', {id: 50002, ...forged}, {as})
  await press('查看原处方')
  expect(screen.UNSAFE_getByType(ImageViewer).props.data).toEqual([{url: expect.not.stringContaining('evil.example')}])
  // The viewer is still open when the id changes from 50002 to 50004, so it has to close along
  // with the change.
  await change(() => NavigationService.navigate('PrescriptionView', {id: 50004}))
  await settle()
  expect(screen.queryByTestId('image-view-content')).toBeNull()
  expect(screen.getByText('药师驳回')).toBeVisible()
})

test('pictures that only the backend can load are shown too, and those that fail are left out', async () => {
  await openPage('PrescriptionView', {id: 50007}, {as})
  const demand = getInnerPurchaseDetail({purchaseOrderId: 50007})
  await settle()
  const [hidden = ''] = (await demand)?.purchaseOrder?.baseData?.preScImageListByObs ?? []
  // Four links give three pictures in the order of the links. '/a.png' lacks 'getInfo.jpg' and
  // passes unchanged; the third link asks the backend for '%2Fgone.svg', gets no picture and is
  // dropped.
  const asked = getPictures([hidden, '/a.png', '/hospital/getInfo.jpg?id=1&url=%2Fgone.svg', hidden])
  await settle()
  const inPlace = {url: expect.stringMatching(/^data:image/)}
  expect(await asked).toEqual([inPlace, {url: '/a.png'}, inPlace])
})
