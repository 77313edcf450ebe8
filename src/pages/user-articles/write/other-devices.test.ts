/*
 * Checks what happens when an article is changed on two devices at once. `open` starts the editor
 * on one stored article. Its `write` then changes that article directly in the sandbox, as the
 * other device would, while `fill` and `press` act on this one. The tests compare what the editor
 * shows, what is stored and which updates were sent. `sandbox.trouble` delays or loses answers, so
 * that a change can fall between a press and its result.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {
  change,
  choosePictures,
  fill,
  leaveAndReturn,
  mobiles,
  openPage,
  pass,
  press,
  visitOtherApp,
} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import type {Article} from '../../../../sandbox/records/content'
import {changeWritten, getWritten} from '../shared/written-article'

const UPDATE = '*/article/update-UGC'
const QUERY = '*/article/query'
/**
 * `CHANGED` appears when a press saves nothing because the article has to be checked first.
 * `UNPUBLISH` is the question before a published article becomes a draft.
 */
const CHANGED = '页面已更新，请核对后再操作'
const UNPUBLISH = '存为草稿后，读者将看不到这篇文章'

const ID = 70001
const [OWN, THEIRS] = ['手机上写的', '电脑上写的']

const typed = (label: string) => screen.getByLabelText(label).props.value
/**
 * `queryAll…` gives 0 without pictures, where `getAll…` would throw.
 */
const shownPictures = () => screen.queryAllByLabelText('查看图片').length

/**
 * `setData` gets the list of articles as a whole, so the others are passed along unchanged.
 */
async function store({getData, setData}: Sandbox, part: Partial<Article>) {
  const {articles} = await getData()
  await setData({articles: articles.map((one) => (one.id === ID ? {...one, ...part} : one))})
}

async function open(status: Article['status'] = 'PUBLISHED') {
  const page = await openPage(
    'PostArticle',
    {id: ID},
    {
      as: mobiles.shopper,
      over: ['UgcCenter'],
      also: ['Login'],
      stored: {merchantId: '31'},
      // The status is stored before the page opens, so the editor starts from it and doesn't take
      // it for a later change.
      before: (sandbox) => store(sandbox, {status}),
    },
  )
  return {
    ...page,
    /** Changes the article on another device. */
    write: (part: Partial<Article>) => store(page.sandbox, part),
    // This reads the sandbox anew on each call, so it shows the state after the latest save.
    stored: async () => (await page.sandbox.getData()).articles.find(({id}) => id === ID),
  }
}

test('only what was changed here is saved, and what was published meanwhile is withdrawn only after a question', async () => {
  const {write, stored, sent} = await open('EDITING')
  // None of these fields is touched here, so they have to survive a save that changes just the
  // title.
  const theirs = {content: THEIRS, pictures: ['/sandbox/pictures/avatar/1.svg'], shopItemIds: [10701, 10101]}
  await write({...theirs, status: 'PUBLISHED'})
  await fill('标题', OWN)
  // The article was published meanwhile, so this press only asks and sends nothing. The next one
  // confirms.
  await press('存为草稿')
  expect(screen.getByText(UNPUBLISH)).toBeOnTheScreen()
  expect(sent(UPDATE)).toEqual([])
  await press('存为草稿')
  expect(await stored()).toMatchObject({...theirs, title: OWN, status: 'EDITING'})
})

test('on each return an editor without changes shows the newest article', async () => {
  const {sandbox, write} = await open()
  await write({title: '第二版', content: THEIRS, pictures: ['/sandbox/pictures/avatar/1.svg']})
  await visitOtherApp()
  expect([typed('标题'), typed('正文'), shownPictures()]).toEqual(['第二版', THEIRS, 1])

  await write({title: '第三版'})
  // The upload takes 500 ms and is still running when the user returns. So the third version must
  // stay out: the title remains the second one, and the new picture joins the loaded one.
  await sandbox.trouble('*/files/upload', {does: 'slow', ms: 500})
  await choosePictures('1.png')
  await leaveAndReturn()
  await pass(500)
  expect([typed('标题'), shownPictures()]).toEqual(['第二版', 2])
  // Without the added picture the editor has no changes again, so the next return may take over
  // the third version.
  await press(screen.getAllByLabelText('删除图片')[1]!)
  await leaveAndReturn()
  expect(typed('标题')).toBe('第三版')

  await write({title: '第四版'})
  // The newest version is on its way for 1500 ms, and typing begins meanwhile. The late answer
  // must not replace what is in the editor.
  await sandbox.trouble(QUERY, {does: 'slow', ms: 1500})
  await visitOtherApp()
  await fill('正文', OWN)
  await pass(1500)
  expect([typed('标题'), typed('正文')]).toEqual(['第三版', OWN])
})

