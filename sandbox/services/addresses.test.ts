/** @jest-environment node */
import {visitor} from '../visitor'

const region = ['上海市', '上海市', '黄浦区'].map((name, index) => ({id: index + 1, code: '', name, level: index + 1}))
const address = {receiverName: '陆青杉', receiverPhone: '19900004321', districtList: region, detail: '7楼', type: 'O2O'}

test('even the first address becomes the default only on request, and an incomplete one is refused', async () => {
  const ask = visitor()
  const save = (body: object) => ask('POST /api/basic/address/save', body)
  await ask('POST /sandbox/sign-in', {mobile: '19900009999'})
  expect(await save({...address, districtList: region.slice(0, 2)})).toMatchObject({success: false})
  expect(await save({...address, receiverPhone: '123'})).toMatchObject({success: false})

  // The app adds the merchant to the body of every request. It is no part of an address.
  await save({...address, isDefault: false, merchantId: 31})
  const {data} = await ask('GET /api/basic/address/list?type=o2o')
  expect(data).toMatchObject([{isDefault: false, fullAddress: '7楼,黄浦区,上海市', personName: '陆青杉'}])
  expect(data[0]).not.toHaveProperty('merchantId')
  expect(await ask('GET /api/basic/address/list?type=bbc')).toMatchObject({data: []})

  await save({id: data[0].id, isDefault: true})
  expect(await ask(`GET /api/basic/address/list?id=${data[0].id}`)).toMatchObject({
    data: [{isDefault: true, detail: '7楼'}],
  })
})
