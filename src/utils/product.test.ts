import {getDistributeLabel, getEnableSkuInfo} from './product'

test.each([
  [['CITY', 'RAPID'], 'O2O', 'RAPID'],
  [['RAPID', 'COLD_CHAIN_SELF_RAPID'], 'O2O', 'COLD_CHAIN_SELF_RAPID'],
  [['SELF', 'EXPRESS'], 'O2O', ''],
  [['EXPRESS'], 'B2C', 'B2C'],
  [undefined, 'B2C', 'B2C'],
  [null, 'B2C', ''],
])('a shop that delivers by %j, of type %s, promises %j', (modes, shopType, label) =>
  expect(getDistributeLabel(modes, shopType)).toBe(label),
)

test('only combinations on sale can be chosen', () => {
  const sku = (status: object, attrVal: string) => ({...status, attributes: [{attrKey: '规格', attrVal}]})
  const skus = [sku({skuStatusDict: 'ENABLED'}, '10片'), sku({skuStatus: 'DISABLED'}, '20片'), {skuStatus: 'ENABLED'}]
  expect(getEnableSkuInfo(skus)).toEqual({enableSkus: [['规格:10片'], []], enableSkuAttrs: ['规格:10片']})
})
