/*
 * Plays the picker together with an owner that loads districts, as a real page would. `show`
 * renders it, `press` acts on it by role and label, and `isOpen` tells whether the sheet is still
 * there. The mocks are shared by the tests and cleared before each one. The timers are fake, so a
 * test must move the clock before it can see the sheet gone.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {Portal} from '@/kit/portal'
import {Text} from '@/kit/text'
import {storage} from '@/platform/storage'
import {sortByPinyin} from './district-list'
import {AddressPicker} from '.'
import type {AddressPickerProps, District, RegionSelection} from '.'

jest.useFakeTimers()

/**
 * Lists by the id of their parent, where 1 is the parent of the provinces. Shanghai's list is
 * empty on purpose, to reach the case of a step without districts.
 */
const districts: Record<number, District[]> = {
  1: [
    {id: 31, name: '上海', code: 'S', pinyin: 'shanghai', level: 1},
    {id: 44, name: '广东', code: 'G', pinyin: 'guangdong', level: 1},
  ],
  31: [],
  44: [{id: 4401, name: '广州', code: 'GZ', pinyin: 'guangzhou', level: 2}],
}

const handleOk = jest.fn()
const onClose = jest.fn()
const onSelect = jest.fn()

/**
 * `props` is spread last, so a test can replace what the owner passes. A fixed `source`, for
 * example, acts like a next list that never arrives.
 */
function Owner(props: AddressPickerProps) {
  const [source, setSource] = useState(districts[Number(props.initAddress?.provinceId ?? 1)])
  return (
    <AddressPicker
      level={2}
      source={source}
      onSelect={(chosen) => {
        onSelect(chosen)
        // `parentId` is null after the last level, so the list of cities then stays.
        if (chosen.parentId) setSource(districts[Number(chosen.parentId)])
      }}
      onStepPress={({parentId}) => setSource(districts[Number(parentId)])}
      {...{handleOk, onClose}}
      {...props}
    >
      <Text>地区</Text>
    </AddressPicker>
  )
}

const show = async (props: AddressPickerProps = {}) => {
  const app = render(
    <Portal.Host>
      <Owner {...props} />
    </Portal.Host>,
  )
  // Lets pending promises settle, such as the reading of a remembered region.
  await act(async () => {})
  return app
}
const press = (role: 'button' | 'radio' | 'tab', name: string) => fireEvent.press(screen.getByRole(role, {name}))
/**
 * The steps are the only tabs, so their absence means that the sheet is gone. The clock moves
 * first, to let the sheet finish leaving.
 */
const isOpen = () => {
  act(() => jest.advanceTimersByTime(250))
  return !!screen.queryByRole('tab')
}
const guangzhou = {province: '广东', provinceId: 44, provinceCode: 'G', city: '广州', cityId: 4401, cityCode: 'GZ'}

beforeEach(() => jest.clearAllMocks())

test('choosing a district of the last level closes the sheet and returns all levels, even for the same place again', async () => {
  await show()
  press('button', '地区')
  press('radio', '广东')
  press('radio', '广州')
  expect(isOpen()).toBe(false)
  expect(handleOk.mock.calls).toEqual([[guangzhou]])
  // The sheet opens on the city step again. Opening also forgets the last pressed row, or this
  // second press on the same row would count as a double tap.
  press('button', '地区')
  press('radio', '广州')
  expect(isOpen()).toBe(false)
})

test('while the next list loads, presses on the old one are ignored', async () => {
  // The second press meets the same row and counts as a double tap. Shanghai is another row, but
  // its level is 1 while the picker now waits for level 2.
  await show({source: districts[1]})
  press('button', '地区')
  press('radio', '广东')
  press('radio', '广东')
  press('radio', '上海')
  expect(onSelect).toHaveBeenCalledTimes(1)
  expect(screen.getAllByRole('tab')).toHaveLength(2)
  expect(screen.getByRole('tab', {name: '广东'})).toBeTruthy()
})

test('choosing another province clears the city', async () => {
  await show({initAddress: guangzhou})
  press('button', '地区')
  press('tab', '广东')
  press('radio', '上海')
  // Shanghai has no cities in this test, so the choice is complete.
  expect(isOpen()).toBe(false)
  expect(handleOk.mock.calls).toEqual([[{province: '上海', provinceId: 31, provinceCode: 'S'}]])
})

// In the first case one level of two is chosen, which `mustComplete` holds back. In the second the
// region equals `initAddress`, so there is nothing new to report.
test.each<[string, AddressPickerProps, RegionSelection]>([
  ['an incomplete region', {mustComplete: true}, {province: '广东', provinceId: 44, provinceCode: 'G'}],
  ['the initial region', {initAddress: guangzhou}, guangzhou],
])('closing the sheet with %s does not call handleOk', async (_, props, selection) => {
  await show(props)
  press('button', '地区')
  if (!props.initAddress) press('radio', '广东')
  press('button', '关闭')
  expect(onClose.mock.calls).toEqual([[selection]])
  expect(handleOk).not.toHaveBeenCalled()
})

test('the picker starts with the remembered region, which initAddress does not overwrite', async () => {
  const first = await show({remembered: true, initAddress: {province: '上海', provinceId: 31}})
  // The initial region is reported on mount but not stored. Only closing the sheet stores one.
  expect(await storage.get('address')).toBeNull()
  await storage.set('address', JSON.stringify(guangzhou))
  first.unmount()
  await show({remembered: true, initAddress: {province: '上海', provinceId: 31}})
  press('button', '地区')
  expect(screen.getByRole('tab', {name: '广州'})).toBeTruthy()
})

test('districts are sorted by their initials, and those without one are left out', () => {
  const named = (pinyin?: string) => ({id: pinyin ?? '', name: '', pinyin})
  // Both spellings with b share the group B and keep their given order, so only the first carries
  // the letter.
  const listed = sortByPinyin(['wuhan', 'beijing', undefined, 'Baoding', '3', ''].map(named))
  expect(listed.map(({id, letter}) => [letter, id])).toEqual([
    ['B', 'beijing'],
    ['', 'Baoding'],
    ['W', 'wuhan'],
  ])
})
