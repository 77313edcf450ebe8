/*
 * Goes through the consultation form as a buyer does, and judges it by the requests, the pages and
 * the texts that follow. `open` shows the form for some medicines. A test then changes records
 * with `setData` or disturbs answers with `trouble`, often while the form is already open, since
 * the form must cope with data that changes under it. A submit that gets through first asks `LAST`
 * for an earlier request and then sends the inquiry to `ASK`, so an empty `sent(ASK)` means that
 * no doctor was asked.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, choosePictures, fill, mobiles, openPage, pass, press, settle, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const ASK = '/api/item/purchase/inquiries'
const LAST = '/api/item/purchase/last/waiting/order'
const goods = [
  {shopSkuId: 108021, purchaseQty: 2, generalCode: 'SG8021'},
  {shopSkuId: 108071, purchaseQty: 1},
]
/**
 * In milliseconds. After this time the button takes a press again from a buyer who has come back.
 * Some tests also use it to outlast slow answers.
 */
const REST = 5000

/**
 * The medicines travel as JSON text in the route. `options` come last, so a test can replace the
 * user.
 */
const open = (wanted: object[] = goods, options?: Options) =>
  openPage('ConsultationInfo', {shopSku: JSON.stringify(wanted)}, {as: mobiles.shopper, ...options})

const submit = () => press('提交问诊')
/**
 * Fails unless exactly one patient is checked, so each use also proves that there is no second
 * choice.
 */
const chosen = () => screen.getByRole('radio', {checked: true})

/** Reads in a dialog what the page hasn't shown yet about the patient's health, and goes on. */
async function checkHealth(answers: string) {
  expect(screen.getByText('请核对健康信息')).toBeOnTheScreen()
  expect(screen.getByText(answers)).toBeOnTheScreen()
  await submit()
}

test('patient and diseases are required, and sent to the doctor once', async () => {
  const {sent, shown, sandbox} = await open()
  expect(chosen()).toHaveTextContent(/^林小满/)
  await press(/^林知遥/)

  // A look at the page for new patients that adds nobody must not bring the default patient back.
  await change(() => NavigationService.navigate('PatientEdit', {type: 'add'}))
  await change(() => NavigationService.goBack())
  await settle()
  expect(chosen()).toHaveTextContent(/^林知遥/)

  // Both medicines list this disease. Ticking it for the first one leaves the second without any,
  // so the next submit sends nothing.
  await press(screen.getAllByText('原发性高血压')[0]!)
  await submit()
  expect(sent(ASK)).toEqual([])
  await press(screen.getAllByText('原发性高血压')[1]!)
  // Not awaited, so the second press comes while the first is still being handled. Together they
  // may send one request.
  fireEvent.press(screen.getByText('提交问诊'))
  await submit()
  expect(sent(ASK)).toHaveLength(1)
  const [demand] = (await sandbox.getData()).users[90001]!.demands
  expect(demand).toMatchObject({
    lines: [
      {shopSkuId: 108021, quantity: 2},
      {shopSkuId: 108071, quantity: 1},
    ],
    backUrl: 'navigateto://buyer/prescription-list',
    patient: {name: '林知遥', allergy: '青霉素', guardianName: '林小满'},
  })
  expect(shown()).toMatchObject({name: 'WebPage', params: {title: '在线问诊', options: {isPartner: true}}})

  // The button ignores a buyer who returns at once, since they haven't meant to ask twice.
  await change(NavigationService.goBack)
  // This press comes too early: `LAST` still counts one request. After `REST` the same press makes
  // it two.
  await submit()
  expect(sent(LAST)).toHaveLength(1)
  await pass(REST)
  await submit()
  expect(sent(LAST)).toHaveLength(2)
})

