import {expect, test} from '@playwright/test'
import {looks} from '../e2e/every-route/looks'
import type {Seen} from './engine/types'
import {openLook} from './open'
import {personWith} from './person'
import {isField, listShown, textOf, whereIs} from './screen'

const ROUTES = ['AsApply', 'NeedRegister', 'MerchantApply', 'DistributionApply', 'Cart']

for (const look of looks.filter(({name, way}) => ROUTES.includes(name) && way === 'signed-in')) {
  test(`${look.name}, signed-in: the bar above the keyboard doesn't hide the field in use`, async () => {
    const phone = await openLook(look)
    const list = () => Array.from(listShown(phone.look()), ({node}) => node)
    const endOf = ({box}: Seen) => box.y + box.height
    const topOfBar = () => list().find(({props}) => props.testID === 'bottom-bar')!.box.y

    const field = list().findLast((node) => isField(node) && endOf(node) < topOfBar())!
    await phone.enter(field)
    expect(topOfBar()).toBeLessThan(endOf(field)) // The bar has risen to where the field was.
    expect(endOf(list().find(({tag}) => tag === field.tag)!)).toBeLessThanOrEqual(topOfBar())
  })
}

test('AsApply, signed-in: a press counts although the app scrolls meanwhile to show the field in use', async () => {
  const look = looks.find(({name, way}) => name === 'AsApply' && way === 'signed-in')!
  const phone = await openLook(look, {language: 'zh-CN'})
  const find = (isWanted: (node: Seen) => unknown) =>
    Array.from(listShown(phone.look()), ({node}) => node).findLast(isWanted)!
  const field = find(isField)
  const pressed = phone.press(find((node) => node.onPress !== undefined && textOf(node).startsWith('售后原因')))
  await phone.enter(field)
  await pressed
  expect(find(({tag}) => tag === field.tag).box.y).toBeLessThan(field.box.y)
  expect(whereIs(phone.look()).layers).toBe(1)
})

test('ShopHome-2, signed-in: the bar above the keyboard doesn’t hide the quantity of a product', async () => {
  const phone = await openLook(
    looks.find(({name}) => name === 'ShopHome-2')!,
    {language: 'zh-CN'},
  )
  const list = () => Array.from(listShown(phone.look()), ({node}) => node)
  const topOfBar = () => list().find(({props}) => props.testID === 'bottom-bar')!.box.y
  const inSight = list().filter(
    ({props, box}) => String(props.accessibilityLabel).startsWith('加入购物车') && box.y < topOfBar() - 60,
  )
  await phone.press(inSight.at(-1)!)
  await phone.enter(list().find(isField)!)
  const {y, height} = list().find(isField)!.box
  expect(y + height).toBeLessThanOrEqual(topOfBar())
})

test('Login, guest: a tab takes its first press while the keyboard is open', async () => {
  const phone = await openLook(
    looks.find(({name, way}) => name === 'Login' && way === 'guest')!,
    {language: 'zh-CN'},
  )
  await phone.enter(Array.from(listShown(phone.look()), ({node}) => node).find(isField)!)
  const {press, sees} = personWith(phone)
  await press('账号登录')
  sees('忘记密码')
})
