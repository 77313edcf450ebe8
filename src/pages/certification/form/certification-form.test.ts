/*
 * Drives the certification form as a user would and judges it by what the sandbox backend holds
 * afterwards. A test opens the page, usually with saved people prepared in `before`, types a name
 * and number, presses 确定, and then compares the stored records, the requests sent or the page
 * shown. Faults are armed with `trouble` ahead of the request they should hit, and `pass` lets the
 * delay of a slow answer run out. The records `ming`, `own`, `elsewhere`, `child` and `refused`
 * are variations of one another, so a change to `ming` or `own` reaches most of the cases.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import type {CertifiedPerson} from '@/api/basic/certification'
import {postApiQueryQualityLimit} from '@/api/item/product'
import {checkUserCertification} from '@/services/certification'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {checkOut} from '@/testing/buying'
import {change, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import {addresses} from '../../../../sandbox/sample/address-book'

const SAVE = '/api/basic/user/certification/save'
const LIST = '/api/basic/user/certification/list'
const QUERY = '*/certification/query/*'
const NUMBER = '310101198803051236'
/**
 * The same card as NUMBER in the older 15-digit form: without the century "19" and the last
 * character, 310101 19880305 123 6 becomes 310101 880305 123. The form has to see both as one
 * person.
 */
const OLD_NUMBER = '310101880305123'
const OTHER_NUMBER = '310101198803051258'
const NEWCOMER = '19900007777'

/**
 * Fetches the data anew on each call, so it has to be called after the step whose effect is
 * checked. The `!` hides a miss: for a mobile without an account the result is undefined, and
 * reading `certifiedPeople` from it throws.
 */
async function accountOf(sandbox: Sandbox, mobile: string) {
  const {users} = await sandbox.getData()
  return Object.values(users).find(({profile}) => profile.mobile === mobile)!
}

test('a wrong name or number isn’t sent, and right ones are sent once', async () => {
  const {sandbox, sent, stack} = await openPage('CreateCertification', {}, {as: NEWCOMER, over: ['UserCertification']})
  // The first row leaves both fields empty and expects the message about the name, so the name is
  // checked before the number. A lone space counts as empty. The last number has the right length,
  // but its month is 13.
  for (const [name, number, message] of [
    ['', '', '请输入真实姓名'],
    [' ', NUMBER, '请输入真实姓名'],
    ['王', NUMBER, '姓名为2到25个字，不能有数字和特殊符号'],
    ['王2明', NUMBER, '姓名为2到25个字，不能有数字和特殊符号'],
    ['王明', '', '请输入身份证号'],
    ['王明', '310101198813051236', '请输入正确的身份证号'],
  ] as const) {
    await fill('真实姓名', name)
    await fill('身份证号码', number)
    await press('确定')
    expect(screen.getByText(message)).toBeOnTheScreen()
  }
  expect(sent(SAVE)).toEqual([])

  await fill('身份证号码', NUMBER)
  // The name is still the valid one from the last row of the loop. This first valid press reaches
  // the backend and fails, and the form must keep what was typed so that it can be sent again.
  await sandbox.trouble(SAVE, {does: 'fail', times: 1})
  await press('确定')
  expect(screen.getByDisplayValue(NUMBER)).toBeOnTheScreen()
  await sandbox.trouble(SAVE, {does: 'slow', ms: 500})
  // Pressed without waiting, so that the next press falls into the 500 ms in which the request is
  // still running.
  fireEvent.press(screen.getByText('确定'))
  await press('确定')
  await pass(500)
  expect(stack()).toEqual(['Main', 'UserCertification'])
  // One failed request and one slow one make two. A third would mean that the press during the
  // wait was sent as well.
  expect(sent(SAVE)).toHaveLength(2)
  expect((await accountOf(sandbox, NEWCOMER)).certifiedPeople).toMatchObject([
    {name: '王明', certificateNumber: NUMBER},
  ])
})

