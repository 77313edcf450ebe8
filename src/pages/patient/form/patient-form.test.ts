/*
 * Tests the patient form from the first key press to the stored patient, with the sandbox as
 * backend. Many of them cause trouble on purpose, such as failed, slow or lost answers, an expired
 * login or changes from another phone, and then check the requests, the stored data and the page
 * stack. Recurring themes are that a patient is stored only once, that the user's own identity
 * doesn't mix with another person's, and that answers given elsewhere survive.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const SAVE = '/api/basic/patient/save'
const UPDATE = '/api/basic/patient/update'
/**
 * Digits 7 to 14 are the date of birth, here 19880305, which the form shows as 1988-03.
 */
const GROWN_UP = '310101198803051236'
/**
 * Born in 2019, so this number brings up the dialog about a guardian.
 */
const CHILD = '310101201903121037'
const NEWCOMER = '19900007777'

const params = {shopSku: '[{"shopSkuId":108021,"purchaseQty":1}]', type: 'normal', alfrom: 'Cart'} as const

/**
 * A saved patient whose relation is '3', a parent. The number has no default, since most tests
 * depend on its form, and `more` comes last so that it can add a guardian.
 */
const patient = (more: {certificateNumber: string; guardianName?: string; guardianCertificateNumber?: string}) => ({
  id: 7,
  name: '林建国',
  relation: '3',
  certificateType: 'ID_CARD_NUMBER',
  mobile: '19900007777',
  liver_function: '0',
  renal_function: '0',
  special: '无',
  allergy: '青霉素',
  pre_medical: '无',
  family_medical: '无',
  ...more,
})

/**
 * Filling in a child's number opens this dialog. The second wait lets it disappear before the test
 * goes on.
 */
async function closeDialog() {
  await pass(500) // A new dialog ignores presses for a moment.
  await press('补充监护人')
  await pass(500)
}

test('a buyer’s first patient, a child, needs a guardian, is saved once, and the consultation goes on', async () => {
  const {sandbox, sent, shown, stack} = await openPage(
    'PatientEdit',
    {type: 'add', params},
    {as: NEWCOMER, over: ['Cart']},
  )
  // The rows build on each other: each fills one more field, and the message names the next thing
  // that is missing or wrong.
  for (const [label, text, message] of [
    ['姓名', '', '请选择与本人关系'],
    ['姓名', '林2', '名字不可包含数字'],
    ['姓名', '林知遥', '请输入您的身份证号码'],
    ['证件号', '3101012019', '请输入合规的证件号'],
    ['证件号', GROWN_UP, '请输入手机号'],
    ['手机号', '1990000', '请输入正确的11位手机号'],
  ] as const) {
    // The first row has no text, because it checks a form that nobody has touched.
    if (text) await fill(label, text)
    await press('添加')
    expect(screen.getAllByText(message).at(-1)).toBeOnTheScreen()
    // After the first row this answers the missing relation. Later it only repeats the choice.
    await press('子女')
  }
  expect(screen.getByDisplayValue('1988-03')).toBeOnTheScreen()
  expect(screen.queryByText('监护人')).toBeNull()
  // The form takes spaces and the country code, and sends the bare 11 digits, as the body below
  // shows.
  await fill('手机号', '+86 199 0000 7777')
  await fill('证件号', CHILD)
  await closeDialog()
  expect(screen.getByDisplayValue('2019-03')).toBeOnTheScreen()
  await press('添加')
  expect(screen.getByText('请输入监护人姓名')).toBeOnTheScreen()
  await fill('请输入监护人姓名', '林小满')
  await fill('请输入监护人身份证号', GROWN_UP)

  await sandbox.trouble(SAVE, {does: 'fail', times: 1})
  await press('添加')
  expect(screen.getByDisplayValue('林知遥')).toBeOnTheScreen()
  // This press repeats the failed save, and the next one comes when nothing more may be sent.
  await press('添加')
  await press('添加')
  await pass(1000)
  // One request failed and one succeeded. The third press adds none.
  expect(sent(SAVE)).toHaveLength(2)
  // Nobody has answered the health questions, so '0' and 无 are what a new patient starts with.
  expect(sent(SAVE)[1]).toMatchObject({
    body: {
      relation: '2',
      certificateType: 'ID_CARD_NUMBER',
      certificateNumber: CHILD,
      mobile: '19900007777',
      guardianName: '林小满',
      liver_function: '0',
      allergy: '无',
    },
  })
  // The consultation knows the new patient by name and number, since an add form has no id to hand
  // on.
  const askedFor = {name: '林知遥', certificateNumber: CHILD}
  expect(shown()).toMatchObject({name: 'ConsultationInfo', params: {...params, askedFor}})
  // The form was replaced, so going back from the consultation leads to the cart.
  expect(stack()).toEqual(['Main', 'Cart', 'ConsultationInfo'])
})

