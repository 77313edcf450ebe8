import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {BackHandler} from 'react-native'
import {Portal} from '@/kit/portal'
import {Text} from '@/kit/text'
import {Overlay} from '.'
import type {OverlayProps} from '.'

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

test('leaves within half of its time, unless it is wanted again', () => {
  render(tree({visible: true}))
  screen.rerender(tree({visible: false}))
  pass(249)
  expect(isShown()).toBe(true)
  screen.rerender(tree({visible: true}))
  pass(1000)
  expect(isShown()).toBe(true)
  screen.rerender(tree({visible: false}))
  pass(250)
  expect(isShown()).toBe(false)
})

test('without an animation it goes at once', () => {
  render(tree({visible: true, animation: false}))
  screen.rerender(tree({visible: false, animation: false}))
  expect(isShown()).toBe(false)
})

test('a press beside the content is reported, and the page behind is out of reach', () => {
  const onPress = jest.fn()
  render(tree({visible: true, onPress}))
  expect(screen.queryByText('页面')).toBeNull()
  fireEvent.press(screen.getByText('内容'))
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.press(screen.getByRole('button', {name: '收起弹层'}))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('the back key is held only while a layer shows that asks for it', () => {
  const handlers = new Set<Parameters<typeof BackHandler.addEventListener>[1]>()
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler)
    return {remove: () => handlers.delete(handler)}
  })
  const isHeld = () => [...handlers].some((handler) => handler({} as never))
  render(tree({visible: true}))
  expect(isHeld()).toBe(false)
  screen.rerender(tree({visible: true, allowGoBack: false}))
  expect(isHeld()).toBe(true)
  screen.rerender(tree({visible: false, allowGoBack: false}))
  expect(isHeld()).toBe(false)
})