// The record changes after the form has loaded it, so the submit has to compare the newest record
// with what was on the screen.
test('the doctor reads nothing about the patient’s health that the buyer hasn’t read', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1))
  expect(screen.getByText('无过敏、病史及其他异常')).toBeOnTheScreen()
  await press(/^林知遥/)
  expect(screen.getByText('过敏史：青霉素')).toBeOnTheScreen()
  await press('高脂血症')

  const [self, child] = (await sandbox.getData()).users[90001]!.patients
  const changed = {...child!, allergy: '青霉素,花粉', renal_function: '1'}
  await sandbox.setData({users: {90001: {patients: [self!, changed]}}})
  // The stored list is separated by a comma and shown with '、', and the stored '1' is shown as
  // '异常'.
  const answers = '过敏史：青霉素、花粉\n肾功能：异常'
  await submit()
  expect(screen.getByText(answers)).toBeOnTheScreen()
  await press('取消')
  // Cancelling sends nothing, but the form shows the new answers from now on.
  expect(sent(ASK)).toEqual([])
  expect(screen.getByText(answers)).toBeOnTheScreen()
  // The buyer has seen the answers by now, so this press goes through without another question.
  await submit()
  expect(sent(ASK)).toMatchObject([{body: {purchaseOrder: {baseData: {patientInfo: {allergy: '青霉素,花粉'}}}}}])
})

test.each([
  {
    what: 'another phone has changed the patient’s answers',
    // The record changes in the backend, and the form learns of it when the buyer returns from ten
    // minutes in another app.
    async move(sandbox: Sandbox) {
      const [self] = (await sandbox.getData()).users[90001]!.patients
      await sandbox.setData({users: {90001: {patients: [{...self!, allergy: '花粉'}]}}})
      await visitOtherApp(600_000)
    },
  },
  {what: 'another patient was chosen', move: () => fireEvent.press(screen.getByRole('radio', {name: /^林知遥/}))},
])('the illnesses take no press for a moment, because they have moved after $what', async ({move}) => {
  const {sandbox, sent} = await open(goods.slice(0, 1))
  const disease = screen.getByRole('checkbox', {name: '高脂血症'})
  await move(sandbox)
  // Proves that the form has changed already when the press on the illness comes.
  expect(screen.getByText(/^过敏史：/)).toBeOnTheScreen()
  fireEvent.press(disease)
  // Sends nothing, because the press before it was ignored and no illness is ticked. The single
  // request at the end comes from the second submit.
  await submit()
  expect(disease).not.toBeChecked()
  await pass(500)
  fireEvent.press(disease)
  await submit()
  expect(sent(ASK)).toHaveLength(1)
})

// The record is replaced in place with another name and number. Sending it unseen would ask the
// doctor about somebody whom the buyer never chose.
test('the buyer reads for whom the doctor is asked if another phone has made the record somebody else’s', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1))
  await press('高脂血症')
  const [self] = (await sandbox.getData()).users[90001]!.patients
  await sandbox.setData({
    users: {90001: {patients: [{...self!, name: '王明', certificateNumber: '310101198001011234'}]}},
  })
  await submit()
  expect(screen.getByText('王明')).toBeOnTheScreen()
  expect(sent(ASK)).toEqual([])
})

test.each(['*/patient/list', '*/drugs/indications'])(
  'nothing that would still move can be pressed before %s has answered',
  async (path) => {
    // Set up before the form opens, so that its first load is the slow one. Each of the two
    // requests alone has to hold back the illnesses and the pictures.
    await open(goods, {before: ({trouble}) => trouble(path, {does: 'slow', ms: 1000})})
    expect(screen.queryByRole('checkbox')).toBeNull()
    expect(screen.queryByText(/^请上传复诊凭证/)).toBeNull()
    await pass(1000)
    expect(screen.getAllByRole('checkbox')).not.toHaveLength(0)
    expect(screen.getByText(/^请上传复诊凭证/)).toBeOnTheScreen()
  },
)

test.each([
  {link: 'doctor.example/chat?back=https://a.example', uri: 'https://doctor.example/chat?back=https://a.example'},
  {link: 'http://doctor.example', uri: 'http://doctor.example'},
])('the doctor’s page opens at $uri', async ({link, uri}) => {
  const {shown} = await open(goods.slice(0, 1), {before: ({trouble}) => trouble(ASK, {does: 'answer', data: {link}})})
  await press('高脂血症')
  await submit()
  expect(shown().params).toMatchObject({uri})
})

