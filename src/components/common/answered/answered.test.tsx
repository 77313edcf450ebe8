/*
 * Checks what `Answered` shows for different states of a request, and that a failed request can be
 * tried again.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {Answered} from '.'

/**
 * The defaults describe a first request still under way: no data and no error. `state` overrides
 * them, and the returned answer gives a test its `refetch` mock.
 */
function draw(state: {data?: string[] | null; isError?: boolean; isOutdated?: boolean}) {
  const answer = {data: undefined, isError: false, isOutdated: false, refetch: jest.fn(), ...state}
  render(
    <Answered answer={answer} empty={<Text>empty</Text>} skeleton={<Text>loading</Text>}>
      {(rows) => <Text>{rows.join()}</Text>}
    </Answered>,
  )
  return answer
}

// Rows win over both flags, whereas an outdated empty list falls back to the skeleton.
test.each([
  [{}, 'loading'],
  [{data: null}, 'empty'],
  [{data: []}, 'empty'],
  [{data: [], isOutdated: true}, 'loading'],
  [{data: ['rows'], isOutdated: true}, 'rows'],
  [{data: ['rows'], isError: true}, 'rows'],
])('%j shows "%s"', (state, text) => {
  draw(state)
  expect(screen.getByText(text)).toBeTruthy()
})

test('a failure offers a retry', () => {
  const {refetch} = draw({isError: true})
  fireEvent.press(screen.getByRole('button', {name: '重试'}))
  expect(refetch).toHaveBeenCalledTimes(1)
})
