/** @jest-environment node */
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

const path = '/api/item/content/up'

test('favourites, followed stores and the browsing history list the latest first', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  const done = async (targetType: string, targetId: string) =>
    (await ask(`GET ${path}/list-is-op?targetType=${targetType}&targetId=${targetId}`)).data

  await ask(`POST ${path}/create`, {opType: 'CONCERN', targetType: 'SHOP', targetId: 303})
  // Ids arrive as numbers or as strings. The cancelled '301' must match the number that is stored.
  await ask(`POST ${path}/batch-cancel`, {opType: 'CONCERN', targetType: 'SHOP', targetId: ['301']})
  expect(await done('SHOP', '301,303')).toEqual([
    {targetId: 301, operated: []},
    {targetId: 303, operated: ['CONCERN']},
  ])

  for (const opType of ['FAVORITES', 'LOOK']) {
    await ask(`POST ${path}/create`, {opType, targetType: 'ITEM', targetId: 10502})
    // Each new entry must come first in its own list, whatever the samples contain.
    const {data} = await ask(`GET ${path}/page-UP-item?opType=${opType}`)
    expect(data.data[0]).toMatchObject({
      shopItemId: 10502,
      name: expect.stringContaining('维生素'),
      isItemDelete: false,
    })
  }
  // The look was recorded too, but for goods only the favourite is reported.
  expect(await done('ITEM', '10502')).toEqual([{targetId: 10502, operated: ['FAVORITES']}])
  // Goods can be favourites or be looked at, but a LIKE has no list to go to and is refused.
  expect(await ask(`POST ${path}/create`, {opType: 'LIKE', targetType: 'ITEM', targetId: 10502})).toMatchObject({
    success: false,
  })
})