// In each case `theirs` and `edit` concern the same field, so the two versions can't simply be
// merged.
test.each<{what: string; theirs: Partial<Article>; edit: () => Promise<unknown>; own: Partial<Article>}>([
  {what: 'text', theirs: {content: THEIRS}, edit: () => fill('正文', OWN), own: {content: OWN}},
  {
    what: 'list of pictures',
    theirs: {pictures: ['/sandbox/pictures/avatar/1.svg']},
    // The editor still holds its three loaded pictures. Without the first, two remain, and these
    // are saved instead of the other device's single one.
    edit: () => press(screen.getAllByLabelText('删除图片')[0]!),
    own: {pictures: [expect.stringContaining('thermometer'), expect.stringContaining('bandaids')] as string[]},
  },
])('if another device has changed the same $what, the second press saves this one', async ({theirs, edit, own}) => {
  const {write, stored, sent} = await open()
  await write(theirs)
  await edit()
  await press('提交')
  expect(screen.getByText(CHANGED)).toBeOnTheScreen()
  await press('提交') // The second tap of a double tap saves nothing either.
  expect(await stored()).toMatchObject(theirs)
  // The wait sets the next press apart from a double tap, so it counts as given after reading the
  // message.
  await pass(500)
  await press('提交')
  expect(await stored()).toMatchObject(own)
  // Of the three presses, only the last one sends an update.
  expect(sent(UPDATE)).toHaveLength(1)
})

// The address of a picture can change while the picture stays the same. Another `sign` for the
// same file makes no difference, but another file name or another `id` does.
test.each([
  {opened: '1.jpg?sign=a', newest: '1.jpg?sign=b', isSame: true},
  {opened: 'show?sign=a&file=1.JPG&size=9', newest: 'show?sign=b&file=1.JPG&size=9', isSame: true},
  {opened: 'show?file=1.jpg', newest: 'show?file=2.jpg', isSame: false},
  {opened: 'show.php?id=1', newest: 'show.php?id=2', isSame: false},
])('$opened and $newest are addresses of the same picture: $isSame', async ({opened, newest, isSame}) => {
  const {write, sent} = await open()
  const show = (url: string) => write({pictures: [`/sandbox/pictures/${url}`, '/sandbox/pictures/9.png']})
  await show(opened)
  await visitOtherApp()
  await press(screen.getAllByLabelText('删除图片')[1]!)
  await show(newest)
  await press('提交')
  const own = {images: {files: [{url: expect.stringContaining(opened)}]}}
  // The deletion above is a change of this device. If the newest address counts as the same
  // picture, the deletion is saved along with the address that was opened. Otherwise the list was
  // changed on both sides, and nothing is sent.
  expect(sent(UPDATE).map(({body}) => body)).toMatchObject(isSame ? [own] : [])
})

test.each([
  {text: OWN, saved: {title: '第二版', content: OWN, status: 'EDITING'}},
  {text: undefined, saved: {title: '第二版', content: THEIRS, status: 'PUBLISHED'}},
])('whoever leaves after a press can’t press again: $text', async ({text, saved}) => {
  const {sandbox, write, stored, sent} = await open()
  await write({title: '第二版', content: THEIRS})
  if (text) await fill('正文', text)
  // The query is slow once and loses its answer once, while the user has already gone to another
  // page. Nobody is there to press again, so the save has to finish by itself.
  await sandbox.trouble(QUERY, {does: 'slow', ms: 500, times: 1})
  await sandbox.trouble(QUERY, {does: 'lose-answer', times: 1})
  await press('存为草稿')
  await change(() => NavigationService.navigate('Home'))
  await pass(500)
  expect(await stored()).toMatchObject(saved)
  // The update carries the `merchantId` that was stored on opening. Without an own text there is
  // nothing to save, so none is sent and the article stays published.
  expect(sent(UPDATE).map(({body}) => body)).toMatchObject(text ? [{merchantId: '31'}] : [])
})

test.each([{returns: true}, {returns: false}])(
  'goods stay in the article while they are off the shelf, but not if they were removed (returns: $returns)',
  async ({returns}) => {
    const {sandbox, write, stored} = await open()
    expect((await stored())!.shopItemIds).toEqual([11107, 10101, 30305])
    await sandbox.setData({shopItems: {10101: {statusDict: 'OFF_SHELF'}}})
    // The other device removes 30305 and adds 10701, while 10101 is merely off the shelf. So 10101
    // has to stay and 30305 has to go.
    await write({shopItemIds: [11107, 10101, 10701]})
    // `withHidden` has to ask again after this loss. If it went on without the answer, it would
    // take 30305 for hidden and keep it too.
    await sandbox.trouble('*/front-item', {does: 'lose-answer', times: 1})
    if (returns) await visitOtherApp()
    await fill('标题', OWN)
    await press('提交')
    expect((await stored())!.shopItemIds!.toSorted()).toEqual([10101, 10701, 11107])
  },
)

