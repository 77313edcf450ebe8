/*
 * Checks the tags of a medicine, the warning about stimulants, and when a prescription counts as
 * cleared.
 */
import {getMedicineLabels, isUnclearedPrescription, isStimulant, isClearedPrescription} from './medicine'

test.each([
  [{medicineType: '5', transportMethod: 'COLD_CHAIN'}, ['处方药', '冷链']],
  [{medicineType: '4', isDtp: true}, ['处方药', 'DTP']],
  [{medicineType: '2'}, ['OTC']],
  [{medicineType: '1'}, []],
  [undefined, []],
])('%j is tagged %j', (item, labels) => expect(getMedicineLabels(item).map(({label}) => label)).toEqual(labels))

// A registration clears type 5 but not type 4, which needs an order. Type 2 needs no prescription,
// so both functions give false, and neither is simply the opposite of the other.
test.each([
  ['4', false, true, false, true],
  ['4', true, false, true, false],
  ['5', false, true, true, false],
  ['5', false, false, false, true],
  ['2', true, true, false, false],
])(
  'medicine of type %s, with an order %p and a registration %p, is a cleared prescription: %p',
  (type, hasOrder, isRegistered, isShown, isMasked) => {
    expect(isClearedPrescription(type, hasOrder, isRegistered)).toBe(isShown)
    expect(isUnclearedPrescription(type, hasOrder, isRegistered)).toBe(isMasked)
  },
)

test('athletes are warned of stimulants', () => {
  // The attribute is looked up only in the group "COMMON", so the sample has to use that name.
  const groups = (attrVal: string) => [{group: 'COMMON', otherAttributes: [{attrKey: '是否兴奋剂', attrVal}]}]
  expect([groups('是'), groups('否'), [], undefined].map(isStimulant)).toEqual([true, false, false, false])
})
