/*
 * Tests the live pages by what the screen shows and what is sent to the room list: which goods
 * appear, how a search changes the stored history, and which suggestions win. The tests open a
 * page with openPage, act through its visible texts, and then look at the screen, the requests or
 * the storage.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {LIVE_SEARCH_HISTORY_STORAGE_KEY as HISTORY} from '@/constants/search'
import {storage} from '@/platform/storage'
import {NavigationService} from '@/services/navigation'
import {change, fill, openPage, pass, press} from '@/testing/open-page'

const ROOMS = '/api/live/streaming/list-by-time'
const FIELD = '试试搜直播间/主播'

/**
 * The sheet has to be open before its field can be filled. The last wait gives the history and the
 * request time to finish before the caller checks them.
 */
async function submit(word: string) {
  await press(/^搜索/)
  await fill(FIELD, word)
  fireEvent(screen.getByPlaceholderText(FIELD), 'submitEditing', {nativeEvent: {text: word}})
  await pass(1000)
}

test('goods show only for current and future rooms, and only in one column', async () => {
  const {sent, shown} = await openPage('LiveList')
  expect(sent(ROOMS)).toMatchObject([{body: {pageNo: 1, pageSize: 1000}}])
  expect(screen.getByText('换季药箱怎么备')).toBeVisible()
  expect(screen.queryByText(/头茬枸杞/)).toBeNull() // These goods belong to a room that is over.
  await press(/^维生素C咀嚼片/)
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {dataFrom: 'live', itemId: 90501}})
  await change(NavigationService.goBack)
  await press('双列显示')
  expect(screen.getByText('换季药箱怎么备')).toBeVisible()
  expect(screen.queryByText(/维生素C咀嚼片/)).toBeNull()
})

describe('the search', () => {
  // The stored list already has five words. A known word moves to the front, so "c" gives c, a, b,
  // d, e. A new word pushes out the last one, so "f" drops e. Empty and blank texts leave the list
  // alone. Rows without `sent` expect the word itself in the request.
  test.each([
    {word: 'c', next: ['c', 'a', 'b', 'd', 'e']},
    {word: 'f', next: ['f', 'a', 'b', 'c', 'd']},
    {word: '', next: ['a', 'b', 'c', 'd', 'e']},
    {word: '  ', sent: '', next: ['a', 'b', 'c', 'd', 'e']},
  ])('changes the history to $next after a search for "$word"', async ({word, sent: searchWord = word, next}) => {
    const stored = {[HISTORY]: JSON.stringify(['a', 'b', 'c', 'd', 'e'])}
    const {sent} = await openPage('LiveSearch', {}, {stored})
    await submit(word)
    expect(JSON.parse((await storage.get(HISTORY))!)).toEqual(next)
    expect(sent(ROOMS).at(-1)?.body).toMatchObject({pageNo: 1, pageSize: 10, searchWord})
  })

  test('finds rooms by their host, and can clear its history', async () => {
    // The stored text isn't JSON, so the test also shows that an unreadable history doesn't stop a
    // search.
    await openPage('LiveSearch', {}, {stored: {[HISTORY]: 'no list'}})
    await submit('周药师')
    expect(screen.getByText('在家怎样测血压')).toBeVisible()
    expect(screen.queryByText('换季药箱怎么备')).toBeNull()

    await press(/^搜索/)
    await fill(FIELD, '')
    await press('删除')
    await press('删除')
    expect(screen.queryByText('最近搜索')).toBeNull()
    expect(await storage.get(HISTORY)).toBe('[]')
  })

  test('suggests rooms for what was typed last, whichever answer comes first', async () => {
    const {sandbox, sent} = await openPage('LiveSearch')
    await press(/^搜索/)
    // Only the first answer is slow. The one for 血压 takes 3000 ms, so the one for 枸杞 comes before
    // it. The pauses of 300 ms are as long as the panel's debounce, so each text gets its own
    // request.
    await sandbox.trouble(ROOMS, {does: 'slow', ms: 3000, times: 1})
    await fill(FIELD, '血压')
    await pass(300)
    await fill(FIELD, ' 枸杞 ')
    await pass(300)
    await pass(5000)
    // The first request was sent before anything was typed, so it is left out. The blanks around
    // the second word aren't sent.
    expect(sent(ROOMS).slice(1)).toMatchObject([{body: {searchWord: '血压'}}, {body: {searchWord: '枸杞'}}])
    expect(screen.queryByText('在家怎样测血压')).toBeNull()
    await press('枸杞西洋参怎么挑')
    expect(screen.getByLabelText('搜索 枸杞西洋参怎么挑')).toBeVisible()
  })
})
