/** @jest-environment node */
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

test('an incomplete or known patient is refused, and only one is the default', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  const list = async () => (await ask('GET /api/basic/patient/list')).data
  expect(await list()).toMatchObject([
    {id: 1, gender: 2, isDefault: true, realVerified: '1'},
    {id: 2, guardianName: '林小满'},
  ])

  // Digits 7 to 14 of the card number are the date of birth, here 2023-01-01, so this patient is a
  // small child and needs a guardian.
  const baby = {name: '林知微', relation: '2', certificateNumber: '310101202301015424', mobile: mobiles.shopper}
  const guardian = {guardianName: '林小满', guardianCertificateNumber: '310101199205201224'}
  // Names the child as its own guardian, which has to be refused just like naming nobody.
  const itself = {guardianName: '林知微', guardianCertificateNumber: baby.certificateNumber}
  const save = (patient: object) => ask('POST /api/basic/patient/save', patient)
  expect(await save(baby)).toMatchObject({success: false})
  expect(await save({...baby, ...itself})).toMatchObject({success: false})
  await save({...baby, ...guardian, isDefault: true})
  // The same card number a second time is refused, even with complete data.
  expect(await save({...baby, ...guardian})).toMatchObject({success: false})
  const defaults = async () => (await list()).map(({isDefault}: {isDefault?: boolean}) => !!isDefault)
  // The new third patient asked to be the default, so the first one lost that mark.
  expect(await defaults()).toEqual([false, false, true])

  // Sends only the changed field. The name, card number and guardian must come from the stored
  // patient, or the update would be refused as incomplete.
  await ask('POST /api/basic/patient/update', {id: 2, isDefault: true})
  expect(await defaults()).toEqual([false, true, false])
  await ask('GET /api/basic/patient/delete/2')
  expect(await ask('GET /api/basic/patient/query/2')).toMatchObject({success: false})
  // Patient 2 was the default when it was deleted. No other patient takes over, so patient 1 stays
  // without the mark.
  expect(await ask('GET /api/basic/patient/query/1')).toMatchObject({data: {name: '林小满', isDefault: false}})
})

test('users who save themselves as a patient are certified, if nobody was certified before', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
  const save = async (relation: string, name: string, certificateNumber: string) => {
    const patient = {name, relation, certificateNumber, mobile: mobiles.employee}
    return (await ask('POST /api/basic/patient/save', patient)).data?.syncUserCert
  }
  // The saves run one after another, and their order matters. Relation 3 isn't the user, so the
  // first certifies nobody. The second is the user and certifies them. The third also claims to be
  // the user, but somebody is certified by then.
  expect([
    await save('3', '周母', '310101196104021224'),
    await save('1', '周青禾', '310101199205201224'),
    await save('1', '周青禾', '310101198803051236'),
  ]).toEqual([undefined, '1', undefined])
  expect(await ask('GET /api/basic/user/certification/default')).toMatchObject({data: {name: '周青禾'}})
})