test.each(['one person', 'all people, with texts as ids'])(
  'a person is loaded by the id and changed, although the backend answers %s and the login expires',
  async (answered) => {
    const {sandbox, shown} = await openPage(
      'CreateCertification',
      {id: 1},
      {
        as: mobiles.shopper,
        also: ['Login'],
        async before(before) {
          const [own] = (await accountOf(before, mobiles.shopper)).certifiedPeople
          // The father comes first in the list, so a form that took the first entry instead of
          // looking for id 1 would show the wrong person.
          const father = {...own!, id: 2, name: '林建国', certificateNumber: NUMBER, isDefault: false}
          // `setData` merges into the account but replaces the list as a whole: the mobile is
          // still found afterwards, while the former people are gone. 90001 is the account of
          // `mobiles.shopper`.
          await before.setData({users: {90001: {certifiedPeople: [father, own!]}}})
          // The ids become texts here, while the route passes the number 1, so a strict comparison
          // of the two would find nobody.
          const data = [father, own].map((one) => ({...one, id: String(one!.id)}))
          if (answered !== 'one person') await before.trouble(LIST, {does: 'answer', data})
        },
      },
    )
    expect(screen.getByDisplayValue('林小满')).toBeOnTheScreen()
    expect(screen.getByText('女')).toBeOnTheScreen()
    await fill('真实姓名', '林满')
    await sandbox.trouble('*/certification/update', {does: 'fail', status: 401, times: 1})
    await press('确定')
    expect(shown().name).toBe('Login')
    await sandbox.signIn()
    // 确定 isn't pressed again after the login. The update that got the 401 has to be repeated by
    // itself, and the message and the stored name below prove that it was.
    await change(finishLogin)
    expect(screen.getByText('编辑成功')).toBeOnTheScreen()
    expect((await accountOf(sandbox, mobiles.shopper)).certifiedPeople).toMatchObject([
      {id: 2, name: '林建国'},
      {id: 1, name: '林满', gender: 2, mobile: mobiles.shopper},
    ])
  },
)

const ming = {id: 1, name: '王明', certificateNumber: NUMBER, gender: 1}
/**
 * A `realVerified` of '1' stands for a verified name and '0' for a refused one. Both are texts, so
 * '0' is truthy and has to be compared, not tested.
 */
const own = {...ming, isDefault: true, realVerified: '1'}
/** The record of another account that has verified the same person. */
const elsewhere = {...ming, id: 70001}

test.each([
  {mistyped: 'the name', refused: {name: '王名'}},
  {mistyped: 'the name, and the number is written differently', refused: {name: '王名', certificateNumber: OLD_NUMBER}},
  {mistyped: 'the number', refused: {certificateNumber: OTHER_NUMBER}},
  {mistyped: 'the name, and the list masks the number', refused: {name: '王名'}, listed: '310101********1236'},
  {
    mistyped: 'the name, the list masks the number, and another account has verified it',
    refused: {name: '王名'},
    listed: '310101********1236',
    found: elsewhere,
  },
  {mistyped: 'the name, and the answer gets lost', refused: {name: '王名'}, lost: true},
  {
    mistyped: 'the number, and another account has verified the right one',
    refused: {certificateNumber: OTHER_NUMBER},
    found: elsewhere,
  },
])(
  'whoever was refused corrects that record, even if the form asks for somebody new: $mistyped',
  async ({refused, listed, lost, found}) => {
    // The order of the spreads matters: `refused` overrides the right values of `own`. For the
    // mistyped number this gives id 1 with the right name, OTHER_NUMBER and '0'.
    const saved = {...own, ...refused, realVerified: '0'}
    const {sandbox, shown} = await openPage(
      'CreateCertification',
      {},
      {
        as: mobiles.shopper,
        async before({setData, trouble}) {
          await setData({users: {90001: {certifiedPeople: [saved]}}})
          // Only the answer of the list is masked. The stored record keeps its full number, so the
          // form has to recognise the person by the digits that remain visible.
          if (listed) await trouble(LIST, {does: 'answer', data: [{...saved, certificateNumber: listed}]})
          // The backend makes the change, but the form doesn't hear of it. As 确定 is pressed just
          // once, the form must find out by itself that the person is verified.
          if (lost) await trouble('*/certification/update', {does: 'lose-answer', times: 1})
          if (found) await trouble(QUERY, {does: 'answer', data: found})
        },
      },
    )
    await fill('真实姓名', ming.name)
    await fill('身份证号码', NUMBER)
    await press('确定')
    expect(shown().name).not.toBe('CreateCertification')
    // The exact comparison demands a single record that still has id 1 and is still the default:
    // corrected in place, neither added a second time nor given the id 70001 of the other account.
    expect((await accountOf(sandbox, mobiles.shopper)).certifiedPeople).toEqual([own])
  },
)