test('the patient can’t be changed while the request is sent', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1))
  await press('高脂血症')
  // Holds the submit for a second, so that the press on the other patient 100 ms later falls into
  // it.
  await sandbox.trouble('*/last/waiting/order', {does: 'slow', ms: 1000})
  const other = screen.getByRole('radio', {name: /^林知遥/})
  await press('提交问诊')
  await pass(100)
  fireEvent.press(other)
  expect(other).not.toBeChecked()
  await pass(REST)
  expect(sent(ASK)[0]).toMatchObject({body: {purchaseOrder: {baseData: {patientInfo: {name: '林小满'}}}}})
})

test('no other patient is chosen after the chosen one was deleted', async () => {
  await open(goods.slice(0, 1), {also: ['PatientEdit']})
  await press(/^林知遥/)
  await press('编辑林知遥')
  await press('删除')
  // The second press confirms the deletion.
  await press('删除')
  await pass(1000)
  // This was the patient chosen at the start. Falling back to them would ask the doctor about
  // somebody whom the buyer had turned away from.
  expect(screen.getByRole('radio', {name: /^林小满/})).not.toBeChecked()
})

/**
 * Passes as the number of an adult: the test of the guardian has it accepted where a child's
 * number is refused.
 */
const GROWN_UP = '310101198803051236'

/**
 * Adds a third patient before the form opens. It copies the first one, so `more` has to name just
 * what differs.
 */
const withPatient = (name: string, more: object): Options => ({
  also: ['PatientEdit'],
  async before(sandbox) {
    const {patients} = (await sandbox.getData()).users[90001]!
    const another = {...patients[0]!, id: 3, name, relation: '2', isDefault: false, ...more}
    await sandbox.setData({users: {90001: {patients: [...patients, another]}}})
  },
})

/**
 * The number is the same in each test, so a patient saved with `GROWN_UP` counts as the one who is
 * being added.
 */
async function add(name: string) {
  await press('添加')
  await press('其他')
  await fill('姓名', name)
  await fill('证件号', GROWN_UP)
  await fill('手机号', '19900007777')
  await press('添加')
}

test.each([
  {who: 'a new patient', name: '王明', options: {also: ['PatientEdit']} as Options, isChosen: true},
  {
    who: 'a patient who was on the list already',
    name: '王明',
    options: withPatient('王明', {certificateNumber: GROWN_UP}),
    isChosen: true,
  },
  {who: 'a patient whose name is refused', name: '驳回', options: {also: ['PatientEdit']} as Options, isChosen: false},
])('whoever was just added is chosen, and nobody else if they can’t be: $who', async ({name, options, isChosen}) => {
  const {stack} = await open(goods.slice(0, 1), options)
  await add(name)
  await pass(1000)
  // A refused name brings an offer to correct it. The test goes there and returns without a
  // correction, so the patient stays refused.
  if (screen.queryByText('去修改')) {
    await press('去修改')
    await press('返回')
  }
  const link = {shopSku: JSON.stringify(goods.slice(0, 1))}
  // Checks twice: on return, and after the same link was opened again. The link must neither stack
  // a second form nor change the choice.
  for (const goOn of [() => {}, () => NavigationService.navigate('ConsultationInfo', link)]) {
    await change(goOn)
    expect(stack()).toEqual(['Main', 'ConsultationInfo'])
    expect(screen.getByRole('radio', {name: new RegExp(`^${name}`), checked: isChosen})).toBeOnTheScreen()
    // After a refusal nobody at all is checked, not even the patient from before.
    expect(screen.queryAllByRole('radio', {checked: true})).toHaveLength(isChosen ? 1 : 0)
  }
})

// With 0 ms the answers come at once. With 1000 ms the buyer is back on the form before the
// patient has been saved.
test.each([0, 1000])('whoever was added is also chosen if the buyer goes back at once: %s ms', async (ms) => {
  const {sandbox} = await open(goods.slice(0, 1), {also: ['PatientEdit']})
  await sandbox.trouble('*/patient/*', {does: 'slow', ms, times: 2})
  await add('王明')
  await change(NavigationService.goBack)
  // Longer than the two slowed answers take one after the other.
  await pass(3000)
  expect(chosen()).toHaveTextContent(/^王明/)
})

