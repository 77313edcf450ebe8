/*
 * Checks how the shared slots are loaded, written, emptied and watched, by driving the store
 * through its exported functions while a mock stands in for the backend. A test sets the answers,
 * calls `refresh`, `loadMissingSlots` or `forgetPerson`, and then reads the result from
 * `getCommonData` or from the recorded requests. The store, the set of missing slots and the
 * owner's id live in the module and carry over from one test to the next, so order matters: the
 * first test needs the untouched start state, and the second needs no start slot left missing.
 */
import {act, render} from '@testing-library/react-native'
import {request, RequestError} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {Text} from '@/kit/text'
import {keepers} from '@/platform/storage/keys'
import {storage} from '@/platform/storage'
import {beginStart, forgetPerson, getCommonData, loadMissingSlots, refresh, resetCommonData, useCommonData} from '.'
import {slots} from './slots'

// Only `request` is replaced. `RequestError` must stay the real class, because `isBackendOut` and
// `isSignedOutError` recognise it with `instanceof`.
jest.mock('@/api/request', () => ({...jest.requireActual('@/api/request'), request: jest.fn()}))

const backend = jest.mocked(request)
/**
 * Without a status this counts as 500, so the slot is asked for again. The 401 below is a refusal,
 * which counts as an answer.
 */
const offline = new RequestError('request.offline', '网络连接失败')
const noLogin = new RequestError('request.failed', '请求响应异常', 401)

/** Answers requests by the last part of their address. An error is thrown. */
function answerWith(answers: Record<string, unknown>) {
  backend.mockImplementation(async (url: string) => {
    // An address without an entry gives undefined. That is still an answer: the record slots
    // become `{}`, and the cart count becomes 0.
    const answer = answers[url.split('/').at(-1)!]
    if (answer instanceof Error) throw answer
    return answer as never
  })
}

/**
 * Sorted, because the order of parallel requests doesn't matter. Duplicates stay, so a request
 * sent twice makes the comparison fail.
 */
const askedFor = () => backend.mock.calls.map(([url]) => url.split('/').at(-1)).toSorted()

beforeEach(() => backend.mockReset())

test('a start without a network asks again until an answer comes, and never opens the login page', async () => {
  const all = ['config', 'current-user', 'detail', 'get']
  answerWith({config: offline, 'current-user': offline, detail: offline, get: offline})
  await loadMissingSlots()
  expect(getCommonData().user).toEqual({})

  answerWith({config: {privacyId: 1}, 'current-user': offline, detail: noLogin, get: {id: 7}})
  // `mockClear` drops the recorded calls but keeps the answers, whereas the `mockReset` before
  // each test drops both.
  backend.mockClear()
  await loadMissingSlots()
  expect(askedFor()).toEqual(all)

  answerWith({'current-user': {id: 5}})
  backend.mockClear()
  await loadMissingSlots()
  // The first round fills `user`, the last missing slot, so this one sends nothing and the count
  // stays at one request.
  await loadMissingSlots()
  expect(askedFor()).toEqual(['current-user'])
  expect(backend.mock.calls[0]![1]).toMatchObject({quiet: true, preventToLogin: true})
  // No owner was known before, so the arrival of user 5 empties nothing, and `memberInfo` from the
  // round before survives.
  expect(getCommonData()).toMatchObject({
    user: {id: 5},
    memberInfo: {id: 7, currentLevel: {}},
    appConfig: {privacyId: 1},
  })
})

test.each([
  ['a time-out', new RequestError('request.timeout', '请求超时'), 1],
  ['the error page of a gateway', new RequestError('request.failed', '请求响应异常', 502), 1],
  ['a gateway without a backend to ask', new RequestError('request.failed', '请求响应异常', 503), 1],
  ['a failure of the backend', new RequestError('request.failed', '服务开小差了', 500), 1],
  ['too many requests', new RequestError('request.failed', '系统繁忙', 429), 1],
  ['maintenance', new RequestError('system.upgrading', '系统升级中', 200), 1],
  ['a frozen account', new RequestError('uc.user.locked', '用户已锁定', 200), 0],
])('the next page asks again only if the backend could not answer: %s', async (_, error, times) => {
  answerWith({'current-user': error})
  await refresh('user')
  // The empty answers also fill `user` again, so nothing is left missing for the next case to
  // count.
  answerWith({})
  backend.mockClear()
  await loadMissingSlots()
  expect(backend).toHaveBeenCalledTimes(times)
})

