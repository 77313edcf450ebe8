/*
 * Runs the article editor as a user would, against a sandbox that plays the backend. Each test
 * opens the page with openPage, types and presses by the visible Chinese labels, and then checks
 * the requests that were sent, the pages that are open or what the editor still holds. Troubles
 * set on the sandbox make a request slow, let it fail or lose its answer, and the clock is moved
 * by hand to let slow answers arrive. A begun new article lives in the common data under
 * contentAreaArticleInfo, which several tests fill beforehand.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, choosePictures, fill, mobiles, openPage, pass, press, pressBack, swipeBack} from '@/testing/open-page'

const as = mobiles.shopper
const CREATE = '*/article/create-UGC'
const UPDATE = '*/article/update-UGC'

const shownPictures = () => screen.queryAllByLabelText('查看图片').length
const typed = (label: string) => screen.getByLabelText(label).props.value

test('an article is published once, exactly as it was typed', async () => {
  const {sandbox, sent, stack} = await openPage('PostArticle', {}, {as})
  await press('提交')
  expect(screen.getByText('请至少上传一张图片')).toBeTruthy()
  await choosePictures('1.png', '2.png')
  // The tags and the word make 9 characters and each pill counts as two UTF-16 units, so the
  // length is 9 + 12 = 21, one above the limit. Counted as whole signs it would be 15 and pass.
  await fill('标题', `<b>药箱</b>${'💊'.repeat(6)}`)
  await fill('正文', '<script>alert(1)</script>')
  await press('提交')
  expect(screen.getByText('标题不超20个字符')).toBeTruthy()
  expect(sent(CREATE)).toEqual([])

  await fill('标题', '<b>药箱</b>')
  // The failed request is recorded as well, which is why the check below leaves out the first one.
  await sandbox.trouble(CREATE, {does: 'fail', times: 1})
  await press('提交')
  expect([shownPictures(), typed('标题'), typed('正文')]).toEqual([2, '<b>药箱</b>', '<script>alert(1)</script>'])

  await sandbox.trouble(CREATE, {does: 'slow', ms: 500})
  const button = screen.getByText('提交')
  await press(button)
  // This press comes while the first request is still on its way, and mustn't send a second one.
  await press(button)
  await change(() => jest.advanceTimersByTime(500))
  expect(
    sent(CREATE)
      .slice(1)
      .map(({body}) => body),
  ).toMatchObject([
    {
      title: '<b>药箱</b>',
      content: '<script>alert(1)</script>',
      images: {files: [{url: expect.stringContaining('/uploads/')}, {url: expect.stringContaining('/uploads/')}]},
      articleType: 'UGC',
      status: 'PUBLISHED',
    },
  ])
  expect(stack()).toEqual(['Main', 'UgcCenter'])
  expect(getCommonData().contentAreaArticleInfo).toBeUndefined()
})

test('an article is created only once, even if the answer was lost', async () => {
  const {sandbox, stack} = await openPage('PostArticle', {}, {as})
  await choosePictures('1.png')
  await fill('标题', '春天的药箱')
  await fill('正文', '少而新')
  // The sandbox stores the article, but its answer doesn't arrive. The saving code can then find
  // it among the latest articles by its title and content, and needn't create it again.
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await press('提交')
  expect(stack()).toEqual(['Main', 'UgcCenter'])
  const {articles} = await sandbox.getData()
  expect(articles.filter(({title}) => title === '春天的药箱')).toHaveLength(1)
})

