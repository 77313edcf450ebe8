/*
 * Tests the address form through the whole app against a sandbox backend. A test opens the screen,
 * types and presses as a buyer would, and then checks the requests sent, the backend's stored
 * data, the screen stack or the address chosen for the checkout. `sandbox.trouble` makes a request
 * slow, failing or answered with given data, and it has to be set before the press that sends the
 * request. The helpers below share one place in Beijing and one typed buyer, so the expected
 * values recur.
 */
import {screen} from '@testing-library/react-native'
import {geocoding} from '@/platform/geocoding'
import {getCommonData, refresh} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import type {Trouble} from '../../../../sandbox/session'
import {getGap} from './fields'

const as = mobiles.shopper
const inBeijing = {
  name: '银杏大厦',
  address: '阜通东大街6号',
  longitude: 116.480631,
  latitude: 39.996312,
  adcode: '110105',
}

/**
 * Reads what the backend has stored, not what the form shows, so a save that was only announced
 * would not pass.
 */
const findSaved = async (sandbox: Sandbox, wanted: number) =>
  (await sandbox.getData()).users[90001]!.addresses.find(({id}) => id === wanted)

/**
 * Does what the map screen does when a place is chosen. The wait lets the district of `adcode` be
 * looked up, but a lookup slowed by `trouble` is still open afterwards.
 */
const comeBackFromMap = async (place: object) => {
  await change(() => NavigationService.handBack('CreateAddress', {poi: place}))
  await settle()
}

test('a new address from the map is saved once, and a failed save keeps what was typed', async () => {
  const {sandbox, sent, stack} = await openPage('CreateAddress', {addressType: 'bbc'}, {as, over: ['AddressManage']})
  await fill('姓名', '陆青杉')
  await fill('手机号', '+86 199 0000 4321')
  await fill('详细地址', 'A座801室')
  await press('保存')
  // Nothing may be sent yet, because the form has neither a region nor a place until the buyer
  // comes back from the map.
  expect(sent('*/address/save')).toEqual([])
  await comeBackFromMap(inBeijing)

  await sandbox.trouble('*/address/save', {does: 'fail', times: 1})
  await press('保存')
  expect(screen.getByDisplayValue('A座801室')).toBeOnTheScreen()
  expect(stack()).toContain('CreateAddress')

  // The slow answer leaves time for a second press while the first save is still running.
  await sandbox.trouble('*/address/save', {does: 'slow', ms: 500})
  await press('保存')
  await press('保存')
  await pass(500)
  expect(stack()).toEqual(['Main', 'AddressManage'])
  // One request is the failed save and one the slow save, so the second press during the wait has
  // sent nothing.
  expect(sent('*/address/save')).toHaveLength(2)
  // The phone number was typed as "+86 199 0000 4321" and is sent without prefix and spaces.
  // `toMatchObject` compares the length of arrays, so `districtList` must hold three levels and no
  // street.
  expect(sent('*/address/save')[1]).toMatchObject({
    body: {
      isDefault: false,
      receiverName: '陆青杉',
      receiverPhone: '19900004321',
      location: {lat: 39.996312, lon: 116.480631},
      poi: '银杏大厦',
      districtList: [{id: 110000}, {id: 110100}, {id: 110105, level: 3, name: '朝阳区'}],
      detail: 'A座801室',
      type: 'O2O',
    },
  })
})

/** Fills in all that the map doesn't. */
async function fillBesideMap() {
  await fill('姓名', '陆青杉')
  await fill('手机号', '19900004321')
  await fill('详细地址', 'A座801室')
}

async function fillForCheckout() {
  const page = await openPage('CreateAddress', {from: 'PreOrder'}, {as, over: ['PreOrder']})
  await fillBesideMap()
  await comeBackFromMap(inBeijing)
  return page
}

