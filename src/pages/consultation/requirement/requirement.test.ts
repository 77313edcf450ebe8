/*
 * Drives the whole consultation form through the rendered page, against a sandbox backend whose
 * data and troubles each test sets. The form has two steps: the name step with identity number and
 * guardian, and then the doctor's questions. Troubles delay or break single requests, and `pass`
 * moves the time on, so the tests decide which answer comes first. Data and troubles that must
 * affect the opening requests are set in `before`; those set after `open` meet later requests.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {useOpenToasts} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {change, fill, mobiles, openPage, pass, press, pressBack, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const ASK = '/api/item/purchase/inquiries'
const LAST = '/api/item/purchase/last/info'
const PATIENTS = '/api/basic/patient/list'
const SAVE = '/api/basic/user/certification/save'
/**
 * A man born on 1988-03-05, as the digits 7 to 14 and the odd 17th digit say. He isn't the default
 * person of the account, so the saved answers don't belong to him.
 */
const NUMBER = '310101198803051236'

/**
 * The options are spread last, so a test can replace the account as well.
 */
const open = (options?: Options, type?: string) =>
  openPage('RequirementCreate', type ? {type} : {}, {as: mobiles.shopper, ...options})

/**
 * Opens a list, ticks the options and confirms them. Without the last press the ticks would be
 * lost.
 */
const choose = async (row: RegExp, ...options: string[]) => {
  await press(row)
  for (const option of options) await press(option)
  await press('选择')
  await pass(500)
}

test('a returning patient only has to add the diseases, and gets to the doctor once', async () => {
  // The two pieces have to arrive as `quantity: 2` in the consultation that the sandbox stores.
  const lines = [{shopSkuId: 108021, purchaseQty: 2}]
  const {sandbox, sent, shown} = await open(
    {also: ['Login'], before: () => refresh('purchaseOrderLineList', lines)},
    'internal',
  )
  await press('下一步')
  await press('开始问诊') // The second tap of a double tap must not press the next step's button.
  expect(screen.queryByText('请选择病症')).toBeNull()
  await pass(500)
  expect(screen.getByText('高血压/冠心病')).toBeOnTheScreen()
  // The same button now works, because time has passed since the step changed, and the missing
  // diseases are reported.
  await press('开始问诊')
  expect(screen.getByText('请选择病症')).toBeOnTheScreen()

  // Ticks are lost when the sheet is closed, but kept during another search.
  await press(/^病症 /)
  await press('慢性胃炎')
  await press('关闭')
  await pass(500)
  // The placeholder is back, so the gastritis ticked before closing is forgotten. It must be
  // missing in the text checked below, too.
  expect(screen.getByText('请选择, 可多选')).toBeOnTheScreen()
  await press(/^病症 /)
  await press('痛风')
  const field = screen.getByPlaceholderText('请输入病症关键字')
  fireEvent(field, 'submitEditing', {nativeEvent: {text: '偏头痛'}})
  await pass(500)
  await press('偏头痛')
  await press('选择')
  await pass(500)
  // Gout was ticked before the search and migraine after it; both are kept, in this order.
  expect(screen.getByText('痛风/偏头痛')).toBeOnTheScreen()

  // The first request is refused once, which leads to the login page. The next one is slow, so
  // that another press falls into the time around the repeated request.
  await sandbox.trouble(ASK, {does: 'fail', status: 401, times: 1})
  await press('开始问诊')
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await sandbox.trouble(ASK, {does: 'slow', ms: 500})
  await change(finishLogin)
  await press('开始问诊')
  await pass(500)
  // The refused request and exactly one more: the login and the second press together don't ask
  // the doctor two times.
  expect(sent(ASK)).toHaveLength(2)
  const [demand] = (await sandbox.getData()).users[90001]!.demands
  expect(demand).toMatchObject({
    lines: [{shopSkuId: 108021, quantity: 2}],
    backUrl: 'navigateto://internal-purchase?tabIndex=1',
    patient: {name: '林小满', gender: 2, birthday: '1992-05-20', diseases_names: ['痛风', '偏头痛']},
  })
  expect(shown()).toMatchObject({name: 'WebPage', params: {title: '在线问诊'}})
})