test('a failed request signs nobody out', async () => {
  answerWith({get: {id: 7, levelList: [{levelStatusDict: 'DISABLED'}, {id: 2, levelStatusDict: 'ENABLED'}]}})
  await refresh('user', {id: 5})
  await refresh('memberInfo')
  expect(getCommonData().memberInfo.currentLevel).toMatchObject({id: 2})

  // Even the 401 changes nothing here: `onError` of `user` keeps a value that has an id, and
  // `memberInfo` has no `onError`.
  for (const failure of [offline, noLogin]) {
    answerWith({'current-user': failure, get: failure})
    await refresh(['user', 'memberInfo'])
    expect(getCommonData()).toMatchObject({user: {id: 5}, memberInfo: {id: 7}})
  }
})

describe("a person's data", () => {
  const slotKeys = (Object.keys(slots) as (keyof typeof slots)[]).filter(
    (key) => key !== 'user' && key !== 'customerId',
  )
  // The store keeps the owner's id under `lastUserId`. A trace there would turn into NaN at the
  // next start, and the previous owner would be unknown.
  const storedKeys = (Object.keys(keepers) as (keyof typeof keepers)[]).filter((key) => key !== 'lastUserId')

  async function leaveTraces() {
    // A purchase that a guest begins stays. So the slots are changed here, and not written anew.
    for (const key of slotKeys) await refresh(key as 'activityDomain', () => 'trace')
    await storage.setMultiple(storedKeys.map((key) => [key, 'trace']))
  }
  const findTraces = async () => ({
    slots: slotKeys.filter((key) => (getCommonData()[key] as unknown) === 'trace'),
    stored: (await storage.getMultiple(storedKeys)).filter(([, text]) => text === 'trace').map(([key]) => key),
  })

  // The reset drops the owner's id from memory, so `beginStart` has to read it back from storage.
  // The reset also empties the slots, hence the new traces.
  async function startAnew() {
    resetCommonData()
    await beginStart()
    await leaveTraces()
  }
  // Without an id this writes a new object, not `initialData` itself, so the store takes it for a
  // known guest, as after an expired login.
  const signIn = (id?: number) => refresh('user', {id})
  // Slots have no owner called "run", so that name can match only stored texts.
  const all = ['person', 'customer', 'run']

  test.each<[string, string[], () => Promise<unknown>]>([
    ['their login expires, and they sign in again', [], () => signIn().then(() => signIn(5))],
    ['they stop ordering for a customer', ['customer'], () => refresh('customerId', undefined)],
    ['they sign out', all, forgetPerson],
    ['somebody else signs in', all, () => signIn(6)],
    ['their login expires, and somebody else signs in', all, () => signIn().then(() => signIn(6))],
    ['their login expires, and somebody else signs in at the next start', all, () => startAnew().then(() => signIn(6))],
  ])('when %s, only the data of %j are deleted', async (_, gone, end) => {
    answerWith({'current-user': noLogin})
    await forgetPerson()
    await signIn(5)
    // This comes before the traces, because a change of customer empties the customer's slots. It
    // also requests `memberInfo` and `cartCount`, but the traces written next outdate those
    // answers.
    await refresh('customerId', 90001)
    await leaveTraces()
    await end()
    expect(await findTraces()).toEqual({
      slots: slotKeys.filter((key) => !gone.includes(slots[key].of)),
      stored: storedKeys.filter((key) => !gone.includes(keepers[key])),
    })
  })

  const buy = () => refresh('preOrderCommonData', {buyerNotes: {301: '放门口'}})
  // A function counts as a change of what is there, so it doesn't make the purchase a guest's.
  const changeIt = () => refresh('preOrderCommonData', (now) => ({...now}))
  const expire = () => signIn()
  // Writes the `initialData` object itself, which means that nobody knows yet who is signed in. An
  // equal copy would mean a guest.
  const forgetWho = () => refresh('user', slots.user.initialData)
  const comeBack = () => signIn(5)

  // What counts is who was known when the purchase was written. In the last case, the return of
  // person 5 makes the guest's purchase theirs, so person 6 doesn't get it.
  test.each([
    {by: 'a guest', steps: [expire, buy], stays: true},
    {by: 'a guest, before a login on another tab', steps: [expire, buy, forgetWho], stays: true},
    {by: 'the last person', steps: [buy, expire], stays: false},
    {by: 'the last person, and changed by a guest', steps: [buy, expire, changeIt], stays: false},
    {by: 'somebody whom the start could not find out', steps: [forgetWho, buy, expire], stays: false},
    {by: 'a guest, and then shown to the last person', steps: [expire, buy, comeBack, expire], stays: false},
  ])('whether the next person goes on with a purchase that was begun by $by: $stays', async ({steps, stays}) => {
    answerWith({'current-user': noLogin})
    await forgetPerson()
    await signIn(5)
    for (const step of steps) await step()
    await signIn(6)
    expect(!!getCommonData().preOrderCommonData).toBe(stays)
  })
})

