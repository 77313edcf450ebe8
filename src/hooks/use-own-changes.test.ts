/*
 * Opens a form on a stored record, changes that record behind the form's back as a second phone
 * would, then corrects one field and saves. Each row of the table gives the other person's
 * changes, the field typed here and the values the stored record must end up with. Fields typed
 * here win together with those that belong to them, and the rest keep what the other phone stored.
 */
import {fill, mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper
const address = {
  open: () => openPage('CreateAddress', {addressId: 502}, {as, over: ['About']}),
  list: 'addresses',
  button: '保存',
  id: 502,
} as const
const title = {
  open: () => openPage('InvoiceCreate', {id: 602}, {as, over: ['About']}),
  list: 'invoiceTitles',
  button: '保存发票抬头',
  id: 602,
} as const
/** A name that wasn't verified can still be corrected. */
const unverified = {
  id: 7,
  name: '张驳回',
  certificateNumber: '310101195507012228',
  relation: '3',
  certificateType: 'ID_CARD_NUMBER',
  mobile: '19900007777',
  liver_function: '0',
  renal_function: '0',
  special: '无',
  allergy: '无',
  pre_medical: '无',
  family_medical: '无',
}
const patient = {
  open: () =>
    openPage(
      'PatientEdit',
      {type: 'edit', id: 7},
      {as, over: ['About'], before: ({setData}) => setData({users: {90001: {patients: [unverified]}}})},
    ),
  list: 'patients',
  button: '保存',
  id: 7,
} as const

test.each([
  {
    ...address,
    why: 'a phone number and the house number',
    theirs: {detail: '3号楼902室', isDefault: false},
    own: ['手机号', '19900008888'],
    saved: {receiverPhone: '19900008888', detail: '3号楼902室', isDefault: false, poi: '梧桐里小区'},
  },
  {
    ...address,
    why: 'a house number stays with its street',
    theirs: {poi: '望潮大厦', receiverName: '林知秋'},
    own: ['详细地址', '3号楼602'],
    saved: {poi: '梧桐里小区', detail: '3号楼602', receiverName: '林知秋'},
  },
  {
    ...title,
    why: 'a company stays with its tax number',
    theirs: {taxpayerCode: '91310115MA1K4X7Q', regBankName: '望潮银行', regPhone: undefined},
    own: ['公司名称', '上海松果'],
    saved: {company: '上海松果', taxpayerCode: '91310115MA1K4X7Q2T', regBankName: '望潮银行', regPhone: undefined},
  },
  {
    ...title,
    id: 601,
    // Replaces the `open` spread in from `title`, which would open record 602 while the test
    // changes and reads 601.
    open: () => openPage('InvoiceCreate', {id: 601}, {as, over: ['About']}),
    why: 'a person’s name, in a title that is a company’s by now',
    theirs: {titleType: 'COMPANY', company: '上海松果', taxpayerCode: '91310115MA1K4X7Q2T'},
    own: ['抬头名称', '林小曼'],
    saved: {titleType: 'PERSONAL', title: '林小曼'},
  },
  {
    ...patient,
    why: 'a name stays with its identity number',
    theirs: {name: '李驳回', certificateNumber: '310101198803051236', allergy: '青霉素'},
    own: ['姓名', '张桂兰'],
    saved: {name: '张桂兰', certificateNumber: unverified.certificateNumber, allergy: '青霉素'},
  },
  {
    ...patient,
    why: 'a phone number, and who is the default patient',
    theirs: {isDefault: true},
    own: ['手机号', '19900008888'],
    saved: {mobile: '19900008888', isDefault: true},
  },
] as const)('two people correct the same record from two phones: $why', async (row) => {
  // The form has to open before the record changes. Otherwise it would start from the other
  // person's values, and there would be no conflict to settle.
  const {sandbox} = await row.open()
  const read = async () => (await sandbox.getData()).users[90001]![row.list] as {id: number | string}[]
  const others = (await read()).map((one) => (one.id === row.id ? {...one, ...row.theirs} : one))
  await sandbox.setData({users: {90001: {[row.list]: others}}})
  await fill(row.own[0], row.own[1])
  await press(row.button)
  const saved = (await read()).find(({id}) => id === row.id)
  // Compares just the fields named in `saved`, because the rest are copied from the record itself.
  // A record that has vanished still fails, since undefined doesn't equal an object.
  expect(saved).toEqual({...saved, ...row.saved})
})