test('the doctor can be asked about a patient who is still being added', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1), {also: ['PatientEdit']})
  await press('高脂血症')
  await sandbox.trouble('*/patient/save', {does: 'slow', ms: 2000})
  await add('王明')
  await change(NavigationService.goBack)
  // Pressed while the patient is still being saved. The press has to wait for that, and must not
  // go out for the patient chosen before.
  await submit()
  await pass(2000)
  // The form hasn't shown this patient's health yet, so the buyer reads it before anything is
  // sent.
  await checkHealth('无过敏、病史及其他异常')
  expect(sent(ASK)).toMatchObject([{body: {purchaseOrder: {baseData: {patientInfo: {name: '王明'}}}}}])
})

test('the doctor can be asked about a patient who was added, although the list can’t be loaded again', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1), {also: ['PatientEdit']})
  await press('高脂血症')
  await add('王明')
  // The patient is saved, but the next load of the list fails, so the form has to know the new
  // patient without it.
  await sandbox.trouble('*/patient/list', {does: 'fail', times: 1})
  await pass(1000)
  await submit()
  await checkHealth('无过敏、病史及其他异常')
  expect(sent(ASK)).toMatchObject([{body: {purchaseOrder: {baseData: {patientInfo: {name: '王明'}}}}}])
})

test('whose number was typed by mistake isn’t chosen', async () => {
  // The number belongs to a saved patient with another name. It could be either person, so the
  // form chooses neither of them.
  await open(goods.slice(0, 1), withPatient('林建国', {certificateNumber: GROWN_UP}))
  await add('王乐')
  await press('确定')
  await press('返回')
  expect(screen.queryAllByRole('radio', {checked: true})).toHaveLength(0)
})

test('a refused name can be corrected, and then the doctor is asked about that patient', async () => {
  await open(goods.slice(0, 1), withPatient('驳回', {certificateNumber: GROWN_UP}))
  await press('编辑驳回')
  // Saved without a correction, the name is refused again, and the choice stays where it was.
  await press('保存')
  await pass(1000)
  expect(chosen()).toHaveTextContent(/^林小满/)

  await press(/^驳回/)
  await pass(500)
  await press('去实名')
  await fill('姓名', '王明')
  // Another number than the saved one, so both the name and the number of the record change.
  await fill('证件号', '310101198803051252')
  await press('保存')
  await pass(1000)
  expect(chosen()).toHaveTextContent(/^王明已实名/)
})

// The record names the child as their own guardian, with the same number. Such a record looks
// complete, so it's the age that has to stop it.
test('a child’s own number isn’t their guardian’s, also if it was saved as that', async () => {
  const child = '310101201903121053'
  const {sent} = await open(
    goods.slice(0, 1),
    withPatient('李明', {certificateNumber: child, guardianName: '李明', guardianCertificateNumber: child}),
  )
  await press(/^李明/)
  await press('高脂血症')
  await submit()
  await pass(500)
  await press('补充监护人')
  // Saves the data as they are, which the page has to refuse.
  await press('保存')
  expect(screen.getByText('监护人须年满18岁')).toBeOnTheScreen()
  await fill('请输入监护人姓名', '李建国')
  await fill('请输入监护人身份证号', GROWN_UP)
  await press('保存')
  await pass(1000)
  // The submit from before the correction hasn't even asked for an earlier request. The buyer has
  // to press again.
  expect(sent(LAST)).toEqual([])
  await submit()
  expect(sent(ASK)).toMatchObject([
    {body: {purchaseOrder: {baseData: {patientInfo: {name: '李明', guardianCertificateNumber: GROWN_UP}}}}},
  ])
})

// Each submit up to the empty check lacks something else: first a patient, then the diseases, and
// last a picture whose upload failed.
test('nothing is sent without a verified patient, or before the diseases and the pictures have loaded', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1), {
    async before(sandbox) {
      await sandbox.trouble('*/drugs/indications', {does: 'fail', times: 1})
      const {patients} = (await sandbox.getData()).users[90001]!
      // The default patient is one whose name was refused, so the form opens with nobody chosen.
      const refused = {...patients[0]!, id: 3, name: '驳回', isDefault: true}
      await sandbox.setData({users: {90001: {patients: [refused, {...patients[1]!, isDefault: false}]}}})
    },
  })
  expect(screen.queryByRole('radio', {checked: true})).toBeNull()
  await press(/^驳回/)
  expect(screen.getByText('去实名')).toBeOnTheScreen()
  await press('取消')
  await submit()
  await press(/^林知遥/)
  await submit() // This press only loads the medicine's diseases again.
  await press('原发性高血压')
  await sandbox.trouble('*/files/upload', {does: 'fail', times: 1})
  await choosePictures('1.png')
  await submit()
  expect(sent(ASK)).toEqual([])
  // The failed picture is uploaded again. With that nothing is missing, and the same button sends
  // the request.
  await press('重新上传')
  await submit()
  expect(sent(ASK)).toHaveLength(1)
})