// The app can't tell from the failed answer whether the address was stored, and it has no earlier
// list to compare with. A single press must still end on the previous screen with one stored
// address.
test('an address is saved only once although the answer was lost, and the list had failed before it', async () => {
  const {sandbox, stack} = await openPage('CreateAddress', {}, {as, over: ['AddressManage']})
  await fillBesideMap()
  await comeBackFromMap(inBeijing)
  await sandbox.trouble('*/address/list', {does: 'offline', times: 1})
  await sandbox.trouble('*/address/save', {does: 'lose-answer', times: 1})
  await press('保存')
  expect(stack()).toEqual(['Main', 'AddressManage'])
  const {addresses} = (await sandbox.getData()).users[90001]!
  expect(addresses.filter((one) => one.receiverName === '陆青杉')).toHaveLength(1)
})

// Two failures are overcome within one press. Four outlast it, so the first press reports no
// success and the buyer presses again.
test.each<Trouble[]>([[{does: 'offline', times: 2}], [{does: 'offline', times: 4}], [{does: 'fail', times: 4}]])(
  'the checkout gets the new address, which is saved once, although the list has failed: %j',
  async (trouble) => {
    const {sandbox, stack} = await fillForCheckout()
    await sandbox.trouble('*/address/list', trouble)
    await press('保存')
    if (trouble.times === 4) {
      expect(screen.queryByText('创建成功')).toBeNull()
      await press('保存')
    }
    expect(stack()).toEqual(['Main', 'PreOrder'])
    const {addresses} = (await sandbox.getData()).users[90001]!
    // Everything after the first match lands in `others`, which must be empty: the second press
    // may not store the address again.
    const [{id}, ...others] = addresses.filter((one) => one.receiverName === '陆青杉') as [{id: number}]
    expect(others).toEqual([])
    expect(getCommonData().preOrderCommonData?.selectedAddress).toMatchObject({id})
  },
)

test.each([
  {other: 'city', districts: [310000, 310100, 310115]},
  {other: 'street', districts: [110000, 110100, 110105, 110105001]},
])('the checkout gets the new address, and not one with the same house in another $other', async ({districts}) => {
  const {sandbox} = await openPage('CreateAddress', {from: 'PreOrder'}, {as, over: ['PreOrder']})
  const {addresses} = (await sandbox.getData()).users[90001]!
  const same = {receiverName: '陆青杉', receiverPhone: '19900004321', poi: '银杏大厦', detail: 'A座801室'}
  // The level follows from the position: 310000 gets 1, 310100 gets 2 and 310115 gets 3. The names
  // stay empty, so only the ids can tell the two regions apart.
  const districtList = districts.map((id, index) => ({id, code: String(id), level: index + 1, name: ''}))
  const other = {...addresses[0]!, ...same, id: 599, districtList}
  await sandbox.setData({users: {90001: {addresses: [other, ...addresses]}}})
  await fillBesideMap()
  await comeBackFromMap(inBeijing)
  // The app then doesn't know which address is older.
  await sandbox.trouble('*/address/list', {does: 'offline', times: 2})
  await press('保存')
  // Name, phone, place and house are the same in both addresses, so the check uses the position.
  // The other one still has that of the first stored address, from which it was copied.
  expect(getCommonData().preOrderCommonData?.selectedAddress).toMatchObject({addressLatitude: inBeijing.latitude})
})

/** What other backends list: they mask numbers, or write an address in their own way. */
const masked = {id: 901, receiverName: '陆**', receiverPhone: '199****4321', detail: 'A座801'}
/**
 * It has the id of `masked` but shows exactly what the buyer typed, so it can be recognised by its
 * content.
 */
const written = {...masked, receiverName: '陆青杉', receiverPhone: '19900004321', poi: '银杏大厦', detail: 'A座801室'}
/**
 * Differs from `masked` by nothing but the id, so the content can't show which of the two is the
 * buyer's.
 */
const ofOtherPhone = {...masked, id: 902}