test('the last purchase arrives late, and replaces nothing and fills in no other patient’s answers', async () => {
  // The answer needs 2000 ms, so that the fields below are filled in before it comes.
  const {sandbox, sent} = await open({before: (sandbox) => sandbox.trouble(LAST, {does: 'slow', ms: 2000})})
  await fill('姓名', '王明')
  await fill('身份证号码', NUMBER)
  await fill('联系方式', '+86 199 0000 1234')
  // Sex and birthday weren't typed; they are read from the identity number.
  expect(screen.getByText('男')).toBeOnTheScreen()
  expect(screen.getByText('1988-03-05')).toBeOnTheScreen()
  await pass(2000)
  expect(screen.getByDisplayValue('王明')).toBeOnTheScreen()

  await press('下一步')
  // Whoever declines the consent to the name check sends nothing.
  await press('取消')
  expect(sent(SAVE)).toEqual([])
  // Fails once, so the same press succeeds the second time and the message has to disappear.
  await sandbox.trouble(SAVE, {does: 'fail', times: 1})
  await press('下一步')
  await press('同意实名认证')
  expect(screen.getByText('实名失败，请核实用户信息后重新提交')).toBeOnTheScreen()
  await press('下一步')
  await press('同意实名认证')
  await pass(500)
  expect(screen.queryByText('实名失败，请核实用户信息后重新提交')).toBeNull()
  // The last purchase belongs to another identity number, so no yes or no is ticked and all four
  // lists are empty: allergies, past illnesses, family illnesses and diseases.
  expect(screen.queryByRole('radio', {checked: true})).toBeNull()
  expect(screen.getAllByText('请选择, 可多选')).toHaveLength(4)

  await choose(/^过敏史 /, '海鲜')
  // Going back to the name and on again with the same patient must keep what was just chosen.
  await press('返回')
  await press('下一步')
  await pass(500)
  expect(screen.getByText('海鲜')).toBeOnTheScreen()

  await press('返回')
  // The number of the account's default person, to whom the last purchase belongs. Once the name
  // fits too, the form goes on without asking for consent, and the answers of the last purchase
  // replace those of the previous patient.
  await fill('身份证号码', '310101199205201224')
  await press('下一步')
  await press('取消') // This number is verified, but with another name.
  await fill('姓名', '林小满')
  await press('下一步')
  await pass(500)
  expect(screen.getByText('高血压/冠心病')).toBeOnTheScreen()
  expect(screen.queryByText('海鲜')).toBeNull()
})

test('the last answers are filled in, even if they arrive while the name is verified', async () => {
  const {sandbox} = await open({before: ({trouble}) => trouble(LAST, {does: 'slow', ms: 1000})})
  // Set after opening, so it slows down the list request of the name check and not the first one.
  await sandbox.trouble('*/certification/list', {does: 'slow', ms: 1500})
  await press('下一步')
  // After 1000 ms the last purchase is there while the check still runs; after 2000 ms in all, the
  // check is over too. The answers have to survive that change of step.
  await pass(1000)
  await pass(1000)
  expect(screen.getByText('高血压/冠心病')).toBeOnTheScreen()
})

