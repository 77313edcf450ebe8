/*
 * Proves that a press on one line's checkbox draws only that line again, in the normal mode and
 * while editing, and that the same holds for a deletion. The mocked `cartLineNameOf` logs each
 * call, and `drawnBy` empties the log, runs a step and returns the ids it left.
 */
import {screen, within} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

/**
 * Jest lets a mock factory use an outer variable only if its name begins with `mock`.
 */
const mockDraws: number[] = []

// Each line calls `cartLineNameOf` while it is drawn.
jest.mock('./line/labels', () => {
  const real = jest.requireActual<typeof import('./line/labels')>('./line/labels')
  const cartLineNameOf: typeof real.cartLineNameOf = (line) => {
    mockDraws.push(line.id)
    return real.cartLineNameOf(line)
  }
  return {...real, cartLineNameOf}
})

/** The ids of the lines that are drawn during a step. */
async function drawnBy(step: () => Promise<unknown>) {
  mockDraws.length = 0
  await step()
  // A line asks for its name more than once per drawing, for the swipe row and for the checkbox,
  // so duplicates are dropped.
  return [...new Set(mockDraws)]
}

test('a press on one checkbox draws no other line again', async () => {
  await openPage(
    'Cart',
    {},
    {
      as: mobiles.shopper,
      async before({getData, setData}) {
        const onSale = Object.values((await getData()).shopSkus).filter(({stock}) => stock > 9)
        const cart = onSale.slice(0, 12).map(({id: shopSkuId}, index) => ({id: index + 1, shopSkuId, skuQty: 1}))
        await setData({users: {90001: {cart}}})
      },
    },
  )
  const boxOf = (name: RegExp) => screen.getAllByRole('checkbox', {name})[0]!
  // The first id is taken to be the pressed line's, and any further id is a line drawn needlessly.
  const [id, ...others] = await drawnBy(() => press(boxOf(/感冒灵颗粒/)))
  expect(others).toEqual([])

  await press('编辑')
  expect(await drawnBy(() => press(boxOf(/感冒灵颗粒/)))).toEqual([id])
  await press(within(screen.getByTestId('bottom-bar')).getByText('删除'))
  expect(await drawnBy(() => press('删除'))).toEqual([id])
})
