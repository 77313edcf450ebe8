/*
 * Tests the announcement bar as a reader uses it: messages turn by themselves, and presses lead to
 * their links.
 */
import {screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {pass, press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

// The first check comes after 1 second and the next ones at 3 and 5, each halfway between two
// turns, which come every 2 seconds.
test('messages are shown one after the other in a circle, and those without a text are skipped', async () => {
  await openWidget('announcement', {message: [{content: '第一条'}, {content: ''}, {content: '第二条'}]})
  await pass(1000)
  for (const content of ['第一条', '第二条', '第一条']) {
    expect(screen.getByText(/第.条/)).toHaveTextContent(content)
    await pass(2000)
  }
})

// The space after the first address must be gone when it is opened, and the colour without "#"
// must get one.
test('a web address opens outside of the app, and any other link inside', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  const message = [
    {content: '外面', linkUrl: 'https://example.com/a ', backgroundColor: 'FFF2D9'},
    {content: '里面', linkUrl: '/items/301/10101'},
  ]
  const {shown} = await openWidget('announcement', {message})
  expect(screen.getByRole('link', {name: '外面'})).toHaveStyle({backgroundColor: '#FFF2D9'})
  await press('外面')
  expect(open.mock.calls).toEqual([['https://example.com/a']])
  // After 3 seconds the second message is up, and the turn back at 4 is still ahead.
  await pass(3000)
  await press('里面')
  expect(shown().name).toBe('ItemDetail')
})

// A margin of 0 must be kept, not replaced by the default of 5.
test('a press on “more” opens its own link', async () => {
  const settings = {message: [{content: '公告'}], moreLink: '/items/301/10102', moreLinkMarginRight: 0}
  const {shown} = await openWidget('announcement', settings)
  expect(screen.getByRole('link', {name: '更多'})).toHaveStyle({right: 0})
  await press('更多')
  expect(shown().params).toMatchObject({shopItemId: 10102})
})
