/*
 * Checks that values travel both ways between the form and its input fields, for the built-in text
 * input and for a control drawn by `component`. The form is reached through its ref, as a page
 * would do.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {createRef} from 'react'
import {Text} from '@/kit/text'
import {FieldForm} from '.'
import type {FormInstance} from '.'

test('an input field changes the form’s value, and shows changes made by the page', () => {
  const ref = createRef<FormInstance>()
  render(
    <FieldForm ref={ref}>
      <FieldForm.InputField name="lowest" text="最低价" />
      <FieldForm.InputField
        name={['highest', 'price']}
        text="最高价"
        component={({value, onChange}, {text}) => (
          <Text onPress={() => onChange(99)}>
            {text} {value}
          </Text>
        )}
      />
    </FieldForm>,
  )
  // `text` becomes the placeholder of the built-in input.
  const lowest = screen.getByPlaceholderText('最低价')
  fireEvent.changeText(lowest, '20')
  fireEvent.press(screen.getByText(/最高价/))
  // The name path `['highest', 'price']` yields a nested object. Typed text stays the string '20',
  // while the custom control's 99 stays a number.
  expect(ref.current!.getFieldsValue()).toEqual({lowest: '20', highest: {price: 99}})
  expect(screen.getByText('最高价 99')).toBeTruthy()
  // `act` flushes the new render before the next query. The number 30 is shown as the text '30'.
  act(() => ref.current!.setFieldsValue({lowest: 30}))
  expect(screen.getByDisplayValue('30')).toBeTruthy()
})
