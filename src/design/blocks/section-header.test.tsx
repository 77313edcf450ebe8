import {fireEvent, render, screen} from '@testing-library/react-native'
import {SectionHeader} from './section-header'

test('a title picture that is missing gives way to the text, and all hangs on `showTitle`', () => {
  const settings = {titleText: '家中常备', headerType: 'image', sectionTitle: {src: ''}}
  render(<SectionHeader {...settings} moreLink="/season" />)
  expect(screen.toJSON()).toBeNull()
  render(<SectionHeader {...settings} showTitle />)
  expect(screen.getByText('家中常备')).toBeTruthy()
  expect(screen.queryByRole('link')).toBeNull()
})

test.each([
  ['"/season"', [['/season']]],
  ['true', []],
])('"more" with the link %s', async (link, opened) => {
  const gotoPage = jest.fn()
  render(<SectionHeader showTitle moreLink={JSON.parse(link)} gotoPage={gotoPage} />)
  fireEvent.press(await screen.findByText('更多'))
  expect(gotoPage.mock.calls).toEqual(opened)
})