test('editing an article shows nothing of a new one, which is still there afterwards', async () => {
  const {sent, shown} = await openPage(
    'PostArticle',
    {id: 70001},
    {
      as,
      over: ['UgcCenter'],
      also: ['AssociatedProduct'],
      // This is the begun new article. It must neither show in the editor of article 70001 nor be
      // lost when that one is saved.
      before: () => refresh('contentAreaArticleInfo', {title: '别的文章', products: [{id: 10101, shopId: 301}]}),
    },
  )
  expect(typed('标题')).toBe('我家的小药箱')
  expect(shownPictures()).toBe(3)
  await press(screen.getAllByLabelText('删除图片')[0]!)
  await fill('标题', '我家的小药箱，第二版')
  await press('关联商品')
  await press(/^已选商品/)
  await press(screen.getAllByLabelText(/^删除 /)[1]!)
  await press('关闭')
  await press('下一步')
  await pass(500)
  await press('存为草稿')
  // The article is public, so the first press brings up a question whose button has the same
  // label. The second press answers it.
  await press('存为草稿')
  expect(sent(UPDATE)[0]!.body).toMatchObject({
    id: 70001,
    status: 'EDITING',
    title: '我家的小药箱，第二版',
    images: {files: [{}, {}]},
    relationalIds: [11107, 30305],
    relationalType: 'SHOP_ITEM',
  })
  expect(shown()).toMatchObject({name: 'UgcCenter', params: {tab: 'drafts'}})

  await change(() => NavigationService.push('PostArticle', {id: 70002}))
  await change(() => NavigationService.goBack())
  await change(() => NavigationService.push('PostArticle'))
  expect([shownPictures(), typed('标题')]).toEqual([0, '别的文章'])
  expect(getCommonData().contentAreaArticleInfo?.products).toHaveLength(1)
})

test('no article shows, or is saved, in place of the one that was open before', async () => {
  const before = () => refresh('contentAreaArticleInfo', {title: '别的文章'})
  const {sent} = await openPage('PostArticle', {}, {as, before})
  await change(() => NavigationService.navigate('PostArticle', {id: 70001}))
  expect(typed('标题')).toBe('我家的小药箱')
  await change(() => NavigationService.navigate('PostArticle'))
  expect(typed('标题')).toBe('别的文章')
  await change(() => NavigationService.navigate('PostArticle', {id: 70001}))
  // Nothing is checked between these two steps. The request must carry the id and the title of the
  // second article, not a mixture of both.
  await change(() => NavigationService.navigate('PostArticle', {id: 70002}))
  await press('提交')
  expect(sent(UPDATE)[0]!.body).toMatchObject({id: 70002, title: '陪妈妈记血压的第三个月'})
})

test('what was changed in an article stays while another one is edited above it', async () => {
  const {sent} = await openPage('PostArticle', {id: 70001}, {as})
  await fill('标题', '第二版')
  // The first editor stays open below this one. Texts are stored by article id, so closing the
  // upper editor clears only its own.
  await change(() => NavigationService.push('PostArticle', {id: 70002}))
  await change(NavigationService.goBack)
  expect([typed('标题'), shownPictures()]).toEqual(['第二版', 3])
  await press('提交')
  expect(sent(UPDATE)[0]!.body).toMatchObject({id: 70001, title: '第二版'})
})

test('an article can’t be saved before it has loaded', async () => {
  // A begun new article with a title and a picture, which the editor mustn't offer for saving when
  // the article it was opened for fails to load.
  const before = {title: '别的文章', images: [{url: '//host/1.png'}]}
  await openPage(
    'PostArticle',
    {id: 70001},
    {
      as,
      async before(sandbox) {
        await refresh('contentAreaArticleInfo', before)
        await sandbox.trouble('*/article/query', {does: 'fail', times: 1})
      },
    },
  )
  expect(screen.queryByText('提交')).toBeNull()
  expect(screen.queryByText('存为草稿')).toBeNull()
  await press('重试')
  expect(typed('标题')).toBe('我家的小药箱')
})

test('the last picture can be removed, and going back asks about the changes', async () => {
  const {shown} = await openPage(
    'PostArticle',
    {},
    {
      as,
      over: ['UgcCenter'],
      before: () => refresh('contentAreaArticleInfo', {images: [{url: '//host/1.png'}]}),
    },
  )
  await press('删除图片')
  expect(shownPictures()).toBe(0)
  // Without its only picture the article is empty again, so leaving asks nothing.
  await press('返回')
  expect(shown().name).toBe('UgcCenter')

  await change(() => NavigationService.push('PostArticle'))
  await fill('标题', '写到一半')
  await press('返回')
  expect(screen.getByText(/当前文章尚未保存/)).toBeTruthy()
  // The first press on this label brought up the question, and this one confirms it. The text is
  // thrown away, as the empty title below shows.
  await press('返回')
  expect(shown().name).toBe('UgcCenter')
  await change(() => NavigationService.push('PostArticle'))
  expect(typed('标题')).toBe('')
})

