import {act, render, screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {Loading} from '.'

// As in the browser: what a phone's own thread turns can't be seen from here.
jest.mock('@/kit/platform', () => ({hasNativeModules: false}))
jest.useFakeTimers()

const getTurn = () => StyleSheet.flatten(screen.getByTestId('loading-icon').props.style).transform

test('the indicator turns, also after a time without one', () => {
  for (const time of ['first', 'second']) {
    const {unmount} = render(<Loading />)
    act(() => jest.advanceTimersByTime(100))
    const before = getTurn()
    act(() => jest.advanceTimersByTime(500))
    expect({time, turn: getTurn()}).not.toEqual({time, turn: before})
    unmount()
  }
})
