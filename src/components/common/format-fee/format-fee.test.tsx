/*
 * Renders `FormatFee` once for each row and looks for the whole text, so sign, yuan and decimals
 * must join up.
 */
import type {ComponentProps} from 'react'
import {render, screen} from '@testing-library/react-native'
import {FormatFee} from '.'

test.each<[ComponentProps<typeof FormatFee>, string]>([
  [{fee: 10999}, '¥10,999.00'],
  [{fee: -5.5}, '-¥5.50'],
  [{fee: 20, isShort: true}, '¥20'],
  [{fee: 5, isGain: true}, '+¥5.00'],
  [{fee: '面议'}, '面议'],
])('%j is shown as %s', (props, text) => {
  render(<FormatFee {...props} />)
  expect(screen.getByText(text)).toBeTruthy()
})
