import {getMedicineLabels, isStimulant} from './medicine'

test.each([
  [{medicineType: '5', transportMethod: 'COLD_CHAIN'}, ['处方药', '冷链']],
  [{medicineType: '4', isDtp: true}, ['处方药', 'DTP']],
  [{medicineType: '2'}, ['OTC']],
  [{medicineType: '1'}, []],
  [undefined, []],
])('%j is tagged %j', (item, labels) => expect(getMedicineLabels(item).map(({label}) => label)).toEqual(labels))

test('athletes are warned of stimulants', () => {
  const groups = (attrVal: string) => [{group: 'COMMON', otherAttributes: [{attrKey: '是否兴奋剂', attrVal}]}]
  expect([groups('是'), groups('否'), [], undefined].map(isStimulant)).toEqual([true, false, false, false])
})
