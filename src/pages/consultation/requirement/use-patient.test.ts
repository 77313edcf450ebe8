/*
 * Checks how the form verifies a patient's name and number before it shows the doctor's questions.
 * `openWith` gives the account a single certified person, and each test then types a name or
 * number that fits that record more or less. Reaching the question about the liver means that the
 * patient passed; the refusal message means the opposite. Several tests also read the sandbox
 * afterwards, to see which record was added, corrected or left alone.
 */
import {screen} from '@testing-library/react-native'
import {fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const UPDATE = '*/certification/update'
/**
 * Ends in X, which is a valid check digit, so that upper and lower case can be compared.
 */
const NUMBER = '31010119880305124X'
const REFUSED = '实名失败，请核实用户信息后重新提交'

const ayigul = {id: 1, name: '阿依古丽·买买提', certificateNumber: NUMBER, gender: 2, mobile: '19900001111'}
const peopleIn = async (sandbox: Sandbox) => (await sandbox.getData()).users[90001]!.certifiedPeople

/** Opens the form with this person, who is the only one and so the default. */
const openWith = (person: object) =>
  openPage(
    'RequirementCreate',
    {},
    {
      as: mobiles.shopper,
      // The given fields are spread last, so a test can also replace `realVerified`.
      before: ({setData}) =>
        setData({users: {90001: {certifiedPeople: [{...ayigul, isDefault: true, realVerified: '1', ...person}]}}}),
    },
  )

// Old cards have 15 digits: the year has two digits and the check digit is missing. 310101 880305
// 124 is therefore the same person as 310101 19880305 124 X. In each case the typed number has to
// match the record without a new consent.
test.each([
  {why: 'another point in the name', saved: {name: '阿依古丽.买买提'}},
  {why: 'a small "x" in the number', saved: {certificateNumber: NUMBER.toLowerCase()}},
  {why: 'the number of an old card', saved: {certificateNumber: '310101880305124'}},
])('a verified patient gets to the doctor’s questions, although the record has $why', async ({saved}) => {
  await openWith(saved)
  await fill('身份证号码', NUMBER)
  await press('下一步')
  await pass(500)
  expect(screen.getByText(/肝功能/)).toBeOnTheScreen()
})

test.each([
  {mistyped: 'name', saved: {name: '阿依古力'}, correct: () => fill('姓名', ayigul.name)},
  {mistyped: 'number', saved: {certificateNumber: '310101198803051258'}, correct: () => fill('身份证号码', NUMBER)},
])('a patient who was refused for a mistyped $mistyped corrects that record', async ({saved, correct}) => {
  const {sandbox} = await openWith({...saved, realVerified: '0'})
  // The update is answered with success but changes nothing, so the form has to look at the record
  // itself. It happens once, and the corrected update goes through.
  await sandbox.trouble(UPDATE, {does: 'answer', data: true, times: 1}) // The record stays refused.
  await press('下一步')
  await press('同意实名认证')
  await pass(500)
  expect(screen.getByText(REFUSED)).toBeOnTheScreen()

  await correct()
  await press('下一步')
  await press('同意实名认证')
  await pass(500)
  expect(screen.getByText(/肝功能/)).toBeOnTheScreen()
  // Still one record with the same id: the mistyped one was corrected, and no second one was
  // added.
  expect(await peopleIn(sandbox)).toEqual([{...ayigul, isDefault: true, realVerified: '1'}])

  // The list of people must know the correction as well, and not bring the mistyped text back into
  // the form.
  await press('返回')
  await press('选择其他问诊人')
  await press(ayigul.name)
  await pass(500)
  for (const text of [ayigul.name, NUMBER]) expect(screen.getByDisplayValue(text)).toBeOnTheScreen()
})

// In the last case the masked number can't prove that it is the same person, so the record must
// not be overwritten.
test.each([
  {own: 'nothing', saved: {name: '林小满', certificateNumber: '310101199205201224'}},
  {own: 'a refused record', saved: {name: '阿依古力', realVerified: '0'}},
  {own: 'a record with a masked number, perhaps of a namesake', saved: {certificateNumber: '3****X', gender: null}},
])(
  'a patient whom another account has verified gets to the doctor’s questions, and $own in this one stays as it is',
  async ({saved}) => {
    const {sandbox, sent} = await openWith(saved)
    const elsewhere = {id: 70001, name: ayigul.name, certificateNumber: NUMBER}
    // The query finds the person under an id that doesn't exist in this account.
    await sandbox.trouble('*/certification/query/*', {does: 'answer', data: elsewhere})
    await fill('姓名', ayigul.name)
    await fill('身份证号码', NUMBER)
    await press('下一步')
    await pass(500)
    expect(screen.getByText(/肝功能/)).toBeOnTheScreen()
    // The pattern fits both `save` and `update`, so neither was sent.
    expect(sent('*/certification/*a*e')).toEqual([])
  },
)

test('a wrong name for a verified number doesn’t get to the doctor’s questions, although the backend saves it', async () => {
  const {sandbox} = await openWith({})
  await fill('姓名', '阿依古力')
  // Answers with success without saving anything verified, so `true` alone must not count as
  // proof.
  await sandbox.trouble('*/certification/save', {does: 'answer', data: true})
  await press('下一步')
  await press('同意实名认证')
  await pass(500)
  expect(screen.getByText(REFUSED)).toBeOnTheScreen()
})

// The name is equal, but the numbers differ, so the son gets a record of his own and the father's
// stays refused.
test('a son who has the name of his refused father doesn’t replace him', async () => {
  const father = {name: '王明', certificateNumber: '310101196003051219', gender: 1, realVerified: '0'}
  const son = {name: '王明', certificateNumber: '310101199108121237', realVerified: '1'}
  const {sandbox} = await openWith(father)
  await fill('身份证号码', son.certificateNumber)
  await press('下一步')
  await press('同意实名认证')
  await pass(500)
  expect(screen.getByText(/肝功能/)).toBeOnTheScreen()
  expect(await peopleIn(sandbox)).toMatchObject([father, son])
})

test('a saved allergy that arrives after the user has gone back to the name still stands in the form', async () => {
  await openPage(
    'RequirementCreate',
    {},
    {
      as: mobiles.shopper,
      async before({getData, setData, trouble}) {
        const [patient] = (await getData()).users[90001]!.patients
        await setData({users: {90001: {patients: [{...patient, allergy: '海鲜'}]}}})
        // After 500 ms the user is back at the name, and the answer comes while that step is
        // shown. The questions then have to join it to the penicillin of the last purchase.
        await trouble('/api/basic/patient/list', {does: 'slow', ms: 5000})
      },
    },
  )
  await press('下一步')
  await pass(500)
  await press('返回')
  await pass(5000)
  await press('下一步')
  await pass(500)
  expect(screen.getByText('青霉素/海鲜')).toBeOnTheScreen()
})
