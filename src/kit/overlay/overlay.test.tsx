/*
 * Tests the overlay together with the portal, the back key and the navigator, since its rules
 * depend on which layer or page is on top. Most tests render `tree`, change its props by rendering
 * it again, and move the faked clock with `pass`. Back presses go through `watchBackKey`, which
 * stands in for the phone and has to be called before anything registers a handler.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import type {PropsWithChildren} from 'react'
import {AccessibilityInfo, BackHandler, Keyboard} from 'react-native'
import {Portal} from '@/kit/portal'
import {Text, TextInput} from '@/kit/text'
import {openLayer, Overlay} from '.'
import type {OverlayProps} from '.'
import {useBackKey} from './use-back-key'

jest.useFakeTimers()

const tree = (props: OverlayProps) => (
  <Portal.Host>
    <Text>页面</Text>
    <Overlay {...props}>
      <Text>内容</Text>
    </Overlay>
  </Portal.Host>
)
const isShown = () => !!screen.queryByText('内容')
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test('a layer disappears after half of its duration, unless it is shown again', () => {
  render(tree({visible: true}))
  screen.rerender(tree({visible: false}))
  // The default duration is 500 ms, so the layer goes after 500 / 2 = 250 ms. At 249 ms it is
  // still there, and showing it again must cancel that timer.
  pass(249)
  expect(isShown()).toBe(true)
  screen.rerender(tree({visible: true}))
  pass(1000)
  expect(isShown()).toBe(true)
  screen.rerender(tree({visible: false}))
  pass(250)
  expect(isShown()).toBe(false)
})

test('without an animation, a layer disappears at once', () => {
  render(tree({visible: true, animation: false}))
  // No time passes here: without an animation the overlay draws nothing as soon as `visible` is
  // false.
  screen.rerender(tree({visible: false, animation: false}))
  expect(isShown()).toBe(false)
})

test('a press beside the content calls onPress, and the page behind can’t be reached', () => {
  const onPress = jest.fn()
  render(tree({visible: true, onPress}))
  expect(screen.queryByText('页面')).toBeNull()
  // `fireEvent.press` looks for a handler on the text and its ancestors. The mask's button lies
  // beside the content and not around it, so none is found.
  fireEvent.press(screen.getByText('内容'))
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.press(screen.getByRole('button', {name: '收起弹层'}))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a screen reader says the name of a sheet each time it opens, and not when it is drawn again', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
  // The mock is shared with other tests, and the calls are counted from zero below.
  announce.mockClear()
  render(tree({visible: false, label: '选择优惠券'}))
  expect(announce).not.toHaveBeenCalled()
  for (const times of [1, 2]) {
    screen.rerender(tree({visible: true, label: '选择优惠券'}))
    // Only the opacity differs, so this draws an open layer again and must not add an
    // announcement.
    screen.rerender(tree({visible: true, label: '选择优惠券', opacity: 0.4}))
    expect(announce.mock.calls.map(([name]) => name)).toEqual(Array(times).fill('选择优惠券'))
    // This takes `WhileOpen` away at once, although the layer is still fading. The next round
    // therefore mounts it anew and announces again, without waiting.
    screen.rerender(tree({visible: false}))
  }
})

/** Returns a function that presses the back key, and tells whether a handler has taken the press. */
function watchBackKey() {
  const handlers = new Set<Parameters<typeof BackHandler.addEventListener>[1]>()
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler)
    return {remove: () => handlers.delete(handler)}
  })
  return () => {
    let isTaken: boolean | undefined
    act(() => {
      // Asks the newest handler first and stops at the first that returns true, as Android does.
      // The copy keeps the order steady when a handler removes itself during the press.
      isTaken = [...handlers].reverse().some((handler) => handler({} as never))
    })
    return isTaken
  }
}

test.each([
  {why: 'closes an open layer', props: {}, isTaken: true, closed: 1},
  {why: 'does nothing to a layer without onPress', props: {onPress: undefined}, isTaken: true, closed: 0},
  {why: 'leaves the page while a loading layer is open', props: {role: 'progressbar'}, isTaken: false, closed: 0},
  {why: 'ignores a layer that is closing', props: {visible: false}, isTaken: false, closed: 0},
] as const)('the back key $why', ({props, isTaken, closed}) => {
  const pressBack = watchBackKey()
  const onPress = jest.fn()
  render(tree({visible: true, onPress}))
  // Each case starts from an open dialog that handles the key. So the cases with `isTaken: false`
  // also prove that its handler is released.
  screen.rerender(tree({visible: true, onPress, ...props}))
  expect(pressBack()).toBe(isTaken)
  expect(onPress).toHaveBeenCalledTimes(closed)
})

