/*
 * Presses radios and groups of radios, then looks at what they report and which of them are
 * checked. The radios are found by role and name, as a screen reader would announce them. The
 * cases cover a value that is left out, a group's one choice, the `checked` prop and options with
 * an empty value.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Radio} from '.'

const radio = (name: string) => screen.getByRole('radio', {name})

test.each([
  {value: 0, reports: 0},
  {value: false, reports: false},
  {value: 'NO', reports: 'NO'},
  {value: '', reports: '否'},
  {value: null, reports: '否'},
  {value: undefined, reports: '否'},
])('a radio with the value $value reports $reports', ({value, reports}) => {
  const onChange = jest.fn()
  render(
    <>
      <Radio {...{value, onChange}}>否</Radio>
      <Radio.RadioItem {...{value, onChange}}>否</Radio.RadioItem>
      <Radio.Group {...{onChange}}>
        <Radio {...{value}}>否</Radio>
      </Radio.Group>
    </>,
  )
  screen.getAllByRole('radio').forEach((one) => fireEvent.press(one))
  // Each radio is pressed once and passes on a single argument. The third call comes from the
  // group's `onChange`.
  expect(onChange.mock.calls).toEqual([[reports], [reports], [reports]])
  expect(screen.getAllByRole('radio', {checked: true})).toHaveLength(3)
})

test.each([{value: 0}, {value: undefined, defaultValue: 0}])(
  'a group that starts with %j has one choice, which a press moves',
  (start) => {
    const onChange = jest.fn()
    const options = [
      {label: '是', value: 1},
      {label: '否', value: 0},
      {label: '不清楚', value: 2, disabled: true},
    ]
    render(<Radio.Group {...{options, onChange}} {...start} />)
    expect(radio('否')).toBeChecked()
    // The disabled option goes first: had it reported, a `[2]` would stand ahead of the `[1]`
    // below.
    fireEvent.press(radio('不清楚'))
    fireEvent.press(radio('是'))
    expect(onChange.mock.calls).toEqual([[1]])
    expect(radio('是')).toBeChecked()
    expect(radio('否')).not.toBeChecked()
  },
)

test('a second press doesn’t unselect a radio, but `checked` does', () => {
  render(<Radio>同意</Radio>)
  fireEvent.press(radio('同意'))
  fireEvent.press(radio('同意'))
  expect(radio('同意')).toBeChecked()
  // A missing `checked` counts as false, so `checked={false}` alone would be no change and the
  // radio would stay selected. Passing true first makes the false a change.
  screen.rerender(<Radio checked>同意</Radio>)
  screen.rerender(<Radio checked={false}>同意</Radio>)
  expect(radio('同意')).not.toBeChecked()
})

test('options with an empty value are told apart by their labels', () => {
  const options = [
    {label: '全部', value: ''},
    {label: '处方药', value: 'RX'},
  ]
  render(<Radio.Group {...{options}} />)
  expect(screen.queryByRole('radio', {checked: true})).toBeNull()
  fireEvent.press(radio('全部'))
  expect(radio('全部')).toBeChecked()
  fireEvent.press(radio('处方药'))
  expect(radio('全部')).not.toBeChecked()
})