test('no link leads on to a consultation', async () => {
  const {sandbox, shown} = await openPage('PatientList', undefined, {as: NEWCOMER, also: ['PatientEdit']})
  // In a link the params are only text. The page accepts an object, so it ignores them and goes
  // back to the list after saving.
  const query = new URLSearchParams({params: JSON.stringify(params)})
  await change(() => NavigationService.openLink(`/patient-edit?${query}`))
  await press('父母')
  await fill('姓名', '林建国')
  await fill('证件号', GROWN_UP)
  await fill('手机号', '19900007777')
  await press('添加')
  await pass(1000)
  expect(shown().name).toBe('PatientList')
  // The id of the new user isn't known here, so all users are searched.
  expect(Object.values((await sandbox.getData()).users).some(({patients}) => patients[0]?.name === '林建国')).toBe(true)
})

test.each([
  {after: 'a lost answer', isFound: true, mobile: '19900007777'},
  {after: 'one that nothing can be asked about, and a correction', isFound: false, mobile: '19900008888'},
])('after $after, the patient is on the list only once', async ({isFound, mobile}) => {
  const {sandbox, shown} = await openPage('PatientEdit', {type: 'add'}, {as: NEWCOMER, over: ['PatientList']})
  await press('父母')
  await fill('姓名', '林建国')
  await fill('证件号', GROWN_UP)
  await fill('手机号', '19900007777')
  await sandbox.trouble(SAVE, {does: 'slow', ms: 500, times: 1})
  // The patient is stored, but the phone doesn't learn of it.
  await sandbox.trouble(SAVE, {does: 'lose-answer', times: 1})
  await press('添加')
  // Set while the save is still under way, so that it strikes the question about the list that
  // follows the lost answer.
  if (!isFound) await sandbox.trouble('*/patient/list', {does: 'offline', times: 1})
  await pass(500)
  if (!isFound) {
    // The correction must reach the patient who is already stored, and not create a second one.
    await fill('手机号', mobile)
    await press('添加')
  }
  await pass(1000)
  expect(shown().name).toBe('PatientList')
  const {users} = await sandbox.getData()
  const patients = Object.values(users).flatMap((user) => user.patients)
  // The expected list has one entry, so a duplicate would fail here as well as an old mobile.
  expect(patients.filter(({certificateNumber}) => certificateNumber === GROWN_UP)).toMatchObject([{mobile}])
})

test('the user’s verified identity fills the form, unless they have chosen another relation by then', async () => {
  const {sandbox} = await openPage('PatientEdit', {type: 'add'}, {as: mobiles.shopper})
  await sandbox.trouble('*/certification/default', {does: 'slow', ms: 1000, times: 1})
  await press('本人')
  await press('子女')
  // The identity arrives now, when the relation is already another.
  await pass(1000)
  expect(screen.queryByDisplayValue('林小满')).toBeNull()
  await press('本人')
  expect(screen.getByDisplayValue('林小满')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('1992-05')).toBeOnTheScreen()
})

test('nothing goes wrong if the user’s verified identity comes after they have left the form', async () => {
  const {sandbox} = await openPage('PatientEdit', {type: 'add'}, {as: mobiles.shopper})
  await sandbox.trouble('*/certification/default', {does: 'slow', ms: 1000, times: 1})
  await press('本人')
  // The page is gone before the answer comes. There is no expectation, because the test only lets
  // the late answer meet a closed form.
  await pressBack()
  await pass(1000)
})