const misnumbered = {certificateNumber: OTHER_NUMBER}
test.each([
  {mistyped: 'a number', refused: misnumbered, other: 'verified', record: own},
  {mistyped: 'a number', refused: misnumbered, other: 'refused', record: {...own, name: '王名', realVerified: '0'}},
  {mistyped: 'a name', refused: {name: '王名'}, other: 'verified', record: own},
  {
    mistyped: 'a name with an old card',
    refused: {name: '王名', certificateNumber: OLD_NUMBER},
    other: 'verified',
    record: own,
  },
])(
  'whoever was refused for $mistyped, and has a $other record with the right number, becomes the default by that one',
  async ({record, ...row}) => {
    // This record has id 1, is the default and is the one the form is opened for. The record with
    // the right number gets id 2 and isn't the default.
    const refused = {...own, ...row.refused, realVerified: '0'}
    const {sandbox, shown} = await openPage(
      'CreateCertification',
      {id: 1},
      {
        as: mobiles.shopper,
        before: ({setData}) =>
          setData({users: {90001: {certifiedPeople: [refused, {...record, id: 2, isDefault: false}]}}}),
      },
    )
    expect(screen.getByRole('alert')).toHaveTextContent('实名失败，请核实用户信息后重新提交')
    await fill('真实姓名', ming.name)
    await fill('身份证号码', NUMBER)
    await press('确定')
    expect(shown().name).not.toBe('CreateCertification')
    // The refused record keeps its mistake and loses only the default. Record 2 ends up verified
    // under the right name even where it was refused before, so the correction goes to the record
    // with the typed number, not to the one that was opened.
    expect((await accountOf(sandbox, mobiles.shopper)).certifiedPeople).toEqual([
      {...refused, isDefault: false},
      {...own, id: 2},
    ])
  },
)

test('whoever opens the form for a person of another account changes nothing there, and gets a record of their own', async () => {
  const {sandbox, sent} = await openPage('CreateCertification', {id: elsewhere.id}, {as: NEWCOMER})
  await fill('真实姓名', ming.name)
  await fill('身份证号码', NUMBER)
  await press('确定')
  expect(sent('*/certification/update')).toEqual([])
  // `toMatchObject` also compares the length of an array, so exactly one person may exist here.
  expect((await accountOf(sandbox, NEWCOMER)).certifiedPeople).toMatchObject([{name: ming.name}])
})

test('somebody who is deleted on another phone while the form is open is saved anew', async () => {
  const {sandbox, shown} = await openPage('CreateCertification', {id: 1}, {as: mobiles.shopper})
  // This has to follow `openPage`: the form has already loaded person 1 and still holds an id that
  // the backend no longer knows.
  await sandbox.setData({users: {90001: {certifiedPeople: []}}})
  await fill('真实姓名', ming.name)
  await press('确定')
  expect(shown().name).not.toBe('CreateCertification')
  expect((await accountOf(sandbox, mobiles.shopper)).certifiedPeople).toMatchObject([{name: ming.name}])
})

test('a default person who is refused again stays in the form', async () => {
  const {sandbox, shown} = await openPage(
    'CreateCertification',
    {id: 1},
    {
      as: mobiles.shopper,
      // `refused` is declared further down. That works because this function runs only after the
      // whole module has been evaluated.
      before: ({setData}) => setData({users: {90001: {certifiedPeople: [{...refused, isDefault: true}]}}}),
    },
  )
  await fill('真实姓名', '王铭')
  // The update answers true whatever was sent, so the form can't take that answer as proof that
  // the name was verified.
  await sandbox.trouble('*/certification/update', {does: 'answer', data: true})
  await press('确定')
  expect(shown().name).toBe('CreateCertification')
})

