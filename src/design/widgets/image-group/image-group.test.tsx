import {screen} from '@testing-library/react-native'
import {openWidget} from '@/testing/open-widget'

test.each([
  {count: 9, pages: 2, height: 176},
  {count: 3, pages: 1, height: 88},
])('$count icons in two rows of four make $pages pages, $height high', async ({count, pages, height}) => {
  const imageItems = Array.from({length: count}, () => ({title: '图标'}))
  await openWidget('image-group', {imageType: 'smallImageScroll', imageItems, rowCount: '2', columnCount: '4'})
  expect(screen.getByLabelText(`1 / ${pages}`)).toBeOnTheScreen()
  expect(screen.getByTestId('carousel-wrapper')).toHaveStyle({height})
})
