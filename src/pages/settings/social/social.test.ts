/*
 * Checks the social accounts page against the sandbox backend, while the phone's own part, the
 * offered channels and the login, is mocked. `buttons` reads the rows' states from top to bottom,
 * so a test sees which row has changed.
 */
import {screen} from '@testing-library/react-native'
import {PlatformError} from '@/platform/error'
import {social} from '@/platform/social'
import {mobiles, openPage, pass, press} from '@/testing/open-page'
import {authorisations} from '../../../../sandbox/apps/social'

const channels = jest.spyOn(social, 'getLoginChannels')
const login = jest.spyOn(social, 'login')

const buttons = () => screen.getAllByText(/^(\+绑定|已绑定)$/).map(({props}) => props.children)
const openAccounts = () => openPage('BindAccountManage', undefined, {as: mobiles.shopper})

test('social accounts can be bound and unbound, and cancelling changes nothing', async () => {
  channels.mockResolvedValue(['sina', 'wechat'])
  const {sent} = await openAccounts()
  // The rows follow the order of `socialAccounts`, not that of the channels: WeChat comes first
  // and is bound already.
  expect(buttons()).toEqual(['已绑定', '+绑定'])

  login.mockRejectedValueOnce(new PlatformError('cancelled'))
  await press('+绑定')
  // A cancelled authorisation must end before anything reaches the backend.
  expect(sent('*/login')).toEqual([])
  login.mockImplementation(async (channel) => authorisations[channel])
  await press('+绑定')
  expect(sent('*/login')).toMatchObject([{path: expect.stringContaining('/wei-bo/'), body: {bind: true}}])
  expect(buttons()).toEqual(['已绑定', '已绑定'])

  const [wechat] = screen.getAllByText('已绑定')
  await press(wechat!)
  await press('取消')
  expect(buttons()).toEqual(['已绑定', '已绑定'])
  await press(wechat!)
  await press('解除绑定')
  expect(buttons()).toEqual(['+绑定', '已绑定'])
})

test('if an account is bound without an answer, nobody is asked to press again', async () => {
  channels.mockResolvedValue(['sina'])
  login.mockImplementation(async (channel) => authorisations[channel])
  const {sandbox} = await openAccounts()
  // The backend binds the account, but the phone never hears of it. The row must find that out
  // from the list, without an error message.
  await sandbox.trouble('*/wei-bo/login', {does: 'lose-answer', times: 1})
  await press('+绑定')
  await pass(500)
  expect(buttons()).toEqual(['已绑定'])
  expect(screen.queryByTestId('toast-message')).toBeNull()
})

test('the page says so if the phone has no app of a social account', async () => {
  channels.mockResolvedValue([])
  await openAccounts()
  expect(screen.getByText('这部手机上没有可以绑定的账号')).toBeOnTheScreen()
})