test('whoever is typed after a press on “self” doesn’t get the user’s name, number or mobile', async () => {
  const {sandbox} = await openPage('PatientEdit', {type: 'add'}, {as: mobiles.shopper})
  await sandbox.trouble('*/certification/default', {does: 'slow', ms: 2000, times: 1})
  await press('本人')
  await fill('姓名', '张桂兰')
  // A name was typed meanwhile, so the identity is dropped as a whole. Filling just the empty
  // fields would give this person the user's number.
  await pass(2000)
  const shown = ['姓名', '证件号', '手机号', '出生年月'].map((label) => screen.getAllByLabelText(label)[0]!.props.value)
  expect(shown).toEqual(['张桂兰', '', '', ''])
})

test.each([
  {why: 'an empty form is empty again', name: '', number: '', month: ''},
  {why: 'what was typed before is there again', name: '林知微', number: CHILD, month: '2019-03'},
])('changing the relation removes the user’s own identity: $why', async ({name, number, month}) => {
  await openPage('PatientEdit', {type: 'add'}, {as: mobiles.shopper})
  await press('子女')
  await fill('姓名', name)
  await fill('证件号', number)
  if (number) await closeDialog()
  await press('本人')
  // The second press on the same relation must not make the form remember the user's identity as
  // what was typed before.
  await press('本人')
  expect(screen.getByDisplayValue(mobiles.shopper)).toBeOnTheScreen()
  // A mobile that was typed by hand belongs to neither identity, so it outlasts the change of the
  // relation.
  await fill('手机号', '19900008888')
  await press('子女')
  // The child's number is back in the form, and so the dialog opens once more.
  if (number) await closeDialog()
  const shown = ['姓名', '证件号', '出生年月', '手机号'].map((label) => screen.getAllByLabelText(label)[0]!.props.value)
  expect(shown).toEqual([name, number, month, '19900008888'])
})

test('whoever is typed over the user’s own name gets no number, neither the user’s nor that of the person before', async () => {
  await openPage('PatientEdit', {type: 'add'}, {as: mobiles.shopper})
  await press('子女')
  await fill('姓名', '林知微')
  await fill('证件号', CHILD)
  await closeDialog()
  await press('本人')
  // From here the form holds neither the user nor the child, so the change of the relation may
  // restore neither number.
  await fill('姓名', '张桂兰')
  await press('父母')
  const shown = ['姓名', '证件号', '手机号'].map((label) => screen.getAllByLabelText(label)[0]!.props.value)
  expect(shown).toEqual(['张桂兰', '', ''])
})

test('a number that was cut off is refused, and the guardian’s fields keep their values', async () => {
  // The first 15 characters happen to be a valid number of an old card, from 1920.
  const born2010 = '310101201010031236'
  const cutOff = born2010.slice(0, 15)
  const {sent} = await openPage(
    'PatientEdit',
    {type: 'add'},
    // He comes of age in 2028, and then needs no guardian.
    {as: NEWCOMER, before: () => jest.setSystemTime(Date.parse('2027-01-10T12:00:00'))},
  )
  await press('子女')
  await fill('姓名', '林知远')
  await fill('手机号', '19900007777')
  await fill('证件号', born2010)
  await closeDialog()
  await fill('请输入监护人姓名', '林小满')
  // The same text is tried as the guardian's number first, and then as the patient's own.
  await fill('请输入监护人身份证号', cutOff)
  await press('添加')
  expect(screen.getByText('请输入合规的监护人身份证号')).toBeOnTheScreen()
  await fill('证件号', cutOff)
  await press('添加')
  expect(screen.getByText('请输入合规的证件号')).toBeOnTheScreen()
  // The month still comes from the last complete number.
  expect(screen.getByDisplayValue('2010-10')).toBeOnTheScreen()
  // An adult's number removes the need for a guardian, and the child's brings it back. The name
  // typed before must still be there.
  await fill('证件号', GROWN_UP)
  await fill('证件号', born2010)
  await closeDialog()
  expect(screen.getByDisplayValue('林小满')).toBeOnTheScreen()
  expect(sent(SAVE)).toEqual([])
})

