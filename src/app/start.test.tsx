import {fireEvent, render, screen} from '@testing-library/react-native'
import {getAppVersionName} from '@/platform/app-info'
import {hideSplash} from '@/platform/splash'
import {storage} from '@/platform/storage'
import {findAdvertisement} from '@/services/advertisement'
import {beginStart} from '@/services/common-data'
import {ErrorBoundary} from './error-boundary'
import {initSdksAfterConsent} from './sdks'
import {Start} from './start'

jest.mock('@/platform/links', () => ({links: {getFirst: async () => null, onOpen: () => () => {}}}))
jest.mock('@/platform/splash')
jest.mock('@/services/advertisement')
jest.mock('@/services/common-data', () => ({
  beginStart: jest.fn(),
  refresh: async () => {},
  useCommonData: () => ({user: {}}),
}))
jest.mock('./pages', () => ({prepareHome: async () => {}}))
jest.mock('./sdks', () => ({initSdksAfterConsent: jest.fn()}))
jest.mock('./update-prompt', () => ({UpdatePrompt: ({children}: {children: unknown}) => children}))
jest.mock('./mall', () => {
  const {Text} = require('@/kit/text')
  return {Mall: ({firstPage}: {firstPage: string}) => <Text>{firstPage}</Text>}
})

const AGREED: [string, string] = ['agreePrivacy', '1']
const THIS_VERSION: [string, string] = [`version${getAppVersionName()}isEnter`, '1']

async function start(stored: [string, string][]) {
  await storage.clearStorage()
  await storage.setMultiple([['language', 'zh-CN'], ...stored])
  render(<Start />, {wrapper: ErrorBoundary})
}

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(findAdvertisement).mockResolvedValue(null)
})

test.each([
  {when: 'at the first start', stored: []},
  {when: 'in a new version', stored: [AGREED]},
])('$when nothing begins before the consent, and no advertisement follows it', async ({stored}) => {
  jest.mocked(findAdvertisement).mockResolvedValue({startUpImage: 'new-year.png', picture: 'file:///new-year.png'})
  await start(stored)
  const agree = await screen.findByRole('button', {name: '同意'})
  expect(hideSplash).toHaveBeenCalled()
  expect(beginStart).not.toHaveBeenCalled()
  expect(initSdksAfterConsent).not.toHaveBeenCalled()
  fireEvent.press(agree)
  await screen.findByText('Main')
  expect(initSdksAfterConsent).toHaveBeenCalledTimes(1)
})

test('a staff member does not start as the customer of the last order, or in the staff’s mall', async () => {
  const left: [string, string][] = [
    ['customerOrder', '7'],
    ['internal', 'INTERNAL'],
    ['previousRouteName', '{}'],
  ]
  await start([AGREED, THIS_VERSION, ...left])
  await screen.findByText('Main')
  expect((await storage.getMultiple(left.map(([key]) => key))).map(([, text]) => text || null)).toEqual([
    null,
    null,
    null,
  ])
})

test('a start that fails can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  jest.mocked(initSdksAfterConsent).mockRejectedValueOnce(new Error('broken'))
  await start([AGREED, THIS_VERSION])
  fireEvent.press(await screen.findByRole('button', {name: '重试'}))
  await screen.findByText('Main')
})
