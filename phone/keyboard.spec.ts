import {expect, test} from '@playwright/test'
import {looks} from '../e2e/every-route/looks'
import type {Seen} from './engine/types'
import {openLook} from './open'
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
