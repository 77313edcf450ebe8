/*
 * Opens the live section as a widget and checks where its cards lead, how wide they are in each
 * layout and which texts they show.
 */
import {screen} from '@testing-library/react-native'
import {deviceWidth} from '@/constants/settings'
import {links} from '@/platform/links'
import {press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

const contentShow = ['showName', 'showAnchorName']
/**
 * Finds cards by their accessible label, which starts with one of the four words for a room's
 * state.
 */
const cards = () => screen.getAllByRole('button', {name: /^(直播中|预告|回放|已结束) /})

afterEach(() => jest.restoreAllMocks())

test('a card opens its live room, and "more" the list of all rooms', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  const {sent, shown} = await openWidget('live-section', {
    showTitle: true,
    liveListType: 'liveDetail',
    liveIds: [1, 2],
    contentShow,
  })
  // Pressing the host's name is enough, as it lies within the card. The card asks the server for a
  // scheme with the room's number and then opens a weixin link.
  await press('周药师')
  expect(sent('*/shop/scheme')).toMatchObject([{query: {query: 'roomId=6002'}}])
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^weixin:/))
  await press('更多')
  expect(shown().name).toBe('LiveList')
})

/**
 * The margins of 12 on both sides. The test gives one with "px" and one without, and both must
 * count.
 */
const space = deviceWidth - 24

// Two rooms are enough to tell the hybrid layout's large cover from a small one. The unknown
// layout must match twoInLine. As contentShow isn't set, no names may appear.
test.each([
  {liveListType: 'oneInLine', widths: [space, space]},
  {liveListType: 'twoInLine', widths: [(space - 10) / 2, (space - 10) / 2]},
  {liveListType: 'horizontalScroll', widths: [(space - 20) / 2.5, (space - 20) / 2.5]},
  {liveListType: 'hybridLine', widths: [(3 * (space - 10)) / 4, (space - 10) / 4]},
  {liveListType: 'unheardOf', widths: [(space - 10) / 2, (space - 10) / 2]},
])('$liveListType fits its cards between the margins', async ({liveListType, widths}) => {
  await openWidget('live-section', {liveListType, liveIds: [1, 3], __styles: {marginLeft: '12px', marginRight: '12'}})
  expect(cards()).toHaveLength(2)
  for (const [index, card] of cards().entries()) expect(card).toHaveStyle({width: widths[index]})
  expect(screen.queryByText(/药师|药箱/)).toBeNull()
})

// Six rooms make a group of four and one of two, and the two empty places must not add cards. The
// names stay hidden although contentShow asks for them.
test('the hybrid layout shows only covers and badges, in groups of four', async () => {
  await openWidget('live-section', {liveListType: 'hybridLine', liveIds: [1, 2, 3, 4, 5, 6], contentShow})
  expect(cards()).toHaveLength(6)
  expect(screen.queryByText(/药师|月/)).toBeNull()
})
