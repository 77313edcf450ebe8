/*
 * Runs `Start` against real storage and a mocked platform, and checks which steps wait for the
 * consent. Each test fills the storage, draws the app and waits for the text 'Main', which the
 * mocked mall prints as its first page. The mocks of `beginStart` and `initSdksAfterConsent`
 * record whether anything began too early.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {getAppVersionName} from '@/platform/app-info'
import {hideSplash} from '@/platform/splash'
import {storage} from '@/platform/storage'
import {keysOf} from '@/platform/storage/keys'
import type {StoredKey} from '@/platform/storage/keys'
import {findAdvertisement} from '@/services/advertisement'
import {beginStart} from '@/services/common-data'
import {getCurrentLocale} from '@/services/intl'
import {ErrorBoundary} from './error-boundary'
import {initSdksAfterConsent} from './sdks'
import {Start} from './start'

jest.mock('@/platform/links', () => ({links: {getFirst: async () => null, onOpen: () => () => {}}}))
jest.mock('@/platform/splash')
jest.mock('@/services/advertisement')
jest.mock('@/services/common-data', () => ({
  beginStart: jest.fn(),
  refresh: async () => {},
}))
jest.mock('./pages', () => ({prepareHome: async () => {}}))
jest.mock('./sdks', () => ({initSdksAfterConsent: jest.fn()}))
// Jest moves this call above the imports, so the factory has to require `Text` itself.
jest.mock('./mall', () => {
  const {Text} = require('@/kit/text')
  return {Mall: ({firstPage}: {firstPage: string}) => <Text>{firstPage}</Text>}
})

type Stored = [StoredKey, string]

const AGREED: Stored = ['agreePrivacy', '1']
/**
 * The key contains the version's name, so a new version has no such entry and asks for the consent
 * again, even if `AGREED` is stored.
 */
const THIS_VERSION: Stored = [`version${getAppVersionName()}isEnter`, '1']

/**
 * Clearing comes first, or entries from an earlier test would decide the first screen. The error
 * boundary is needed because `Start` throws a failure while it is drawn.
 */
async function start(stored: Stored[]) {
  await storage.clearStorage()
  await storage.setMultiple([['language', 'zh-CN'], ...stored])
  render(<Start />, {wrapper: ErrorBoundary})
}

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so the advertisement of an earlier test
  // has to be set back to null as well.
  jest.clearAllMocks()
  jest.mocked(findAdvertisement).mockResolvedValue(null)
})

test.each([
  {when: 'at the first start', stored: []},
  {when: 'in a new version', stored: [AGREED]},
])('$when nothing begins before the consent, and no advertisement follows it', async ({stored}) => {
  // There is an advertisement to show, so reaching 'Main' proves that it was passed over.
  jest.mocked(findAdvertisement).mockResolvedValue({startUpImage: 'new-year.png', picture: 'file:///new-year.png'})
  await start(stored)
  const agree = await screen.findByRole('button', {name: '同意'})
  // The splash must be hidden already at the consent, or people couldn't read it.
  expect(hideSplash).toHaveBeenCalled()
  expect(beginStart).not.toHaveBeenCalled()
  expect(initSdksAfterConsent).not.toHaveBeenCalled()
  fireEvent.press(agree)
  await screen.findByText('Main')
  expect(initSdksAfterConsent).toHaveBeenCalledTimes(1)
})

test('the terms can be read in English before anything is sent, and the app goes on in English', async () => {
  await start([])
  fireEvent.press(await screen.findByRole('button', {name: 'English'}))
  const agree = await screen.findByRole('button', {name: 'Agree'})
  expect(screen.getByText(/your mobile number/)).toHaveTextContent(/The User Agreement and the Privacy Policy/)
  expect(beginStart).not.toHaveBeenCalled()
  fireEvent.press(agree)
  await screen.findByText('Main')
  expect(await getCurrentLocale()).toBe('en-US')
})

test('what belongs to the last run is gone, such as an order for a customer', async () => {
  const left = keysOf('run')
  // Each key of the group 'run' gets a value, so a key that is newly added to the group is covered
  // too.
  await start([AGREED, THIS_VERSION, ...left.map((key): Stored => [key, 'left'])])
  await screen.findByText('Main')
  expect((await storage.getKeys()).filter((key) => left.includes(key as never))).toEqual([])
})

test('a start that fails can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // Only the first call fails, so the retry gets through to 'Main'.
  jest.mocked(initSdksAfterConsent).mockRejectedValueOnce(new Error('broken'))
  await start([AGREED, THIS_VERSION])
  fireEvent.press(await screen.findByRole('button', {name: '重试'}))
  await screen.findByText('Main')
})