test('a link with other medicines replaces the old ones and their diseases', async () => {
  const {sandbox} = await open(goods.slice(0, 1))
  await press('原发性高血压')
  await sandbox.trouble('*/drugs/indications', {does: 'slow', ms: 1000})
  // Opens the page that is already shown, with the other medicine. Both medicines list this
  // disease, so a tick that was kept by its name would wrongly carry over.
  await change(() => NavigationService.navigate('ConsultationInfo', {shopSku: JSON.stringify(goods.slice(1))}))
  // The old diseases have to go at once, not only when the new ones arrive a second later.
  expect(screen.queryByText('原发性高血压')).toBeNull()
  await pass(1000)
  expect(screen.getByRole('checkbox', {name: '原发性高血压'})).not.toBeChecked()
})

test('the consultation goes on with the same patient and diseases after the login has expired', async () => {
  const {sandbox, sent, shown} = await open(goods.slice(0, 1), {also: ['Login']})
  await press(/^林知遥/)
  await press('高脂血症')
  // Fails once, so the same request can succeed after the login.
  await sandbox.trouble(ASK, {does: 'fail', status: 401, times: 1})
  await submit()
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  // The second request goes out without another press, and carries the patient and the disease
  // chosen before the login.
  expect(sent(ASK)[1]).toMatchObject({
    body: {
      purchaseOrder: {
        purchaseOrderLineList: [{lineBaseData: {diseases_names: ['高脂血症']}}],
        baseData: {patientInfo: {name: '林知遥'}},
      },
    },
  })
})

const HYPERTENSION = '原发性高血压'

test.each([
  {answer: '直接购买', page: 'PreOrder'},
  {answer: '重新问诊', page: 'WebPage'},
])('a buyer with an earlier prescription can buy the medicines or ask again: $answer', async ({answer, page}) => {
  // One question covers both medicines, and names each with its quantity.
  const {shown} = await open([
    {shopSkuId: 108011, purchaseQty: 2},
    {shopSkuId: 108021, purchaseQty: 1},
  ])
  for (const disease of screen.getAllByText(HYPERTENSION)) await press(disease)
  await submit()
  expect(screen.getByText(/苯磺酸氨氯地平片 x2、阿托伐他汀钙片 x1/)).toBeOnTheScreen()
  await press(answer)
  expect(shown().name).toBe(page)
})

test('whoever asks again sends the patient’s record as it is by then', async () => {
  const {sandbox, sent} = await open([{shopSkuId: 108011, purchaseQty: 1}])
  await press(HYPERTENSION)
  await submit()
  const [self, ...others] = (await sandbox.getData()).users[90001]!.patients
  // Changes the record while the buyer is still being asked whether to buy or to ask again. The
  // answer must not send what was read before the question.
  await sandbox.setData({users: {90001: {patients: [{...self!, allergy: '花粉'}, ...others]}}})
  await press('重新问诊')
  await checkHealth('过敏史：花粉')
  expect(sent(ASK)).toMatchObject([{body: {purchaseOrder: {baseData: {patientInfo: {allergy: '花粉'}}}}}])
})

test('the form is still filled in after a look at an unanswered request', async () => {
  // A buyer whose older prescription has expired comes here from the list.
  const {shown} = await openPage(
    'ConsultationInfo',
    {shopSku: JSON.stringify([{shopSkuId: 108011, purchaseQty: 1}]), askedFor: {id: 1, unansweredId: 50013}},
    {as: mobiles.shopper, over: ['PrescriptionList'], also: ['PrescriptionList']},
  )
  await press(HYPERTENSION)
  await submit()
  expect(screen.getByText(/医生还未开方，去查看进度，还是重新问诊？$/)).toBeOnTheScreen()
  await press('去查看')
  expect(screen.getAllByText('待开方')[0]).toBeVisible()
  await press('返回')
  expect(shown().name).toBe('ConsultationInfo')
  // The list opened on top of the form, so the tick has to be there on return.
  expect(screen.getByRole('checkbox', {name: HYPERTENSION})).toBeChecked()
})

