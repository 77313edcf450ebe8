// Looks for faults on a page, presses everything that it offers, and looks at the dialogs and sheets that open.
// Android's back key must close each of them, and leave the page as it is.
import type {Seen} from './engine/types'
import type {Phone} from './phone'
import {findRefused} from './refused'
import {isCovered, listShown, nameOf, readScreen, whereIs} from './screen'
import {findUnreadableClock} from './status-bar'
import {findMissedPresses} from './touches'

export function findFaults(phone: Phone) {
  const tree = phone.look()
  const faults = [
    ...readScreen(tree, phone.size).faults,
    ...findRefused(tree),
    ...findMissedPresses(tree, phone.size),
    ...findUnreadableClock(tree, phone.size),
  ]
  return [...new Set([...phone.faults.splice(0), ...faults])]
}

/** Buttons with this code lead to other pages, which have tests of their own. */
const LEADS_ON = /NavigationService|goBack/

/** Buttons that run the same code are listed only once. */
function listButtons(phone: Phone) {
  const buttons = new Map<string, Seen>()
  for (const {node, around} of listShown(phone.look())) {
    const {onPress} = node
    if (!onPress || LEADS_ON.test(onPress) || around.some(isCovered)) continue
    if (!buttons.has(onPress)) buttons.set(onPress, node)
  }
  return [...buttons]
}

/** If a press leaves the page for good, the page is opened anew. */
export async function inspect(open: () => Promise<Phone>, {isPressed}: {isPressed: boolean}) {
  let phone = await open()
  const faults = findFaults(phone)
  const pressed = new Set<string>()
  const findNext = () => (isPressed ? listButtons(phone).find(([code]) => !pressed.has(code)) : undefined)

  for (let next = findNext(); next; next = findNext()) {
    const [code, button] = next
    const tell = (fault: string) => faults.push(`${fault}, after a press on ${nameOf(button)}`)
    pressed.add(code)
    const before = whereIs(phone.look())
    const isBack = ({page, layers}: typeof before) => page === before.page && layers === before.layers
    await phone.press(button)
    if (!phone.hasGivenUp()) {
      const now = whereIs(phone.look())
      const isSamePage = now.page === before.page
      const hasOpened = isSamePage && now.layers > before.layers
      if (isSamePage) for (const fault of findFaults(phone)) if (!faults.includes(fault)) tell(fault)
      if (isBack(now)) continue
      if (phone.hasBackKey) {
        await phone.goBack()
        const last = whereIs(phone.look())
        if (isBack(last)) continue
        if (hasOpened && last.page < before.page) tell('the back key leaves the page below a layer')
        if (hasOpened && last.page === before.page && last.layers > before.layers)
          tell('the back key leaves a layer open')
      }
    }
    phone.end()
    phone = await open()
  }
  phone.end()
  return faults
}
