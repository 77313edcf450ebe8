/*
 * Works the form as a user would, against a sandbox backend, and checks what was sent, what was
 * stored and which page is shown. The helpers fill in just enough for a valid request.
 * `sandbox.trouble` makes chosen requests fail, slow down or lose their answer. Many of the tests
 * ask the same question in different ways: is a request sent again when it must be, and only then?
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {ROW_HEIGHT} from '@/kit/picker/style'
import {refresh} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {openForCustomer} from '@/testing/buying'
import {change, choosePictures, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import type {Need} from '../../../../sandbox/records/pharmacy'

const CREATE = '/api/trade/demand/create'
const PAGE = '/api/trade/demand/pageByUser'
const as = mobiles.shopper
/**
 * The form lies above another page, so a test can see that it closes. The options are spread last
 * and can replace these, as `as: undefined` does for a guest.
 */
const open = (options: Options = {}) => openPage('NeedRegister', {}, {as, over: ['Search'], ...options})

/**
 * Each card has the same labels, so the card is picked by its position, counted from 1 like the
 * titles.
 */
const fillCard = (number: number, label: string, text: string) =>
  change(() => fireEvent.changeText(screen.getAllByLabelText(label)[number - 1]!, text))

/**
 * Sex and age are left out because the identity number fills them in: its 17th digit is 3, and an
 * odd digit means a man. The phone number has a country code and spaces, which the request must
 * not contain.
 */
async function fillPerson() {
  await fill('姓名', '林小满')
  await fill('身份证号码', '31010119900215123X')
  await fill('联系方式', '+86 199 0000 1234')
  await fill('所患疾病', '高血压')
}

/**
 * Confirms without turning the picker, which chooses the first reason.
 */
async function chooseReason() {
  await press(/^缺货原因/)
  await press('确定')
}

test('several medicines are sent together, and stay in the form after a failure', async () => {
  const {sandbox, sent, stack} = await open()
  await fillPerson()
  await choosePictures('1.png')
  for (const number of [1, 2, 3]) {
    if (number > 1) await press('新增药品')
    await fillCard(number, '商品名/通用名', `药${number}`)
  }
  // A zero is an answer and must reach the backend, unlike a field that was left empty.
  await fillCard(3, '剩余用量', '0')
  // The first card has no such link, so this removes the second. The third then moves up and is
  // titled 2.
  await press(screen.getAllByText('移除')[0]!)
  expect(screen.getByText('药品登记2')).toBeOnTheScreen()
  expect(screen.queryByText('药品登记3')).toBeNull()
  await chooseReason()

  await sandbox.trouble(CREATE, {does: 'fail', times: 1})
  await press('提交')
  // The messages for success and for a refusal begin with the same word as this title. The query
  // throws on several matches, so this also proves that neither is shown.
  expect(screen.queryByText(/^登记/)).toHaveTextContent('登记人信息')
  await sandbox.trouble(CREATE, {does: 'slow', ms: 500})
  await press('提交')
  // Pressed while the first request is still under way, so it must send nothing. The two requests
  // counted below are the failed one and the slow one.
  await press('提交')
  await pass(500)
  expect(sent(CREATE)).toHaveLength(2)
  expect(screen.getByText('登记成功')).toBeOnTheScreen()
  expect(stack()).toEqual(['Main', 'Search'])

  const [need] = (await sandbox.getData()).users[90001]!.needs
  // The age is only matched as two digits, because it grows with the calendar.
  expect(need).toMatchObject({
    registerName: '林小满',
    sex: '男',
    age: expect.stringMatching(/^\d\d$/),
    phoneNumber: '19900001234',
    outStockReason: '附近药店无货',
    areaB2cShopName: expect.any(String),
    medicineRegisterFrontTOList: [
      {medicineName: '药1', medicineImg: expect.stringMatching(/\/uploads\/.+\.png$/)},
      {medicineName: '药3', remainQty: '0'},
    ],
  })
  // An untouched field is left out of the request and not sent as an empty text.
  expect(need).not.toHaveProperty('remark')
})

test('staff who order for a customer register the customer’s needs', async () => {
  const {sent} = await openForCustomer('NeedRegister', {}, {also: ['PreNeedRegister']})
  await press('查看往期申请')
  // Both the history and the new request must carry the customer's id, not that of the staff
  // member.
  expect(sent(PAGE)).toMatchObject([{body: {registerId: 90001}}])
  await change(NavigationService.goBack)
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  await press('提交')
  expect(sent(CREATE)).toMatchObject([{body: {registerId: 90001}}])
})

