/*
 * Tests the shortcuts by pressing them, found by their text or else by their label. The scan and
 * location buttons are rendered inside `Portal.Host`, and the tests then look for the dialog's
 * texts. A spy on `navigate` shows whether a page would have opened. The timers are fake, so
 * `press` has to move the clock itself after each touch.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {useCommonPosition} from '@/hooks/use-common-position'
import {NavigationService} from '@/services/navigation'
import {LiveImageFloat} from './live-image-float'
import {LocationButton} from './location-button'
import {ScanButton} from './scan-button'

/**
 * Jest lifts `jest.mock` above the imports, and its factory may use such an outer variable only if
 * the name begins with `mock`. The value is read when `useLive` is called, by which time it is
 * set.
 */
const mockToLiveRoom = jest.fn()
jest.mock('@/components/product/use-live', () => ({useLive: () => ({toWxLiveRoom: mockToLiveRoom})}))
jest.mock('@/hooks/use-common-position')
jest.useFakeTimers()

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation()
// This clears the recorded calls but keeps the empty implementation, so no test navigates for
// real.
afterEach(() => navigate.mockClear())

async function press(text: string) {
  // The query by text returns null when nothing matches, while the one by label throws, so a wrong
  // name fails here.
  fireEvent.press(screen.queryByText(text) ?? screen.getByLabelText(text))
  await act(() => jest.advanceTimersByTimeAsync(500))
}

test.each([
  {variant: 'home', title: '想要获得相机功能?'},
  {variant: 'market', title: '想要获取相机功能?'},
] as const)('the scanner opens only after the person has agreed to "$title"', async ({variant, title}) => {
  render(<ScanButton variant={variant} from="internal" />, {wrapper: Portal.Host})
  await press('扫码找药')
  expect(screen.getByText(title)).toBeOnTheScreen()
  await press('取消')
  expect(navigate).not.toHaveBeenCalled()
  await press('扫码找药')
  await press('继续')
  expect(navigate).toHaveBeenCalledWith('ScanPage', {from: 'internal'})
})

test.each([
  {variant: 'home', loading: true, reads: '定位中', asks: undefined},
  {variant: 'home', name: '梧桐里', reads: '梧桐里', asks: undefined},
  {variant: 'home', name: undefined, reads: '当前位置', asks: undefined},
  {variant: 'home', reads: '点击获取定位', asks: '想要获得手机定位功能?'},
  {variant: 'market', reads: '点击获取定位', asks: '想要获取手机定位功能'},
  {variant: 'market', unknown: '获取位置失败', reads: '获取位置失败', asks: undefined},
] as const)(
  'the button "$reads" ($variant) opens the map after the question: $asks',
  async ({variant, reads, asks, ...place}) => {
    // A row with `name: undefined` still has the key, so it stands for a found position without a
    // name. A row without the key gets the default position.
    const found = 'name' in place ? {reGeocodeName: place.name} : {isDefault: true}
    const location = {longitude: 121, latitude: 31, ...found}
    jest
      .mocked(useCommonPosition)
      .mockReturnValue({location, loading: 'loading' in place, autoPosition: {}, refresh: jest.fn()})
    render(<LocationButton variant={variant} from="home" unknown={'unknown' in place ? place.unknown : undefined} />, {
      wrapper: Portal.Host,
    })
    await press(reads)
    if (asks) {
      // Both are compared at once: the question is on the screen, and the map hasn't been opened
      // yet.
      expect([screen.getByText(asks), navigate.mock.calls]).toEqual([expect.anything(), []])
      await press('确定')
    }
    expect(navigate).toHaveBeenCalledWith('PoiMapPicker', {changedPosition: true, center: '121,31', from: 'home'})
  },
)

test('the live float can be folded and unfolded without opening the room', async () => {
  render(<LiveImageFloat outNo="7" />)
  await press('收起直播')
  expect(screen.queryByLabelText('进入直播间')).toBeNull()
  await press('展开直播')
  expect(mockToLiveRoom).not.toHaveBeenCalled()
  await press('进入直播间')
  expect(mockToLiveRoom).toHaveBeenCalledWith('7')
})