// An address is chosen if its content matches or if it is the only new one. With two new masked
// ones, 902 and 901, a choice would be a guess that could send the goods to a stranger's address,
// so none is selected.
test.each([
  {when: 'it alone is new', added: [masked], chosen: 901},
  {when: 'it alone is new, and the list fails at first', added: [masked], failures: 2, chosen: 901},
  {when: 'another phone has added one, and only that is masked', added: [ofOtherPhone, written], chosen: 901},
  {when: 'another phone has added one, and both are masked: none', added: [ofOtherPhone, masked], chosen: undefined},
])(
  'the checkout gets a saved address that the list shows in another way, if $when',
  async ({added, failures = 0, chosen}) => {
    const {sandbox, sent} = await fillForCheckout()
    const {addresses} = (await sandbox.getData()).users[90001]!
    const districtList = [110000, 110100, 110105].map((id, index) => ({id, code: '', level: index + 1, name: ''}))
    const now = [...addresses, ...added.map((one) => ({...one, districtList}))]
    // The troubles are used up in the order in which they are set. The first answer is the list
    // before the save, without which no address would count as new; then come the failures, and
    // then the list with the added ones.
    await sandbox.trouble('*/address/list', {does: 'answer', data: addresses, times: 1})
    if (failures) await sandbox.trouble('*/address/list', {does: 'offline', times: failures})
    await sandbox.trouble('*/address/list', {does: 'answer', data: now})
    await press('保存')
    if (failures) await press('保存')
    expect(getCommonData().preOrderCommonData?.selectedAddress?.id).toBe(chosen)
    // Also when the failing list needs a second press, that press only looks for the address and
    // doesn't save it again.
    expect(sent('*/address/save')).toHaveLength(1)
  },
)

// The save never reaches the backend here, yet the next list holds a new address with the same
// masked phone number. Taking it for the saved one would lose what the buyer typed.
test('after a lost answer, a new address of another phone doesn’t count as the saved one', async () => {
  const {sandbox, shown} = await fillForCheckout()
  const {addresses} = (await sandbox.getData()).users[90001]!
  await sandbox.trouble('*/address/list', {does: 'answer', data: addresses, times: 1})
  await sandbox.trouble('*/address/list', {does: 'answer', data: [...addresses, ofOtherPhone], times: 1})
  await sandbox.trouble('*/address/save', {does: 'offline', times: 1})
  await press('保存')
  expect(shown().name).toBe('CreateAddress')
  await press('保存')
  // The full name proves that the second press has really saved, because the other phone's address
  // reads "陆**".
  expect(getCommonData().preOrderCommonData?.selectedAddress).toMatchObject({receiverName: '陆青杉'})
})

test.each([{leaves: false}, {leaves: true}])(
  'an address from the map is saved although its district has no answer yet, and the buyer leaves: $leaves',
  async ({leaves}) => {
    const {sandbox, stack} = await openPage('CreateAddress', {from: 'PreOrder'}, {as, over: ['PreOrder']})
    await fillBesideMap()
    await sandbox.trouble('*/find-with-parent', {does: 'slow', ms: 2000})
    await comeBackFromMap(inBeijing)
    await press('保存')
    // One match is the placeholder of the region button. A second would be the message below the
    // field, which must not appear while the lookup is still running.
    expect(screen.queryAllByText('请选择所在地区')).toHaveLength(1)
    if (leaves) await change(NavigationService.goBack)
    // The lookup takes 2000 ms, so after 3000 ms the waiting save has gone through, whether or not
    // the buyer is still on the screen.
    await pass(3000)
    expect(stack()).toEqual(['Main', 'PreOrder'])
    expect(getCommonData().preOrderCommonData?.selectedAddress).toMatchObject({receiverName: '陆青杉'})
  },
)

test('a buyer who leaves before the district has come reads that it was incomplete, and nothing was saved', async () => {
  const {sandbox, sent} = await openPage('CreateAddress', {}, {as, over: ['AddressManage']})
  await fillBesideMap()
  await sandbox.trouble('*/find-with-parent', {does: 'slow', ms: 2000})
  // The district of this code can't be found, so the waiting save ends without a region. As the
  // form is gone by then, a message has to tell the buyer.
  await comeBackFromMap({...inBeijing, adcode: '999999'})
  await press('保存')
  await change(NavigationService.goBack)
  await pass(3000)
  expect(screen.getByText(/^地址未保存/)).toBeOnTheScreen()
  expect(sent('*/address/save')).toEqual([])
})

