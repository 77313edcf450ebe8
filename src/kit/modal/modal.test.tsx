/*
 * Checks modals from the outside: they are opened by plain calls or as an element, buttons are
 * found by the names a screen reader gets, and the result is read from the screen. The calls draw
 * into the host that `beforeEach` renders. Time is faked, so a closing modal goes away only when a
 * test calls `pass`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {AccessibilityInfo} from 'react-native'
import {Button} from '@/kit/button'
import {Loading} from '@/kit/loading'
import {LocaleProvider} from '@/kit/locale'
import {Portal} from '@/kit/portal'
import {Modal} from '.'

jest.useFakeTimers()

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

const app = (locale: 'zh-cn' | 'en-us') => (
  <LocaleProvider locale={locale}>
    <Portal.Host>{null}</Portal.Host>
  </LocaleProvider>
)
beforeEach(() => {
  render(app('zh-cn'))
})

test('an alert stays open until its action calls close', () => {
  let close = () => {}
  const onPress = jest.fn((leave: () => void) => (close = leave))
  act(() => void Modal.alert({title: '删除地址', actions: [{text: '删除', onPress}]}))
  press('删除')
  // Four times the 250 ms after which a closed alert is gone below. If the press had closed the
  // alert by itself, it would have disappeared by now.
  pass(1000)
  expect(screen.getByText('删除地址')).toBeTruthy()
  act(() => close())
  pass(250)
  expect(screen.queryByText('删除地址')).toBeNull()
})

test('a button is busy until its action has ended, and the others can still be pressed', async () => {
  let end = () => {}
  // The promise stays pending until the test calls `end`, so the button can be looked at while its
  // action runs.
  const save = () => new Promise<void>((resolve) => (end = resolve))
  const actions = [{cancel: true}, {text: '提交', onPress: save}]
  act(() => void Modal.alert({title: '校验自提码', actions}))
  const busy = () => screen.queryAllByRole('button', {busy: true}).length
  press('提交')
  press('提交')
  expect(busy()).toBe(1)
  // The async form of `act` also waits for what follows the resolved promise. Without that, the
  // button could still count as busy.
  await act(async () => end())
  expect(busy()).toBe(0)
})

test('an alert without actions has "cancel" and "OK" in the app’s language', () => {
  screen.rerender(app('en-us'))
  act(() => void Modal.alert({title: 'Sign out?'}))
  // The pattern matches every text of at least one character, so an extra text or a wrong order
  // fails as well.
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['Sign out?', 'Cancel', 'OK'])
  press('Cancel')
  pass(250)
  expect(screen.queryByText('Sign out?')).toBeNull()
})

test('a screen reader says the whole question, because the title may be only "提示"', () => {
  act(() => void Modal.alert({title: '提示', about: '梧桐里小区3号楼', remark: '确定要删除吗？'}))
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
  expect(announce.mock.lastCall![0]).toBe('提示\n梧桐里小区3号楼\n确定要删除吗？')
})

test('an alert lies above a loading layer that opens at the same time', () => {
  act(() => void Modal.alert({title: '提交申请'}))
  screen.rerender(
    <LocaleProvider locale="zh-cn">
      <Portal.Host>
        <Loading toast visible />
      </Portal.Host>
    </LocaleProvider>,
  )
  pass(0)
  press('确定')
  pass(250)
  // The loading layer is still open here. Hidden elements are included, because an alert that is
  // merely covered must not pass as closed.
  expect(screen.queryByText('提交申请', {includeHiddenElements: true})).toBeNull()
})

test('a press on the mask closes an alert only with maskClosable', () => {
  const onClose = jest.fn()
  act(() => void Modal.alert({title: '第一个', maskClosable: true, onClose}))
  act(() => void Modal.alert({title: '第二个'}))
  // The second alert hides the first one and its mask from this query, and has no such button
  // itself.
  expect(screen.queryByRole('button', {name: '收起弹层'})).toBeNull()
  press('确定')
  pass(250)
  expect(screen.getByText('第一个')).toBeTruthy()
  press('收起弹层')
  pass(250)
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('第一个')).toBeNull()
})

test('the typed values stay readable after a prompt has closed, and the next prompt starts empty', () => {
  const typed: object[] = []
  const ask = () =>
    Modal.prompt({
      input: ['remark', 'phone'],
      placeholder: ['请输入备注'],
      actions: [
        {
          text: '保存',
          onPress: (close, values) => {
            close()
            typed.push(values)
          },
        },
      ],
    })
  act(() => void ask())
  fireEvent.changeText(screen.getByLabelText('请输入备注'), '老客户')
  press('保存')
  act(() => void ask())
  // Lets the first prompt disappear. `getByRole` throws if two buttons have the same name.
  pass(1000)
  press('保存')
  // Nothing was typed as a phone number. `toEqual` treats an undefined value like a missing key,
  // so either would pass.
  expect(typed).toEqual([{remark: '老客户'}, {}])
})

test('the content of Modal.open can use the returned close function', () => {
  act(() => {
    // `close` is read when `render` runs. That has to be after `Modal.open` has returned, since
    // reading the constant earlier would throw.
    const close = Modal.open({render: () => <Button onPress={close}>知道了</Button>})
  })
  press('知道了')
  pass(250)
  expect(screen.queryByText('知道了')).toBeNull()
})

test.each([
  {props: {popup: true}, presses: ['收起弹层'], why: 'a press on the mask of a popup'},
  {
    props: {closable: true, maskClosable: false},
    presses: ['关闭'],
    why: 'a press on the cross, but not on the mask without maskClosable',
  },
])('onClose is called by $why', ({props, presses}) => {
  const onClose = jest.fn()
  render(<Modal visible onClose={onClose} {...props} />, {wrapper: Portal.Host})
  expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(presses)
  fireEvent.press(screen.getByRole('button'))
  // One call with an empty argument list: the press event is not handed on to `onClose`.
  expect(onClose.mock.calls).toEqual([[]])
})
