/*
 * Runs `PageView` inside a mocked guide screen against the sandbox's backend. A test sets the
 * pages in the sandbox, opens the screen, names a site and then compares the words on the screen,
 * and often the requests sent, after each change. The props come from the store `given` and the
 * widgets from `registry`, both shared by the whole file. The last group covers what changes when
 * the shopper returns after a night: old pages stay until their successors arrive, late or useless
 * answers are ignored, and deleted pages go.
 */
import {StyleSheet, View} from 'react-native'
import {fireEvent, screen} from '@testing-library/react-native'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import type {DesignNode} from '@/api/design'
import {Scroller} from '@/components/common/scroller'
import LeadContainer from '@/design/widgets/lead-container'
import {Text} from '@/kit/text'
import {changeSite} from '@/services/design-site'
import {change, leaveAndReturn, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import type {Sandbox} from '../../../sandbox/control-client'
import type {DesignPage} from '../../../sandbox/records/design'
import {PageView} from './page-view'
import type {DesignPageProps} from './page-view'
import type {DesignWidgetProps} from './types'
import {RegistryContext, widget} from './widgets'
import type {Registry} from './widgets'

const DATA = '/api/design/page/design-data'
const LIST = '/api/design/page/list'
const NIGHT = 8 * 60 * 60_000
const MISSING = '抱歉，您访问的页面不存在'

/**
 * Counts the renders of `Word`, since a redraw with the same text can't be seen on the screen. It
 * runs on across steps, so a test sets it to 0 right before the step it measures.
 */
let drawings = 0
function Word({designContext}: DesignWidgetProps<{word: string}>) {
  drawings++
  return <Text>{designContext.word}</Text>
}

/**
 * `design/category` draws a plain word too, but its option `fixed` makes the outline treat the
 * page as one that doesn't scroll. A path without an entry here, such as `design/future`, is a
 * widget that the app lacks.
 */
const registry: Registry = {
  componentsMap: {
    'design/word': Word,
    'design/category': Word,
    'design/lead-container': LeadContainer,
    'design/broken'(props) {
      // The one setting with which this widget can be drawn. It lets a test see whether a node
      // recovers after it has thrown.
      if ((props.designContext as {word?: string}).word === 'mended') return <Word {...props} />
      throw new Error('broken')
    },
  },
  componentOptionsMap: {'design/category': {page: 'fixed'}},
}

/**
 * The props live outside of React, so that `show` can change them on the mounted page without
 * opening the screen again.
 */
const given = createStore<DesignPageProps>(() => ({path: '/one', scope: 'trial', loading: <Text>loading</Text>}))
const MockPage = () => (
  <RegistryContext value={registry}>
    <PageView {...useStore(given)} />
  </RegistryContext>
)
// Jest moves this call above the imports, and its factory may name outer variables only if they
// begin with "mock", in upper or lower case. `MockPage` is read inside the arrow function, so not
// before the first render, when the constant exists.
jest.mock('@/pages/guide', () => ({__esModule: true, default: () => <MockPage />}))

const word = (word: string, key = 'word') => ({key, config: {word}})
const leaf = (id: string, key = 'word', config: DesignNode['config'] = {word: id}): DesignNode => ({
  id,
  type: 'component',
  path: `design/${key}`,
  config,
})
const tabOf = (link: string) => ({key: 'lead-container', config: {category: [null, {name: '第1页', link}]}})
const pageOf = (path: string, ...widgets: DesignPage['widgets']): DesignPage => ({path, title: path, widgets})

/**
 * The default scope is the one in `given`. Any other scope stands for a site that doesn't concern
 * the page.
 */
const switchTo = (host: string, scope = 'trial') => change(() => changeSite({scope, host}))
const show = (props: Partial<DesignPageProps>) => change(() => given.setState(props))
/**
 * Compares, in the order of the screen, the texts that are one lowercase word or a render error.
 * Chinese messages and tab names don't match and needn't be listed, but `loading` does. Without
 * arguments, it demands that there is no such text.
 */
const expectWords = (...words: string[]) =>
  expect(screen.queryAllByText(/^([a-z]+|.* render error!)$/).map(({children}) => children[0])).toEqual(words)

/**
 * The page has no host until `switchTo`, and shows `loading` so long. Whatever `before` sets up,
 * such as a slow or failing backend, is therefore in place for the first request of the page's
 * data.
 */
async function open(one: Partial<DesignPage> = {}, before?: (sandbox: Sandbox) => unknown) {
  const designPages = {one: {...pageOf('/one', word('one')), ...one}, two: pageOf('/two', word('two'))}
  const page = await openPage('Guide', {}, {before: (sandbox) => sandbox.setData({designPages})})
  await before?.(page.sandbox)
  expectWords('loading')
  await switchTo('a.test')
  return page
}

test('a page waits for its site, and is requested again only when its own scope gets another site', async () => {
  const {sent} = await open()
  expectWords('one')
  expect(sent(DATA).map(({query}) => query)).toEqual([
    {host: 'a.test', appType: 'mobile', path: '/one', release: '1', parts: '[{"partKey":"body"}]'},
  ])

  await show({path: '/two'})
  expectWords('two')
  await show({path: '/one'})
  drawings = 0
  await switchTo('b.test', 'other')
  // Neither the site of another scope nor the same host once more may redraw the page.
  await switchTo('a.test')
  expect(drawings).toBe(0)
  await switchTo('b.test')
  expectWords('one')
  // `/one` was shown twice for a.test but requested once, so the second visit used the answer that
  // was already there. Only the new host in the page's own scope leads to another request.
  expect(sent(DATA).map(({query}) => query.host + query.path)).toEqual(['a.test/one', 'a.test/two', 'b.test/one'])
})

test('a preview is not kept', async () => {
  const {sent} = await open()
  await show({path: '/two', preview: true})
  expectWords('two')
  await visitOtherApp(NIGHT)
  await show({preview: false})
  // The preview is the request with release 0. Its answer doesn't serve for the released page,
  // which is requested anew once `preview` is off.
  expect(sent(DATA).map(({query}) => query.release)).toEqual(['1', '0', '1'])
})

test('a late page of the old area does not cover the new one', async () => {
  // `times: 1` slows down the request for a.test alone. The one for b.test overtakes it, and the
  // slow answer falls due within the 1500 ms below.
  const {sandbox} = await open({}, (sandbox) => sandbox.trouble(DATA, {does: 'slow', ms: 1000, times: 1}))
  await sandbox.setData({designPages: {one: {widgets: [word('fresh')]}}})
  await switchTo('b.test')
  await sandbox.setData({designPages: {one: {widgets: [word('stale')]}}})
  await pass(1500)
  expectWords('fresh')
})

// The second row needs two failures, one for the list and one for the page's data: `queryFor` asks
// for `/one` even without a list.
test.each([
  [DATA, 1],
  ['/api/design/*', 2],
])('after a failure of %s, the page can be tried again', async (path, times) => {
  await open({}, (sandbox) => sandbox.trouble(path, {does: 'offline', times}))
  expect(screen.getByText('加载失败')).toBeTruthy()
  await press('重试')
  expectWords('one')
})

test('a failure counts only for its own path, and a page that does not exist leads to Home', async () => {
  const {shown} = await open({}, (sandbox) => sandbox.trouble(DATA, {does: 'offline', times: 1}))
  await show({path: '/two'})
  expectWords('two')
  await show({path: '/none'})
  // The list has come and lacks `/none`, so there is no request that could be tried again.
  expect(screen.queryByText('重试')).toBeNull()
  await press('随便逛逛')
  expect(shown().name).toBe('Home')
})

test('broken nodes are left out, and the widgets around them still show', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  // Traced from `root`: its own id is already visited, `first` draws, and `absent` isn't in the
  // map. `loop` leads to `inner`, which skips `loop` and `first` as visited and adds `nested`.
  // `odd` has no readable word, `throws` leaves its place empty, `unknown` has no widget, and
  // `last` draws.
  const nodes = [
    null,
    {id: 'root', type: 'container', childIds: ['root', 'first', 'absent', 'loop', 'odd', 'throws', 'unknown', 'last']},
    {id: 'loop', type: 'container', childIds: ['inner']},
    {id: 'inner', type: 'container', childIds: ['loop', 'nested', 'first']},
    {...leaf('odd'), config: '{no json'},
    leaf('first'),
    leaf('nested'),
    leaf('throws', 'broken'),
    leaf('unknown', 'future'),
    leaf('last'),
  ]
  await open({body: JSON.stringify(nodes)})
  expectWords('first', 'nested', 'last')
  expect(warn).toHaveBeenCalledWith('not found component: design/future!')

  // This error comes with the data, not from drawing. `Node` then shows a text with the widget's
  // path, whereas a widget that throws leaves nothing behind.
  await open({widgets: [{...word('one'), serviceData: {__ERROR__: {message: 'down'}}}, word('last')]})
  expectWords('design/word render error!', 'last')
  jest.restoreAllMocks()
})

