/*
 * Renders the order shortcuts with made-up statistics and compares the text of each cell, badge
 * included.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Orders} from './orders'

const orders = (displayOrderStatus: string, quantity: number) => ({displayOrderStatus, quantity})

test('each order state shows its number of orders, unless that is 0', async () => {
  // Covers the special cases: 150 is cut to "99+", the later of two equal states wins, 0 shows no
  // badge, and the refund cell ignores its count.
  const stats = [
    orders('PENDING_PAY', 150),
    orders('UN_DELIVERY', 4),
    orders('UN_DELIVERY', 3),
    orders('UN_RECEIVED', 0),
    orders('REFUND', 2),
  ]
  render(<Orders stats={stats} />)
  await act(async () => {}) // This waits for the icons.
  // The first button is the section's link to all orders, so it is skipped.
  const [, ...cells] = screen.getAllByRole('button')
  const texts = ['待付款99+', '待发货3', '待收货', '待评价', '退款/售后']
  expect(cells).toHaveLength(texts.length)
  for (const [index, text] of texts.entries()) expect(cells[index]).toHaveTextContent(text)
})