test('somebody who is already verified can’t be added again, and doesn’t become the default', async () => {
  const certifiedPeople = [
    {...own, id: 2, name: '林小满', certificateNumber: OTHER_NUMBER},
    {...own, isDefault: false},
  ]
  const {sandbox} = await openPage(
    'CreateCertification',
    {},
    {as: mobiles.shopper, before: ({setData}) => setData({users: {90001: {certifiedPeople}}})},
  )
  await fill('真实姓名', ming.name)
  await fill('身份证号码', NUMBER)
  await press('确定')
  expect(screen.getByText('该身份证号已经添加过了')).toBeOnTheScreen()
  // The default stays with the other person. The same input does move it when the form is opened
  // with `isBuyer`, as the cases for buyers below show.
  expect((await accountOf(sandbox, mobiles.shopper)).certifiedPeople).toEqual(certifiedPeople)
})

/**
 * The digits 7 to 14 hold the date of birth, here in 2020, which makes this person younger than
 * the 18 years a buyer needs.
 */
const child = {...own, id: 2, name: '王小宝', certificateNumber: '310101202003051231'}
const refused = {...own, name: '王名', isDefault: false, realVerified: '0'}
/**
 * `About` lies beneath the form, so seeing it again means that the form has finished and closed
 * itself.
 */
const openToBuy = (...certifiedPeople: CertifiedPerson[]) =>
  openPage(
    'CreateCertification',
    {isBuyer: true},
    {
      as: mobiles.shopper,
      over: ['About'],
      before: ({setData}) => setData({users: {90001: {certifiedPeople}}}),
    },
  )
const defaultIn = async (sandbox: Sandbox) =>
  (await accountOf(sandbox, mobiles.shopper)).certifiedPeople.map(({name, isDefault}) => [name, isDefault])

test.each([
  {typed: 'an adult', person: ming, before: [child]},
  {typed: 'an adult whom another account has verified too', person: ming, before: [child], found: elsewhere},
  {typed: 'an adult who is verified', person: ming, before: [child, {...own, isDefault: false}]},
  {typed: 'an adult who was refused', person: ming, before: [child, refused]},
  {typed: 'a child', person: child, before: [own]},
])('whoever is verified to buy medicine becomes the default person if they are an adult: $typed', async (row) => {
  const {sandbox, shown} = await openToBuy(...row.before)
  if (row.found) await sandbox.trouble(QUERY, {does: 'answer', data: row.found})
  await fill('真实姓名', row.person.name)
  await fill('身份证号码', row.person.certificateNumber)
  await press('确定')
  expect(shown().name).toBe('About')
  // The order of the records differs by row: the child is saved first in most of them and last
  // when typed anew. Sorting compares the pairs as texts, which puts the child first each time.
  // Two pairs also mean that an adult who was already saved isn't added again.
  expect((await defaultIn(sandbox)).sort()).toEqual([
    [child.name, false],
    [ming.name, true],
  ])
})

test('a buyer who types the verified child again reads that a child can’t buy the medicine', async () => {
  const {sandbox, shown} = await openToBuy(child)
  await fill('真实姓名', child.name)
  await fill('身份证号码', child.certificateNumber)
  await press('确定')
  expect(screen.getByText('购药人须年满18岁')).toBeOnTheScreen()
  expect(shown().name).toBe('CreateCertification')
  // A child who is added for the first time closes the form, as in the last row above. Here the
  // child is already verified, so there is nothing left to save and the buyer has to be told why
  // they can't go on.
  expect(await defaultIn(sandbox)).toEqual([[child.name, true]])
})

