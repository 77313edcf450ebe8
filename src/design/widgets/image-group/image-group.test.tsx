/*
 * Checks that the icon pages are only as high as their lines need, and that dots appear only with
 * a second page.
 */
import {screen} from '@testing-library/react-native'
import {openWidget} from '@/testing/open-widget'

// Eight icons fill a page, so the ninth opens another; three fit into one line of 88.
test.each([
  {count: 9, dots: '1 / 2', height: 176},
  {count: 3, dots: undefined, height: 88},
])('$count icons in two rows of four are $height high, with the dots $dots', async ({count, dots, height}) => {
  const imageItems = Array.from({length: count}, () => ({title: '图标'}))
  await openWidget('image-group', {imageType: 'smallImageScroll', imageItems, rowCount: '2', columnCount: '4'})
  expect(screen.queryByTestId('carousel-dots')?.props['aria-label']).toBe(dots)
  expect(screen.getByTestId('carousel-wrapper')).toHaveStyle({height})
})
