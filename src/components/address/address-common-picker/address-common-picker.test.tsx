/*
 * Tests the picker with a mocked backend: it walks from the first step to the second, lets the
 * second list fail once, and loads it again.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {getApiBasicDistrictPage} from '@/api/basic/address'
import {Portal} from '@/kit/portal'
import {Text} from '@/kit/text'
import {AddressCommonPicker} from '.'

jest.mock('@/api/basic/address', () => ({getApiBasicDistrictPage: jest.fn()}))

jest.useFakeTimers()

const ask = jest.mocked(getApiBasicDistrictPage)
const press = async (role: 'button' | 'radio' | 'tab', name: string) => {
  fireEvent.press(screen.getByRole(role, {name}))
  // Lets the mocked answer arrive and the picker draw it before the next press.
  await act(() => jest.advanceTimersByTimeAsync(10))
}

test('each step lists the parts of the chosen district, and can be loaded again after a failure', async () => {
  // Each list has one district whose name repeats the request. So "2 in 1" proves that level 2 was
  // requested with the id chosen at level 1.
  ask.mockImplementation(async ({level, parentId}) => ({
    data: [{id: level, level, code: '', name: `${level} in ${parentId}`, alias: 'a'}],
  }))
  const handleOk = jest.fn()
  render(
    <Portal.Host>
      <AddressCommonPicker level={2} handleOk={handleOk}>
        <Text>地区</Text>
      </AddressCommonPicker>
    </Portal.Host>,
  )
  await press('button', '地区')
  // Fails just one request, the one that the next press causes. The retry gets the normal answer
  // again.
  ask.mockRejectedValueOnce(new Error())
  await press('radio', '1 in undefined')
  await press('button', '重新加载')
  await press('radio', '2 in 1')
  expect(handleOk).toHaveBeenCalledWith(expect.objectContaining({provinceId: 1, cityId: 2}))
})
