/*
 * Checks that an open keyboard neither hides the field in use nor costs the user a press elsewhere
 * on the page. Each test opens a page, lets `phone.enter` bring up the keyboard, and then compares
 * boxes or presses something. Positions change along the way, so the helpers list the nodes afresh
 * on each call.
 */
import {expect, test} from '@playwright/test'
import {looks} from '../e2e/every-route/looks'
import type {Seen} from './engine/types'
import {openLook} from './open'
import {personWith} from './person'
import type {Phone} from './phone'
import {isField, listShown, textOf, whereIs} from './screen'

/**
 * A name that matches no signed-in look yields no test, and no failure either.
 */
const ROUTES = ['AsApply', 'NeedRegister', 'MerchantApply', 'DistributionApply', 'Cart']

const listOf = (phone: Phone) => Array.from(listShown(phone.look()), ({node}) => node)
const endOf = ({box}: Seen) => box.y + box.height
const topOfBar = (phone: Phone) => listOf(phone).find(({props}) => props.testID === 'bottom-bar')!.box.y

/** Opens a page in Chinese, because the tests look for its texts. */
const open = (route: string, as = 'signed-in') =>
  openLook(
    looks.find(({name, way}) => name === route && way === as)!,
    {language: 'zh-CN'},
  )

for (const look of looks.filter(({name, way}) => ROUTES.includes(name) && way === 'signed-in')) {
  test(`${look.name}, signed-in: the bar above the keyboard doesn't hide the field in use`, async () => {
    const phone = await openLook(look)
    // Takes the last listed field that ends above the bar while the keyboard is closed, as the
    // rising bar is likely to cover that one. If the field ends at 600 and the bar rises from 700
    // to 400, the field must afterwards end at 400 or higher up.
    const field = listOf(phone).findLast((node) => isField(node) && endOf(node) < topOfBar(phone))!
    await phone.enter(field)
    expect(topOfBar(phone)).toBeLessThan(endOf(field)) // The bar has risen to where the field was.
    expect(endOf(listOf(phone).find(({tag}) => tag === field.tag)!)).toBeLessThanOrEqual(topOfBar(phone))
  })
}

test('AsApply, signed-in: a press counts although the app scrolls meanwhile to show the field in use', async () => {
  const phone = await open('AsApply')
  const find = (isWanted: (node: Seen) => unknown) => listOf(phone).findLast(isWanted)!
  const field = find(isField)
  // The press isn't awaited yet, so that the field is entered while it is under way. Awaited here,
  // it would be over before the page scrolls.
  const pressed = phone.press(find((node) => node.onPress !== undefined && textOf(node).startsWith('售后原因')))
  await phone.enter(field)
  await pressed
  // Without this move the page wouldn't have scrolled, and the test would prove nothing about the
  // press.
  expect(find(({tag}) => tag === field.tag).box.y).toBeLessThan(field.box.y)
  expect(whereIs(phone.look()).layers).toBe(1)
})

test('ShopHome-2, signed-in: the bar above the keyboard doesn’t hide the quantity of a product', async () => {
  const phone = await open('ShopHome-2')
  const findField = () => listOf(phone).find(isField)!
  await personWith(phone).press(/^加入购物车：板蓝根颗粒/)
  await phone.enter(findField()) // The field comes with the first piece.
  expect(endOf(findField())).toBeLessThanOrEqual(topOfBar(phone))
})

test('Login, guest: a tab takes its first press while the keyboard is open', async () => {
  const phone = await open('Login', 'guest')
  await phone.enter(listOf(phone).find(isField)!)
  const {press, sees} = personWith(phone)
  await press('账号登录')
  // `sees` throws if no shown text fits, so it needs no `expect`.
  sees('忘记密码')
})

test('SelectCard, signed-in: a gift card takes its first press while somebody enters the code of another', async () => {
  const phone = await open('ItemDetail')
  const {press, sees} = personWith(phone)
  // Each press takes the last match that no layer covers, so the same name can mean another button
  // the second time.
  for (const button of ['立即购买', '立即购买', /^礼品卡/]) await press(button)
  await phone.enter(listOf(phone).find(isField)!)
  await press(/^卡号/)
  sees(/^本次使用/)
})

/** Begins a search on a page that the operator laid out. A preview always has a field for that. */
async function beginSearch(path: string) {
  const sample = {params: {path: `${path}?routeName=Home&_pre_=1`}}
  const phone = await openLook({name: 'Activity', route: 'Activity', way: 'signed-in', sample}, {language: 'zh-CN'})
  await phone.enter(listOf(phone).find(isField)!)
  return phone
}

for (const [path, card] of [
  ['/index', '关爱爸妈健康'],
  ['/index', /^远红外磁疗贴/],
  ['/index', /^松果湾药房（滨江路店）/],
  ['/stores', /^西洋参片/],
] as const) {
  test(`Activity, signed-in: ${card} on ${path} takes its first press during a search`, async () => {
    const phone = await beginSearch(path)
    // Read with the keyboard already open, so that only the press can raise the number.
    const {page} = whereIs(phone.look())
    await personWith(phone).press(card)
    expect(whereIs(phone.look()).page).toBeGreaterThan(page)
  })
}

test('Activity, signed-in: the tab of a store takes its first press during a search', async () => {
  const phone = await beginSearch('/stores')
  await personWith(phone).press('松果湾药房（梧桐里店）')
  expect(textOf(listOf(phone).find(({props}) => props.accessibilityState?.selected)!)).toBe('松果湾药房（梧桐里店）')
})
