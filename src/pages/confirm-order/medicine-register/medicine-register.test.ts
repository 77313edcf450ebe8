/*
 * Checks the registration for prescription medicines: refused answers leave the draft as it was,
 * and accepted ones are merged into it. The draft is filled before the page opens, which lies over
 * another page so that its closing can be seen.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {fill, mobiles, openPage, pass, press} from '@/testing/open-page'

/**
 * The address stands for the choices that saving must not touch. Phone number and age are missing,
 * so the form isn't complete yet.
 */
const slot = {selectedAddress: {id: 5}, medicineInfo: {name: '林小满', sex: ['女']}}

const open = (given: object | null) =>
  openPage(
    'MedicineRegister',
    {},
    {as: mobiles.shopper, over: ['About'], before: () => refresh('preOrderCommonData', given)},
  )

test('mistakes are explained, and the right answers go to the checkout without changing other choices', async () => {
  const {shown} = await open(slot)
  expect(screen.getByDisplayValue('林小满')).toBeVisible()
  expect(screen.getByText('女')).toBeVisible()
  const isRefused = async (fault: string) => {
    await press('保存')
    expect(screen.getByText(fault)).toBeTruthy()
    expect(getCommonData().preOrderCommonData).toEqual(slot)
    await pass(5000)
  }
  await fill('联系方式', '12900001234')
  await isRefused('请输入正确的联系方式')
  await fill('联系方式', '+86 199 0000 1234')
  // Each is refused for its own reason: below ten, a leading zero, four digits, and a character
  // that is no digit.
  for (const age of ['9', '034', '1000', '34岁']) {
    await fill('年龄', age)
    await isRefused('请输入实际年龄')
  }
  await fill('年龄', '34')
  await press('保存')
  expect(shown().name).toBe('About')
  const medicineInfo = {name: '林小满', sex: ['女'], contactDetails: '19900001234', age: '34'}
  expect(getCommonData().preOrderCommonData).toEqual({...slot, medicineInfo})
})

test('the picker for the sex starts with “male”', async () => {
  await open(null)
  await press('保存')
  expect(screen.getByText('请输入购药人姓名')).toBeTruthy()
  // Confirming without turning the picker chooses its first entry.
  await press('请选择')
  await press('确定')
  expect(screen.getByText('男')).toBeVisible()
})
