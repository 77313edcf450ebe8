/*
 * Checks the epidemic registration from the buyer's side, from the first missing answer to the
 * body of the order that is sent. The other tests cover where the starting values come from: the
 * customer of an employee, the user's own certification and account, which may arrive late, or a
 * registration saved earlier. Slow and failing requests are staged in the sandbox.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {beginCustomerOrder} from '@/services/shopping-mode'
import {checkOut} from '@/testing/buying'
import {change, choosePictures, fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const CREATE = '/api/trade/order/create'

test('missing answers are named one after the other, and the order contains all of them', async () => {
  const {sandbox, sent, shown} = await checkOut([101031], {}, {also: ['EpidemicRegister']})
  await press(/^因疫情防控药品登记/)
  // Saving must show the given message and leave the draft without a registration. The text is
  // looked for with `getAllByText` because it may stand on the page more than once. The five
  // seconds give a message time to go before the next step.
  const isRefused = async (fault: string) => {
    await press('保存')
    expect(screen.getAllByText(fault).length).toBeGreaterThan(0)
    expect(getCommonData().preOrderCommonData).not.toHaveProperty('buyerInformation')
    await pass(5000)
  }
  // The promise is checked before the form, so its message comes first although the other answers
  // are missing too.
  await isRefused('请承诺内容真实有效')
  await press(/^我承诺/)
  await fill('真实姓名', '小满2号')
  await isRefused('名字不可包含数字')
  await fill('真实姓名', '林小满')
  await isRefused('请输入从事行业')
  await press(/^从事行业/)
  // Confirming the picker without turning it takes the first entry. That is where the industry in
  // the order comes from, and likewise the temperature of 36.3 below.
  await press('确定')
  await press('无')
  // Ticking a real symptom takes away the "无" ticked just before, so the order has only "咳嗽,发热".
  for (const symptom of ['咳嗽', '发热']) await press(symptom)
  await isRefused('请输入体温')
  await press(/^当前体温/)
  await press('确定')
  await press('否')
  // Only the first upload fails. The picture then counts as not stored and blocks saving until the
  // retry has worked.
  await sandbox.trouble('*/files/upload', {does: 'fail', times: 1})
  await choosePictures('1.png')
  await isRefused('还有图片未上传，请稍候，或删除后再提交')
  await press('重新上传')
  await press('保存')

  expect(shown().name).toBe('PreOrder')
  await pass(500)
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
  // The name was typed, but the phone and identity numbers were filled in from the user's own
  // data. The answer about travel, a string in the form, is a boolean in the order.
  expect(sent(CREATE)[0]!.body).toMatchObject({
    buyerInformation: {
      name: '林小满',
      contactDetails: mobiles.shopper,
      idCard: '310101199205201224',
      industry: '集中隔离点和居家隔离服务管理人员',
      symptom: '咳嗽,发热',
      bodyTemperature: 36.3,
      isHighRiskSojourn: false,
      image: expect.stringMatching(/\.png$/),
    },
  })
})

test('staff who order for a customer register the customer’s number', async () => {
  await openPage('About', undefined, {as: mobiles.employee, also: ['EpidemicRegister']})
  // The customer's number must win over that of the employee who is signed in.
  await change(() => beginCustomerOrder(90001, mobiles.shopper))
  await change(() => NavigationService.navigate('EpidemicRegister'))
  expect(screen.getByDisplayValue(mobiles.shopper)).toBeVisible()
})

// The name is typed while the certification is still on its way for three seconds. The identity
// number may then join only the name it belongs to; otherwise 林大山 would be registered with the
// number of 林小满.
test.each([
  {typed: '林大山', why: 'another buyer gets none of them', number: ''},
  {typed: '林小满', why: 'the same person gets the number', number: '310101199205201224'},
  {typed: '林 小满', why: 'a blank makes no other person', number: '310101199205201224'},
])('the user’s own data arrive late: $why', async ({typed, number}) => {
  await openPage(
    'EpidemicRegister',
    {},
    {as: mobiles.shopper, before: (sandbox) => sandbox.trouble('*/certification/default', {does: 'slow', ms: 3000})},
  )
  await fill('真实姓名', typed)
  await pass(3000)
  expect(screen.getByDisplayValue(typed)).toBeVisible()
  expect(screen.getByLabelText('身份证号码').props.value).toBe(number)
})

test('the user’s mobile number is there, even if the account couldn’t be loaded at the start', async () => {
  const {sandbox} = await openPage(
    'EpidemicRegister',
    {},
    {as: mobiles.shopper, before: ({trouble}) => trouble('*/current-user', {does: 'offline'})},
  )
  // The account comes only after the form is on the screen, so the number has to be added to a
  // form already shown.
  await sandbox.endTrouble()
  await change(() => refresh('user'))
  expect(screen.getByDisplayValue(mobiles.shopper)).toBeVisible()
})

test('a saved registration shows again, with nothing of the user’s own', async () => {
  const buyerInformation = {name: '林大山', contactDetails: '13800001111', symptom: '无', isHighRiskSojourn: 'true'}
  await openPage(
    'EpidemicRegister',
    {},
    {as: mobiles.shopper, before: () => refresh('preOrderCommonData', {buyerInformation})},
  )
  for (const text of ['林大山', '13800001111']) expect(screen.getByDisplayValue(text)).toBeVisible()
  // The saved registration has no identity number. The field stays empty, since the user's own
  // number could belong to somebody else.
  expect(screen.getByLabelText('身份证号码').props.value).toBe('')
  expect(screen.getByRole('radio', {name: '是'})).toBeChecked()
  const noSymptom = screen.getByRole('checkbox', {name: '无'})
  expect(noSymptom).toBeChecked()
  await press('无')
  expect(noSymptom).not.toBeChecked()
})
