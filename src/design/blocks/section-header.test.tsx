/*
 * Checks when the header appears, what stands in for a missing title picture, and where "more"
 * leads.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {SectionHeader} from './section-header'

// The first render has a text and a link, yet shows nothing. The second has no `moreLink`, hence
// no link.
test('the text takes the place of a missing title picture, and without `showTitle` there is no header', () => {
  const settings = {titleText: '家中常备', headerType: 'image', sectionTitle: {src: ''}}
  render(<SectionHeader {...settings} moreLink="/season" />)
  expect(screen.toJSON()).toBeNull()
  render(<SectionHeader {...settings} showTitle />)
  expect(screen.getByText('家中常备')).toBeTruthy()
  expect(screen.queryByRole('link')).toBeNull()
})

// The links are JSON, so that the text "/season" and the boolean true differ in the test's name.
test.each([
  ['"/season"', [['/season']]],
  ['true', []],
])('a press on "more" with the link %s opens %j', async (link, opened) => {
  const gotoPage = jest.fn()
  render(<SectionHeader showTitle moreLink={JSON.parse(link)} gotoPage={gotoPage} />)
  fireEvent.press(await screen.findByText('更多'))
  expect(gotoPage.mock.calls).toEqual(opened)
})