test('going back from a published article asks first, and never turns it into a draft', async () => {
  const {sent, shown} = await openPage('PostArticle', {id: 70001}, {as, over: ['UgcCenter']})
  await fill('标题', '第二版')
  // Each way of leaving must lead to the same question. Cancelling it keeps the page and the text,
  // so the next round starts from the same state.
  for (const leave of [() => press('返回'), pressBack, swipeBack]) {
    await leave()
    expect(screen.getByText(/当前文章尚未保存/)).toBeTruthy()
    expect(screen.queryByText('存为草稿')).toBeNull()
    await press('取消')
    expect([shown().name, typed('标题')]).toEqual(['PostArticle', '第二版'])
  }
  await press('返回')
  await press('返回')
  expect(shown().name).toBe('UgcCenter')
  expect(sent(UPDATE)).toEqual([])
})

test('a press beside the question leads back to the new article', async () => {
  const {shown} = await openPage('PostArticle', {}, {as, over: ['UgcCenter']})
  await fill('标题', '写到一半')
  await swipeBack()
  await press('收起弹层')
  expect([shown().name, typed('标题')]).toEqual(['PostArticle', '写到一半'])
  expect(screen.queryByText(/当前文章尚未保存/)).toBeNull()
})

test('an article that is opened again while it is being saved shows the new text', async () => {
  const {sandbox} = await openPage('PostArticle', {id: 70001}, {as, over: ['UgcCenter']})
  await fill('标题', '第二版')
  await sandbox.trouble(UPDATE, {does: 'slow', ms: 2000})
  await press('提交')
  await change(NavigationService.goBack)
  // The article is opened again before the 2000 ms are over, so the backend may still give the old
  // text. The editor holds no changes at this point, and may therefore take over the newer version
  // when it comes.
  await change(() => NavigationService.navigate('PostArticle', {id: 70001}))
  await pass(2000)
  expect(typed('标题')).toBe('第二版')
})

test('changes of a draft can be kept on the way back', async () => {
  // Drafts also need a picture, a title and a text, so this one has all three. Otherwise saving it
  // would stop at a message.
  const draft = {id: 1, authorId: 90001, title: '草稿', content: '三格', pictures: ['//host/1.png'], createdAt: 0}
  const {sent} = await openPage(
    'PostArticle',
    {id: 1},
    {as, before: ({setData}) => setData({articles: [{...draft, status: 'EDITING'}]})},
  )
  await fill('标题', '第二版')
  await press('返回')
  await press('存为草稿')
  expect(sent(UPDATE).map(({body}) => body)).toMatchObject([{id: 1, status: 'EDITING', title: '第二版'}])
})

test('going back from an unchanged article asks nothing', async () => {
  const {shown} = await openPage('PostArticle', {id: 70001}, {as, over: ['UgcCenter']})
  await fill('标题', '第二版')
  // Changes are found by comparing values, so typing the old title again makes the article count
  // as unchanged.
  await fill('标题', '我家的小药箱')
  await press('返回')
  expect(shown().name).toBe('UgcCenter')
})

test('the hint about drafts opens them, after asking about the begun article', async () => {
  const draft = {id: 1, authorId: 90001, title: '草稿', content: '', createdAt: 0, status: 'EDITING' as const}
  const {shown} = await openPage('PostArticle', {}, {as, before: ({setData}) => setData({articles: [draft]})})
  await fill('标题', '写到一半')
  await press('前往我的草稿')
  await press('不保存')
  expect(shown()).toMatchObject({name: 'UgcCenter', params: {tab: 'drafts'}})
})

