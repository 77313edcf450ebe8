import {forgetPerson, getCommonData, refresh} from '@/services/common-data'
import {setChosenAddress} from '.'

test("a guest's choices outlast the login, and are deleted when the user signs out", async () => {
  const address = {id: 5}
  const choose = async () => {
    await setChosenAddress(address, 'PreOrder')
    await setChosenAddress(address, 'SFDoorToDoor')
  }
  await choose()
  await refresh('user', {id: 1})
  expect(getCommonData()).toMatchObject({
    preOrderCommonData: {selectedAddress: address},
    doorToDoorSelectedAd: address,
  })
  await forgetPerson()
  expect(getCommonData().preOrderCommonData).toBeUndefined()
  expect(getCommonData().doorToDoorSelectedAd).toBeUndefined()
})
