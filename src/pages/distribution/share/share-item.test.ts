/*
 * Tests the share page from the press on a button down to the calls of the platform: copying,
 * sending to WeChat and saving to the album are spies, while the backend is the sandbox behind
 * `openPage`. Posters are checked by reading the codes in the shared images, so a wrong link or a
 * wrong order shows up. The clock moves only where a test calls a helper such as `pass`, and
 * several tests depend on what is on the screen before and after such a step.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {delay} from 'es-toolkit/promise/delay'
import {getApiDistributeProfitPageWithSummary} from '@/api/distribute/income'
import * as clipboard from '@/platform/clipboard'
import {PlatformError} from '@/platform/error'
import {files} from '@/platform/files'
import {unlessLeft} from '@/platform/links/unless-left'
import {social} from '@/platform/social'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {scan} from '../../../../sandbox/pictures'

/**
 * Matches the requests that draw posters, both for counting them and for making them fail.
 */
const POSTERS = '*/dis-item-share/generate'
const ids = {shopItemId: 10501, shopId: 301}
/**
 * `qrUrl` is also the link that is copied when no other app can be shared to.
 */
const item = {title: '维生素C咀嚼片', price: 1039.9, qrUrl: 'https://a.example/items'}

/**
 * Later options win over the default account, as they are spread after it.
 */
const open = (options?: Options) => openPage('DistributionShare', {...ids, item}, {as: mobiles.employee, ...options})

test('a link can’t change the posters’ texts and codes, and opens the item instead', async () => {
  // A link carries its parameters as text, so the item comes once as JSON and once as loose
  // fields. `as never` gets these past the types of the page's parameters.
  const link = {...ids, ...item, item: JSON.stringify(item)} as never
  const {sent, shown} = await openPage('DistributionShare', link, {as: mobiles.employee})
  expect(shown()).toMatchObject({name: 'ItemDetail', params: ids})
  // No poster was even requested with the texts from the link.
  expect(sent(POSTERS)).toEqual([])
})

/** Shows this picture and chooses it. `place` begins with 1. */
async function choose(place: number) {
  // Thumbnails are labelled from 1, though `current` in the component counts from 0.
  await press(`图片 ${place}`)
  await press('使用图片')
}

/**
 * Ticks the first text, confirms it and presses the share button. The sheet with the ways to share
 * comes later, so callers let time pass before they press in it.
 */
async function shareText() {
  await press('选择文案')
  await press(screen.getAllByRole('checkbox')[0]!)
  await press('确定')
  await press('分享')
}

/**
 * Both spies are made anew for each test, so their lists of calls begin empty.
 */
let share: jest.SpiedFunction<typeof social.share>
let copy: jest.SpiedFunction<typeof clipboard.copyText>
beforeEach(() => {
  // This also takes away spies that a single test has set up, such as the one on `saveToAlbum`.
  jest.restoreAllMocks()
  jest.spyOn(social, 'getShareChannels').mockResolvedValue([{channel: 'wechat', subChannel: ['wechat_circle']}])
  share = jest.spyOn(social, 'share').mockResolvedValue({success: true})
  copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue()
})
/** The links in the codes of the shared pictures, in the order in which friends got them. */
const links = () => share.mock.calls.map(([{image}]) => scan(image))

test('texts are copied and pictures sent in the order of the page', async () => {
  const {sent} = await open()
  // Picture 3 is chosen before picture 1 on purpose, and the texts below are ticked in reverse
  // too. What is sent must still follow the page.
  await choose(3)
  for (const says of ['分享码已关闭', '分享码已启用', '分享码已关闭']) {
    await press(says.endsWith('关闭') ? '关闭分享码' : '启用分享码')
    expect(screen.getByText(says)).toBeOnTheScreen()
    await pass(3000)
  }
  // Three switches cost one request beyond the first drawing: the first switch draws picture 3
  // without its code, the second returns to the poster with the code, and the third reuses the
  // plain one.
  expect(sent(POSTERS)).toHaveLength(2)
  await choose(1)
  expect(screen.getByText('已选：2')).toBeOnTheScreen()

  await press('选择文案')
  const [first, , third] = screen.getAllByRole('checkbox')
  await press(third!)
  await press(first!)
  await press('确定')
  const button = screen.getByText('分享')
  // Two presses without a pause between them must copy the texts once; the single entry in
  // `copy.mock.calls` proves it.
  fireEvent.press(button)
  fireEvent.press(button)
  await settle()
  expect(copy.mock.calls).toEqual([[expect.stringMatching(/^维生素C.*\n松果湾维生素C.*推荐给你。$/)]])
  // Right after copying, the sheet isn't open yet. It is there after another second.
  expect(screen.queryByText('微信好友')).toBeNull()
  await pass(1000)
  await press('微信好友')
  // Picture 1 comes first and its code names the shop, the item and the distributor. Picture 3 was
  // sent with its code hidden, so there is nothing to scan and its entry is `undefined`.
  expect(links()).toEqual([expect.stringMatching(/\/items\/301\/10501\?dId=60001&duid=90002$/), undefined])
  expect(screen.getByText('保存到本地')).toBeOnTheScreen()
})

