/*
 * Tests the way from an order to its stored evaluation: the form, the list of evaluations and the
 * count in the user centre. The tests act on the pages as a buyer would, and disturb the sandbox's
 * answers with `trouble` to see what the form does then. `sent` gives the requests made to a path,
 * which shows what was sent and how often. Many tests wait for 2000 ms after a submission, because
 * the form stays open that long before it leaves.
 */
import {fireEvent, screen, within} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {getWeeklyUses} from '@/services/usage-counter'
import {change, choosePictures, fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const as = mobiles.shopper
const placeholder = '分享你的看法，给其他人一个参考哦~'
const tab = (name: string | RegExp) => screen.getByRole('tab', {name})

/**
 * The first text goes into the first field, and so on. Fields without a text of their own stay as
 * they are, but more texts than fields would fail.
 */
const write = (...texts: string[]) =>
  change(() => {
    const fields = screen.getAllByPlaceholderText(placeholder)
    texts.forEach((text, index) => fireEvent.changeText(fields[index]!, text))
  })

test('an order’s goods are evaluated together, and the texts stay after a failure', async () => {
  const {sandbox, sent, stack} = await openPage('CreateComment', {orderId: 701700}, {as, over: ['Orders']})
  await choosePictures('1.png', '2.png')
  // The order has three products, so the third one is still without a text, and the form names it
  // instead of sending.
  await write('很好', '不错')
  await press('提交')
  expect(screen.getByText('还有商品未评价哦：莫匹罗星软膏 2%×10g')).toBeTruthy()
  expect(sent('/api/trade/order/comment')).toEqual([])

  await write('很好', '不错', '一般')
  // Each product has its own group of stars, so the third "3 stars" button belongs to the third
  // product.
  await press(screen.getAllByRole('radio', {name: '3 星'})[2]!)
  await sandbox.trouble('/api/trade/order/comment', {does: 'fail', times: 1})
  await press('提交')
  // A friendly `msg` alone is no confirmation: both answers have to end in the same failure
  // message.
  for (const data of [{success: false}, {msg: '评价成功'}]) {
    await sandbox.trouble('/api/trade/order/comment', {does: 'answer', data, times: 1})
    await press('提交')
    expect(screen.getByText('提交失败')).toBeOnTheScreen()
    await pass(4000) // The message has gone by then.
  }
  expect(screen.getAllByPlaceholderText(placeholder).map(({props}) => props.value)).toEqual(['很好', '不错', '一般'])
  await press('提交')
  await press('提交')
  const requests = sent('/api/trade/order/comment')
  // One request failed, two got an answer without a confirmation, and the fourth succeeded. The
  // second press after that adds none.
  expect(requests).toHaveLength(4)
  const picture = {url: expect.stringContaining('/sandbox/uploads/')}
  // A first evaluation has no evaluation above it, which `topId` -1 expresses. The five stars of
  // the first two products are the form's default, as the test touches the third product's stars
  // alone.
  const all = {topId: -1, targetType: 'ORDER_LINE', commentator: {id: 90001}, commentatorTypeDict: 'BUYER'}
  expect(requests[3]!.body).toMatchObject({
    commentCreateRequestList: [
      {...all, content: '很好', rateDict: 5, images: {files: [picture, picture]}},
      {...all, content: '不错', rateDict: 5, images: {files: []}},
      {...all, content: '一般', rateDict: 3, images: {files: []}},
    ],
  })
  // Both pictures were chosen in one go, which counts as one use.
  expect(await getWeeklyUses('useImage')).toBe(1)
  await pass(2000)
  // The list has taken the form's place, so going back leads to the orders and not to a form that
  // is done.
  expect(stack()).toEqual(['Main', 'Orders', 'CommentList'])
})

// In the first case the check after the lost answer finds the evaluation, so one press is enough.
// In the second case the check fails too, and the next press has to find out that the evaluation
// is stored without sending it again.
test.each([
  {loses: 'the answer', asking: 0},
  {loses: 'the answer and the check afterwards', asking: 1},
])('an evaluation is made only once if the network loses $loses', async ({asking}) => {
  const {sandbox, sent, stack} = await openPage('CreateComment', {orderId: 701700}, {as, over: ['Orders']})
  await write('很好', '不错', '一般')
  await sandbox.trouble('/api/trade/order/comment', {does: 'lose-answer', times: 1})
  if (asking) await sandbox.trouble('*/for-comment', {does: 'offline', times: asking})
  await press('提交')
  if (asking) await press('提交')
  expect(screen.getByText('评价成功')).toBeOnTheScreen()
  expect(sent('/api/trade/order/comment')).toHaveLength(1)
  await pass(2000)
  expect(stack()).toEqual(['Main', 'Orders', 'CommentList'])
})

test('an evaluation that is stored counts as made, although the answer doesn’t confirm it', async () => {
  const {sandbox, sent} = await openPage('CreateComment', {commentId: 720000}, {as})
  await write('很好')
  const addition = {text: '很好', pictures: [], createdAt: Date.now()}
  // The addition is put into the sandbox's data by hand, as if the server had stored it, while the
  // answer to the request itself is an empty object.
  const evaluations = (await sandbox.getData()).evaluations.map((one) => (one.id === 720000 ? {...one, addition} : one))
  await sandbox.setData({evaluations})
  await sandbox.trouble('/api/trade/order/comment', {does: 'answer', data: {}, times: 1})
  await press('提交')
  expect(screen.getByText('评价成功')).toBeOnTheScreen()
  // The first query loads the form, and the second one finds out whether the addition was stored.
  expect(sent('*/comment/query')).toHaveLength(2)
})

test('user centre, tab and list show the same number of orders without an evaluation', async () => {
  await openPage('UserCenter', {}, {as, also: ['CommentList', 'CreateComment']})
  // The badge is the text in the button that consists of digits alone.
  const counted = () => Number(within(screen.getByRole('button', {name: /待评价/})).getByText(/^\d+$/).props.children)
  const before = counted()
  await press('待评价')
  expect(tab(`待评价(${before})`)).toBeSelected()
  const buttons = screen.getAllByRole('button', {name: '评价'})
  // Each order in the list has one such button. The comparison needs all orders on the first page,
  // which holds ten by default.
  expect(buttons).toHaveLength(before)

  await press(buttons[0]!)
  await write('很好', '不错', '一般')
  await press('提交')
  await pass(2000)
  // The first tab is still selected, so the form went back to this page. Had it opened the list
  // anew, the second tab would be selected.
  expect(tab(`待评价(${before - 1})`)).toBeSelected()
  await press('已评价')
  expect(screen.getByText('一般')).toBeVisible()
  await change(() => NavigationService.goBack())
  expect(counted()).toBe(before - 1)
})

test('an evaluation can be extended once, without stars', async () => {
  const {sent} = await openPage('CommentList', {initialPage: 1}, {as, also: ['CreateComment']})
  await press(screen.getAllByText('追加评论')[0]!)
  // The form draws its stars as radio buttons, so none may be found for an addition.
  expect(screen.queryByRole('radio')).toBeNull()
  await fill(placeholder, '用了一周，还是很好')
  await press('提交')
  await pass(2000)
  expect(tab('已评价')).toBeSelected()
  expect(screen.getByText('用了一周，还是很好')).toBeVisible()
  expect(screen.getAllByText('追加评论')).toHaveLength(1)
  const [{body}] = sent('/api/trade/order/comment')
  expect(body).toMatchObject({commentCreateRequestList: [{topId: 720000, parentId: -1}]})
  // `toMatchObject` ignores additional keys, so the absence of the stars needs a check of its own.
  expect(JSON.stringify(body)).not.toContain('rateDict')
})

test('nothing is sent while pictures are uploading, and the text stays', async () => {
  const {sandbox, sent} = await openPage('CreateComment', {commentId: 720000}, {as})
  await sandbox.trouble('*/files/upload', {does: 'slow', ms: 1000})
  await choosePictures('1.png')
  // With the text filled in, the unfinished upload is the one thing left that can stop the
  // submission.
  await write('很好')
  await press('提交')
  expect(screen.getByText('还有图片未上传，请稍候，或删除后再提交')).toBeTruthy()
  expect(sent('/api/trade/order/comment')).toEqual([])
  // The upload has ended by now, and the same text can be sent without being typed again.
  await pass(1000)
  await press('提交')
  expect(sent('/api/trade/order/comment')).toMatchObject([
    {body: {commentCreateRequestList: [{content: '很好', images: {files: [{}]}}]}},
  ])
})

test('the button loads an order that failed to load, and a buyer who has left stays where they are', async () => {
  const {sent, shown} = await openPage(
    'CreateComment',
    {orderId: 701700},
    {as, before: ({trouble}) => trouble('*/for-comment', {does: 'fail', times: 1})},
  )
  // The order isn't loaded yet, so this press loads it again instead of sending anything.
  await press('提交')
  expect(sent('/api/trade/order/comment')).toEqual([])
  await write('很好', '不错', '一般')
  await press('提交')
  // The buyer leaves within the two seconds in which the success message shows. The form must then
  // drop its own navigation, or it would pull them away from the orders.
  await change(() => NavigationService.navigate('Orders'))
  await pass(2000)
  expect(shown().name).toBe('Orders')
})

test('a link that names no order sends nothing', async () => {
  await openPage('CreateComment', {}, {as})
  // Without an order or an evaluation `getLines` gives an empty list, and the button is disabled
  // for that.
  expect(screen.getByRole('button', {name: '提交'})).toBeDisabled()
})
