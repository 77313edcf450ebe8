// These functions do what a person does on an open page. Each waits for the answers that follow.
import {fireEvent, isHiddenFromAccessibility, screen} from '@testing-library/react-native'
import {AppState, BackHandler} from 'react-native'
import type {ReactTestInstance} from 'react-test-renderer'
import {GLANCE_MS} from '@/kit/use-settled'
import {pictures} from '@/platform/pictures'
import {NavigationService} from '@/services/navigation'
import type {Sandbox} from '../../sandbox/control-client'
import {change, pass, settle, turn} from './time'

type Name = string | RegExp

const takers: Parameters<typeof BackHandler.addEventListener>[1][] = []
BackHandler.addEventListener = (_, take) => {
  takers.push(take)
  return {remove: () => void takers.splice(takers.indexOf(take), 1)}
}

export const pressBack = () => change(() => takers.findLast((take) => take({} as never)))

/** An iPhone closes the page by itself, unless the app has kept the swipe to itself. */
export function swipeBack() {
  const pages = screen.UNSAFE_root.findAll(({type, props}) => String(type) === 'RNSScreen' && !!props.screenId)
  const {preventNativeDismiss, onNativeDismissCancelled, onDismissed} = pages.at(-1)!.props
  return change(() => (preventNativeDismiss ? onNativeDismissCancelled : onDismissed)({nativeEvent: {dismissCount: 1}}))
}

const followers = new Set<(state: 'background' | 'active') => void>()
AppState.addEventListener = (_: string, follow: never) => {
  followers.add(follow)
  return {remove: () => void followers.delete(follow)} as never
}

/** Uses another app for a while, and comes back. As on a phone, the app's timers stand still meanwhile. */
export async function visitOtherApp(ms = 1000) {
  await turn(() => followers.forEach((follow) => follow('background')))
  jest.setSystemTime(Date.now() + ms)
  await change(() => [...followers].forEach((follow) => follow('active')))
}

/**
 * Finds a button by its text or by its name for screen readers. People see that a row has just moved, so they press it
 * once it takes a press again. `fireEvent.press` doesn't wait.
 */
export async function press(what: Name | ReactTestInstance) {
  const button = typeof what === 'string' || what instanceof RegExp ? findButton(what) : what
  if (hasJustMoved(button)) await pass(GLANCE_MS)
  fireEvent.press(button)
  await settle()
}

const hasJustMoved = ({props, parent}: ReactTestInstance): boolean =>
  (props.pointerEvents === 'none' && !props.inert) || (!!parent && hasJustMoved(parent))

/**
 * Presses two buttons shortly after each other. The first request is answered after half a second, the second half a
 * second later.
 */
export async function pressBoth(sandbox: Sandbox, [first, second]: ReactTestInstance[]) {
  await sandbox.trouble('*', {does: 'slow', ms: 500, times: 1})
  await press(first!)
  await sandbox.trouble('*', {does: 'slow', ms: 1000, times: 1})
  await press(second!)
}

function findButton(name: Name) {
  const found = screen.queryAllByText(name)
  if (!found.length) return screen.getByLabelText(name)
  // A page or a dialog often has the same title as its button.
  const buttons = found.filter(takesPress)
  return buttons.length === 1 ? buttons[0] : screen.getByText(name)
}

function takesPress({type, props, parent}: ReactTestInstance): boolean {
  if (typeof type === 'string' && (props.onPress || props.onClick)) return true
  return !!parent && takesPress(parent)
}

export async function fill(field: Name, text: string) {
  fireEvent.changeText(screen.queryByPlaceholderText(field) ?? screen.getByLabelText(field), text)
  await settle()
}

/** Adds pictures with these file names to the page's first picture field. */
export async function choosePictures(...names: string[]) {
  const size = {fileSize: 9, width: 1, height: 1}
  const picked = names.map((fileName) => ({uri: `file:///${fileName}`, fileName, type: 'image/png', ...size}))
  jest.spyOn(pictures, 'pick').mockResolvedValueOnce(picked)
  await press(screen.getAllByLabelText('添加图片')[0]!)
  await press('相册')
}

/** Opens another page over this one and goes back. `meanwhile` runs while the other page is open. */
export async function leaveAndReturn(meanwhile?: () => Promise<unknown>) {
  await turn(() => NavigationService.navigate('About'))
  await meanwhile?.()
  await change(NavigationService.goBack)
}

/** Loads the next page of a list. */
export async function scrollToEnd() {
  const lists = screen.UNSAFE_root.findAll(
    (view) => String(view.type) === 'RCTScrollView' && !view.props.horizontal && !isHiddenFromAccessibility(view),
  )
  const END = 100_000
  const sizes = {layoutMeasurement: {width: 400, height: 900}, contentSize: {width: 400, height: END + 900}}
  await turn(() => {
    for (const list of lists) {
      for (const y of [END, 0]) fireEvent.scroll(list, {nativeEvent: {...sizes, contentOffset: {x: 0, y}}})
    }
  })
  await settle()
}
