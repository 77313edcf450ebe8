import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {getFirstSteps} from '@/services/consent'
import {LocaleCombineProvider} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import Guide from '.'

test('the shop opens only when the phone has remembered that the guide was seen', async () => {
  const reset = jest.spyOn(NavigationService, 'reset').mockImplementation(() => {})
  render(
    <LocaleCombineProvider locale="zh-CN" fenwa="zh-cn" messages={{}}>
      <Guide />
    </LocaleCombineProvider>,
  )
  await waitFor(async () => expect(await getFirstSteps()).toMatchObject({knowsVersion: true}))
  const finish = () => act(async () => void fireEvent.press(screen.getByRole('button', {name: '完成'})))

  const set = jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('The disk is full'))
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {})
  await finish()
  expect(reset).not.toHaveBeenCalled()
  set.mockRestore()
  complain.mockRestore()

  await finish()
  expect(await storage.get('finishGuide')).toBe('1')
  expect(reset).toHaveBeenCalledWith({routes: [{name: 'Main'}]})
})