test('the back key closes one layer at a time, beginning with the top one', () => {
  const pressBack = watchBackKey()
  const closed: string[] = []
  function Layer({name, children}: PropsWithChildren<{name: string}>) {
    const [isOpen, setOpen] = useState(true)
    const close = () => {
      closed.push(name)
      setOpen(false)
    }
    return (
      <Overlay visible={isOpen} onPress={close}>
        {children}
      </Overlay>
    )
  }
  function Page() {
    useBackKey(() => closed.push('page'))
    return null
  }
  const answer = () => {
    closed.push('question')
    closeQuestion()
  }
  // `openLayer` already puts the layer into the portal, so the overlay must not do that a second
  // time.
  const draw = (visible: boolean) => <Overlay portal={false} visible={visible} onPress={answer} />
  // The question is opened before all other layers, and even before there is a host. Only
  // `comesLast` can bring it to the top.
  const closeQuestion = openLayer(draw, 500, {comesLast: true})
  render(
    <Portal.Host>
      <Layer name="sheet">
        <Layer name="picker in the sheet" />
      </Layer>
      <Portal.Host>
        <Layer name="menu within a video" />
      </Portal.Host>
      <Page />
    </Portal.Host>,
  )
  // Runs the timer without delay in which `openLayer` raises the question.
  pass(0)
  // No time passes between the presses, so a layer has to give up the key as soon as it begins to
  // close.
  for (let presses = 0; presses < 5; presses++) pressBack()
  pass(250)
  // The menu is mounted after the sheet but closes later, because layers of an inner host lie
  // below those of the outer one.
  expect(closed).toEqual(['question', 'picker in the sheet', 'sheet', 'menu within a video', 'page'])
})

test('the page’s keyboard closes before a dialog is drawn, so that a field of the dialog can open it again', () => {
  // The expectation runs at the moment of the call, which is the only time when the order can be
  // seen.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => expect(isShown()).toBe(false))
  render(tree({visible: true, role: 'status'}))
  expect(dismiss).not.toHaveBeenCalled()
  // Without the animation the content is gone at once. Otherwise it would linger, and the
  // expectation in `dismiss` would fail on the next opening.
  screen.rerender(tree({visible: false, animation: false}))
  screen.rerender(tree({visible: true}))
  screen.rerender(tree({visible: true, opacity: 0.4}))
  expect(dismiss).toHaveBeenCalledTimes(1)
  // Otherwise the next test would get this mock again, with its expectation.
  dismiss.mockRestore()
})

test('the layers of a covered page are hidden, keep their state, and leave the keyboard of the page above alone', () => {
  const pressBack = watchBackKey()
  const onBack = jest.fn()
  let toggleSheet = () => {}
  function Cart() {
    const [isOpen, setOpen] = useState(false)
    // Set by each render of `Cart`, so the test can switch the sheet with the current state while
    // the page is covered.
    toggleSheet = () => setOpen(!isOpen)
    useBackKey(onBack)
    return (
      <>
        <Overlay visible>
          <TextInput placeholder="备注" />
        </Overlay>
        <Overlay visible={isOpen} animation={false} />
      </>
    )
  }
  const Item = () => <Text>商品详情</Text>
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  type Pages = {Cart: undefined; Item: undefined}
  const Stack = createNativeStackNavigator<Pages>()
  const navigation = createNavigationContainerRef<Pages>()
  render(
    <Portal.Host>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Cart" component={Cart} />
          <Stack.Screen name="Item" component={Item} />
        </Stack.Navigator>
      </NavigationContainer>
    </Portal.Host>,
  )
  fireEvent.changeText(screen.getByPlaceholderText('备注'), '放在门口')

  act(() => navigation.navigate('Item'))
  expect(screen.queryByPlaceholderText('备注')).toBeNull()
  expect(screen.getByText('商品详情')).toBeVisible()
  // Drops the calls from before, such as those of the overlay with the field. Only the sheet that
  // opens on the covered page counts.
  dismiss.mockClear()
  act(toggleSheet)
  expect(dismiss).not.toHaveBeenCalled()
  act(toggleSheet)

  // Goes back from the item to the cart. The cart's own handler must stay silent, as its page was
  // covered.
  pressBack()
  expect(onBack).not.toHaveBeenCalled()
  expect(screen.getByDisplayValue('放在门口')).toBeOnTheScreen()
  // The cart's overlay is in front again. It has no `onPress`, but still takes the key.
  expect(pressBack()).toBe(true)
})
