/*
 * Makes up one patient's prescription demands and requests for missing medicines, and tells which
 * diseases a medicine is prescribed for. demands and needs turn the compact tables above them into
 * full records, with times counted back from the given now, so the records keep their age whenever
 * they are built. Diseases are linked by name: indications lists names, and indicationsOf looks
 * them up in diseases to get the codes.
 */
import type {Disease, PatientRecord} from '@/api/item/purchase'
import type {Product} from '../records/goods'
import type {Demand, DemandStatus, Need} from '../records/pharmacy'
import {DAY, HOUR} from '../time'
import {mobiles} from './accounts'

/**
 * Each call returns a new object, so a change to the patient of one demand leaves the others
 * alone. The code and the name of the disease must match the first entry of diseases, and the
 * birthday repeats the digits within id_no.
 */
export const patient = (): PatientRecord => ({
  name: '林小满',
  mobile: mobiles.shopper,
  id_no: '310101199205201224',
  gender: 2,
  birthday: '1992-05-20',
  liver_function: 0,
  renal_function: 0,
  special: 0,
  allergy: '青霉素',
  pre_medical: '高血压',
  family_medical: '高血压,冠心病',
  diseases_codes: ['SG101'],
  diseases_names: ['原发性高血压'],
})

// oxfmt-ignore
const rows: [status: DemandStatus, daysAgo: number, buys: [shopSkuId: number, quantity: number][], more?: Partial<Demand>][] = [
  ['WAITING_SYC', 0.1, [[108011, 1]]],
  ['WAITING_ORDER', 0.5, [[108011, 2], [108021, 1]]],
  ['WAITING_AUDIT', 0.7, [[308061, 1]]],
  ['AUDIT_REJECT', 2, [[108051, 4]], {refusal: '处方用量超出说明书范围，请重新问诊'}],
  ['WAITING_ORDER', 3, [[308021, 1], [308031, 1]]], // Buyers of these medicines must register.
  ['WAITING_ORDER', 4, [[108071, 1]], {isFromElsewhere: true}],
  ['PARTIAL_ADDED_CART', 5, [[308041, 1], [308081, 1]], {isBehindService: true}],
  ['ADDED_CART', 6, [[108081, 1]]],
  ['WAITING_ORDER', 8, [[108041, 1]], {orderId: 701400}],
  ['WAITING_ORDER', 30, [[308011, 2]], {orderId: 702900}],
  ['COMMITTING', 33, [[308031, 1]]],
  ['COMMITTED_FAILED', 41, [[308031, 1]]],
  ['EXPIRED', 64, [[108011, 1]]],
  ['CLOSE', 92, [[108061, 1]]],
]

/**
 * A demand in one of these states gets neither prescribedAt nor diagnosis; in the other states it
 * gets both.
 */
const WITHOUT_PRESCRIPTION: DemandStatus[] = ['WAITING_SYC', 'COMMITTING', 'COMMITTED_FAILED', 'CLOSE']

/** 小满's demands, with at least one in each state. They never change by themselves. */
export const demands = (now: number): Demand[] =>
  rows.map(([status, daysAgo, buys, more], index) => {
    // Fractions are allowed: 0.5 is half a DAY ago. A prescription follows an HOUR later, so a
    // prescribed row needs to be older than that, or its prescription would lie in the future.
    // Line ids leave room for ten lines a demand: the second line of the seventh demand is 51_001
    // + 60 + 1 = 51_062.
    const at = now - daysAgo * DAY
    return {
      id: 50_001 + index,
      status,
      at,
      patient: patient(),
      lines: buys.map(([shopSkuId, quantity], place) => ({id: 51_001 + index * 10 + place, shopSkuId, quantity})),
      ...(!WITHOUT_PRESCRIPTION.includes(status) && {prescribedAt: at + HOUR, diagnosis: '原发性高血压'}),
      ...more,
    }
  })

