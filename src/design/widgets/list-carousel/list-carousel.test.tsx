/*
 * Opens the panel with real picks and checks its pages, its links and its pictures.
 */
import {screen} from '@testing-library/react-native'
import {pass, press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

// Three products in pairs give two pages, so the autoplay can be seen by the page label alone.
test.each([
  {autoPlay: true, page: '2 / 2'},
  {autoPlay: false, page: '1 / 2'},
])('three products make two pages, and autoPlay $autoPlay shows page $page after a while', async ({autoPlay, page}) => {
  const {shown} = await openWidget('list-carousel', {SHOP: '10101,10102,10104', autoPlay})
  await pass(4000)
  expect(screen.getByLabelText(page)).toBeTruthy()
  // The second pill belongs to the second picked product, 10102.
  await press(screen.getAllByText('查看更多')[1])
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 10102, shopId: 301}})
})

test('the pack of a prescription medicine is blurred', async () => {
  await openWidget('list-carousel', {SHOP: '10801'})
  expect(screen.UNSAFE_root.findAll(({props}) => /image\/blur/.test(props.source?.uri))).not.toHaveLength(0)
})
