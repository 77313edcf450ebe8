/*
 * Follows members through their cards, points, beans, history and favourites. The tests act
 * through the pages and, where the screen isn't enough, read the user's record from the sandbox.
 * Purchases go through the shared steps `buyNow`, `submit`, `pay` and `paid`, in that order.
 * Amounts build on the sample data of user 90001, so a change to that data can alter the numbers
 * expected here.
 */
import {expect, test} from './support'
import {bar, buyNow, paid, pay, submit} from './support/buying'

test('a new member’s card shows its code at once', async ({page, sandbox}) => {
  await sandbox.signIn()
  // Without cards the user is offered one on Home, and the empty birthday leaves something to fill
  // in after the card is opened. The data has to be set before the page loads.
  const isNew = {cards: [], oldCards: [], profile: {userDetail: {birthday: ''}}}
  await sandbox.setData({users: {90001: isNew}})
  await page.goto('/')
  await page.getByRole('dialog', {name: '送你一张会员卡'}).getByRole('link', {name: '领取会员卡'}).click()
  await page.getByRole('radio', {name: /滨江路店/}).click()
  await bar(page).getByRole('button', {name: '确认开通'}).click()
  const person = page.getByRole('dialog', {name: '完善个人信息'})
  await person.getByRole('button', {name: '出生日期'}).click()
  await page.getByRole('button', {name: '确定'}).click()
  await person.getByRole('button', {name: '确认'}).click()
  await expect(page.getByRole('heading', {name: '会员中心'})).toBeVisible()

  // The card's number isn't known beforehand, so it is read from the sandbox once the card exists.
  const [card] = (await sandbox.getData()).users[90001]!.cards
  await page.getByRole('button', {name: '返回'}).click()
  await page.getByRole('tab', {name: '会员码'}).click()
  await expect(page.getByRole('dialog', {name: '会员码'}).getByText(card!.cardNo).first()).toBeVisible()
})

test('points can be exchanged for beans, which pay for an order', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/member-center/card-list?from=healthyBeansList&enableMerchant=true&pointTypeId=1')
  await page.getByRole('radio').first().click()
  // Of the 1280 points 1200 can be exchanged, so 80 stay behind even when everything is exchanged.
  await expect(page.getByText('可用积分1280，有1200可用于兑换')).toBeVisible()
  await page.getByRole('button', {name: '全部兑换'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '确认'}).click()
  await expect(page.getByRole('heading', {name: '我的健康豆'})).toBeVisible()
  // The user had 36 beans, and has got 120 for 1200 points.
  await expect(page.getByText('156', {exact: true})).toBeVisible()

  await page.goto('/items/301/10701')
  await buyNow(page)
  // The order takes 150 of the 156 beans, which leaves the 6 that the record shows at the end.
  await expect(page.getByText('150健康豆可抵扣')).toBeVisible()
  await submit(page)
  await pay(page)
  await paid(page)
  await page.goto('/member-center/healthy-beans-record')
  // Without `exact` the 6 would also be found inside numbers such as 156.
  await expect(page.getByText('6', {exact: true})).toBeVisible()
})

test('the same goods cost points in the points mall, and money elsewhere', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/integral-market')
  const goods = page.getByRole('link', {name: /抗敏感牙膏/})
  await goods.click()
  await buyNow(page)
  await submit(page)
  await pay(page)
  await paid(page)
  // Adds up the entries that have no status or are frozen, and leaves out those with another
  // status. The sum is compared with the 1280 points that the exchange test starts from.
  const balance = async () => {
    const {points} = (await sandbox.getData()).users[90001]!
    return points.filter(({status}) => !status || status === 'FROZEN').reduce((sum, {amount}) => sum + amount, 0)
  }
  expect(await balance()).toBeLessThan(1280)

  await page.goto('/integral-market')
  await expect(goods).toBeVisible()
  // The points mall is left through the app's own button before the same goods are opened in the
  // ordinary way, where points must not be mentioned.
  await page.getByRole('button', {name: '返回'}).click()
  await page.goto('/items/301/11001')
  await expect(page.getByText(/积分/)).toHaveCount(0)
})

test('products can be deleted from the history, and stores from the favourites', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/history')
  await expect(page.getByRole('link', {name: /^维生素C咀嚼片/})).toBeVisible()
  await page.getByRole('button', {name: '编辑'}).click()
  // The lookahead leaves out the box that selects everything, so `nth(0)` and `nth(1)` are two
  // single products.
  const boxes = page.getByRole('checkbox', {name: /^(?!全选)/})
  await boxes.nth(0).click()
  await boxes.nth(1).click()
  await page.getByRole('button', {name: '删除(2)'}).click()
  // The sandbox hears of the deletion some time after the press, hence the polling. 21 products
  // are left once the two are gone.
  await expect.poll(async () => (await sandbox.getData()).users[90001]!.viewedItems.length).toBe(21)

  await page.goto('/buyer/collection?type=shops')
  await page.getByRole('button', {name: '编辑'}).click()
  await page.getByRole('checkbox', {name: '全选'}).click()
  // The number in the button confirms that the box for everything has selected all three stores.
  await page.getByRole('button', {name: '删除(3)'}).click()
  await expect(page.getByText('收藏为空')).toBeVisible()
})