test('each mistake is explained below its field', async () => {
  const {sent} = await openPage('CreateAddress', {addressId: 502}, {as})
  await fill('收货人', '小满😀')
  await fill('街道信息', '')
  await press('保存')
  // `getByText` throws if the text is missing, so these two lines are checks even without
  // `expect`.
  screen.getByText('姓名为2到25个字，不能有特殊符号')
  screen.getByText('请输入街道信息')
  expect(sent('*/address/save')).toEqual([])
})

test('an edited address keeps its place and its default mark, also if the backend answers all addresses', async () => {
  const {sent} = await openPage(
    'CreateAddress',
    {addressId: 502},
    {
      as,
      // Set before the screen opens, because the form loads the address at once. The form has to
      // pick 502 out of the whole list and not take the first entry.
      async before({getData, trouble}) {
        await trouble('*/address/list', {does: 'answer', data: (await getData()).users[90001]!.addresses})
      },
    },
  )
  await fill('收货人', '阿依古丽•买买提2 ')
  await press('保存')
  expect(sent('*/address/save')).toMatchObject([
    {
      body: {
        id: 502,
        receiverName: '阿依古丽·买买提2',
        isDefault: true,
        location: {lat: 31.195861},
        poi: '梧桐里小区',
        detail: '3号楼602室',
      },
    },
  ])
})

// The new place has no coordinates of its own. If the phone finds none, `null` is saved, since the
// old latitude 31.195861 would lead a courier to the wrong house.
test.each([
  {
    why: 'gets the position that the phone finds for it',
    found: {latitude: 31.2, longitude: 121.4},
    location: {lat: 31.2, lon: 121.4},
  },
  {why: 'gets no position if the phone finds none', found: undefined, location: null},
])('a typed place $why, and never the old place’s', async ({found, location}) => {
  const geocode = jest.spyOn(geocoding, 'geocode').mockResolvedValueOnce(found)
  const {sandbox} = await openPage('CreateAddress', {addressId: 502}, {as})
  await fill('街道信息', '瞿溪路1077弄')
  await press('保存')
  // The phone is asked for the region and the street in one text, without the house detail.
  expect(geocode).toHaveBeenCalledWith('上海市黄浦区瞿溪路1077弄')
  expect(await findSaved(sandbox, 502)).toMatchObject({poi: '瞿溪路1077弄', location})
})

test('an address keeps the chosen street when only the name is corrected later', async () => {
  const {sandbox, shown} = await openPage('CreateAddress', {addressId: 502}, {as, over: ['AddressManage']})
  await press(screen.getByRole('button', {name: /黄浦区/}))
  await press('五里桥街道')
  await press('保存')
  expect(shown().name).toBe('AddressManage')
  // The form is opened anew, so the street has to come from the saved address and survive a save
  // that doesn't touch the region.
  await change(() => NavigationService.navigate('CreateAddress', {addressId: 502}))
  await fill('收货人', '林小满2')
  await press('保存')
  expect(await findSaved(sandbox, 502)).toMatchObject({
    receiverName: '林小满2',
    districtList: [{}, {}, {name: '黄浦区'}, {name: '五里桥街道'}],
    poi: '梧桐里小区',
    location: {lat: 31.195861},
  })
})

