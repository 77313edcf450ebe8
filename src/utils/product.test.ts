/*
 * Checks that the rank in `PROMISES` decides, not the order of `modes`.
 */
import {getBestDelivery} from './product'

// Undefined modes become an empty list and reach the shop type, while null returns at once.
test.each([
  [['CITY', 'RAPID'], 'O2O', 'RAPID'],
  [['RAPID', 'COLD_CHAIN_SELF_RAPID'], 'O2O', 'COLD_CHAIN_SELF_RAPID'],
  [['SELF', 'EXPRESS'], 'O2O', ''],
  [['EXPRESS'], 'B2C', 'B2C'],
  [undefined, 'B2C', 'B2C'],
  [null, 'B2C', ''],
])('a shop that delivers by %j, of type %s, promises %j', (modes, shopType, label) =>
  expect(getBestDelivery(modes, shopType)).toBe(label),
)