test.each([
  {rewardMode: 'SHARE_LINK', isWarned: true, lost: 0},
  {rewardMode: 'SHARE_LINK', isWarned: true, lost: 1},
  {rewardMode: 'CUSTOMER_BIND', isWarned: false, lost: 0},
])(
  'without other apps, the texts are copied with the distributor’s link ($rewardMode, lost answers: $lost)',
  async ({isWarned, lost, ...config}) => {
    // An empty list of channels stands for a phone without an app to share to.
    jest.spyOn(social, 'getShareChannels').mockResolvedValue([])
    await open({
      async before({setData, trouble}) {
        await setData({distribution: config})
        // In the second row one answer with the configuration gets lost, and the warning must
        // appear all the same.
        if (lost) await trouble('/api/distribute/config/detail', {does: 'lose-answer', times: lost})
      },
    })
    await pass(1000)
    await shareText()
    await pass(1000)
    // Copied by the share button itself. The press on the link's button then copies the same texts
    // again with the link on a line of its own.
    const [[texts]] = copy.mock.calls
    await press('复制链接')
    expect(copy).toHaveBeenLastCalledWith(`${texts}\n${item.qrUrl}`)
    // The warning belongs to `SHARE_LINK`; with `CUSTOMER_BIND` it must be missing.
    expect(screen.queryAllByText(/加入购物车没有/)).toHaveLength(isWarned ? 1 : 0)
  },
)

test('ticked texts count only after they were confirmed', async () => {
  await open()
  await press('选择文案')
  await press(screen.getAllByRole('checkbox')[0]!)
  // Cancelling drops the tick, so the page acts as if neither a picture nor a text had been
  // chosen.
  await press('取消')
  await press('分享')
  expect(screen.getByText('请选择图片或文案')).toBeOnTheScreen()
  expect(copy).not.toHaveBeenCalled()
})

test('no sheet opens for a distributor who has left while the texts were copied', async () => {
  await open()
  await shareText()
  // Leaves before the sheet is due. The wait of 1.5 seconds is longer than the one after which
  // other tests find the sheet open.
  NavigationService.goBack()
  await pass(1500)
  expect(screen.queryByText('微信好友')).toBeNull()
})

// An ordinary error costs just its own picture: the second is still sent, and one success is
// enough for the good message. `unavailable` would hit the next picture as well, so sharing stops
// after one call.
test.each([
  {answers: [() => Promise.reject(new Error()), async () => ({success: true})], sends: 2, says: '分享成功'},
  {answers: [() => Promise.reject(new PlatformError('unavailable'))], sends: 1, says: '微信未安装'},
])('sharing two pictures ends with “$says” after $sends', async ({answers, sends, says}) => {
  // Answers are used up in order; calls after them fall back to the success from `beforeEach`.
  for (const answer of answers) share.mockImplementationOnce(answer)
  await open()
  await choose(1)
  await choose(2)
  await press('分享')
  await press('微信好友')
  expect(share).toHaveBeenCalledTimes(sends)
  expect(screen.getByText(says)).toBeOnTheScreen()
})

const MINUTE = 60_000

// In the first row the promise never settles. In the second the answer takes a second, but the
// distributor stays away for 480 minutes, which is eight hours.
test.each([
  {why: 'reports nothing', answer: () => new Promise<never>(() => {}), minutes: 1},
  {why: 'answers only after a night', answer: () => delay(1000).then(() => ({success: true})), minutes: 480},
])('if WeChat $why, it doesn’t open again by itself, and each press sends the next picture', async (row) => {
  // The spy replaces the whole of `social.share`, so the wrapper `unlessLeft` has to be put around
  // the answer here.
  share.mockImplementation(() => unlessLeft(row.answer()))
  await open()
  await choose(1)
  await choose(2)
  await press('分享')
  // One press makes one call. Neither coming back to the app nor the three seconds after it may
  // add another.
  for (const sends of [1, 2, 3]) {
    await press('微信好友')
    await visitOtherApp(row.minutes * MINUTE)
    await pass(3000)
    expect(share).toHaveBeenCalledTimes(sends)
  }
  // With two pictures, the third press starts again with the first: the order is 1, 2, 1.
  const [first, second, third] = share.mock.calls.map(([{image}]) => image)
  expect([second === first, third === first]).toEqual([false, true])
  expect(screen.queryByText('分享失败')).toBeNull()
})

