/*
 * Checks the complete text for each kind of amount. The sign, whole yuan and decimals must read as
 * one text, although the yuan are nested.
 */
import type {ComponentProps} from 'react'
import {render, screen} from '@testing-library/react-native'
import {Money} from '.'

test.each<[ComponentProps<typeof Money>, string]>([
  [{amount: 10999}, '¥10,999.00'],
  [{amount: -5.5}, '-¥5.50'],
  [{amount: 20, isShort: true}, '¥20'],
  [{amount: 5, isGain: true}, '+¥5.00'],
  [{amount: '面议'}, '面议'],
  [{amount: null}, '-'],
])('%j is shown as %s', (props, text) => {
  render(<Money {...props} />)
  expect(screen.getByText(text)).toBeTruthy()
})
