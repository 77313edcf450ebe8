import {act, render, screen} from '@testing-library/react-native'
import {Orders} from './orders'

const orders = (displayOrderStatus: string, quantity: number) => ({displayOrderStatus, quantity})

test('each state shows how many orders are in it, if any', async () => {
  const stats = [
    orders('PENDING_PAY', 150),
    orders('UN_DELIVERY', 4),
    orders('UN_DELIVERY', 3),
    orders('UN_RECEIVED', 0),
    orders('REFUND', 2),
  ]
  render(<Orders stats={stats} />)
  await act(async () => {}) // the icons
  const [, ...cells] = screen.getAllByRole('button')
  const texts = ['待付款99+', '待发货3', '待收货', '待评价', '退款/售后']
  expect(cells).toHaveLength(texts.length)
  for (const [index, text] of texts.entries()) expect(cells[index]).toHaveTextContent(text)
})
