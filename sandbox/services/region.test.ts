/** @jest-environment node */
import {DEFAULT_ADDRESS} from '@/constants/address'
import {regionOf} from '@/utils/address'
import {createSandbox} from '..'

const ask = async (path: string) => (await (await createSandbox().request(`/api/basic/district/${path}`)).json()).data

test('the region tree leads from the provinces to the street of the default location', async () => {
  const {provinceId, cityId, regionId, streetId} = DEFAULT_ADDRESS
  // Shifted by one against the ids below: at index 1 the city is asked for with `provinceId` as
  // its parent, at level 2. Provinces have no parent, so index 0 sends no `parentId`.
  const parents = [undefined, provinceId, cityId, regionId]
  for (const [index, id] of [provinceId, cityId, regionId, streetId].entries()) {
    const parent = index ? `&parentId=${parents[index]}` : ''
    const {data} = await ask(`page?pageNo=1&pageSize=999&level=${index + 1}${parent}`)
    expect(data).toContainEqual(expect.objectContaining({id, level: index + 1, alias: expect.stringMatching(/^[a-z]/)}))
  }
  expect(regionOf(await ask(`find-with-parent?id=${streetId}`))).toEqual(DEFAULT_ADDRESS)
  // An unknown id gives an empty way, not an error.
  expect(await ask('find-with-parent?id=999')).toEqual([])
})
