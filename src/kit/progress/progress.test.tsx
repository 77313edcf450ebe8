/*
 * Checks that the bar's width stays between 0% and 100% for values outside that range, for NaN and
 * for no value.
 */
import {render, screen} from '@testing-library/react-native'
import {Progress} from '.'

test.each<[number | undefined, `${number}%`]>([
  [40, '40%'],
  [150, '100%'],
  [-5, '0%'],
  [NaN, '0%'], // A share of "0 of 0" is NaN.
  [undefined, '0%'],
])('with the percent %s, the bar fills %s of the track', (percent, width) => {
  render(<Progress percent={percent} />)
  expect(screen.getByTestId('progress-view')).toHaveStyle({width})
})
