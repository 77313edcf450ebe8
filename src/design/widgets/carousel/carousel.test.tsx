/*
 * Tests the banner carousel: links, timing, and an empty list.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {pass, press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'
import {turn} from '@/testing/time'

/**
 * One banner has both title and link, one only a title, one only a link.
 */
const carouselItems = [{title: '换季', link: '/items/301/10101'}, {title: '公告'}, {link: '/search'}]
const place = () => screen.getByTestId('carousel-dots').props['aria-label']

// Two of the three banners are links, and the one without a title gets a general label.
test('a banner opens its link, and can’t be pressed without one', async () => {
  const {shown} = await openWidget('carousel', {carousel: {carouselItems}})
  expect(screen.getAllByRole('link').map(({props}) => props.accessibilityLabel)).toEqual(['换季', '查看详情'])
  await press('换季')
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 10101}})
})

// At 4 seconds the first banner still shows, and at 6 the second. The 5 seconds under another
// screen would be enough for one more turn, so the unchanged place proves that the timer rests.
test('banners change after the operator’s number of seconds, but not while their screen is covered', async () => {
  await openWidget('carousel', {carousel: {carouselItems}, time: '5'})
  await pass(4000)
  expect(place()).toBe('1 / 3')
  await pass(2000)
  expect(place()).toBe('2 / 3')
  await turn(() => NavigationService.push('About'))
  await pass(5000)
  await turn(NavigationService.goBack)
  expect(place()).toBe('2 / 3')
})

test('without its list of banners, the carousel is left out', async () => {
  await openWidget('carousel', {})
  expect(screen.queryByTestId('carousel-wrapper')).toBeNull()
})
