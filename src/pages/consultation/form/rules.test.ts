/*
 * Checks the rules of the consultation form that work without a screen: how many chips fit, how
 * goods are read from a link, which diseases belong to which medicine, and what the doctor reads
 * about a patient. The largest part is about `standingOf`, which judges whether an earlier demand
 * still suits the goods and the patient. Those tests start from one demand that is ready and
 * change one or two things in it, so a failure points at the rule that broke.
 */
import type {Patient} from '@/api/basic/patient'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {standingOf} from './earlier-demand'
import {countFitting} from './fitting'
import {nameHealth} from './health'
import {readGoods, toLines} from './medicines'
import {describePatient} from './use-submit-request'

// A chip with four Chinese characters is 73 wide, and one with eight is 121.
test.each([
  {names: ['原发性高'], width: 0, fits: 1, why: 'the first one shows even without any room'},
  {names: ['原发性高', '原发性高'], width: 0, fits: 1, why: 'a second one needs room'},
  {names: Array<string>(7).fill('原发性高'), width: 300, fits: 7, why: 'seven short names fill two rows'},
  {names: Array<string>(8).fill('原发性高'), width: 300, fits: 7, why: 'the eighth would need a third row'},
  {
    names: ['冠状动脉粥样硬化', '冠状动脉粥样硬化', '冠状动脉粥样硬化'],
    width: 260,
    fits: 3,
    why: 'long names use the second row too',
  },
  {names: Array<string>(9).fill('ABCDEFGH'), width: 300, fits: 7, why: 'letters are half as wide'},
])('$fits names fit into two rows: $why', ({names, width, fits}) => expect(countFitting(names, width)).toBe(fits))

// The texts are missing, broken, an object instead of a list, or a list of useless entries. In the
// last one, null is stopped by `?.`, while `{}` and 5 have no `shopSkuId`.
test.each([undefined, '', '[{"shopSkuId":', '{"shopSkuId":1}', '[null, {}, 5]'])(
  'the link’s text %s is read as no goods',
  (shopSku) => expect(readGoods(shopSku)).toEqual([]),
)

// `chosen` goes by a medicine's place in the answer, not by its id, and the answer here has the
// opposite order of the goods. Goods "1" match the medicine with id 1 at place 1, which gives
// migraine; goods 2 match "2" at place 0, which gives gout. A plain `===` between the ids would
// leave both lists empty.
test('the doctor gets each medicine’s diseases, although some answers write its id as a text', () => {
  const [gout, migraine] = [
    {code: 'M10', name: '痛风'},
    {code: 'G43', name: '偏头痛'},
  ]
  // `JSON.parse` returns `any`, which lets an id through as text although `Goods` declares a
  // number.
  const goods = JSON.parse('[{"shopSkuId": "1", "purchaseQty": 2}, {"shopSkuId": 2, "purchaseQty": 1}]')
  const medicines = JSON.parse('[{"shopSkuVO": {"id": "2"}}, {"shopSkuVO": {"id": 1}}]')
  // The first id is still a text here: `toLines` compares ids as texts but passes them on as they
  // came.
  expect(toLines(goods, medicines, {0: [gout!], 1: [migraine!]})).toMatchObject([
    {shopSkuId: '1', lineBaseData: {diseases_names: ['偏头痛']}},
    {shopSkuId: 2, lineBaseData: {diseases_names: ['痛风']}},
  ])
})

/**
 * The number contains the birth date 20 May 1992, so this patient is a grown-up. The cast covers
 * the fields that these tests don't set.
 */
const patient = {name: '林小满', certificateNumber: '310101199205201224'} as Patient
/**
 * The buyer wants two of each, while `linesFor` orders one. That the plain `demand()` is still
 * ready shows that quantities don't count.
 */
const goods = [1, 2].map((shopSkuId) => ({shopSkuId, purchaseQty: 2}))
const linesFor = (...skuIds: number[]) => skuIds.map((id) => ({id, shopSkuId: id, purchaseQty: 1}))
/**
 * `more` replaces whole top-level entries. A test that changes one thing about the patient
 * therefore has to give the complete `patientInfo`, or the name and number would be gone too.
 */
const demand = (more: Partial<PrescriptionDemand> = {}): PrescriptionDemand => ({
  id: 1,
  purchaseOrderCode: '',
  status: 'WAITING_ORDER',
  auditStatus: 'AUDIT_PASS',
  purchaseOrderLineList: linesFor(1, 2),
  baseData: {patientInfo: {name: patient.name, id_no: patient.certificateNumber}},
  ...more,
})

