/*
 * Checks that a form that is opened again during a slow save starts from the new values. Each row
 * fills one field, saves, goes back at once, opens the form again and changes another field. The
 * second save must still carry the text from the first, or it would undo that change.
 */
import {screen} from '@testing-library/react-native'
import {delay} from 'es-toolkit'
import {geocoding} from '@/platform/geocoding'
import {fill, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'

const STREET = '瞿溪路1077弄'
const NUMBER = '31010119880305123X'
const CODE = '91310115MA1K4X7Q'

test.each([
  {
    form: 'CreateAddress',
    below: 'AddressManage',
    first: {field: '街道信息', text: STREET},
    next: {field: '收货人', text: '林知微'},
    save: {button: '保存', path: '*/address/save'},
    saved: {id: 502, poi: STREET, receiverName: '林知微'},
  },
  {
    form: 'CreateCertification',
    below: 'UserCertification',
    first: {field: '真实姓名', text: '林满'},
    next: {field: '身份证号码', text: NUMBER},
    save: {button: '确定', path: '*/certification/update'},
    saved: {id: 1, name: '林满', certificateNumber: NUMBER},
  },
  {
    form: 'InvoiceCreate',
    below: 'InvoiceList',
    first: {field: '请输入纳税人识别号', text: CODE},
    next: {field: '请输入公司名称', text: '上海松果'},
    save: {button: '保存发票抬头', path: '*/invoice/save'},
    saved: {id: 602, taxpayerCode: CODE, company: '上海松果'},
  },
  {
    form: 'DistributionShopEdit',
    below: 'DistributionProfile',
    first: {field: '店铺名称', text: '松果小店'},
    next: {field: '店铺描述', text: '好药常备'},
    save: {button: '确认更新', path: '*/shop/update'},
    saved: {name: '松果小店', desc: '好药常备'},
  },
] as const)('the form $form doesn’t undo a change that is still being saved', async (row) => {
  const {form, below, first, next, save, saved} = row
  // The phone looks for the address before the form is sent.
  jest.spyOn(geocoding, 'geocode').mockImplementation(() => delay(2000).then(() => undefined))
  const as = below === 'DistributionProfile' ? mobiles.employee : mobiles.shopper
  const {sandbox, sent} = await openPage(below, {}, {as, also: [form]})
  // On the list of invoices the row edits the second entry, on the other pages the first.
  const edit = () => press(screen.getAllByText('编辑').at(form === 'InvoiceCreate' ? 1 : 0)!)
  await edit()
  await fill(first.field, first.text)
  // Only the first save is slow, so the second one is answered without this delay.
  await sandbox.trouble(save.path, {does: 'slow', ms: 2000, times: 1})
  await press(save.button)
  await pressBack()
  await edit()
  // Outlasts the longest wait: 2000 for the geocoding and 2000 for the slow answer make 4000, so
  // the form can load before the next field is filled.
  await pass(5000)
  await fill(next.field, next.text)
  await press(save.button)
  await pass(5000)
  // Index 1 is the second save. `toMatchObject` ignores fields that the row doesn't name.
  expect(sent(save.path)[1]).toMatchObject({body: saved})
})
