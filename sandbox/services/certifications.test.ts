/** @jest-environment node */
import {visitor} from '../visitor'

const save = 'POST /api/basic/user/certification/save'
const update = 'POST /api/basic/user/certification/update'
const ming = {name: '王明', certificateNumber: '310101198803051236'}
const yun = {name: '沈素云', certificateNumber: '310101196104021224', gender: '2', mobile: '19900002222'}

test('a name must match its ID number, and exactly one person is the default', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: '19900007777'})
  const list = async () => (await ask('GET /api/basic/user/certification/list')).data
  // None of these may leave a trace: the list further down holds exactly the two people who are
  // saved afterwards.
  for (const wrong of [
    {...ming, name: '王'},
    {...ming, certificateNumber: '310101'},
    {...ming, name: '驳回'},
  ])
    expect(await ask(save, wrong)).toMatchObject({success: false})

  await ask(save, ming)
  await ask(save, yun)
  // The number is known by now. With the same name it fails as a duplicate, and with another name
  // it fails because the two don't belong together.
  for (const known of [ming, {...ming, name: '王小明'}]) expect(await ask(save, known)).toMatchObject({success: false})
  const [first, second] = await list()
  expect(await list()).toMatchObject([
    {...ming, isDefault: true, realVerified: '1'},
    {...yun, gender: 2, isDefault: false},
  ])

  await ask(save, {id: second.id, isDefault: true})
  expect(await ask('GET /api/basic/user/certification/default')).toMatchObject({data: {name: yun.name}})
  // This number still belongs to the second entry, so the first can't take it over.
  expect(await ask(update, {...yun, id: first.id})).toMatchObject({success: false})
  // An entry's own number doesn't count as a duplicate, and the mobile number, which isn't sent,
  // must survive.
  await ask(update, {id: second.id, name: '沈云', certificateNumber: yun.certificateNumber})
  expect(await ask(`GET /api/basic/user/certification/query/${yun.certificateNumber}`)).toMatchObject({
    data: {name: '沈云', mobile: yun.mobile},
  })
  // The default is deleted here, so the mark has to pass to the person who is left.
  await ask(`DELETE /api/basic/user/certification/delete/${second.id}`)
  expect(await list()).toMatchObject([{id: first.id, isDefault: true}])
})