test('a guardian keeps the number of an old card, but gets no new one of that length', async () => {
  const saved = patient({
    certificateNumber: CHILD,
    guardianName: '林小满',
    guardianCertificateNumber: '310101880305123',
  })
  const {sandbox, shown} = await openPage(
    'PatientEdit',
    {type: 'edit', id: 7},
    {as: mobiles.shopper, over: ['PatientList'], before: ({setData}) => setData({users: {90001: {patients: [saved]}}})},
  )
  // This number has 15 digits like the saved one, but differs from it, so it counts as new and is
  // refused.
  await fill('请输入监护人身份证号', '310101920520122')
  await press('保存')
  expect(screen.getByText('请输入合规的监护人身份证号')).toBeOnTheScreen()
  // Typing the saved number again is enough to make it valid.
  await fill('请输入监护人身份证号', '310101880305123')
  await press('保存')
  await pass(1000)
  expect(shown().name).toBe('PatientList')
  expect((await sandbox.getData()).users[90001]!.patients).toMatchObject([
    {guardianCertificateNumber: '310101880305123'},
  ])
})

// Both forms must be recognized as the number typed below. An old number lacks the century and the
// last character: 310101 19 880305 123x becomes 310101 880305 123.
test.each([
  {as: 'with a small "x"', certificateNumber: '31010119880305123x'},
  {as: 'with the number of an old card', certificateNumber: '310101880305123'},
])(
  'a patient who is on the list already $as is opened for editing, and keeps their allergies',
  async ({certificateNumber}) => {
    const {sandbox, sent, shown, stack} = await openPage(
      'PatientEdit',
      {type: 'add'},
      {
        as: mobiles.shopper,
        over: ['PatientList'],
        before: ({setData}) => setData({users: {90001: {patients: [patient({certificateNumber})]}}}),
      },
    )
    await press('父母')
    await fill('姓名', '林建国')
    // Spaces and a small "x" are part of the test, as people copy numbers like this.
    await fill('证件号', ' 310101 19880305 123x')
    await fill('手机号', '19900007777')
    // No save can succeed, so the patient has to be recognized from the list.
    await sandbox.trouble(SAVE, {does: 'offline'})
    await press('添加')
    await pass(500)
    await press('去修改')
    // The edit page has replaced the add form, hence a single `PatientEdit`.
    expect(stack()).toEqual(['Main', 'PatientList', 'PatientEdit'])
    expect(shown().params).toMatchObject({type: 'edit', id: 7})
    await press('保存')
    expect(sent(SAVE)).toEqual([])
    // The add form's 无 doesn't overwrite the allergy of the saved patient.
    expect((await sandbox.getData()).users[90001]!.patients).toMatchObject([{id: 7, allergy: '青霉素'}])
  },
)

test.each([
  {who: 'a new patient', params: {type: 'add'}},
  {who: 'an unverified patient', params: {type: 'edit', id: 8}},
] as const)('$who doesn’t get the number of another patient on the list', async ({params}) => {
  const grandmother = patient({certificateNumber: GROWN_UP})
  // The second patient has an id and a number of their own, and their number isn't verified, so it
  // can be edited.
  const refused = {...patient({certificateNumber: '310101198803051252'}), id: 8, name: '驳回'}
  const {sent, stack} = await openPage('PatientEdit', params, {
    as: mobiles.shopper,
    over: ['ConsultationInfo'],
    before: ({setData}) => setData({users: {90001: {patients: [grandmother, refused]}}}),
  })
  await press('子女')
  // The name differs from that of the number's owner, so the form refuses the number instead of
  // offering to edit the owner.
  await fill('姓名', '王乐')
  await fill('手机号', '19900007777')
  await fill('证件号', GROWN_UP)
  await press(params.type === 'add' ? '添加' : '保存')
  await pass(500)
  expect(screen.getByText('这是林建国的证件号')).toBeOnTheScreen()
  await press('确定')
  expect(screen.getByDisplayValue('王乐')).toBeOnTheScreen()
  expect(stack()).toEqual(['Main', 'ConsultationInfo', 'PatientEdit'])
  // A new patient would use one address and a saved one the other, so both are checked.
  expect([...sent(SAVE), ...sent(UPDATE)]).toEqual([])
})

