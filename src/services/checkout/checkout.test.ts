/*
 * Follows two chosen addresses through the shared common data: stored as a guest, kept when a user
 * is set, gone after `forgetPerson`. The steps build on each other, so each is awaited.
 */
import {forgetPerson, getCommonData, refresh} from '@/services/common-data'
import {setChosenAddress} from '.'

test("a guest's choices outlast the login, and are deleted when the user signs out", async () => {
  await setChosenAddress({id: 6}, 'SFDoorToDoor')
  await setChosenAddress({id: 5}, 'PreOrder')
  await refresh('user', {id: 1})
  expect(getCommonData()).toMatchObject({
    preOrderCommonData: {selectedAddress: {id: 5}},
    doorToDoorSelectedAd: {id: 6},
  })
  await forgetPerson()
  expect(getCommonData().preOrderCommonData).toBeUndefined()
  expect(getCommonData().doorToDoorSelectedAd).toBeUndefined()
})
