/*
 * Checks the way of an address from its flat record to a list of districts and back, the region
 * that is read from storage, and the codes of a place on the map.
 */
import {ADDRESS_STORAGE_KEY, DEFAULT_ADDRESS} from '@/constants/address'
import {storage} from '@/platform/storage'
import {districtCodesOf, getAddressFromStorage, regionOf, districtsOf} from './address'

test('an address that is split into districts and joined again stays the same', () => {
  // The depth 4 includes the street. With the usual 3 it would be missing from the joined record.
  const {districtList} = districtsOf(DEFAULT_ADDRESS, 4)
  expect(districtList[2]).toEqual({id: 310101, code: 'CODE310101', level: 3, name: '黄浦区'})
  expect(regionOf(districtList)).toEqual(DEFAULT_ADDRESS)
  expect(districtsOf(DEFAULT_ADDRESS).districtList).toHaveLength(3)
  // `regionOf` gives the missing city the id "", and there the list ends after the province.
  expect(districtsOf(regionOf(districtList.slice(0, 1)), 4).districtList).toHaveLength(1)
})

test.each([
  ['a chosen region', '{"provinceId": 440000}', {provinceId: 440000}],
  ['nothing', null, DEFAULT_ADDRESS],
  ['a region without ids', '{"province": "广东省"}', DEFAULT_ADDRESS],
  ['a broken record', '{"provinceId":', DEFAULT_ADDRESS],
])('with %s stored, goods are looked for in the right region', async (_, text, address) => {
  // Without a text the key is removed, so that no earlier row's record is read.
  await (text ? storage.set(ADDRESS_STORAGE_KEY, text) : storage.remove(ADDRESS_STORAGE_KEY))
  expect(await getAddressFromStorage()).toEqual(address)
})

test('a place on the map without a street has an empty fourth code', () =>
  expect(districtCodesOf({adcode: '310101', towncode: []})).toEqual(['310000', '310100', '310101', '']))