// Rows without `standing` expect undefined, which means that the earlier demand isn't offered. The
// rows also fix an order of the checks: a missing doctor's answer counts before the pharmacist's
// state, and the other platform matters only after approval.
test.each([
  {last: demand(), standing: 'ready', why: 'the pharmacist has approved it'},
  {
    last: demand({purchaseOrderLineList: JSON.parse('[{"shopSkuId": "2"}, {"shopSkuId": "1"}]')}),
    standing: 'ready',
    why: 'the pharmacist has approved it, and its medicines’ ids are texts',
  },
  {last: demand({auditStatus: 'WAITING_AUDIT'}), standing: 'inReview', why: 'the pharmacist is reading it'},
  {last: demand({status: 'WAITING_SYC'}), standing: 'waitsForDoctor', why: 'no doctor has answered'},
  {
    last: demand({status: 'WAITING_SYC', auditStatus: 'WAITING_AUDIT'}),
    standing: 'waitsForDoctor',
    why: 'the doctor comes before the pharmacist',
  },
  {last: demand({saleChannelCode: 'SZYYB'}), why: 'it can only be bought on another platform'},
  {
    last: demand({saleChannelCode: 'SZYYB', auditStatus: 'WAITING_AUDIT'}),
    standing: 'inReview',
    why: 'the pharmacist of another platform is reading it',
  },
  {
    last: demand({saleChannelCode: 'SZYYB', status: 'WAITING_SYC'}),
    standing: 'waitsForDoctor',
    why: 'no doctor of another platform has answered',
  },
  {last: null, why: 'there is none'},
  {last: demand({status: 'DONE'}), why: 'it was bought'},
  {last: demand({auditStatus: 'AUDIT_REJECT'}), why: 'it was refused'},
  {last: demand({purchaseOrderLineList: linesFor(1, 2, 3)}), why: 'it is for more medicines'},
  {last: demand({purchaseOrderLineList: linesFor(1, 3)}), why: 'its second medicine is another one'},
  {
    last: demand({baseData: {patientInfo: {name: '林知遥', id_no: patient.certificateNumber}}}),
    why: 'the patient’s name differs',
  },
  {
    last: demand({baseData: {patientInfo: {name: patient.name, id_no: '1'}}}),
    why: 'the patient’s number differs',
  },
])('how the last demand stands: $why', ({last, standing}) => expect(standingOf(last, goods, patient)).toBe(standing))

// The five answers in `healthy` are normal and add nothing to the text, so the unanswered allergy
// has to be the one thing it names.
test('a question that nobody has answered doesn’t look like a healthy patient', () => {
  const healthy = {special: '无', pre_medical: '无', family_medical: '无', liver_function: '0', renal_function: '0'}
  expect(nameHealth({...patient, ...healthy, allergy: ''})).toBe('过敏史：未填写')
})

// `now` is the patient's present record and `written` is what the old prescription was based on.
// Something new rules the prescription out, while something that has gone doesn't: pollen beside
// penicillin is new, but "无" after penicillin is no obstacle. Answers may be stored as numbers or
// as texts, so the pregnancy stored as 1 has to equal "妊娠期".
test.each([
  {why: 'a new allergy', now: {allergy: '青霉素,花粉'}, written: {allergy: '青霉素'}, isOffered: false},
  {why: 'an allergy that was removed', now: {allergy: '无'}, written: {allergy: '青霉素'}, isOffered: true},
  {why: 'a new pregnancy', now: {special: '妊娠期'}, written: {special: '备孕期'}, isOffered: false},
  {why: 'a pregnancy that 在线问诊 has stored', now: {special: '妊娠期'}, written: {special: 1}, isOffered: true},
  {why: 'kidneys that have failed since', now: {renal_function: '1'}, written: {renal_function: 0}, isOffered: false},
  {why: 'healthy kidneys', now: {renal_function: '0'}, written: {}, isOffered: true},
])('with $why, an old prescription is offered: $isOffered', ({now, written, isOffered}) => {
  // `written` is added to the matching name and number, so the health answers alone decide the
  // result.
  const patientInfo = {...demand().baseData!.patientInfo, ...written}
  expect(standingOf(demand({baseData: {patientInfo}}), goods, {...patient, ...now})).toBe(
    isOffered ? 'ready' : undefined,
  )
})

// Both patients carry the same guardian, so the birth date in the number makes the difference. The
// child, born on 12 March 2019, comes of age in March 2037; from then on that row no longer
// describes a child.
test.each([
  {born: '20190312', guardianName: '王明', why: 'a child'},
  {born: '19550312', guardianName: undefined, why: 'a grown-up whose number was first mistaken for a child’s'},
])('the doctor hears of the guardian $guardianName: $why', ({born, guardianName}) => {
  const guardian = {guardianName: '王明', guardianCertificateNumber: '310101198803051236'}
  // Six digits for the region, eight for the birth date and four more make the 18 digits of an
  // identity number.
  const certificateNumber = `310101${born}1037`
  expect(describePatient({...patient, ...guardian, certificateNumber}).guardianName).toBe(guardianName)
})

// The 17th digit tells the gender, odd for a man. In the first number it is 3, which gives 1
// although the record says 2. The masked number ends in the same four digits, yet the record's 2
// has to win.
test.each([
  {certificateNumber: '310101195607081232', gender: 1, why: 'a man, whose number was corrected'},
  {certificateNumber: '310101********1232', gender: 2, why: 'as the record says, because the number is masked'},
])('the doctor reads the gender $gender: $why', ({certificateNumber, gender}) =>
  expect(describePatient({...patient, certificateNumber, gender: 2}).gender).toBe(gender),
)