// `refresh` tells a write from a request by the number of arguments, not by whether the value is
// truthy.
test.each([null, false, 0, ''])('%j can be written to a slot', async (value) => {
  await refresh('activityDomain', value as string)
  expect(getCommonData().activityDomain).toBe(value)
})

test('the newest value of a slot wins, whether it was answered or written by a page', async () => {
  const answers: ((count: number) => void)[] = []
  backend.mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)))
  const together = [refresh('cartCount'), refresh('cartCount')]
  // Lets the microtask run that ends the sharing. Without it, the third call would join the first
  // request.
  await Promise.resolve()
  const later = refresh('cartCount')
  expect(answers).toHaveLength(2)
  answers[1]!(2)
  await later
  answers[0]!(1)
  // The late answer 1 still reaches its own callers, but the slot keeps 2 from the newer request.
  expect(await Promise.all(together)).toEqual([[{cartCount: 1}], [{cartCount: 1}]])
  expect(getCommonData().cartCount).toBe(2)

  const overtaken = refresh('cartCount')
  await refresh('cartCount', (now = 0) => now + 5)
  answers[2]!(3)
  await overtaken
  expect(getCommonData().cartCount).toBe(7)
})

test.each(['before', 'after'])('an answer counts that comes %s a later request has failed', async (when) => {
  const ends: (() => void)[] = []
  backend.mockImplementationOnce(() => new Promise((resolve) => ends.push(() => resolve({id: 7} as never))))
  backend.mockImplementationOnce(() => new Promise((_, reject) => ends.push(() => reject(offline))))
  // Removes the id that earlier tests left, so a 7 at the end can come only from the first
  // request.
  await refresh('memberInfo', {})
  const first = refresh('memberInfo')
  await Promise.resolve()
  const both = [first, refresh('memberInfo')]
  // If the write has turn 1, the requests have 2 and 3. The failure of 3 leaves the shown turn at
  // 1, so answer 2 still counts when it comes last.
  for (const one of when === 'before' ? [0, 1] : [1, 0]) {
    ends[one]!()
    await both[one]
  }
  expect(getCommonData().memberInfo.id).toBe(7)
})

test('after a failure the cart count is unknown, and the search words stay', async () => {
  const words = {data: [...'0123456789ab'].map((key) => ({type: 'HOT_WORD', key}))}
  words.data.push({type: 'PREPOSITION', key: '钙片'}, {type: 'PREPOSITION', key: '鱼油'})
  answerWith({'hot-word': words})
  await refresh('searchCommonWords')
  answerWith({'hot-word': offline, count: offline})
  await refresh(['searchCommonWords', 'cartCount'])
  // Of twelve hot words the first ten remain, and the last "PREPOSITION" word becomes the default.
  expect(getCommonData().searchCommonWords).toEqual({defaultWord: '鱼油', hotWords: [...'0123456789']})
  expect(getCommonData().cartCount).toBeUndefined()
})

test("the request for a merchant's search words names the merchant, the one for the whole mall doesn't", async () => {
  answerWith({'hot-word': {}})
  await refresh(['searchCommonWords', 'searchPlatformCommonWords'])
  // The loads start in the order of the keys, so the merchant's request comes first.
  const sent = backend.mock.calls.map(([, options]) => options as RequestOptions)
  expect(sent.map(({payload, ignoreMerchantId}) => [payload, ignoreMerchantId])).toEqual([
    [expect.not.objectContaining({ownerType: 'PLATFORM'}), false],
    [expect.objectContaining({ownerType: 'PLATFORM'}), true],
  ])
})

test('a component redraws only for the slots that it has read', async () => {
  const drawn = jest.fn()
  function Label({withCount}: {withCount?: boolean}) {
    const data = useCommonData()
    // Without `withCount` the `&&` stops before `cartCount` is read, so the view doesn't watch
    // that slot.
    drawn(data.designScope, withCount && data.cartCount)
    return <Text>{data.designScope}</Text>
  }
  await refresh('cartCount', 1)
  const {rerender} = render(<Label />)
  await act(() => refresh('cartCount', 2))
  expect(drawn).toHaveBeenCalledTimes(1)
  await act(() => refresh('designScope', 'o2o'))
  expect(drawn).toHaveBeenLastCalledWith('o2o', undefined)
  rerender(<Label withCount />)
  await act(() => refresh('cartCount', 1)) // The count is the same as when the component first appeared.
  expect(drawn).toHaveBeenLastCalledWith('o2o', 1)
  // The four are the first drawing, the new scope, the rerender and the last count. The view
  // compares with the 2 it read last, so going back to 1 is a change.
  expect(drawn).toHaveBeenCalledTimes(4)
})
