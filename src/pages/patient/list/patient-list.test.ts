/*
 * Plays one visit to the patient list against the sandbox backend: a refused change of the
 * default, a slow one, then the way to the edit page.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

test('a patient shows as the default at once, but not if the backend refuses', async () => {
  const {sandbox, shown} = await openPage('PatientList', {}, {as: mobiles.shopper})
  expect(screen.getByText('林*满')).toBeOnTheScreen()
  const isDefault = (place: number) => expect(screen.getAllByRole('checkbox')[place]).toBeChecked()
  const makeDefault = async () => {
    await press(screen.getAllByText('默认')[1]!)
    await press('确定')
  }
  const UPDATE = '/api/basic/patient/update'
  // Fails once only, so the later attempt gets through.
  await sandbox.trouble(UPDATE, {does: 'fail', times: 1})
  await makeDefault()
  isDefault(0)

  await pass(500)
  await sandbox.trouble(UPDATE, {does: 'slow', ms: 2000})
  await makeDefault()
  // The backend needs 2000 ms, so this sees the new default before its answer, and the next check
  // sees it after.
  isDefault(1)
  await pass(2000)
  isDefault(1)

  await pass(500)
  await press(screen.getAllByText('编辑')[1]!)
  expect(shown()).toMatchObject({name: 'PatientEdit', params: {type: 'edit', id: 2}})
})