test('a buyer who has chosen to replace an unanswered request isn’t asked again, although its id comes as a text', async () => {
  // The id is the text '50001' here and the number 50001 in `askedFor`. Compared strictly they
  // would differ, and the buyer would be asked a second time.
  const unanswered = {
    id: '50001',
    status: 'WAITING_SYC',
    auditStatus: 'WAITING_AUDIT',
    purchaseOrderLineList: [{shopSkuId: '108011'}],
    baseData: {patientInfo: {name: '林小满', id_no: '310101199205201224'}},
  }
  const {shown} = await openPage(
    'ConsultationInfo',
    {shopSku: JSON.stringify([{shopSkuId: 108011, purchaseQty: 1}]), askedFor: {id: 1, unansweredId: 50001}},
    {as: mobiles.shopper, before: ({trouble}) => trouble(LAST, {does: 'answer', data: {purchaseOrder: unanswered}})},
  )
  await press(HYPERTENSION)
  await submit()
  expect(shown().name).toBe('WebPage')
})

async function addAllergy() {
  await press(/^过敏史/)
  await press('青霉素')
  await press('选择')
  await pass(500)
}

// In both cases the form's own list lacks the allergy at the time of the submit: the change is
// either still on its way or was never loaded.
test.each([
  {when: 'is still being saved', path: '*/patient/update', trouble: {does: 'slow', ms: 3000}},
  {when: 'was saved, but the list can’t be loaded again', path: '*/patient/list', trouble: {does: 'fail', times: 1}},
] as const)('the doctor hears of an allergy that $when', async ({path, trouble}) => {
  const {sandbox, sent} = await open(goods.slice(0, 1), {also: ['PatientEdit']})
  await press('高脂血症')
  await press('编辑林小满')
  await addAllergy()
  await sandbox.trouble(path, trouble)
  await press('保存')
  // Leaves the page at once, so in the first case the submit comes during the 3000 ms of the save.
  await change(NavigationService.goBack)
  await submit()
  await pass(REST)
  // The allergy is new to the buyer on this form, so it's shown before it's sent.
  await checkHealth('过敏史：青霉素')
  expect(sent(ASK)).toMatchObject([{body: {purchaseOrder: {baseData: {patientInfo: {allergy: '青霉素'}}}}}])
})

test('the doctor isn’t asked if a change to the patient fails', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1), {also: ['PatientEdit']})
  await press('高脂血症')
  await press('编辑林小满')
  await sandbox.trouble('*/patient/update', {does: 'slow', ms: 3000})
  // Together with the delay above, the save fails only after the submit was pressed. The waiting
  // press then has to be dropped, not sent with the old record.
  await sandbox.trouble('*/patient/update', {does: 'fail', message: '系统繁忙', times: 1})
  await press('保存')
  await change(NavigationService.goBack)
  await submit()
  await pass(REST)
  expect(screen.getByText('系统繁忙')).toBeOnTheScreen()
  expect(sent(ASK)).toEqual([])
})

// The buyer enters themselves as a new patient with an allergy, but is on the list already. The
// saved record lacks the allergy, so sending it would keep that from the doctor.
test('the doctor isn’t asked about a known patient without the allergy that was typed for them again', async () => {
  const {sandbox, sent} = await open(goods.slice(0, 1), {also: ['PatientEdit']})
  await press('高脂血症')
  await change(() => NavigationService.navigate('PatientEdit', {type: 'add'}))
  await press('本人')
  await addAllergy()
  // Keeps the list away for two seconds, so that the submit is pressed before the form can tell
  // that the patient was known.
  await sandbox.trouble('*/patient/list', {does: 'slow', ms: 2000, times: 1})
  await press('添加')
  await change(NavigationService.goBack)
  await submit()
  await pass(2000)
  expect(screen.getByText(/^该就诊人已在列表中/)).toBeOnTheScreen()
  expect(sent(ASK)).toEqual([])
})
