import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {NavigationRouteContext} from '@react-navigation/native'
import {initRequestConfig} from '@/api/request'
import {LocaleCombineProvider} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import AuthorizedQrcode from '.'

jest.mock('@/components/common/page-container', () => ({
  PageContainer: ({children}: {children: React.ReactNode}) => children,
}))

type Answer = (status: number) => void

test('the computer gets one answer, and a new one only after a failure', async () => {
  const sent: string[] = []
  let answer: Answer = () => {}
  global.fetch = jest.fn((url: string, {body}: {body?: string}) => {
    sent.push([url, body].filter(Boolean).join(' '))
    return new Promise((resolve) => {
      answer = (status) => resolve({status, text: async () => '{}'})
      if (!body) answer(200)
    })
  }) as unknown as typeof fetch
  initRequestConfig({
    beforeSend: async (url, options) => ({url, options}),
    onReceive(_, {status}) {
      if (status !== 200) throw new Error('refused')
    },
    convertData: (json) => json,
    onError() {},
    onUnauthorized() {},
  })
  const pop = jest.spyOn(NavigationService, 'pop').mockImplementation(() => {})

  render(
    <LocaleCombineProvider locale="zh-CN" fenwa="zh-cn" messages={{}}>
      <NavigationRouteContext value={{key: 'a', name: 'AuthorizedQrcode', params: {uid: 'a/b'}}}>
        <AuthorizedQrcode />
      </NavigationRouteContext>
    </LocaleCombineProvider>,
  )
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)))
  const reply = (status: number) => act(async () => answer(status))

  await press('确认登录电脑端')
  await press('确认登录电脑端')
  await press('取消登录')
  await reply(500)
  expect(pop).not.toHaveBeenCalled()
  await press('取消登录')
  await reply(200)
  await press('确认登录电脑端')
  expect(pop).toHaveBeenCalledTimes(1)
  expect(sent).toEqual([
    '/api/user/web/qrcode/resolve/a%2Fb',
    '/api/user/web/qrcode/authorize {"uid":"a/b"}',
    '/api/user/web/qrcode/cancel-authorize {"uid":"a/b"}',
  ])
})
