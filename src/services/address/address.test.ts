/*
 * Checks that `readAddress` turns both sets of field names into one record, and that its line of
 * text comes from the full address or else from the separate parts.
 */
import {readAddress} from '.'

const districts = [
  {id: 310000, code: 'CODE310000', level: 1, name: '上海市'},
  {id: 310115, code: 'CODE310115', level: 3, name: '浦东新区'},
]

test("an address reads the same with either of the backend's names for its fields", () => {
  const address = readAddress({
    id: 1,
    receiverName: '林小满',
    receiverPhone: '19900001234',
    districtList: districts,
    poi: '望潮大厦',
    detailAddress: '18层',
    location: {lat: 31.2, lon: 121.5},
  })
  expect(address).toMatchObject({latitude: 31.2, longitude: 121.5, text: '上海市浦东新区望潮大厦18层'})
  // The districts come in reverse order here, so the equality also depends on sorting them by
  // level. The coordinates come as texts and must end up as numbers.
  expect(
    readAddress({
      id: 1,
      personName: '林小满',
      personPhone: '19900001234',
      districtList: districts
        .map(({level, name, ...one}) => ({...one, districtLevel: level, districtName: name}))
        .toReversed(),
      poiName: '望潮大厦',
      detail: '18层',
      location: null,
      addressLatitude: '31.2',
      addressLongitude: '121.5',
    }),
  ).toEqual(address)
})

// The last row's detail has a comma of its own, so the full address isn't split. The parts are
// used instead, which adds 浦东新区.
test.each([
  {fullAddress: '18层,望潮大厦,上海市', detail: '18层', text: '上海市望潮大厦18层'},
  {fullAddress: '18层,望潮大厦,上海市,上海市', detail: '18层', text: '上海市望潮大厦18层'},
  {fullAddress: '', poi: 'Elm Road', detail: 'Building 3', text: '上海市浦东新区Elm Road Building 3'},
  {fullAddress: '3号楼,望潮路88,上海市', detail: '3号楼', text: '上海市望潮路88 3号楼'},
  {fullAddress: '18层,东侧,望潮大厦,上海市', detail: '18层,东侧', text: '上海市浦东新区望潮大厦18层,东侧'},
])('$fullAddress reads $text', ({text, ...address}) =>
  expect(readAddress({id: 1, districtList: districts, poi: '望潮大厦', ...address}).text).toBe(text),
)