// Penicillin comes from the last purchase and seafood from the saved patient. The purchase's
// findings stand first, whichever answer comes first, and if one request fails, the other's
// finding stands alone.
test.each([
  {when: 'the last purchase comes first', path: PATIENTS, trouble: {does: 'slow', ms: 1000}, allergy: '青霉素/海鲜'},
  {when: 'the last purchase comes last', path: LAST, trouble: {does: 'slow', ms: 1000}, allergy: '青霉素/海鲜'},
  {when: 'the last purchase can’t be read', path: LAST, trouble: {does: 'offline'}, allergy: '海鲜'},
  {when: 'the patients can’t be read', path: PATIENTS, trouble: {does: 'fail'}, allergy: '青霉素'},
] as const)('a newly saved allergy stands in the form, also if $when', async ({path, trouble, allergy}) => {
  await open({
    async before(sandbox) {
      const [patient] = (await sandbox.getData()).users[90001]!.patients
      await sandbox.setData({users: {90001: {patients: [{...patient, allergy: '海鲜'}]}}})
      await sandbox.trouble(path, trouble)
    },
  })
  // Neither request may show a message when it fails, since people can answer the questions
  // themselves.
  expect(useOpenToasts.getState()).toEqual([])
  await press('下一步')
  await pass(1000)
  expect(screen.getByText(allergy)).toBeOnTheScreen()
})

// A finding can be shown at once, but a "no" from the last purchase might be outdated by an
// illness in the saved patient. So it waits for that answer. The second case fails first and is
// asked for again when the user goes on.
test.each([
  {why: 'is slow', troubles: [{does: 'slow', ms: 3000}]},
  {
    why: 'has failed, and is slow once it is asked for again',
    troubles: [
      {does: 'offline', times: 1},
      {does: 'slow', ms: 3000},
    ],
  },
] as const)('“no” isn’t filled in before the saved patients have come, whose answer $why', async ({troubles}) => {
  await open({
    async before(sandbox) {
      const {demands, patients} = (await sandbox.getData()).users[90001]!
      // The first demand is the last purchase. It calls the patient healthy where the saved record
      // names an allergy, a family illness and a bad liver, so a hasty "no" would be visible.
      const [last, ...others] = demands
      const healthy = {...last!.patient, allergy: '无', family_medical: '无'}
      const [patient] = patients
      const ill = {...patient!, allergy: '青霉素', family_medical: '乙肝', liver_function: '1'}
      await sandbox.setData({users: {90001: {demands: [{...last!, patient: healthy}, ...others], patients: [ill]}}})
      for (const trouble of troubles) await sandbox.trouble(PATIENTS, trouble)
    },
  })
  await press('下一步')
  await pass(500)
  // The past illness is a finding and appears immediately. Allergies, family illnesses and
  // diseases are still open, which makes three placeholders.
  expect(screen.getByText('高血压')).toBeOnTheScreen()
  expect(screen.getAllByText('请选择, 可多选')).toHaveLength(3)
  expect(screen.queryByRole('radio', {checked: true})).toBeNull()

  // The user answers before the saved patient arrives with hepatitis B in the family. This "无"
  // must stay, while the untouched allergies are filled in.
  await choose(/^家族病史 /, '无')
  await pass(3000)
  expect(screen.getByText('青霉素')).toBeOnTheScreen()
  expect(screen.getByText('无')).toBeOnTheScreen()
  // The first radio is 是 of the first question, the fourth is 否 of the second: the liver is ill by
  // the saved record, and the kidneys are fine.
  const [ill, , , healthy] = screen.getAllByRole('radio') // Each question has 是 and 否.
  expect(ill).toBeChecked()
  expect(healthy).toBeChecked()
})

// In the last case the record is gone afterwards, but the allergy was already on the screen and so
// it stays.
test.each([
  {does: 'saves', during: 'name', before: '无', after: [{allergy: '青霉素'}]},
  {does: 'saves', during: 'questions', before: '无', after: [{allergy: '青霉素'}]},
  {does: 'deletes with the patient', during: 'questions', before: '青霉素', after: []},
])(
  'an allergy that another phone $does while the form asks for the $during stands in the form',
  async ({during, before, after}) => {
    const {sandbox} = await open({
      async before({getData, setData}) {
        const {demands, patients} = (await getData()).users[90001]!
        const healthy = {...demands[0]!, patient: {...demands[0]!.patient, allergy: '无'}}
        await setData({users: {90001: {demands: [healthy], patients: [{...patients[0]!, allergy: before}]}}})
      },
    })
    if (during === 'questions') await press('下一步')
    await pass(500)
    const [patient] = (await sandbox.getData()).users[90001]!.patients
    // An empty `after` leaves no patient at all; otherwise the first patient is saved again with
    // the new allergy.
    await sandbox.setData({users: {90001: {patients: after.map((change) => ({...patient!, ...change}))}}})
    // One hour in milliseconds. On the return the form has to learn of the change without being
    // opened anew.
    await visitOtherApp(3_600_000)
    if (during === 'name') await press('下一步')
    expect(screen.getByText('青霉素')).toBeOnTheScreen()
  },
)

