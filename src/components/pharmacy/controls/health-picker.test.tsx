/*
 * Tests how options exclude each other, and how the health controls work inside a real form. The
 * first test calls `tick` directly. The second sets values from outside, checks what shows, and
 * then chooses through the sheet.
 */
import {createRef} from 'react'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {FormBuilder} from '@/kit/form-builder'
import type {FormHandle} from '@/kit/form-builder'
import {Portal} from '@/kit/portal'
import {tick} from './health-lists'
import {HealthPicker} from './health-picker'
import {YesNo} from './yes-no'

test.each([
  {ticked: ['高血压'], option: '糖尿病', left: ['高血压', '糖尿病']},
  {ticked: ['高血压', '糖尿病'], option: '高血压', left: ['糖尿病']},
  {ticked: ['高血压'], option: '无', left: ['无']},
  {ticked: ['无'], option: '无', left: ['无']},
  {ticked: ['无'], option: '高血压', left: ['高血压']},
])('a press on $option changes $ticked to $left', ({ticked, option, left}) =>
  expect(tick(ticked, option)).toEqual(left),
)

interface Health {
  allergy: string[]
  liver: number
}

// Both values differ from the initial ones, so a control that kept its first value would fail.
test('the controls show and change values that the form gets after it was drawn', async () => {
  const form = createRef<FormHandle<Health>>()
  render(
    <Portal.Host>
      <FormBuilder ref={form} initialValues={{allergy: ['无'], liver: 1}}>
        <FormBuilder.Field<Health>
          name="allergy"
          label="过敏史"
          element={HealthPicker}
          ownsRow
          fieldProps={{type: 'ALLERGY_HISTORY_LIST'}}
        />
        <FormBuilder.Field<Health> name="liver" label="肝功能" element={YesNo} />
      </FormBuilder>
    </Portal.Host>,
  )
  await act(async () => form.current!.setFieldsValue({allergy: ['青霉素'], liver: 0}))
  // 0 must show as "no", and not as a missing answer.
  expect(screen.getByRole('radio', {name: '否'})).toBeChecked()
  expect(screen.getByRole('radio', {name: '是'})).not.toBeChecked()

  await act(async () => fireEvent.press(screen.getByText('过敏史')))
  // `getByRole` throws if several elements match, so this also proves that "无" isn't ticked any
  // more.
  expect(screen.getByRole('checkbox', {checked: true})).toHaveTextContent('青霉素')
  // This press only changes the sheet's own ticks. The form gets them with the press on "选择", in
  // the order in which they were ticked.
  fireEvent.press(screen.getByText('海鲜'))
  await act(async () => fireEvent.press(screen.getByText('选择')))
  expect(form.current!.getFieldValue('allergy')).toEqual(['青霉素', '海鲜'])
})