// A street from the saved address or from the map belongs to the old district and is emptied. A
// typed one stays, because the buyer may have corrected the street before the district.
test.each([
  {from: 'the saved address', street: ''},
  {from: 'the map', steps: () => comeBackFromMap({...inBeijing, adcode: '310101'}), street: ''},
  {from: 'the buyer', steps: () => fill('街道信息', '瞿溪路1077弄'), street: '瞿溪路1077弄'},
])('another district leaves only a street that was typed: it is from $from', async ({steps, street}) => {
  const {sandbox} = await openPage('CreateAddress', {addressId: 502}, {as})
  await steps?.()
  await press(screen.getByRole('button', {name: /黄浦区/}))
  // The picker opens at the streets of the current district, so the buyer first goes back to the
  // list of districts.
  await press('黄浦区')
  await press('长宁区')
  await press('华阳路街道')
  await pass(500)
  expect(screen.getByLabelText('街道信息').props.value).toBe(street)
  await press('保存')
  expect(await findSaved(sandbox, 502)).toMatchObject(
    street ? {poi: street, location: null} : {poi: '梧桐里小区', location: {lat: 31.195861}},
  )
})

test('everything that was typed is saved after the login has expired', async () => {
  const {sandbox, sent, shown} = await openPage('CreateAddress', {addressId: 502}, {as, also: ['Login']})
  await fill('收货人', '林小满2')
  await sandbox.trouble('*/address/save', {does: 'fail', status: 401, times: 1})
  await press('保存')
  expect(shown().name).toBe('Login')
  // The backend has to know the login first, because `finishLogin` makes the form send its save
  // again.
  await sandbox.signIn()
  await change(finishLogin)
  expect(sent('*/address/save')[1]).toMatchObject({body: {id: 502, receiverName: '林小满2', poi: '梧桐里小区'}})
})

test('a district can be chosen in a city that has the same id', async () => {
  const {sandbox} = await openPage('CreateAddress', {addressId: 502}, {as, over: ['AddressManage']})
  await press(screen.getByRole('button', {name: /黄浦区/}))
  await press(screen.getAllByRole('tab')[0]!)
  // The second "东莞市" is the district within the city of that name. Both have the id 441900, so
  // only the level tells them apart.
  for (const name of ['广东省', '东莞市', '东莞市']) await press(screen.getByRole('radio', {name}))
  await press('茶山镇')
  await fill('街道信息', '彩虹路1号')
  await press('保存')
  expect(await findSaved(sandbox, 502)).toMatchObject({
    districtList: [{name: '广东省'}, {id: 441900, level: 2}, {id: 441900, level: 3}, {name: '茶山镇'}],
  })
  await change(() => NavigationService.navigate('CreateAddress', {addressId: 502}))
  await press(screen.getByRole('button', {name: /茶山镇/}))
  // Opening the saved address again shows that the picker also finds its way through the two equal
  // ids.
  expect(screen.getByRole('radio', {name: '茶山镇'})).toBeChecked()
})

// Only an answer that clearly holds no streets lets the address pass without one. A failed or
// missing answer counts as "there may be streets", since parcels could otherwise go out with an
// incomplete address.
test.each<{why: string; trouble?: Trouble; isSaved?: boolean}>([
  {why: 'has none', trouble: {does: 'answer', data: {data: []}}, isSaved: true},
  {why: 'has none, in an answer without a list', trouble: {does: 'answer', data: {data: null}}, isSaved: true},
  {why: 'has some'},
  {why: 'may have some, because the request fails', trouble: {does: 'fail'}},
  {why: 'may have some, because no answer comes', trouble: {does: 'hang'}},
])(
  'an address for parcels needs a street unless its district has none: it $why',
  async ({trouble, isSaved = false}) => {
    const {sandbox, stack} = await openPage('CreateAddress', {addressType: 'bbc'}, {as, over: ['AddressManage']})
    // The phone's position fills in the region down to the district, so the street is the only
    // level that is missing.
    await change(() => refresh('autoPosition', {addressComponent: {adcode: '110105'}}))
    await fillBesideMap()
    await fill('街道信息', '阜通东大街6号')
    if (trouble) await sandbox.trouble('*/district/page', trouble)
    await press('保存')
    // Long enough for the form to give up on the request that hangs.
    await pass(10_000)
    expect(stack().includes('CreateAddress')).toBe(!isSaved)
    expect(!screen.queryByText('请选择街道或乡镇')).toBe(isSaved)
    const {addresses} = (await sandbox.getData()).users[90001]!
    expect(addresses.some((one) => one.receiverName === '陆青杉')).toBe(isSaved)
  },
)

