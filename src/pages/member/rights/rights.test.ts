/*
 * Opens the rights page for a level and for the paid membership, and checks that pressing another
 * right shows its explanation.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

// Positions count from 0, so index 4 asks for the fifth right.
test.each([
  {params: {levelId: 3, index: 4}, first: /每月两次门店配送免运费/, next: '健康管家', told: /专属药师/},
  {params: {}, first: /按会员价结算/, next: '优先配送', told: /优先拣货/},
])(
  'with $params the page begins with that right, and shows the others on a press',
  async ({params, first, next, told}) => {
    await openPage('RightsDetailPage', params, {as: mobiles.shopper})
    expect(screen.getByText(first)).toBeVisible()
    await press(next)
    expect(screen.getByText(told)).toBeVisible()
  },
)