test('a patient’s birthday isn’t in the future', async () => {
  await open()
  // The digits 7 to 14 say 2090-03-05.
  await fill('身份证号码', '310101209003051236')
  await press('取消') // The app takes the patient for a child, who needs a guardian.
  await press('下一步')
  expect(screen.getByText('身份证号码有误')).toBeOnTheScreen()

  await press(/^生日/)
  // Taken from the clock, because the last year on offer moves with it.
  const thisYear = new Date().getFullYear()
  expect(screen.getByText(`${thisYear}年`)).toBeOnTheScreen()
  expect(screen.queryByText(`${thisYear + 1}年`)).toBeNull()
})

/**
 * Born on 2019-03-12, and marked as verified, so that the form can take this person from the list
 * without a new name check.
 */
const child = {
  id: 2,
  name: '林知遥',
  certificateNumber: '310101201903121037',
  mobile: '19900002222',
  realVerified: '1',
}

test('the form is about whoever needs another consultation, and not about the user', async () => {
  const {name, certificateNumber, mobile} = child
  const guardian = {guardianName: '王明', guardianCertificateNumber: NUMBER}
  // The form calls the number `id_no`, while a certified person has it as `certificateNumber`.
  const askedFor = {name, mobile, id_no: certificateNumber, ...guardian}
  await openPage('RequirementCreate', {askedFor}, {as: mobiles.shopper})
  for (const value of [name, certificateNumber, mobile, '王明'])
    expect(screen.getByDisplayValue(value)).toBeOnTheScreen()
})

test('a child gets a doctor only with an adult guardian', async () => {
  const {sent} = await open()
  await fill('姓名', child.name)
  await fill('身份证号码', child.certificateNumber)
  await pass(500)
  await press('补充监护人')
  await press('下一步')
  expect(screen.getByText('请输入监护人姓名')).toBeOnTheScreen()
  // The child as its own guardian: the name and number are filled in, so the age is what is
  // refused.
  await fill('请输入监护人姓名', child.name)
  await fill('请输入监护人身份证号', child.certificateNumber)
  await press('下一步')
  expect(screen.getByText('监护人须年满18岁')).toBeOnTheScreen()
  await fill('请输入监护人姓名', '王明')
  await fill('请输入监护人身份证号', NUMBER)
  await press('下一步')
  await press('同意实名认证')
  await pass(500)
  // The child has no earlier purchase or saved patient to recall from, so each question has to be
  // answered by hand.
  for (const no of screen.getAllByText('否')) await press(no)
  for (const list of ['过敏史', '过往病史', '家族病史']) await choose(new RegExp(`^${list} `), '无')
  await choose(/^病症 /, '慢性胃炎')
  await press('开始问诊')
  expect(sent(ASK)).toMatchObject([
    {
      body: {
        purchaseOrder: {
          baseData: {patientInfo: {name: child.name, guardianName: '王明', guardianCertificateNumber: NUMBER}},
        },
      },
    },
  ])
})