describe('the region of a new address', () => {
  const phoneIsIn = (adcode: string) => change(() => refresh('autoPosition', {addressComponent: {adcode}}))
  // Throws if no button has this name, so a bare call of `region` is a check too.
  const region = (name: string | RegExp) => screen.getByRole('button', {name})

  test('is where the phone was first found, until the buyer chooses another', async () => {
    await openPage('CreateAddress', {}, {as})
    region('请选择所在地区')
    await phoneIsIn('110105')
    await settle()
    // A later position must not move the region: the buyer may already have read and accepted the
    // first one.
    await phoneIsIn('310101')
    await settle()
    await press(region('北京市\u00A0朝阳区'))
    await press('安贞街道')
    await phoneIsIn('440106')
    await settle()
    region('北京市\u00A0朝阳区\u00A0安贞街道')
  })

  test('has to be chosen if the phone is found after a street was typed, which may be in another city', async () => {
    await openPage('CreateAddress', {}, {as})
    await fill('街道信息', '瞿溪路1077弄')
    await phoneIsIn('110105')
    await settle()
    region('请选择所在地区')
  })

  test.each([
    {why: 'is in no district that the backend knows', adcode: '999999'},
    {why: 'can’t be looked up', adcode: '110105', trouble: true},
  ])('has to be chosen when the place on the map $why', async ({adcode, trouble}) => {
    const {sandbox, sent} = await openPage('CreateAddress', {addressId: 502}, {as})
    if (trouble) await sandbox.trouble('*/find-with-parent', {does: 'fail'})
    await comeBackFromMap({...inBeijing, adcode})
    await press('保存')
    await pass(5000)
    // One is the button's placeholder and one the message below it. The old region is gone as
    // well, because it wouldn't fit the new place.
    expect(screen.getAllByText('请选择所在地区')).toHaveLength(2)
    expect(sent('*/address/save')).toEqual([])
    await press(region('请选择所在地区'))
    // The picker starts at the provinces again, not in the region of the saved address.
    expect(screen.getByRole('radio', {name: '广东省'})).toBeOnTheScreen()
  })
})

// The gaps are checked from the top: 东莞市 without a district counts as an incomplete region even
// when a street is needed too. 海外 is complete with the province alone.
test.each([
  [{province: '上海市', city: '上海市', region: '黄浦区'}, false, undefined],
  [{province: '上海市', city: '上海市', region: '黄浦区'}, true, 'trade.address.pleaseChooseStreet'],
  [{province: '上海市', city: '上海市', region: '黄浦区', street: '五里桥街道'}, true, undefined],
  [{province: '广东省', city: '东莞市'}, true, 'trade.address.pleaseChooseCompleteArea'],
  [{province: '海外', provinceId: '990000'}, true, undefined],
])('the region %j is checked, street needed: %s', (region, needsStreet, gap) =>
  expect(getGap(region, needsStreet)).toBe(gap),
)

test('a link can’t put another place into a saved address', async () => {
  // The id comes as text, as it does in a link, and must still find address 502. The cast is
  // needed because the screen's own params don't allow this.
  await openPage('CreateAddress', {addressId: '502', poi: JSON.stringify(inBeijing)} as never, {as})
  expect(screen.getByDisplayValue('梧桐里小区')).toBeOnTheScreen()
})

test('whoever has gone on before the answer reads what was saved', async () => {
  const {sandbox} = await openPage('CreateAddress', {addressId: 501}, {as, over: ['AddressManage']})
  await fill('详细地址', '19层前台')
  await sandbox.trouble('*/address/save', {does: 'slow', ms: 1000})
  await press('保存')
  // The buyer leaves within the 1000 ms that the save takes, so the message has to appear on the
  // screen below.
  await change(NavigationService.goBack)
  await pass(1000)
  expect(screen.getByText('收货地址已保存')).toBeOnTheScreen()
})