test.each([{isNew: false}, {isNew: true}])(
  'a buyer who was saved, but didn’t become the default person, does so with the next press, in a new form: $isNew',
  async ({isNew}) => {
    const {sandbox, shown} = await openToBuy(child)
    const typeName = async () => {
      await fill('真实姓名', ming.name)
      await fill('身份证号码', NUMBER)
    }
    await typeName()
    // The slow query holds the form for 500 ms, which leaves time to cut off the list request that
    // comes afterwards. Armed before the press, the single failure could be used up by an earlier
    // request for the list.
    await sandbox.trouble(QUERY, {does: 'slow', ms: 500, times: 1})
    await press('确定')
    await sandbox.trouble(LIST, {does: 'offline', times: 1}) // The list tells the new person's id.
    await pass(500)
    expect(await defaultIn(sandbox)).toEqual([
      [child.name, true],
      [ming.name, false],
    ])
    // A new form remembers nothing of the first press, so it has to find the saved person by what
    // is typed.
    if (isNew) {
      await change(NavigationService.goBack)
      await change(() => NavigationService.navigate('CreateCertification', {isBuyer: true}))
      await typeName()
    }
    await press('确定')
    expect(shown().name).toBe('About')
    expect(await defaultIn(sandbox)).toEqual([
      [child.name, false],
      [ming.name, true],
    ])
  },
)

test('a buyer whose name the backend saves and refuses reads so, and doesn’t become the default person', async () => {
  const {sandbox, shown} = await openToBuy(child, refused)
  await fill('真实姓名', '王铭')
  await fill('身份证号码', NUMBER)
  await sandbox.trouble('*/certification/update', {does: 'answer', data: true})
  await press('确定')
  expect(screen.getByText('实名失败，请核实用户信息后重新提交')).toBeOnTheScreen()
  expect(shown().name).toBe('CreateCertification')
  expect(await defaultIn(sandbox)).toContainEqual([child.name, true])
})

test('the sex follows the new number, which is sent in the spelling of the identity card', async () => {
  const {sandbox} = await openPage('CreateCertification', {id: 1}, {as: mobiles.shopper})
  await fill('真实姓名', '阿依古丽 • 买买提 ')
  await fill('身份证号码', '31010119880305123x')
  await press('确定')
  const [person] = (await accountOf(sandbox, mobiles.shopper)).certifiedPeople
  // The bullet with its spaces becomes a "·", the space at the end goes, and the x becomes a
  // capital. The saved sex was 2, but the 17th digit of the new number is 3, and an odd digit
  // there means male, so 1 is expected.
  expect(person).toMatchObject({name: '阿依古丽·买买提', certificateNumber: '31010119880305123X', gender: 1})
})

test('whoever goes back before their name was verified can buy a medicine at once', async () => {
  const {sandbox, sent} = await openPage('CreateCertification', {}, {as: NEWCOMER, over: ['UserCertification']})
  await fill('真实姓名', ming.name)
  await fill('身份证号码', NUMBER)
  await sandbox.trouble(QUERY, {does: 'slow', ms: 1000})
  fireEvent.press(screen.getByText('确定'))
  await change(NavigationService.goBack)
  // Both calls start while the name is still being verified and aren't awaited yet, since their
  // results depend on the answer that `pass` releases below. Until then the request for the limit
  // must be held back.
  const check = checkUserCertification('4')
  const limit = postApiQueryQualityLimit({shopMerchantId: 1, number: 1})
  await settle()
  expect(sent('*/queryQualityLimit')).toEqual([])
  await pass(1000)
  await limit
  expect(await check).toBe(true)
})

test('a legal name that was corrected on another phone stays, if only the sex is corrected here', async () => {
  // Old records have a "." in such names.
  const nameAs = (name: string) => (sandbox: Sandbox) =>
    sandbox.setData({users: {90001: {certifiedPeople: [{...own, name}]}}})
  const before = nameAs('阿依古丽.买买提')
  const {sandbox} = await openPage('CreateCertification', {id: 1}, {as: mobiles.shopper, before})
  // The form has already loaded the former name. If it sent that one along with the new sex, it
  // would undo this correction.
  await nameAs('阿依古丽.买合提')(sandbox)
  await press('性别')
  await change(() =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {nativeEvent: {actionName: 'increment'}}),
  )
  // The first press confirms the sex in the picker, the second one submits the form.
  await press('确定')
  await pass(500)
  await press('确定')
  expect((await accountOf(sandbox, mobiles.shopper)).certifiedPeople).toMatchObject([
    {name: '阿依古丽·买合提', gender: 2},
  ])
})

