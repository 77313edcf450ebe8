import {getCommonData, refresh} from '@/services/common-data'
import {chooseAddress} from '.'

test('a checkout outlasts an expired login, but not a change of user', async () => {
  const signIn = (id?: number) => refresh('user', {id})
  const address = {id: 5}
  await signIn(1)
  await chooseAddress(address, 'PreOrder')
  await chooseAddress(address, 'SFDoorToDoor')

  await signIn()
  await signIn(1)
  expect(getCommonData()).toMatchObject({
    preOrderCommonData: {selectedAddress: address},
    doorToDoorSelectedAd: address,
  })
  await signIn()
  await signIn(2)
  expect(getCommonData().preOrderCommonData).toBeUndefined()
  expect(getCommonData().doorToDoorSelectedAd).toBeUndefined()
})
