import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {createRef} from 'react'
import {Checkbox} from '@/kit/checkbox'
import {Picker} from '@/kit/picker'
import {Portal} from '@/kit/portal'
import {Toast} from '@/kit/toast'
import {FormBuilder} from '.'
import type {FieldDeclaration, FormBuilderProps, FormHandle} from '.'

interface Order {
  name: string
  mobile: number | string
  remark: string
  longitude: number | string
  isDefault: boolean
  time: string[]
}

/**
 * In an empty form the first two fields are refused. The remark may stay empty, and the hidden
 * longitude starts at 0.
 */
const fields: FieldDeclaration<Order>[] = [
  {name: 'name', label: '收货人', required: true},
  {
    name: 'mobile',
    label: '手机号',
    rules: [
      {required: true, message: '请输入联系方式'},
      {pattern: /^1\d{10}$/, message: '请输入正确的联系方式'},
    ],
  },
  {name: 'remark', label: '备注'},
  {name: 'longitude', hide: true, initialValue: 0},
]

// These mistakes must not compile.
void ([
  // @ts-expect-error The name is misspelt.
  {name: 'nmae'},
  // @ts-expect-error A list can't be typed into a text field.
  {name: 'time'},
  // @ts-expect-error The form holds a boolean.
  {name: 'isDefault', element: Checkbox, initialValue: 'yes'},
  // @ts-expect-error The check gets a list.
  {name: 'time', element: Picker, rules: [{validator: async (_, time) => time?.trim()}]},
] satisfies FieldDeclaration<Order>[])
// @ts-expect-error The name is misspelt.
void (<FormBuilder.Field<Order> name="nmae" />)

const info = jest.spyOn(Toast, 'info').mockReturnValue(() => {})
// `mockClear` forgets the calls but keeps the stub, so each test counts from zero and still shows
// no real toast.
beforeEach(() => info.mockClear())

function open(props: FormBuilderProps<Order> = {}) {
  const ref = createRef<FormHandle<Order>>()
  render(
    <FormBuilder ref={ref} {...props}>
      <FormBuilder.Fields<Order> fields={fields} />
    </FormBuilder>,
  )
  return {
    form: ref.current!,
    // Without names the whole form is checked. `act` waits for the promise, so what a refused
    // submit changes is drawn before the test goes on.
    submit: (names?: (keyof Order)[]) => act(() => ref.current!.submitFields(names)),
  }
}
/**
 * The async `act` lets the promises that a change starts settle before the next step.
 */
const type = (label: string, text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(label), text))

test('a form returns the values of its filled fields, including hidden ones and 0', async () => {
  const onFinish = jest.fn()
  const {submit} = open({onFinish})
  await type('收货人', '欧阳明月')
  await type('手机号', '13800138000')
  await type('备注', '老客户')
  // An emptied remark counts as not filled and is missing from the values below, while the 0 of
  // the longitude stays.
  await type('备注', '')
  const values = {name: '欧阳明月', mobile: '13800138000', longitude: 0}
  expect(await submit()).toEqual({values})
  expect(onFinish).toHaveBeenCalledWith(values)
  expect(info).not.toHaveBeenCalled()
})

test('a form with wrong fields shows one message, for the first of them', async () => {
  const onFinishFailed = jest.fn()
  const {submit} = open({onFinishFailed})
  const {values} = await submit()
  expect(values).toBeUndefined()
  expect(onFinishFailed.mock.lastCall[0].errorFields).toHaveLength(2)
  // The name has no message of its own, so the form's standard text is used, with the label put
  // in.
  expect(info.mock.calls.map(([text]) => text)).toEqual(['请填写收货人'])
  expect(screen.queryByRole('alert')).toBeNull()
})

test('submitting some fields checks and returns only those', async () => {
  const {submit} = open()
  await type('手机号', '138')
  // The name is still empty, but it is not among the names to check. The number fails the pattern,
  // which wants a 1 and ten more digits.
  expect((await submit(['mobile'])).values).toBeUndefined()
  expect(info.mock.lastCall![0]).toBe('请输入正确的联系方式')
  await type('手机号', '13800138000')
  expect(await submit(['mobile'])).toEqual({values: {mobile: '13800138000'}})
})