// Leaving empties the editor at once, so during a slow request the next article begins blank. If
// the request fails, the article is put back, because nothing else has been begun by then.
test.each([
  {does: 'slow', found: ''},
  {does: 'fail', found: '药箱'},
] as const)(
  'after leaving while an article is sent ($does), the next one begins with "$found"',
  async ({does, found}) => {
    const before = () =>
      refresh('contentAreaArticleInfo', {
        title: '药箱',
        content: '三格',
        images: [{url: '/sandbox/pictures/avatar/1.svg'}],
      })
    const {sandbox, sent} = await openPage('PostArticle', {}, {as, over: ['UgcCenter'], before})
    await sandbox.trouble(CREATE, {does: 'slow', ms: 500})
    if (does === 'fail') await sandbox.trouble(CREATE, {does})
    await press('提交')
    await change(() => NavigationService.goBack())
    if (does === 'fail') await pass(500)
    await change(() => NavigationService.push('PostArticle'))
    expect(typed('标题')).toBe(found)
    await fill('标题', '散步')
    // In the slow case the answer arrives now, after another article was begun. It mustn't empty
    // the editor.
    await pass(500)
    expect(getCommonData().contentAreaArticleInfo?.title).toBe('散步')
    expect(sent(CREATE)).toHaveLength(1)
  },
)

test('a picture that is still being sent stays while goods are linked, even if the drafts couldn’t be loaded', async () => {
  const {sandbox} = await openPage(
    'PostArticle',
    {},
    {
      as,
      also: ['AssociatedProduct'],
      before: ({trouble}) => trouble('*/page-personal-article', {does: 'fail', times: 1}),
    },
  )
  await sandbox.trouble('*/files/upload', {does: 'slow', ms: 500})
  await choosePictures('1.png')
  await press('关联商品')
  // The person returns before the 500 ms are over, so the picture arrives when the editor is on
  // top again.
  await change(NavigationService.goBack)
  await pass(500)
  expect(shownPictures()).toBe(1)
})

test('a picture that arrives late does not end up in the next article', async () => {
  const {sandbox} = await openPage('PostArticle', {}, {as, over: ['UgcCenter']})
  await sandbox.trouble('*/files/upload', {does: 'slow', ms: 500})
  await choosePictures('1.png')
  await change(() => NavigationService.goBack())
  await change(() => NavigationService.push('PostArticle', {id: 70001}))
  await pass(500)
  // Article 70001 has three pictures of its own. A fourth would be the late one.
  expect(shownPictures()).toBe(3)
})

test('a published article becomes a draft only after a question, and then shows among the drafts', async () => {
  const {sent, stack} = await openPage('PostArticle', {id: 70001}, {as, over: ['UgcCenter'], also: ['UgcCenter']})
  // A draft needs a title too, so the press below stops at a message before the question about
  // unpublishing.
  await fill('标题', '')
  await press('存为草稿')
  expect(screen.getByText('请输入标题')).toBeOnTheScreen()
  await fill('标题', '我家的小药箱')
  await press('存为草稿')
  await press('取消')
  expect(sent(UPDATE)).toEqual([])
  await press('存为草稿')
  await press('存为草稿')
  expect(stack()).toEqual(['Main', 'UgcCenter'])
  expect(screen.getByRole('tab', {name: '草稿箱(1)'})).toBeSelected()
  expect(screen.getByText('我家的小药箱')).toBeVisible()
})

test('an article that the mall has withdrawn becomes a draft without a question', async () => {
  const {sent} = await openPage('PostArticle', {id: 70003}, {as})
  // One press is enough here, since the question is for articles that are public.
  await press('存为草稿')
  expect(sent(UPDATE)).toHaveLength(1)
})

test.each([{id: undefined}, {id: 70001}])('article $id is saved when the login has expired', async ({id}) => {
  const {sandbox, shown} = await openPage('PostArticle', {id}, {as, also: ['Login']})
  await choosePictures('1.png')
  await fill('标题', '雨天散步')
  await fill('正文', '带伞')
  // Only the first request is refused. Nobody presses the button again after the login, so the
  // article has to be sent anew without that.
  await sandbox.trouble(id ? UPDATE : CREATE, {does: 'fail', status: 401, times: 1})
  await press('提交')
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  expect((await sandbox.getData()).articles).toContainEqual(
    expect.objectContaining({title: '雨天散步', content: '带伞'}),
  )
})
