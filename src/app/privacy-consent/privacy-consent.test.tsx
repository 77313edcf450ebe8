/*
 * Presses the buttons of the consent screen as a person would and checks what is stored, started
 * and opened. The storage is the real module, emptied before each test, while the libraries and
 * the app's exit are mocks. Buttons are found by their Chinese texts.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {exitApp} from '@/platform/app-exit'
import {links} from '@/platform/links'
import {storage} from '@/platform/storage'
import {initSdksAfterConsent} from '../sdks'
import {PrivacyConsent} from '.'

jest.mock('../sdks', () => ({initSdksAfterConsent: jest.fn(async () => {})}))
jest.mock('@/platform/app-exit', () => ({exitApp: jest.fn()}))

// `waitFor` moves the fake clock on by itself, so the tests don't sit through real delays.
jest.useFakeTimers()

const agreeCallback = jest.fn()
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

beforeEach(async () => {
  // This forgets earlier calls but keeps the implementations, so `initSdksAfterConsent` still
  // returns a promise.
  jest.clearAllMocks()
  await storage.clearStorage()
  render(
    <Portal.Host>
      <PrivacyConsent agreeCallback={agreeCallback} />
    </Portal.Host>,
  )
})

test('two quick presses agree once, and the consent is stored before anything starts', async () => {
  let known: readonly string[] = []
  // The keys are noted at the moment the libraries start. A look at the storage after the test
  // would pass even if the consent were written too late.
  jest.mocked(initSdksAfterConsent).mockImplementationOnce(async () => {
    known = await storage.getKeys()
  })
  press('同意')
  press('同意')
  await waitFor(() => expect(agreeCallback).toHaveBeenCalledWith(true))
  expect(agreeCallback).toHaveBeenCalledTimes(1)
  expect(initSdksAfterConsent).toHaveBeenCalledTimes(1)
  expect(known).toContain('agreePrivacy')
})

test('a full phone starts nothing, and another press tries again', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {})
  const write = jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('disk full'))
  press('同意')
  await waitFor(() => expect(write).toHaveBeenCalled())
  // The logged error shows that the first try is over. A press before that could be taken for a
  // double one.
  await waitFor(() => expect(console.error).toHaveBeenCalled())
  expect(initSdksAfterConsent).not.toHaveBeenCalled()
  press('同意')
  await waitFor(() => expect(agreeCallback).toHaveBeenCalledWith(true))
})

test('after a refusal the person can read the terms again or leave', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  press('暂不使用')
  press('查看协议')
  fireEvent.press(screen.getByText('《隐私政策》'))
  // The `$` makes sure that the title ends the address.
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/\/article\/8001\?title=隐私政策$/))
  press('暂不使用')
  press('残忍退出')
  expect(exitApp).toHaveBeenCalled()
  expect(agreeCallback).not.toHaveBeenCalled()
})
