/*
 * Tests the page on which a user searches for products and links them to an article. The first
 * test fills the shared article data, drives the page through search, choice and removal, and
 * reads the same shared data back. The second checks the addresses of the pictures that a search
 * shows.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const product = (id: number) => ({id, shopId: 301, itemName: `商品${id}`})
const ids = () => getCommonData().contentAreaArticleInfo?.products?.map(({id}) => id)

test('up to nine chosen products are added to the article', async () => {
  // Nine products are linked beforehand, so a single further choice makes ten and exceeds the
  // limit.
  const before = () =>
    refresh('contentAreaArticleInfo', {title: '药箱', products: [10101, 2, 3, 4, 5, 6, 7, 8, 9].map(product)})
  const {sent, stack} = await openPage('AssociatedProduct', {}, {as: mobiles.shopper, over: ['PostArticle'], before})
  const search = screen.getByPlaceholderText('请输入关键字')
  await change(() => fireEvent(search, 'submitEditing', {nativeEvent: {text: '布洛芬'}}))
  expect(sent('*/search/front-item').at(-1)!.body).toMatchObject({keyword: '布洛芬', pageNo: 1})
  await press(screen.getAllByRole('checkbox', {checked: false})[0]!)
  await press('下一步')
  // With ten chosen, the press leaves the user on this page.
  expect(stack()).toContain('AssociatedProduct')

  await press(/^已选商品/)
  await press('删除 商品2')
  await press('关闭')
  await press('下一步')
  await press('下一步') // The second tap of a double tap publishes nothing.
  await pass(500)
  expect(stack()).toEqual(['Main', 'PostArticle'])
  // Nine at the start, one added and 商品2 removed make nine again.
  expect(ids()).toHaveLength(9)
  expect(ids()).not.toContain(2)
  // Only the products may change; the rest of the article has to survive the visit.
  expect(getCommonData().contentAreaArticleInfo?.title).toBe('药箱')
})

test('packages of prescription medicines are blurred', async () => {
  await openPage('AssociatedProduct', {}, {as: mobiles.shopper})
  const search = screen.getByPlaceholderText('请输入关键字')
  await change(() => fireEvent(search, 'submitEditing', {nativeEvent: {text: '氨氯地平'}}))
  // getAllByTestId throws if it finds nothing, so the comparison below can't pass on an empty
  // list.
  const pictures = screen.getAllByTestId('pureImage').map(({props}) => props.source[0].uri as string)
  expect(pictures).toEqual(pictures.map(() => expect.stringContaining('blur')))
})