// An empty list is a valid page without widgets, so no failure shows. Text that isn't JSON counts
// as a failed load.
test.each([
  ['[]', 0],
  ['{no json', 1],
])('a part with the text %s does not crash the screen', async (body, failures) => {
  await open({body})
  expectWords()
  expect(screen.queryAllByText('加载失败')).toHaveLength(failures)
})

test('widgets keep their order while their files arrive, and one that has failed does not hold up the others', async () => {
  let tries = 0
  // This goes into the shared registry and stays there for the tests that follow.
  registry.componentsMap['design/slow'] = widget(
    () => new Promise((resolve) => setTimeout(resolve, 500, {default: Word})),
  )
  // The first two loads fail and the third succeeds, which is reached with one press on retry.
  registry.componentsMap['design/lost'] = widget(async () =>
    ++tries < 3 ? Promise.reject(new Error()) : {default: Word},
  )
  const onDrawn = jest.fn()
  const widgets = [word('top'), word('slow', 'slow'), word('lost', 'lost'), word('a'), word('b'), word('c')]
  await open({widgets}, () => show({onDrawn}))
  // `a`, `b` and `c` could be drawn already, but the page doesn't grow past a widget that is still
  // loading. Otherwise `slow` would push them down when it arrives.
  expectWords('top')
  await pass(600)
  expectWords('top', 'slow', 'a', 'b', 'c')
  await press('重试')
  expectWords('top', 'slow', 'lost', 'a', 'b', 'c')
  // The widget that is mended later doesn't report the page as drawn a second time.
  expect(onDrawn).toHaveBeenCalledTimes(1)
})