test('a patient who was saved with the number of an old card can be saved again', async () => {
  const number = '310101880305123'
  const {sent} = await openPage(
    'PatientEdit',
    {type: 'edit', id: 7},
    {
      as: mobiles.shopper,
      // The pattern for new numbers alone would refuse 15 digits. This one passes because it's the
      // saved one.
      before: ({setData}) => setData({users: {90001: {patients: [patient({certificateNumber: number})]}}}),
    },
  )
  await press('保存')
  expect(sent(UPDATE)).toMatchObject([{body: {certificateNumber: number}}])
})

test('a saved patient keeps their allergies and guardian, and changes survive an expired login', async () => {
  const {sandbox, sent, shown, stack} = await openPage(
    'PatientEdit',
    {type: 'edit', id: 2},
    {as: mobiles.shopper, over: ['PatientList'], also: ['Login']},
  )
  expect(screen.getByLabelText('证件号')).toBeDisabled() // It is verified.
  // The label contains the current answer too, which shows that the saved allergy has been read.
  await press(/^过敏史 青霉素/)
  expect(screen.getByRole('checkbox', {name: '青霉素'})).toBeChecked()
  await press('海鲜')
  await press('选择')
  await pass(500)
  await sandbox.trouble(UPDATE, {does: 'fail', status: 401, times: 1})
  await press('保存')
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  // The first was refused for the expired login. The second is the same save, sent again without
  // another press.
  expect(sent(UPDATE)).toHaveLength(2)
  expect(sent(UPDATE)[1]).toMatchObject({
    body: {id: 2, allergy: '青霉素,海鲜', pre_medical: '无', guardianName: '林小满'},
  })
  await pass(1000)
  expect(stack()).toEqual(['Main', 'PatientList'])
})

test('a patient is deleted only after a confirmation', async () => {
  const {sandbox, stack} = await openPage(
    'PatientEdit',
    {type: 'edit', id: 2},
    {as: mobiles.shopper, over: ['PatientList']},
  )
  await press('删除')
  expect(screen.getByText('林知遥')).toBeOnTheScreen()
  // The first press only asks, and the patient's name is still shown. This one confirms.
  await press('删除')
  await pass(1000)
  expect(stack()).toEqual(['Main', 'PatientList'])
  expect((await sandbox.getData()).users[90001]!.patients).toMatchObject([{id: 1}])
})

test('a change that is still being saved isn’t undone by the next one', async () => {
  const {sandbox, sent} = await openPage(
    'PatientEdit',
    {type: 'edit', id: 2},
    {as: mobiles.shopper, over: ['PatientList']},
  )
  await press(/^过敏史/)
  await press('海鲜')
  await press('选择')
  await pass(500)
  // Only the first update is slow, so the page can be closed and opened again while it's under
  // way.
  await sandbox.trouble(UPDATE, {does: 'slow', ms: 3000, times: 1})
  await press('保存')
  await change(NavigationService.goBack)
  await change(() => NavigationService.navigate('PatientEdit', {type: 'edit', id: 2}))
  await pass(3000)
  await fill('手机号', '19900007777')
  await press('保存')
  // The second update must contain the allergy of the first as well as the new mobile. A form
  // filled with the older answer would have removed it.
  expect(sent(UPDATE)[1]).toMatchObject({body: {allergy: '青霉素,海鲜', mobile: '19900007777'}})
})

/**
 * Makes this the user's only patient. Called again during a test, it stands for a change from
 * another phone.
 */
const setPatient = (allergy: string) => ({
  users: {90001: {patients: [{...patient({certificateNumber: GROWN_UP}), allergy}]}},
})