test('a text that has arrived although its answer was lost isn’t another device’s', async () => {
  const {sandbox, write, stored} = await open()
  // The blank at the end matters: the stored text will lack it and so differ from the sent one.
  // With the first answer lost as well, the next press must still recognise its own text instead
  // of reporting a change.
  await fill('正文', `${OWN} `)
  await sandbox.trouble(UPDATE, {does: 'lose-answer', times: 1})
  await press('提交')
  await write({content: OWN}) // Some backends remove blanks at the end.
  await fill('正文', `${OWN} 的`)
  await press('提交')
  expect(await stored()).toMatchObject({content: `${OWN} 的`})
})

test('a draft also keeps what another device has written if the login has expired', async () => {
  const {sandbox, write, stored, shown} = await open('EDITING')
  await write({content: THEIRS})
  await fill('标题', OWN)
  // The save now leads to the login page first. It goes on after `finishLogin` and must still
  // bring in the other device's text then.
  await sandbox.endLogin()
  await press('存为草稿')
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  expect(await stored()).toMatchObject({title: OWN, content: THEIRS})
})

test('a field that was changed back after the message stays as the other device has written it', async () => {
  const {write, stored} = await open('EDITING')
  const before = typed('正文')
  await write({content: THEIRS})
  await fill('正文', `${before}x`)
  await press('存为草稿')
  expect(screen.getByText(CHANGED)).toBeOnTheScreen()
  await pass(500)
  // The text is again the one that was loaded, so it no longer counts as a change of this device,
  // and the other text stays.
  await fill('正文', before)
  await press('存为草稿')
  expect(await stored()).toMatchObject({content: THEIRS})
})

test('what another device is still writing in a draft is shown before it is published', async () => {
  const {write, stored} = await open('EDITING')
  await write({content: THEIRS})
  await fill('标题', OWN)
  await press('提交')
  expect(screen.getByText(CHANGED)).toBeOnTheScreen()
  // The own change is in the title alone, so the new text can appear beside it. The article stays
  // a draft until the user has had a chance to read that text.
  expect([typed('标题'), typed('正文')]).toEqual([OWN, THEIRS])
  expect(await stored()).toMatchObject({status: 'EDITING'})
  await pass(500)

  const goesOn = {content: `${THEIRS}，还有`}
  // The text changes once more after the message, so the next press stops again and shows it. The
  // press after that finds nothing new and publishes.
  await write(goesOn)
  await press('提交')
  expect(typed('正文')).toBe(goesOn.content)
  await pass(500)
  await press('提交')
  expect(await stored()).toMatchObject({...goesOn, title: OWN, status: 'PUBLISHED'})
})

test.each([
  {why: 'saves', theirs: {}, saved: OWN},
  {why: 'asks people to check the article', theirs: {content: THEIRS}, saved: THEIRS},
])('what was typed after a press stays in the editor if the press $why', async ({theirs, saved}) => {
  const {sandbox, write, stored} = await open()
  await write(theirs)
  await fill('正文', OWN)
  // The slow query leaves time to type on after the press. The press saves the shorter text or
  // nothing, but in both cases the longer one stays in the editor for the next press.
  await sandbox.trouble(QUERY, {does: 'slow', ms: 500})
  await press('提交')
  const whole = `${OWN}，还有`
  await fill('正文', whole)
  await pass(1000)
  expect(await stored()).toMatchObject({content: saved})
  expect(typed('正文')).toBe(whole)
  await press('提交')
  await pass(500)
  expect(await stored()).toMatchObject({content: whole})
})

test('removing a product while another is off the shelf isn’t taken for a change on another device', async () => {
  const {sandbox, stored} = await open()
  await sandbox.setData({shopItems: {10101: {statusDict: 'OFF_SHELF'}}})
  // Takes 11107 out. The backend also leaves out 10101, which is off the shelf, and this gap must
  // not look like a removal by the other device.
  await change(() => changeWritten(ID, {products: getWritten(ID).products!.slice(1)}))
  await press('提交')
  expect((await stored())!.shopItemIds!.toSorted()).toEqual([10101, 30305])
})
