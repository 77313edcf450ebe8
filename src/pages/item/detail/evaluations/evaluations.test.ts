/*
 * Walks from the item's page to all its evaluations, through paging and a filter, and back again.
 */
import {screen} from '@testing-library/react-native'
import {openPage, press, scrollToEnd} from '@/testing/open-page'

const cards = () => screen.getAllByLabelText(/^\d 星$/).length

test('the list of evaluations loads ten at a time, and a filter shows only those with pictures', async () => {
  const {sent} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701})
  await press('查看全部')
  expect(screen.queryByText('用户评论(25)')).toBeNull()
  expect(cards()).toBe(10)
  // The 25 evaluations come as pages of 10, 10 and 5, so it takes two more loads to see them all.
  await scrollToEnd()
  await scrollToEnd()
  expect(cards()).toBe(25)
  await press('带图(9)')
  expect(cards()).toBe(9)
  expect(sent('*/page-comment-with-children').at(-1)).toMatchObject({query: {hasImage: 'true', pageNo: '1'}})

  await press('返回')
  expect(screen.getByText('用户评论(25)')).toBeTruthy()
})
