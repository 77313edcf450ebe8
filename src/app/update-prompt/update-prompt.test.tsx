/*
 * Covers the update prompt at three levels: the rule as a table, the dialog alone, and the whole
 * path from the common data to a press. The installed version is mocked as 2.0.0, and most cases
 * vary one version that is newer than that. The last test declines a version and then sends it
 * again, so its steps depend on their order.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {storage} from '@/platform/storage'
import {getCommonData, refresh} from '@/services/common-data'
import {mobiles, openPage} from '@/testing/open-page'
import {UpdateDialog} from './dialog'
import {isOffered} from './rule'
import {UpdatePrompt} from '.'

jest.mock('@/platform/app-info', () => ({getAppVersionName: () => '2.0.0'}))

/**
 * This passes the rule by itself: it has an address, an id and a higher number. Each case in the
 * table changes only what it is about.
 */
const newer = {id: 7, num: '2.1.0', officialUrl: 'https://mall.example/app'}

// Versions are compared part by part, so 2.10.0 comes after 2.9.0, though as a text it would come
// before. 2.0.0-beta.1 comes before 2.0.0 and so isn't newer. `JSON.parse` returns `any`, which
// gets a wrong type past the compiler.
test.each([
  {why: 'newer', version: newer, offered: true},
  {why: 'declined before', version: newer, declined: '2.1.0', offered: false},
  {why: 'newer than the declined one', version: {...newer, num: '2.2.0'}, declined: '2.1.0', offered: true},
  {why: 'declined, but forced', version: {...newer, isForced: true}, declined: '2.1.0', offered: true},
  {why: 'forced, but without an address', version: {...newer, isForced: true, officialUrl: ''}, offered: false},
  {
    why: 'forced, but its address is not a text',
    version: {...newer, isForced: true, officialUrl: JSON.parse('{}')},
    offered: false,
  },
  {why: 'newer, but without an id', version: {...newer, id: undefined}, offered: false},
  {why: 'forced, but installed already', version: {...newer, num: '2.0.0', isForced: true}, offered: false},
  {why: '2.10 after 2.9', version: {...newer, num: '2.10.0'}, installed: '2.9.0', offered: true},
  {why: 'a beta of the installed version', version: {...newer, num: '2.0.0-beta.1'}, offered: false},
  {why: 'not a version number', version: {...newer, num: '新版', isForced: true}, offered: false},
  {why: 'newer, but the app doesn’t know its own version', version: newer, installed: '', offered: false},
])('a version that is $why is offered: $offered', ({version, installed = '2.0.0', declined = null, offered}) => {
  expect(isOffered(version, installed, declined)).toBe(offered)
})

test('after a failure of the backend at the start, the next page asks again who is signed in, and offers a forced update', async () => {
  await openPage('About', undefined, {
    as: mobiles.shopper,
    // Both requests fail once only, so the user and the version can be there only if they were
    // asked for again.
    async before(sandbox) {
      await sandbox.setData({newVersion: {...newer, isForced: true}})
      await sandbox.trouble('*/current-user', {does: 'fail', status: 500, times: 1})
      await sandbox.trouble('*/mobile-app/version', {does: 'fail', status: 500, times: 1})
    },
  })
  expect(getCommonData().user.id).toBe(90001)
  expect(screen.getByText('检测到新版本V2.1.0')).toBeOnTheScreen()
})

const app = (
  <Portal.Host>
    <UpdatePrompt />
  </Portal.Host>
)

test('release notes that are not a text are left out', () => {
  // The array would break a plain `split`, so finding the button shows that the dialog was drawn
  // without the notes.
  render(<UpdateDialog visible version={{...newer, desc: JSON.parse('["更快"]')}} />)
  expect(screen.getByRole('button', {name: '立即升级'})).toBeTruthy()
})

test('a declined version does not come back, and a forced one cannot be declined', async () => {
  render(app)
  await act(() => refresh('appUpdate', {...newer, desc: '修复问题/n更快'}))
  expect(await screen.findByText('检测到新版本V2.1.0')).toBeTruthy()
  expect(screen.getByText('更快')).toBeTruthy()
  fireEvent.press(screen.getByRole('button', {name: '暂不升级'}))
  expect(await storage.get('appUpdateCancelVersion')).toBe('2.1.0')
  // The layer closes with a duration, so the dialog may still be there right after the press.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)))
  expect(screen.queryByText(/检测到/)).toBeNull()

  // The copy is a new object, which makes the prompt's effect run again. The stored '2.1.0' equals
  // its number, so nothing is offered.
  await act(() => refresh('appUpdate', {...newer}))
  expect(screen.queryByText(/检测到/)).toBeNull()

  // A forced version passes over the stored refusal, although the number is the same. Neither the
  // button for later nor the one that closes the overlay may appear.
  await act(() => refresh('appUpdate', {...newer, isForced: true, desc: null}))
  expect(await screen.findByRole('button', {name: '立即升级'})).toBeTruthy()
  expect(screen.queryByRole('button', {name: '暂不升级'})).toBeNull()
  expect(screen.queryByRole('button', {name: '收起弹层'})).toBeNull()
})