test('a request whose answer was lost counts as sent if the backend has it', async () => {
  const {sandbox, sent, stack} = await open()
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await press('提交')
  expect(stack()).toEqual(['Main', 'Search'])
  // The backend stored the request although its answer was lost. The form finds it in the list and
  // doesn't send it twice.
  expect(sent(CREATE)).toHaveLength(1)
})

test('medicines count as registered only if the answer has data, or the backend lists a new request', async () => {
  // This older request names the same medicine, so a match by name alone must not pass for the new
  // one.
  const older = {id: 1, at: 1, medicineRegisterFrontTOList: [{medicineName: '药1'}]} as Need
  const before = ({setData}: Sandbox) => setData({users: {90001: {needs: [older]}}})
  const {sandbox, stack} = await open({before})
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  // The first three answers settle the matter themselves. Only the last one, null, makes the form
  // look in the backend's list, where it finds nothing but the older request.
  for (const data of [false, {message: '今日登记已满'}, {success: true, data: null}, null]) {
    await sandbox.trouble(CREATE, {does: 'answer', data, times: 1})
    await press('提交')
    expect(screen.getByText('登记失败')).toBeOnTheScreen()
    // Gives the message time to go, so that the next round can't pass by seeing the old one.
    await pass(3500)
  }
  // The order matters: another medicine leaves the form open for the second round, and the
  // matching one closes it.
  for (const medicineName of ['药2', '药1']) {
    // The delay leaves time to add a request to the backend before the empty answer arrives.
    await sandbox.trouble(CREATE, {does: 'slow', ms: 500, times: 1})
    await sandbox.trouble(CREATE, {does: 'answer', data: null, times: 1})
    await press('提交')
    const added = {...older, id: 2, medicineRegisterFrontTOList: [{medicineName}]}
    await sandbox.setData({users: {90001: {needs: [added, older]}}})
    await pass(500)
    expect(stack().includes('NeedRegister')).toBe(medicineName === '药2')
    await sandbox.setData({users: {90001: {needs: [older]}}})
  }
})

test('a corrected request is sent, although the backend has got the first one without an answer', async () => {
  const {sandbox, sent, shown} = await open()
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  await sandbox.trouble(CREATE, {does: 'slow', ms: 500, times: 1})
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await press('提交')
  // Set after the submit has begun, so it hits a lookup made later. With neither an answer nor a
  // list, the form can't tell whether the first request arrived.
  await sandbox.trouble(PAGE, {does: 'offline', times: 1})
  await pass(500)
  await fill('联系方式', '19900004321')
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await press('提交')
  expect(screen.getByText('登记成功')).toBeOnTheScreen()
  expect(shown().name).toBe('Search')
  const numbers = sent(CREATE).map(({body}) => (body as {phoneNumber: string}).phoneNumber)
  // Both requests name the same medicine, yet the correction is sent and isn't taken for the first
  // one.
  expect(numbers).toEqual(['19900001234', '19900004321'])
})

test('errors are shown one at a time, those of added medicines last', async () => {
  await open()
  const submit = async (message: string) => {
    await press('提交')
    expect(screen.getByText(message)).toBeOnTheScreen()
    // Waits until the message has gone, so that each check sees a new one.
    await pass(3000)
  }
  // This second card stays empty to the end, so its error must come after all the others.
  await press('新增药品')
  await submit('请输入姓名')
  await fillPerson()
  for (const [label, text, message] of [
    ['姓名', '小满2号', '名字不可包含数字'],
    ['身份证号码', '31010119901315123X', '请输入合规的身份证号码'],
    ['年龄', '05', '请输入实际年龄'],
    ['联系方式', '12900001234', '请输入正确的联系方式'],
  ] as const) {
    await fill(label, text)
    await submit(message)
    // Puts the valid values back. Typing the identity number again also restores the age after
    // '05'.
    await fillPerson()
  }
  await submit('请输入商品名/通用名')
  await fillCard(1, '商品名/通用名', '药1')
  for (const [label, text, message] of [
    ['剩余用量', '1.5', '请输入0或正整数剩余用量'],
    ['需求量', '-1', '请输入0或正整数需求量'],
  ] as const) {
    await fillCard(1, label, text)
    await submit(message)
    // An empty quantity is valid, so this is enough to repair the field.
    await fillCard(1, label, '')
  }
  await submit('请选择缺货原因')
  await chooseReason()
  await submit('请输入商品名/通用名')
})

