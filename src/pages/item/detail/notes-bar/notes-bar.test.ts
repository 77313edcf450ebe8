/*
 * Goes from the item to the list of its six notes, and on to one note.
 */
import {openPage, press} from '@/testing/open-page'

test('the item leads to its notes', async () => {
  const {shown} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, {also: ['NoteList']})
  await press('相关笔记(6)')
  await press(/在家测血压/)
  expect(shown().name).toBe('ArticleProduct')
})
