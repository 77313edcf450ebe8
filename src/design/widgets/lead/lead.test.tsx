/*
 * Tests the grid as an opened widget, and openEntrance on its own with a fake gotoPage. The cases
 * cover links with categories, the distributor's page and the categories of a shop.
 */
import {screen} from '@testing-library/react-native'
import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'
import {openEntrance} from './open-entrance'

// The spies below replace methods of shared objects, so they must be undone after each test.
afterEach(jest.restoreAllMocks)

test('entrances without title and icon are left out, captions are short, and the background may be missing', async () => {
  // The second entrance has a link but neither title nor icon, so it is dropped. The third has no
  // link: its text is shown, but it doesn't count as a link.
  const leads = [{title: '药师健康课堂', href: '/items/301/10101'}, {href: '/search'}, {title: '没有链接'}]
  const {shown} = await openWidget('lead', {leads, bgSelBtn: 'bgImg'})
  expect(screen.getAllByRole('link')).toHaveLength(1)
  expect(screen.getByText('没有链接')).toBeOnTheScreen()
  // Two lines of 70, a gap of 1 and twice the padding of 12.
  expect(screen.getByTestId('carousel-wrapper')).toHaveStyle({height: 165})
  await press('药师健康')
  expect(shown().name).toBe('ItemDetail')
})

/**
 * Returns the link that gotoPage got last, or undefined if openEntrance went another way. `from`
 * can override the route and add a shop.
 */
function opened(href: string, category?: number[], from?: object) {
  const gotoPage = jest.fn()
  openEntrance(href, category, {gotoPage, routeName: 'Home', ...from})
  return gotoPage.mock.lastCall?.[0]
}

// The second case loses the "Alias" of its route name. The third has a blank at its end and a
// query already, so the link is trimmed and "&" joins the rest; its missing second id becomes an
// empty subId.
test.each([
  ['/category', [], 'Home', '/category'],
  ['/category', [12, 121], 'AliasMarket', '/category?fId=12&subId=121&routeName=Market'],
  ['/category?a=1 ', [3], 'Home', '/category?a=1&fId=3&subId=&routeName=Home'],
])('%s with the categories %j on %s opens %s', (href, category, routeName, link) =>
  expect(opened(href, category, {routeName})).toBe(link),
)

// An id decides between the pages: AUDITING with one leads to the profile, and without one to the
// audit page. DISABLED leads nowhere and shows a message instead.
test.each([
  [{id: 1, status: 'DISABLED'}, undefined],
  [{id: 1, status: 'AUDITING'}, 'DistributionProfile'],
  [{status: 'AUDITING'}, 'DistributionAudit'],
  [{status: 'DISAPPROVE'}, 'DistributionAudit'],
  [{}, 'DistributionApply'],
] as const)('the distributor %j is led to %s', async (distributor, page) => {
  const toast = jest.spyOn(Toast, 'info').mockImplementation()
  await refresh('distributorInfo', distributor)
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation()
  opened('/distribution/profile')
  expect(navigate.mock.calls).toEqual(page ? [[page]] : [])
  expect(toast.mock.calls).toEqual(page ? [] : [['您的分销员权限已冻结']])
})

test('a shop’s categories replace the shop’s own page, and open nothing on other pages', () => {
  const replace = jest.spyOn(NavigationService, 'replace').mockImplementation()
  // This call has no shop and must do nothing, so the one expected call comes from the next line.
  // The ids arrive there as texts.
  opened('/shop-category', [1, 11])
  opened('/shop-category', [1, 11], {shopId: 301})
  expect(replace.mock.calls).toEqual([['ShopHome', {shopId: 301, shopFId: '1', shopSId: '11', selectKey: 'item'}]])
})
