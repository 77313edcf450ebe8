/*
 * Checks the way through the sheet: a disease hidden at first is picked there and reported with
 * the earlier choices.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {Medicine} from './medicine'

test('diseases that don’t fit below their medicine can be chosen in a sheet', async () => {
  // A name with a one-digit number is estimated at 4 × 12 + 6 + 25 = 79, so forty overflow two
  // rows.
  const indications = Array.from({length: 40}, (_, index) => ({code: `SG${index}`, name: `第${index}种病症`}))
  const [first, second] = indications
  const last = indications.at(-1)!
  const choose = jest.fn()
  render(
    <Portal.Host>
      <Medicine medicine={{indications}} chosen={[second!, first!]} onChoose={choose} />
    </Portal.Host>,
  )
  expect(screen.queryByText(last.name)).toBeNull()
  await act(async () => fireEvent.press(screen.getByLabelText(/^更多病症/)))
  fireEvent.press(screen.getByText(last.name))
  await act(async () => fireEvent.press(screen.getByText('选择')))
  expect(choose).toHaveBeenCalledWith([second, first, last])
})
