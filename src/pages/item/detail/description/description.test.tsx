/*
 * Tests the item's description, from the choice of HTML blocks to the tabs on the page. The first
 * tests call the helpers directly. The last one opens the page, reports heights in place of real
 * web views, and counts the requests for the return policy.
 */
import {act, screen} from '@testing-library/react-native'
import {Sight} from '@/components/common/scroller/sight'
import {HtmlView} from '@/platform/html-view'
import {openPage, press, settle} from '@/testing/open-page'
import {blurImage} from '@/utils/picture-url'
import {blocksOf, factTablesOf, fitted} from './blocks'

test.each([
  {wapDetail: [{detail: 'a'}, {detail: ''}, {detail: 'b'}], pcDetail: [{detail: 'c'}], blocks: ['a', 'b']},
  {wapDetail: [{detail: ''}, {detail: 'b'}], pcDetail: [{detail: 'c'}, {detail: 'd'}], blocks: ['c', 'd']},
  {wapDetail: null, pcDetail: null, blocks: []},
])('with $wapDetail for phones and $pcDetail for large screens, the page shows $blocks', ({blocks, ...detail}) =>
  expect(blocksOf(detail)).toEqual(blocks),
)

test('pictures come in the size of the card, and blurred if nobody may see the package', () => {
  // The upper-case tag and the unquoted width check that any spelling of an image is replaced as a
  // whole, with its own class and width gone.
  const html = 'a<br>b<IMG class="c" src="https://a.example/d.png" width=900>'
  const [shown, hidden] = [fitted(html), fitted(html, true)]
  const url = /src="([^"]+)"/.exec(shown)![1]!
  expect(url).toMatch(/^https:\/\/a.example\/d.png\?x-oss-process=image\/resize,w_\d+$/)
  expect(shown).toBe(`ab<img style="max-width: 100%; display: block;" src="${url}">`)
  expect(hidden).toBe(shown.replace(url, blurImage(url)))
})

test('facts stand in two tables, without hidden ones and the doping warning', () => {
  const fact = (attrKey: string, isDisplay = true) => ({attrKey, attrVal: '是', isDisplay})
  const tables = factTablesOf([
    {group: 'BASIC', otherAttributes: [fact('批准文号'), fact('编码', false)]},
    {group: 'COMMON', otherAttributes: [fact('是否兴奋剂')]},
    {group: 'MORE', otherAttributes: null},
  ])
  // The second table stays, though its only fact is hidden. A group with `null` for its facts adds
  // nothing.
  expect(tables.map(({facts}) => facts.map(({attrKey}) => attrKey))).toEqual([['批准文号'], []])
})

/**
 * Plays the web views' part: the first height goes to the first view, and so on. There must be at
 * least as many views as heights.
 */
const measure = (...heights: number[]) =>
  act(() => {
    for (const [index, height] of heights.entries()) {
      screen.UNSAFE_getAllByType(HtmlView)[index]!.props.onHeight!(height)
    }
  })

test('long texts without pictures fold, and the return policy is loaded once, or again after a failure', async () => {
  const {sandbox, sent} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701})
  measure(900, 900)
  const scrollBy = jest.spyOn(Sight.prototype, 'scrollBy')
  await press('点击展开')
  expect(scrollBy).not.toHaveBeenCalled()
  // Only the text without pictures has this button. Folding it scrolls back, so that the reader doesn't land further
  // down.
  await press('点击收起')
  // The text shrinks from 900 to 550, so the page scrolls by -350.
  expect(scrollBy).toHaveBeenCalledWith(550 - 900)

  const policies = '*/queryByCategory'
  await sandbox.trouble(policies, {does: 'fail', times: 1})
  await press('售后服务')
  // Otherwise a video in the hidden text would be heard, but not seen.
  expect(screen.UNSAFE_getAllByType(HtmlView)[0]!.props.isCovered).toBe(true)
  expect(screen.getByText('重试')).toBeOnTheScreen()
  // The first return to the policy tab loads it again because it had failed. The second finds an
  // answer and sends nothing, which makes two requests in all.
  for (const tab of ['规格参数', '售后服务', '图文详情', '售后服务']) await press(tab)
  await settle()
  expect(sent(policies)).toHaveLength(2)
})
