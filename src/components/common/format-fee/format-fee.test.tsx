import type {ComponentProps} from 'react'
import {render, screen} from '@testing-library/react-native'
import {FormatFee} from '.'

test.each<[ComponentProps<typeof FormatFee>, string]>([
  [{fee: 1.005}, '¥1.01'],
  [{fee: '2,000,000.8'}, '¥2000000.80'],
  [{fee: ''}, '¥0.00'],
  [{fee: -5.5}, '¥-5.50'],
  [{fee: 20, sign: '-¥', padFloat: false}, '-¥20'],
  [{fee: 12.5, padFloat: false, showSign: false}, '12.5'],
  [{fee: 12.5, precision: 0}, '¥13'],
  [{fee: '面议'}, '面议'],
  [{fee: NaN}, '--'],
])('%j reads %s', (props, text) => {
  render(<FormatFee {...props} />)
  expect(screen.getByText(text)).toBeTruthy()
})
