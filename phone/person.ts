// Does what a person does with the phone. On Android, each dialog or sheet that a press opens is closed by the back key
// once and then opened again, as a test of that key.
import {expect} from '@playwright/test'
import type {Seen} from './engine/types'
import type {Phone} from './phone'
import {isCovered, isField, isText, listShown, textOf, whereIs} from './screen'

const namesOf = (node: Seen) =>
  [node.props.accessibilityLabel, node.props.placeholder, textOf(node)].filter(Boolean).map(String)

export function personWith(phone: Phone) {
  /** Nothing behind a dialog can be reached. */
  const list = () => [...listShown(phone.look())].filter(({around}) => !around.some(isCovered)).map(({node}) => node)

  /** The last match lies on top. */
  function find(name: string | RegExp, isWanted: (node: Seen) => unknown) {
    const all = list().filter(isWanted)
    const fits = (text: string) => (typeof name === 'string' ? text === name : name.test(text))
    const found = all.findLast((node) => namesOf(node).some(fits))
    if (found) return found
    throw new Error(`Nothing is called ${name}, only ${all.map((node) => namesOf(node)[0]).join(', ')}`)
  }

  async function press(name: string | RegExp) {
    const pressOnce = () => phone.press(find(name, ({onPress}) => onPress !== undefined))
    const before = whereIs(phone.look())
    await pressOnce()
    const {page, layers} = whereIs(phone.look())
    if (!phone.hasBackKey || page !== before.page || layers <= before.layers) return
    await phone.goBack()
    expect(whereIs(phone.look()), `The back key closes what "${name}" has opened`).toEqual(before)
    await pressOnce()
  }

  return {
    press,
    fill: (name: string | RegExp, text: string) => phone.write(find(name, isField), text),
    sees: (text: string | RegExp) => find(text, isText),
    findPicture(address: RegExp) {
      const addresses = list().flatMap(({props}) => [props.source ?? []].flat().map(({uri}) => String(uri)))
      return address.exec(addresses.join(' '))!
    },
  }
}