// `opened` is the answer when the form loads, `theirs` what another phone saves meanwhile, and
// `ticks` what is pressed here before the second save. In the first case 花粉 is chosen here and 海鲜
// came from there, so both are saved and the message names them. In the last, the result equals
// what the form shows, so the plain message is enough.
test.each([
  {
    why: 'both have added one',
    opened: '无',
    theirs: '海鲜',
    ticks: ['花粉'],
    saved: '花粉,海鲜',
    told: '过敏史在别处有修改，现为：花粉、海鲜',
  },
  {
    why: 'what is removed here goes',
    opened: '青霉素',
    theirs: '青霉素,海鲜',
    ticks: ['花粉', '青霉素'],
    saved: '花粉,海鲜',
    told: '过敏史在别处有修改，现为：花粉、海鲜',
  },
  {
    why: '“none” can’t remove what it hasn’t seen',
    opened: '青霉素',
    theirs: '青霉素,海鲜',
    ticks: ['无'],
    saved: '海鲜',
    told: '过敏史在别处有修改，现为：海鲜',
  },
  {
    why: 'what shows here stays',
    opened: '青霉素',
    theirs: '无',
    ticks: ['花粉'],
    saved: '青霉素,花粉',
    told: '保存成功',
  },
])('two people change a patient’s allergies: $why', async ({opened, theirs, ticks, saved, told}) => {
  const {sandbox, shown} = await openPage(
    'PatientEdit',
    {type: 'edit', id: 7},
    {as: mobiles.shopper, over: ['PatientList'], before: ({setData}) => setData(setPatient(opened))},
  )
  // Opens the list, toggles each option and confirms. An option that is already ticked is removed
  // by the press.
  const tick = async (...options: string[]) => {
    await press(/^过敏史/)
    for (const option of options) await press(option)
    await press('选择')
    await pass(500)
  }
  await tick('螨尘')
  await sandbox.setData(setPatient(theirs))
  // The first save takes effect without the form knowing, so 螨尘 may already be stored.
  await sandbox.trouble(UPDATE, {does: 'lose-answer', times: 1})
  await press('保存')
  // 螨尘 is pressed a second time and so taken back. It must not return as if somebody else had
  // added it.
  await tick('螨尘', ...ticks)
  await press('保存')
  expect((await sandbox.getData()).users[90001]!.patients).toMatchObject([{allergy: saved}])
  await pass(1000)
  expect(shown().name).toBe('PatientList')
  expect(screen.getByText(told)).toBeOnTheScreen()
})

// An empty or missing answer must not turn into a default such as 无, which would be a statement
// about the patient's health.
test.each([
  {unknown: {allergy: ''}, message: '请选择过敏史'},
  {unknown: {relation: null}, message: '请选择与本人关系'},
])('a patient with $unknown isn’t saved before somebody has chosen an answer', async ({unknown, message}) => {
  const patients = [{...patient({certificateNumber: GROWN_UP}), ...unknown}]
  const before: Options['before'] = ({setData}) => setData({users: {90001: {patients}}})
  const {sent} = await openPage('PatientEdit', {type: 'edit', id: 7}, {as: mobiles.shopper, before})
  await press('保存')
  expect(sent(UPDATE)).toEqual([])
  expect(screen.getByText(message)).toBeOnTheScreen()
})

test('an allergy that was added on another phone meanwhile stays', async () => {
  const {sandbox} = await openPage(
    'PatientEdit',
    {type: 'edit', id: 7},
    {as: mobiles.shopper, over: ['PatientList'], before: ({setData}) => setData(setPatient('无'))},
  )
  // The form has loaded 无 and doesn't know of this allergy.
  await sandbox.setData(setPatient('青霉素'))
  await fill('手机号', '19900008888')
  await sandbox.trouble(UPDATE, {does: 'fail', times: 1})
  await press('保存')
  // The failed try must leave the comparison as it was: the allergy is still somebody else's
  // change, and only the mobile was changed here.
  await press('保存')
  expect((await sandbox.getData()).users[90001]!.patients).toMatchObject([{allergy: '青霉素', mobile: '19900008888'}])
})
