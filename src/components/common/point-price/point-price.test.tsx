/*
 * Checks the whole text of a price for each type, with and without its amounts.
 */
import type {ComponentProps} from 'react'
import {render, screen} from '@testing-library/react-native'
import {PointPrice} from '.'

// Cash of 0 must leave no "+" behind, and a price in money alone shows nothing at all if its
// amount is missing.
test.each<[ComponentProps<typeof PointPrice>, string]>([
  [{pointPriceType: 'POINT', cashPrc: 5}, '-积分'],
  [{pointPriceType: 'POINT_CASH', pointPrc: 200, cashPrc: 5.5}, '200积分+¥5.50'],
  [{pointPriceType: 'POINT_CASH', pointPrc: 200, cashPrc: 0}, '200积分'],
  [{pointPriceType: 'POINT_TURN_CASH', pointPrc: 200, cashPrc: 5.5}, '¥5.50'],
  [{pointPriceType: 'POINT_CASH', pointPrc: 200}, '200积分'],
  [{pointPriceType: 'POINT_TURN_CASH', pointPrc: 200}, ''],
])('%j is shown as "%s"', (props, text) => {
  render(<PointPrice {...props} />)
  expect(screen.root).toHaveTextContent(text)
})
