/*
 * Tests sharing at three levels: the addresses, the content for each channel, and the sheet on the
 * article page. The first two call plain functions, while the last replaces the platform's sharing
 * and clipboard with mocks.
 */
import {screen} from '@testing-library/react-native'
import * as clipboard from '@/platform/clipboard'
import {social} from '@/platform/social'
import {mobiles, openPage, press} from '@/testing/open-page'
import {linkFor, linksTo} from './content'

// A missing id leaves its key in the query with nothing after the equals sign.
test.each([
  {sharer: {userId: 7, distributorId: 3}, query: 'uid=7&did=3'},
  {sharer: {userId: 7}, query: 'uid=7&did='},
  {sharer: {}, query: 'uid=&did='},
])('the link of $sharer ends in $query', ({sharer, query}) =>
  expect(linksTo(42, sharer, 'https://mall.example.com')).toEqual({
    url: `https://mall.example.com/article-product/42?${query}`,
    wxPath: `package/pages/article-product/index?articleId=42&${query}`,
  }),
)

/**
 * The image has a query of its own, v=2, to show what becomes of it.
 */
const info = {
  title: '药箱',
  image: 'https://a.example/a.png?v=2',
  url: 'https://a.example',
  wxPath: 'pages/a?id=1',
  miniprogramType: 2,
}

test.each([
  {channel: 'wechat', gets: {shareType: 'miniProgram', path: info.wxPath, url: info.url, miniprogramType: 2}},
  {channel: 'wechat_circle', gets: {shareType: 'webpage', content: '', url: info.url}},
  {channel: 'sina', gets: {shareType: undefined, content: '', url: info.url}},
])('the channel $channel gets $gets', ({channel, gets}) => {
  // The picture is taken out and checked by itself, because it is the same for the three channels.
  const {shareType, image, ...content} = linkFor(channel, info)
  expect({shareType, ...content}).toMatchObject({channel, title: '药箱', ...gets})
  // The instructions for resizing take the place of v=2 and aren't added to it.
  expect(image).toBe('https://a.example/a.png?x-oss-process=image/resize,w_400,m_pad,color_FFFFFF')
})

test('the sheet stays open until an app has accepted the article', async () => {
  jest.spyOn(social, 'getShareChannels').mockResolvedValue([{channel: 'wechat', subChannel: ['wechat_circle']}])
  // The first attempt fails and later ones succeed, which gives the sheet one failure to survive.
  const send = jest.spyOn(social, 'share').mockRejectedValueOnce(new Error()).mockResolvedValue({success: true})
  const copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue()
  // The title isn't a parameter of this route. The page must ignore it, and the check near the end
  // expects the article's own title.
  await openPage('ArticleProduct', {articleId: 70001, title: '领取退款'} as never, {as: mobiles.shopper})
  await press('分享')
  await press('复制链接')
  // The did may be empty, as for a user who isn't a distributor.
  expect(copy).toHaveBeenCalledWith(expect.stringMatching(/\/article-product\/70001\?uid=90001&did=\d*$/))
  expect(screen.getByText('复制成功')).toBeOnTheScreen()

  await press('朋友圈')
  expect(screen.getByText('分享失败')).toBeOnTheScreen()
  // The cancel button serves as the sign that the sheet is open.
  expect(screen.getByText('取消')).toBeOnTheScreen()
  await press('朋友圈')
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({title: '我家的小药箱'}))
  expect(screen.queryByText('取消')).toBeNull()
})