test('a page that holds the category widget leaves the scrolling to it', async () => {
  await open({widgets: [word('one', 'category')]})
  expect(screen.UNSAFE_queryAllByType(Scroller)).toHaveLength(0)
  await show({path: '/two'})
  expect(screen.UNSAFE_queryAllByType(Scroller)).toHaveLength(1)
})

test.each([
  {page: 'scrolls', key: 'word', style: {minHeight: 667}},
  {page: 'does not scroll', key: 'category', style: {height: 667}},
])('a container on a page that $page gets the style $style', async ({key, style}) => {
  // The opacity is a mark by which the container's view is found below, as it passes through
  // unchanged. The height becomes a least height only where the page scrolls.
  const root = {id: 'root', type: 'container', childIds: ['one'], config: {__styles: {height: '667px', opacity: 0.5}}}
  await open({body: JSON.stringify([root, leaf('one', key)])})
  const styles = screen.UNSAFE_getAllByType(View).map(({props}) => StyleSheet.flatten(props.style))
  expect(styles.find((one) => one?.opacity === 0.5)).toEqual(expect.objectContaining(style))
})

test('the tabs of a lead container show further pages of the same site, but never the page itself', async () => {
  // One tab for each case: blanks around a link, which `InnerPage` trims, a page that the list
  // lacks, the page around the tabs itself, and no link. The last two draw nothing, so only `one`
  // remains.
  const links = [' /two ', '/none', '/one', null]
  const category = [null, ...links.map((link, index) => ({name: `第${index + 1}页`, link}))]
  const {sent} = await open({widgets: [word('one'), {key: 'lead-container', config: {category}}]})
  await switchTo('b.test', 'other')
  expectWords('one', 'two')
  // The inner page takes its scope from the page around it, so b.test in the scope `other` reaches
  // neither of them.
  expect(sent(DATA).map(({query}) => query.host)).toEqual(['a.test', 'a.test'])
  expect(screen.UNSAFE_queryAllByType(Scroller)).toHaveLength(1)

  await press('第2页')
  expect(screen.getByText(MISSING)).toBeTruthy()
  for (const tab of ['第3页', '第4页']) {
    await press(tab)
    expectWords('one')
  }
})

