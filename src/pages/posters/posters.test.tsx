/*
 * Drives the poster list and the page of one poster with presses, searches and scrolls, then
 * checks the requests, the number of tiles and the messages. The saving cases replace the album
 * with a mock. Mocks are restored before each test, so a refusal in one case can't affect the
 * next.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {PlatformError} from '@/platform/error'
import {files} from '@/platform/files'
import {change, mobiles, openPage, press, scrollToEnd} from '@/testing/open-page'

const LIST = '*/wecom_PagingWeComPosterFunc'
beforeEach(() => jest.restoreAllMocks())

/**
 * Tiles have the role "link", so counting the links counts the posters.
 */
const count = () => screen.getAllByRole('link').length

test('search words and category filter the posters together, and each change loads the first page', async () => {
  const {sent, shown} = await openPage('Posters', {as: mobiles.employee})
  // Takes the latest request to the list. Its body is an array, and the first element holds the
  // filters and the page.
  const asked = () => (sent(LIST).at(-1)!.body as [object])[0]
  await scrollToEnd()
  // A page holds 10 posters, so 13 proves that scrolling has loaded a second one.
  expect(count()).toBe(13)

  await press('养生提醒')
  const search = screen.getByPlaceholderText('输入关键词搜索海报')
  await change(() => fireEvent(search, 'submitEditing', {nativeEvent: {text: '枸杞'}}))
  // Both filters are in one request, and page 1 shows that the change started over after the
  // scroll.
  expect(asked()).toEqual({
    posterStatus: {value: 'ENABLED'},
    shareContent: {value: '枸杞'},
    weComPosterType: {id: {value: 3}},
    queryParams: {page: {no: 1, size: 10}},
    merchantId: null,
  })
  expect(count()).toBe(1)

  await press('全部')
  expect([count(), 'weComPosterType' in asked()]).toEqual([2, false])
  await press('清空')
  // The count is 10 and not 13, as only the first page is loaded again.
  expect([count(), 'shareContent' in asked()]).toEqual([10, false])
  await press(screen.getAllByRole('link')[0]!)
  expect(shown()).toMatchObject({name: 'PostersDetail', params: {id: expect.any(Number)}})
})

const pressButton = () => press('保存图片')
const holdPicture = () => change(() => fireEvent(screen.getByLabelText('海报详情'), 'longPress'))

test.each([
  {why: 'lies in the album after a press on the button', save: pressButton, says: '已下载到相册'},
  {why: 'lies in the album after a long press', save: holdPicture, says: '已下载到相册'},
  {why: 'that may not be saved says so', save: pressButton, isDenied: true, says: '无法获取相册访问权限'},
])('a poster $why', async ({save, isDenied, says}) => {
  const saveToAlbum = jest
    .spyOn(files, 'saveToAlbum')
    .mockImplementation(async () => (isDenied ? Promise.reject(new PlatformError('denied')) : undefined))
  await openPage('PostersDetail', {id: 1})
  await save()
  expect(saveToAlbum).toHaveBeenCalledWith(expect.stringMatching(/^http.*\/pictures\/sheet\//))
  expect(screen.getByText(says)).toBeOnTheScreen()
})
