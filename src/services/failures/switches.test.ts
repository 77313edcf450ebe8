/*
 * Presses switches whose request is carried out while its answer gets lost. The first test lets
 * the app look up what happened, so the switch moves as after a success. The second makes that
 * search fail too, so people read about the failure and that the page has changed.
 */
import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

interface Switch {
  route: RouteName
  params: object
  name: string
  path: string
  /** What stands there after the press. */
  after: string
  /** Most switches have no message after a success. */
  says?: string
}

/**
 * Where a count is drawn, it proves the move: 9 becomes 8 after a cancel, and 11 becomes 12 after
 * a create.
 */
const switches: Switch[] = [
  {
    route: 'ItemDetail',
    params: {shopId: 301, shopItemId: 10701},
    name: '收藏',
    path: '*/up/batch-cancel',
    after: '收藏',
    says: '取消收藏',
  },
  {
    route: 'ShopHome',
    params: {shopId: '301', currentIndex: '2'},
    name: '已关注',
    path: '*/up/batch-cancel',
    after: '关注',
    says: '取消关注',
  },
  {route: 'ArticleProduct', params: {articleId: 70004}, name: '喜欢(9)', path: '*/up/cancel', after: '喜欢(8)'},
  {route: 'UgcCenter', params: {}, name: '喜欢 11', path: '*/up/create', after: '12'},
  {
    route: 'DistributionSearch',
    params: {keyword: '灵芝孢子粉'},
    name: '加入我的店铺',
    path: '*/shopItem/add/*',
    after: '移出我的店铺',
  },
]

test.each(switches)(
  'if the answer to a press on $name on $route is lost, nobody is asked to press again',
  async ({route, params, name, path, after, says}) => {
    const as = route === 'DistributionSearch' ? mobiles.employee : mobiles.shopper
    const {sandbox, sent} = await openPage(route as 'About', params as never, {as})
    await sandbox.trouble(path, {does: 'lose-answer', times: 1})
    // Counted before the press, because only what the press adds matters. A second sending would
    // make it two more.
    const before = sent(path).length
    await press(screen.getAllByRole('button', {name})[0]!)
    await pass(500)
    expect(screen.getAllByText(after)[0]).toBeVisible()
    // Without a toast the left side is undefined, and so is `says` in the rows that leave it out.
    // The same line thus proves that no message shows.
    expect(screen.queryByTestId('toast-message')?.props.children).toBe(says)
    expect(sent(path)).toHaveLength(before + 1)
  },
)

test.each(switches)(
  'if $name on $route moves although the press has failed, people read so',
  async ({route, params, name, path, after}) => {
    const as = route === 'DistributionSearch' ? mobiles.employee : mobiles.shopper
    const {sandbox} = await openPage(route as 'About', params as never, {as})
    await sandbox.trouble(path, {does: 'lose-answer', times: 1})
    // Both searches are set to fail for every row, whichever of them the route uses.
    for (const search of ['*/list-is-op', '*/distribute/item/page']) {
      await sandbox.trouble(search, {does: 'offline', times: 1})
    }
    await press(screen.getAllByRole('button', {name})[0]!)
    await pass(500)
    expect(screen.getAllByText(after)[0]).toBeVisible()
    // Both lines stand in one toast, joined by a line break as `tellMore` does.
    expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent('请求响应异常\n页面已更新，请核对后再操作')
  },
)