test('a person whose number is corrected after a lost answer replaces nobody', async () => {
  const {sandbox} = await openPage('CreateCertification', {}, {as: NEWCOMER})
  await fill('真实姓名', '王明')
  await fill('身份证号码', OTHER_NUMBER)
  await sandbox.trouble(SAVE, {does: 'slow', ms: 500, times: 1})
  await sandbox.trouble(SAVE, {does: 'lose-answer', times: 1})
  await press('确定')
  // With the answer of the save lost and the list offline, the form can't tell whether the first
  // number was stored. It was, so the next number must be added beside it instead of overwriting
  // it.
  await sandbox.trouble(LIST, {does: 'offline', times: 1})
  await pass(500)
  await fill('身份证号码', NUMBER)
  await press('确定')
  expect((await accountOf(sandbox, NEWCOMER)).certifiedPeople).toMatchObject([
    {name: '王明', certificateNumber: OTHER_NUMBER},
    {name: '王明', certificateNumber: NUMBER},
  ])
})

// If only the answer of the save is lost, the list still shows the new person, and one press is
// enough. If the list is lost too, the buyer has to press again, and that may create neither a
// second person nor a second order.
test.each([
  {lost: [], presses: 1},
  {lost: [SAVE], presses: 1},
  {lost: [SAVE, LIST], presses: 2},
])(
  'a new buyer of goods from abroad has their name verified, and goes on to the cashier, if these answers are lost: $lost',
  async ({lost, presses}) => {
    jest.spyOn(console, 'warn').mockImplementation() // React Navigation warns about functions among the parameters.
    const {sandbox, shown} = await checkOut(
      [405031],
      {tradeType: 'cbe'},
      {
        as: NEWCOMER,
        also: ['CreateCertification'],
        async before(before) {
          // The id of this account isn't fixed in the test, so it is looked up to serve as the
          // key.
          const {profile} = await accountOf(before, NEWCOMER)
          await before.setData({users: {[profile.id]: {addresses: addresses()}}})
        },
      },
    )
    await press('提交订单')
    await fill('真实姓名', '王明')
    await fill('身份证号码', NUMBER)
    for (const path of lost) await sandbox.trouble(path, {does: 'lose-answer', times: 1})
    for (let count = 0; count < presses; count++) {
      // Checked before each press, so where two are needed, the first one must have left the form
      // open.
      expect(shown().name).toBe('CreateCertification')
      await press('确定')
    }
    await pass(500)
    expect(shown().name).toBe('Cashier')
    expect((await sandbox.getPlaced()).orders).toHaveLength(1)
    expect((await accountOf(sandbox, NEWCOMER)).certifiedPeople).toHaveLength(1)
  },
)

test('a buyer whose name was verified meanwhile only confirms it, and gets the goods from abroad', async () => {
  jest.spyOn(console, 'warn').mockImplementation() // React Navigation warns about functions among the parameters.
  const {sandbox, sent, shown} = await checkOut(
    [405031, 305011],
    {tradeType: 'B2C'},
    {
      as: mobiles.shopper,
      also: ['CreateCertification'],
      before: ({setData}) => setData({users: {90001: {certifiedPeople: [{...own, realVerified: '0'}]}}}),
    },
  )
  await press('提交订单')
  // This has to come after the order is submitted: the form opens because the name is still
  // refused at that moment.
  await sandbox.setData({users: {90001: {certifiedPeople: [own]}}})
  await fill('真实姓名', ming.name)
  await fill('身份证号码', NUMBER)
  await press('确定')
  await pass(500)
  expect(shown().name).toBe('Cashier')
  expect((await sandbox.getPlaced()).orders).toHaveLength(2)
  // The pattern matches both `save` and `update`, but not `list`, so neither way of writing the
  // person may have been used.
  expect(sent('*/certification/*a*e')).toEqual([])
})