test('the form shows whoever was chosen or made the default, and after a deletion the default person', async () => {
  const {sandbox} = await open({
    async before(sandbox) {
      const {certifiedPeople} = (await sandbox.getData()).users[90001]!
      await sandbox.setData({users: {90001: {certifiedPeople: [...certifiedPeople, child]}}})
    },
  })
  await press('选择其他问诊人')
  await press('林知遥')
  await pass(500)
  expect(screen.getByDisplayValue(child.certificateNumber)).toBeOnTheScreen()
  expect(screen.getByText('2019-03-12')).toBeOnTheScreen()

  await press('选择其他问诊人')
  // The list can't be read again after the new default is saved. The form shows the person
  // nevertheless, because the choice is made before the requests.
  await sandbox.trouble('*/certification/list', {does: 'offline', times: 1})
  await press(screen.getAllByText('默认问诊人')[0]!)
  await pass(500)
  expect(screen.getByDisplayValue('林小满')).toBeOnTheScreen()

  await press('选择其他问诊人')
  // The first press is on the second card, which is the child's, and the next one confirms the
  // deletion.
  await press(screen.getAllByText('删除')[1]!)
  await press('删除')
  await pass(500)
  expect(screen.getByDisplayValue('林小满')).toBeOnTheScreen()
})

test('the form follows a new default person until somebody is chosen or typed', async () => {
  const {sandbox} = await open({
    async before(sandbox) {
      const {certifiedPeople} = (await sandbox.getData()).users[90001]!
      const parents = [
        {id: 2, name: '林大山', certificateNumber: '310101195607081232', realVerified: '1'},
        {id: 3, name: '周母', certificateNumber: '310101195803121248', realVerified: '1'},
      ]
      await sandbox.setData({users: {90001: {certifiedPeople: [...certifiedPeople, ...parents]}}})
    },
  })
  // Removes whoever is last in the list: first the mother, who is the default by then, and later
  // the father.
  const removeLast = async () => {
    await press('选择其他问诊人')
    await press(screen.getAllByText('删除').at(-1)!)
    await press('删除')
    await pass(500)
  }
  await press('选择其他问诊人')
  await press(screen.getAllByText('默认问诊人').at(-1)!)
  await pass(500)
  expect(screen.getByDisplayValue('周母')).toBeOnTheScreen()

  await press('选择其他问诊人')
  await press('林大山')
  await pass(500)
  // The default person is deleted, but the father was chosen by hand, so the form doesn't move on
  // to another default.
  await removeLast()
  expect(screen.getByDisplayValue('林大山')).toBeOnTheScreen()

  await fill('姓名', '王明')
  await fill('身份证号码', NUMBER)
  // Now the father is deleted, while the form holds a typed name and number that belong to nobody
  // in the list.
  await removeLast()
  expect((await sandbox.getData()).users[90001]!.certifiedPeople).toHaveLength(1)
  for (const typed of ['王明', NUMBER]) expect(screen.getByDisplayValue(typed)).toBeOnTheScreen()
})

test('nothing goes wrong if the user leaves the page before a person is deleted', async () => {
  const {sandbox, shown} = await open()
  await press('选择其他问诊人')
  // The list is asked for after the deletion, and its answer comes when the page is already
  // closed.
  await sandbox.trouble('*/certification/list', {does: 'slow', ms: 1000})
  await press('删除')
  await press('删除')
  // Going back once closes the sheet, and the second time leaves the page.
  await pressBack()
  await pressBack()
  expect(shown().name).toBe('Home')
  await pass(1000)
})

// The check needs 1000 ms. With 0 the child is chosen while it runs, with 1500 when it has just
// finished.
test.each([
  {when: 'before the first name is verified', afterMs: 0},
  {when: 'right afterwards', afterMs: 1500},
])('the form doesn’t go on with a patient who was replaced $when', async ({afterMs}) => {
  const {sandbox} = await open({
    async before(sandbox) {
      const {certifiedPeople} = (await sandbox.getData()).users[90001]!
      await sandbox.setData({users: {90001: {certifiedPeople: [...certifiedPeople, child]}}})
    },
  })
  await sandbox.trouble('*/certification/list', {does: 'slow', ms: 1000})
  await press('下一步')
  await press('选择其他问诊人')
  await pass(afterMs)
  await press('林知遥')
  // Long enough for the late answer of the first check, which must not carry the child to the
  // questions.
  await pass(2000)
  expect(screen.getByDisplayValue('林知遥')).toBeVisible()
  expect(screen.getByText('下一步')).toBeVisible()
})