test('the form holds between one and ten medicines', async () => {
  await open()
  expect(screen.queryByText('移除')).toBeNull()
  for (let number = 2; number <= 10; number++) await press('新增药品')
  expect(screen.queryByText('新增药品')).toBeNull()
  // Ten cards have nine of these links, as the first has none. Index 8 is therefore the tenth
  // card.
  await press(screen.getAllByText('移除')[8]!)
  expect(screen.getByText('新增药品')).toBeOnTheScreen()
})

test('the form can’t be sent before its pictures are uploaded', async () => {
  const {sandbox, sent} = await open()
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  await sandbox.trouble('*/files/upload', {does: 'fail', times: 1})
  await choosePictures('1.png')
  await press('提交')
  // A picture isn't required, but one that was chosen and not uploaded holds back the whole form.
  expect(screen.getByText('还有图片未上传，请稍候，或删除后再提交')).toBeOnTheScreen()
  expect(sent(CREATE)).toHaveLength(0)
  await press('重新上传')
  await press('提交')
  expect(sent(CREATE)).toHaveLength(1)
})

test('a reason that was turned to stays while the page draws itself again', async () => {
  await open()
  await press(/^缺货原因/)
  // One row's height down is the second reason. It isn't confirmed yet when the page draws itself
  // again.
  fireEvent.scroll(screen.getByText('网上无购买渠道'), {nativeEvent: {contentOffset: {y: ROW_HEIGHT}}})
  await pass(500)
  // The form reads the merchant's data, so a new name makes it draw again and declare its fields,
  // with their options, anew.
  await change(() => refresh('merchantInfo', {name: '青山店'}))
  await press('确定')
  expect(screen.getByText('网上无购买渠道')).toBeVisible()
})

test.each([0, 5])('medicines can be registered for a child of %d years', async (years) => {
  const {sent} = await open()
  await fillPerson()
  // A birthday on the first of January has passed on any day of the year, so the age is exactly
  // `years`. Zero must be sent as '0' and not be taken for a missing age.
  await fill('身份证号码', `310101${new Date().getFullYear() - years}01010017`)
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  await press('提交')
  expect(sent(CREATE)).toMatchObject([{body: {age: `${years}`}}])
})

test('the number of an old identity card fills in the sex, and clears the age', async () => {
  await open()
  await fill('年龄', '40')
  // A number of 15 digits ends with the digit for the sex, and an even one, here 2, means a woman.
  // The age of 40 typed before must not stay beside it.
  await fill('身份证号码', '310101900215122')
  expect(screen.getByText('女')).toBeOnTheScreen()
  expect(screen.getByLabelText('年龄')).toHaveDisplayValue('')
})

test('a guest is led to the login page, and back to where they came from', async () => {
  const {shown} = await open({as: undefined, also: ['Login']})
  expect(shown().name).toBe('Login')
  // Leaving the login page must not show the form to a guest, so the page below the form appears.
  await change(NavigationService.goBack)
  expect(shown().name).toBe('Search')
})

test('the form is sent after the login has expired', async () => {
  const {sandbox, shown, sent} = await open({also: ['Login']})
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  await sandbox.trouble(CREATE, {does: 'fail', status: 401, times: 1})
  await press('提交')
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  // The refused request is repeated after the login without another press on the button.
  expect(sent(CREATE)).toHaveLength(2)
  expect(shown().name).toBe('Search')
})

test('whoever leaves the login page sees it only once, and sends nothing', async () => {
  const {sandbox, shown, sent} = await open({also: ['Login']})
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  // The login ends before the submit, so the user is sent to the login page before a request to
  // create anything goes out.
  await sandbox.endLogin()
  await press('提交')
  expect(shown().name).toBe('Login')
  await change(NavigationService.goBack)
  // A single step back leaves both the login page and the form.
  expect(shown().name).toBe('Search')
  expect(sent(CREATE)).toEqual([])
})

test('whoever has left the form isn’t led to the login page', async () => {
  const {sandbox, shown} = await open({also: ['Login'], over: ['About']})
  await fillPerson()
  await fillCard(1, '商品名/通用名', '药1')
  await chooseReason()
  // Holds up the list for a second, so the user is gone before the work behind the submit is done.
  await sandbox.trouble(PAGE, {does: 'slow', ms: 1000})
  await sandbox.trouble(CREATE, {does: 'fail', status: 401})
  await press('提交')
  await change(NavigationService.goBack)
  await pass(1000)
  // The refusal may arrive by now, but the user has moved on and must stay where they are.
  expect(shown().name).toBe('About')
})