test.each([
  {way: '保存到本地', fails: undefined, saves: 2, says: '图片已保存至本地相册'},
  {way: '朋友圈', fails: undefined, saves: 2, says: '图片已保存至本地相册\n请前往朋友圈分享'},
  {way: '保存到本地', fails: 'denied', saves: 1, says: '无法获取相册访问权限'},
  {way: '朋友圈', fails: 'failed', saves: 1, says: '保存失败'},
] as const)('saving pictures with $way ends with “$says” (failure: $fails)', async ({way, fails, saves, says}) => {
  const save = jest.spyOn(files, 'saveToAlbum').mockResolvedValue()
  // Only the first save fails. A second one would succeed, so one call in all shows that saving
  // stopped at the failure.
  if (fails) save.mockRejectedValueOnce(new PlatformError(fails))
  await open()
  await choose(1)
  await choose(2)
  await press('分享')
  const button = screen.getByText(way)
  // The double press must not save the pictures twice: two chosen pictures give two calls, not
  // four.
  fireEvent.press(button)
  fireEvent.press(button)
  await settle()
  expect(save).toHaveBeenCalledTimes(saves)
  // Even the way for WeChat moments only saves here; the distributor is told to go on in WeChat.
  expect(share).not.toHaveBeenCalled()
  expect(screen.getByText(says)).toBeOnTheScreen()
})

test('posters that failed to load can be loaded again, and texts can be shared without them', async () => {
  const {sandbox} = await open({before: (sandbox) => sandbox.trouble(POSTERS, {does: 'fail'})})
  // The button is disabled while the poster has no address, so this press chooses nothing. The
  // messages that ask for a picture below confirm it.
  await press('使用图片')
  await shareText()
  await pass(1000)
  await press('微信好友')
  expect(screen.getByText('请选择需要分享的图片')).toBeOnTheScreen()
  await press('保存到本地')
  expect(screen.getByText('请选择需要保存的图片')).toBeOnTheScreen()
  await press('取消')

  await sandbox.endTrouble()
  await press('重试')
  await press('使用图片')
  // The text confirmed earlier still counts beside the picture that was just chosen, which gives
  // the same count twice.
  expect(screen.getAllByText('已选：1')).toHaveLength(2)
})

test('an order through a poster’s link earns the distributor a commission', async () => {
  await open()
  await choose(1)
  await press('分享')
  await press('微信好友')
  // Only path and query are kept, because the link is opened inside the app rather than at its
  // host.
  const {pathname, search} = new URL(links()[0]!)

  // A second account opens the app, since the buyer is somebody other than the distributor.
  const {sandbox, sent} = await openPage('About', undefined, {
    as: mobiles.shopper,
    also: ['ItemDetail', 'PreOrder', 'Cashier', 'Checkout'],
  })
  await change(() => NavigationService.openLink(pathname + search))
  await press('立即购买')
  await press('立即购买')
  // `distributorId` is the `dId` of the poster's link, 60001. It has survived the way from the
  // item page to the order.
  expect(sent('/api/trade/order/render')[0]!.body).toMatchObject({
    renderTradeOrderLineReqVO: [{shopSkuId: 105011, distributorId: 60001}],
  })
  await pass(500)
  await press('提交订单')
  await press('模拟支付')
  await pass(500)
  await press(/^确定支付/)

  await pass(3000)
  expect(screen.getByText('支付成功')).toBeOnTheScreen()

  await sandbox.signIn(mobiles.employee)
  // A page of size 1 holds just the newest entry, which is the order placed above.
  const latest = async () => (await getApiDistributeProfitPageWithSummary({pageNo: 1, pageSize: 1}))?.paging?.data?.[0]
  expect(await latest()).toMatchObject({tradeAmt: 36.9, reward: 4.79, settleStatus: 'TO_SETTLE'})
  await sandbox.passTime(200) // The order is delivered meanwhile.
  // Amount and reward stay the same while the status goes from `TO_SETTLE` to `SETTLE`.
  expect(await latest()).toMatchObject({tradeAmt: 36.9, reward: 4.79, settleStatus: 'SETTLE'})
})
