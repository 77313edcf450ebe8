/*
 * Checks where `jumpTo` leads by recording navigation calls instead of changing screens. Each
 * entry holds the action and its arguments, so a row also proves which of the two actions was
 * used.
 */
import * as api from '@/api/request'
import {NavigationService} from '@/services/navigation'
import {jumpTo} from './jump-to'

const opened: unknown[] = []
for (const action of ['navigate', 'push'] as const) {
  jest
    .spyOn(NavigationService, action)
    .mockImplementation(((...to: unknown[]) => opened.push([action, ...to])) as never)
}
/**
 * The request fails on purpose: `jumpTo` has to swallow the rejection and open the page all the
 * same.
 */
const request = jest.spyOn(api, 'request').mockRejectedValue(new Error('offline'))
const host = 'mall.example.com'
const own = `https://${host}`

// Empties the array in place, since the spies keep writing to this same one.
beforeEach(() => opened.splice(0))

// For the mall's own "/activity", the decoded `path` becomes the target and the other parameters,
// such as `x=1`, are dropped. Without a `path` it is "/index".
test.each([
  ['items/3/12', {path: 'items/3/12'}],
  [own, {path: '/index'}],
  [`${own}/?from=poster`, {path: '/index?from=poster'}],
  [`${own}/items/3/12?name=A%26B`, {path: '/items/3/12?name=A%26B'}],
  [`${own}/activity?path=%2Fsale%3Fid%3D1%26tab%3D2&x=1`, {path: '/sale?id=1&tab=2'}],
  [`${own}/activity`, {path: '/index'}],
])('%s opens %j', (path, target) => {
  jumpTo({path, host, action: 'push'})
  expect(opened).toEqual([['push', target]])
})

test('other sites are web pages, also when they name the mall', () => {
  const uri = `https://other.example.com/api/mirb/app/inject/upgradeKey?from=${host}`
  jumpTo({path: uri, host, title: '活动'})
  expect(opened).toEqual([['navigate', 'WebPage', {title: '活动', uri}]])
  expect(request).not.toHaveBeenCalled()
})

// The caller asks for `push`, but this address is opened with `navigate` whatever the action.
test('the address that upgrades a key is asked, and shown', () => {
  const uri = `${own}/api/mirb/app/inject/upgradeKey?key=1`
  jumpTo({path: uri, host, action: 'push'})
  expect(request).toHaveBeenCalledWith('/api/mirb/app/inject/upgradeKey?key=1')
  expect(opened).toEqual([['navigate', 'WebPage', {title: undefined, uri}]])
})

test('a caller may take what is no address', () => {
  const failCallback = jest.fn()
  jumpTo({path: '6901234567892', host, failCallback})
  expect(failCallback).toHaveBeenCalled()
  expect(opened).toEqual([])
})