/** 小满's requests for medicines that no shop has. They fill a page and a half, and two wait for an answer. */
// oxfmt-ignore
const wanted: [name: string, producer: string, count: string, daysAgo: number, reply?: string][] = [
  ['甲钴胺片', '松果制药', '3', 1],
  ['人血白蛋白', '银杏生物', '1', 3],
  ['左甲状腺素钠片', '松果制药', '2', 12, '已为您从其他门店调货，请到滨江路店购买。'],
  ['硝苯地平控释片', '云栖药业', '4', 26, '厂家预计下月恢复供货，到货后会短信通知您。'],
  ['熊去氧胆酸胶囊', '云栖药业', '2', 45, '已到货，欢迎在商城搜索购买。'],
  ['胰激肽原酶肠溶片', '银杏生物', '1', 70, '该药已停产，建议咨询医生更换同类药品。'],
  ['复方丹参滴丸', '松果制药', '5', 98, '已到货，欢迎在商城搜索购买。'],
]

/**
 * A reply comes one day after the request, so the one from 12 days ago was answered 11 days ago.
 * Rows without a text get no reply, and every second row has no remark.
 */
export const needs = (now: number): Need[] =>
  wanted.map(([medicineName, producerName, demandCount, daysAgo, text], index) => ({
    id: 55_001 + index,
    at: now - daysAgo * DAY,
    registerName: '林小满',
    idCard: '310101199205201224',
    age: '34',
    sex: '女',
    phoneNumber: mobiles.shopper,
    disease: '慢性病用药',
    outStockReason: '附近药店无货',
    remark: index % 2 ? undefined : '希望尽快到货',
    medicineRegisterFrontTOList: [{medicineName, producerName, demandCount}],
    reply: text ? {text, at: now - (daysAgo - 1) * DAY} : undefined,
  }))

// oxfmt-ignore
const names = [
  '原发性高血压', '2型糖尿病', '高脂血症', '冠状动脉粥样硬化性心脏病', '痛风', '高尿酸血症', '慢性胃炎', '胃食管反流病',
  '急性上呼吸道感染', '急性支气管炎', '支气管哮喘', '慢性咽炎', '过敏性鼻炎', '季节性流行性感冒', '细菌性结膜炎', '干眼症',
  '湿疹', '荨麻疹', '接触性皮炎', '足癣', '骨关节炎', '腰椎间盘突出症', '颈椎病', '骨质疏松症', '偏头痛', '失眠症',
  '焦虑状态', '缺铁性贫血', '甲状腺功能减退症', '甲状腺功能亢进症', '心律失常', '慢性心力衰竭', '前列腺增生', '泌尿道感染',
  '功能性消化不良', '便秘', '幽门螺杆菌感染', '乙型病毒性肝炎',
]

/**
 * The code follows from the position: the first name gets SG101, which patient() repeats, and the
 * second SG102. New names belong at the end, or the codes after them shift.
 */
export const diseases: Disease[] = names.map((name, index) => ({code: `SG${index + 101}`, name}))

/** The diseases for which medicines are prescribed, by a word in the medicine's name or by its category. */
// oxfmt-ignore
const indications: [product: RegExp | number, diseases: string[]][] = [
  [/氨氯地平|缬沙坦|美托洛尔/, ['原发性高血压', '冠状动脉粥样硬化性心脏病', '心律失常', '慢性心力衰竭']],
  [/伐他汀/, ['高脂血症', '冠状动脉粥样硬化性心脏病', '原发性高血压']],
  [/非布司他/, ['痛风', '高尿酸血症']],
  [/左氧氟沙星/, ['细菌性结膜炎']],
  [8, ['2型糖尿病', '高脂血症', '原发性高血压', '痛风', '高尿酸血症', '冠状动脉粥样硬化性心脏病', '慢性心力衰竭', '心律失常']],
]

/**
 * The result has the order of diseases, not that of the table: a statin gives SG101, SG103 and
 * SG104. A name in the table that diseases lacks is silently left out, and a product without a
 * match gets an empty list.
 */
export function indicationsOf({name, categoryIds}: Product): Disease[] {
  // The first match wins, so the patterns must stand before the number. Amlodipine belongs to
  // category 8 too but gets the four diseases of its pattern, while metformin matches no pattern
  // and gets the eight of the category.
  const found = indications.find(([product]) =>
    typeof product === 'number' ? categoryIds.includes(product) : product.test(name),
  )
  return diseases.filter((disease) => found?.[1].includes(disease.name))
}