test('two checks at the same time both return the values', async () => {
  const {form} = open({initialValues: {name: '欧阳明月', mobile: '13800138000'}})
  // Both calls start before either has finished, and neither may spoil the other's answer.
  const [first, second] = await act(() => Promise.all([form.submitFields(), form.submitFields()]))
  expect(first).toEqual(second)
  expect(first.values).toBeDefined()
})

test('inline errors show only after the first submit, and disappear when the field is corrected', async () => {
  const {submit} = open({errorNoticeType: 'inline-text', initialValues: {name: '欧阳明月'}})
  await type('手机号', '138')
  expect(screen.queryByRole('alert')).toBeNull()
  await submit()
  expect(screen.getByText('请输入正确的联系方式')).toBeTruthy()
  expect(info).not.toHaveBeenCalled()
  // The correction alone takes the message away, without a second submit.
  await type('手机号', '13800138000')
  expect(screen.queryByRole('alert')).toBeNull()
})

test('the fields show the values that the page sets, clears or resets', async () => {
  const {form} = open({initialValues: {name: '欧阳明月'}})
  const shown = () => [screen.getByLabelText('收货人').props.value, screen.getByLabelText('手机号').props.value]
  // The number goes in as a number and has to show as text.
  act(() => form.setFieldsValue({name: '张三', mobile: 13800138000}))
  expect(shown()).toEqual(['张三', '13800138000'])
  act(() => form.setFieldsValue({name: '', mobile: undefined}))
  expect(shown()).toEqual(['', ''])
  await type('手机号', '139')
  // Resetting goes back to `initialValues`. The mobile number has none there, so it is empty
  // again.
  act(() => form.resetFields())
  expect(shown()).toEqual(['欧阳明月', ''])
})

test('a text that is normalized to what the field holds already shows normalized', async () => {
  render(
    <FormBuilder initialValues={{mobile: '13800138000'}}>
      <FormBuilder.Field<Order> name="mobile" label="手机号" normalize={(typed: string) => typed.replaceAll(' ', '')} />
    </FormBuilder>,
  )
  // Without its blanks the typed text equals what the form holds already. The form's value stays
  // the same, yet the input must drop the blanks.
  await type('手机号', '138 0013 8000')
  expect(screen.getByDisplayValue('13800138000')).toBeTruthy()
})

test.each([
  {passesVerifyTrigger: true, typing: [false, true], leaving: []},
  {passesVerifyTrigger: 'onBlur', typing: [], leaving: [true]},
] as const)(
  'passesVerifyFun is called at the right moments for the trigger $passesVerifyTrigger',
  async ({typing, leaving, ...props}) => {
    const passes: boolean[] = []
    open({...props, passesVerifyFun: (all) => passes.push(all)})
    await type('收货人', '欧阳明月')
    await type('手机号', '13800138000')
    // `splice(0)` returns the calls so far and empties the list, so the last check sees those of
    // the blur alone. With the trigger `true`, the first text reports false, as the number is
    // still missing, and the second reports true.
    expect(passes.splice(0)).toEqual(typing)
    await act(async () => fireEvent(screen.getByLabelText('手机号'), 'blur'))
    expect(passes).toEqual(leaving)
  },
)

test('the form holds the values of a picker and a checkbox', async () => {
  const ref = createRef<FormHandle<Order>>()
  const onPress = jest.fn()
  render(
    <Portal.Host>
      <FormBuilder ref={ref}>
        <FormBuilder.Field<Order> name="isDefault" label="默认" element={Checkbox} />
        <FormBuilder.Field<Order>
          name="time"
          label="送货时间"
          element={Picker}
          fieldProps={{data: ['工作日', '周末']}}
          listItemProps={{extra: '请选择', onPress}}
        />
      </FormBuilder>
    </Portal.Host>,
  )
  fireEvent.press(screen.getByRole('checkbox', {name: '默认'}))
  // Pressing the row's hint must open the picker and also call the row's own `onPress`.
  fireEvent.press(screen.getByText('请选择'))
  // Confirming without choosing takes the first entry, hence the list with one text in the values
  // below.
  fireEvent.press(screen.getByRole('button', {name: '确定'}))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(await act(() => ref.current!.submitFields())).toEqual({values: {isDefault: true, time: ['工作日']}})
})