describe('on the return after a night', () => {
  // Takes a page away from the site, as if the operator had deleted it.
  const gone = {onlyOn: 'platform'} as const

  test('the old pages stay until the new ones have come, even if they show others than before', async () => {
    const {sandbox, sent} = await open({widgets: [word('one'), tabOf('/two')]})
    const three = pageOf('/three', word('three'))
    await sandbox.setData({designPages: {one: {widgets: [word('one'), tabOf('/three')]}, two: gone, three}})
    await sandbox.trouble('/api/design/*', {does: 'slow', ms: 1000})
    drawings = 0
    const before = sent('/api/design/*').length
    await visitOtherApp(NIGHT)
    // Each answer takes a second. At first the list is awaited, then the new `/one`, and the old
    // words stay through both. After two seconds the new tab is there but `/three` is still
    // loading, and after three it shows.
    for (const words of [['one', 'two'], ['one', 'two'], ['one'], ['one', 'three']]) {
      expectWords(...words)
      expect(screen.queryByText(MISSING)).toBeNull()
      await pass(1000)
    }
    // Only `three` was drawn. `one` came with the same settings and wasn't drawn again.
    expect(drawings).toBe(1)
    expect(sent('/api/design/*').slice(before)).toMatchObject([
      {path: LIST},
      {query: {path: '/one'}},
      {query: {path: '/three'}},
    ])
  })

  test('a new page inside of another shows, even if the site’s list got lost', async () => {
    const {sandbox} = await open({widgets: [word('one'), tabOf('/two')]})
    const designPages = {one: {widgets: [word('one'), tabOf('/three')]}, three: pageOf('/three', word('three'))}
    await sandbox.setData({designPages})
    // The earlier list lacks `/three`, but it is now marked as outdated, so `queryFor` asks for
    // the page nevertheless.
    await sandbox.trouble(LIST, {does: 'lose-answer', times: 1})
    await visitOtherApp(NIGHT)
    expectWords('one', 'three')
  })

  test('a new widget at the top resets nothing below it, and nobody presses what it has moved', async () => {
    const bodyOf = (...nodes: DesignNode[]) =>
      JSON.stringify([{id: 'root', type: 'container', childIds: nodes.map(({id}) => id)}, ...nodes])
    const category = [null, {name: '第1页', link: '/none'}, {name: '第2页', link: '/two'}]
    const old = [leaf('a'), leaf('b'), leaf('c'), leaf('tabs', 'lead-container', {category})]
    const {sandbox} = await open({body: bodyOf(...old)})
    await press('第2页')
    await sandbox.setData({designPages: {one: {body: bodyOf(leaf('new'), ...old)}}})
    await visitOtherApp(NIGHT)
    // `two` shows that the second tab is still chosen, although the tabs have moved from the
    // fourth place to the fifth. Nodes are keyed by their id, not by their place.
    expectWords('new', 'a', 'b', 'c', 'two')
    // This press comes right after the move and must have no effect. If it counted, `/none` would
    // replace `two`, as the later press does.
    fireEvent.press(screen.getByText('第1页'))
    expectWords('new', 'a', 'b', 'c', 'two')
    await press('第1页')
    expectWords('new', 'a', 'b', 'c')
  })

  test('a widget that could not be drawn shows once the operator has mended it', async () => {
    jest.spyOn(console, 'error').mockImplementation()
    const {sandbox} = await open({widgets: [word('one'), word('bad', 'broken')]})
    expectWords('one')
    jest.restoreAllMocks()
    // Other settings bring a new branch, and `Contained` forgets its failure when the branch
    // changes.
    await sandbox.setData({designPages: {one: {widgets: [word('one'), word('mended', 'broken')]}}})
    await visitOtherApp(NIGHT)
    expectWords('one', 'mended')
  })

  test('the first tab shows if the chosen one is gone', async () => {
    // The link is also the tab's name. Its slash keeps it out of `expectWords`.
    const tabsOf = (...links: string[]) => ({
      key: 'lead-container',
      config: {category: links.map((link) => ({name: link, link}))},
    })
    const {sandbox} = await open({widgets: [tabsOf('/none', '/two')]})
    await press('/two')
    await sandbox.setData({designPages: {one: {widgets: [tabsOf('/two')]}}})
    await visitOtherApp(NIGHT)
    expectWords('two')
  })

  test('a late refusal of the old area does not remove the store’s page in the new one', async () => {
    const shop = pageOf('/shops/:id/index', word('shop'))
    const {sandbox} = await open({}, (one) => one.setData({designPages: {shop}}))
    await show({path: '/shops/301/index'})
    await sandbox.trouble(DATA, {does: 'slow', ms: 1000, times: 1})
    await visitOtherApp(NIGHT)
    await switchTo('b.test')
    // By now b.test has delivered the page. The slow answer for a.test falls due after this
    // change, and its refusal must not count for the new site.
    await sandbox.setData({designPages: {shop: gone}})
    await pass(1500)
    expectWords('shop')
  })

  // Without an entry in the list, `queryFor` gives no query for `/one`, so the page is known to be
  // missing. For the shop's page it still asks, with the owner 301, and the refusal shows as a
  // failed load.
  test.each([
    {path: '/one', says: MISSING},
    {path: '/shops/301/index', says: '加载失败'},
  ])('the deleted page $path is no longer shown', async ({path, says}) => {
    const shop = pageOf('/shops/:id/index', word('shop'))
    const {sandbox} = await open({}, (one) => one.setData({designPages: {shop}}))
    await show({path})
    await sandbox.setData({designPages: {one: gone, shop: gone}})
    await visitOtherApp(NIGHT)
    expectWords()
    expect(screen.getByText(says)).toBeTruthy()
  })

  test.each(['offline', 'answer'] as const)('a list with the trouble “%s” changes nothing', async (does) => {
    const {sandbox} = await open()
    await sandbox.setData({designPages: {one: gone}})
    // `answer` replies with an empty array, which arrives without an error but names no pages. It
    // must not be taken for a site whose pages are all gone.
    await sandbox.trouble('/api/design/*', {does, data: []})
    await visitOtherApp(NIGHT)
    expectWords('one')
    await sandbox.endTrouble()
    // No night passes this time. The refresh that failed is made up for at the next return, and
    // only then does the page count as deleted.
    await leaveAndReturn()
    expect(screen.getByText(MISSING)).toBeTruthy()
  })
})
