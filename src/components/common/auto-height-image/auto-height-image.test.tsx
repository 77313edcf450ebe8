/*
 * Checks that a loaded picture sets the height, and that a new instance reuses the proportions
 * kept in the component's module.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {AutoHeightImage} from '.'

const source = {uri: 'https://pictures.example.com/wide.png'}
const height = () => StyleSheet.flatten(screen.getByTestId('pureImage').props.style).height

test('a picture gets its height when it has loaded, and has it at once when it is shown again', () => {
  const afterSetHeight = jest.fn()
  const first = render(<AutoHeightImage source={source} width={200} height={50} afterSetHeight={afterSetHeight} />)
  expect(height()).toBe(50)
  expect(afterSetHeight).not.toHaveBeenCalled()
  // The ratio is 400 / 800 = 0.5, so a width of 200 gives a height of 100.
  fireEvent(screen.getByTestId('pureImage'), 'load', {nativeEvent: {source: {width: 800, height: 400}}})
  expect(height()).toBe(100)
  expect(afterSetHeight).toHaveBeenCalledTimes(1)
  first.unmount()
  // No load event follows here: 100 × 0.5 = 50 comes from the remembered ratio.
  render(<AutoHeightImage source={source} width={100} />)
  expect(height()).toBe(50)
})
