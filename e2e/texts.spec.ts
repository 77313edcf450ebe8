/*
 * Shows articles and links with awkward content and checks that the app around them stays as it
 * is. One test presses markup that tries to lead away, one waits for a text's height to settle,
 * and one looks for requests that would delete a patient. The content goes into the sandbox before
 * the page opens, and each test answers the other site's addresses itself.
 */
import type {Page} from '@playwright/test'
import {appHeaders} from '../sandbox/control-client'
import {expect, test} from './support'

const OTHER = 'https://other.example'

/** Each of these texts tries to replace itself by another site, or to sign in its reader as somebody else. */
const TRIES = [
  '<meta http-equiv="refresh" content="0;url=navigateto://gateway?token=19900005678">',
  `<meta http-equiv="refresh" content="0;url=${OTHER}/refresh">`,
  `<base href="${OTHER}" target="_top">`,
  `<script>location = '${OTHER}/script'</script><img src="nowhere:" onerror="location = '${OTHER}/event'">`,
  `<form action="${OTHER}/form"><button>提交</button><input aria-label="验证码"></form>`,
  // The first animation changes the link once the second is removed, which has the same id.
  `<p><svg height="40"><set href="#b" attributeName="href" to="${OTHER}/svg"/><set id="b" href="#c" attributeName="href"/><a id="c"/><a id="b"><text y="20">图中链接</text></a></svg></p>`,
  `<p><a href="/buyer/cart" ping="${OTHER}/ping" download>下载</a></p>`,
  `<svg height="40"><defs><a id="a" href="${OTHER}/use"><text y="20">画中链接</text></a></defs><use href="#a"/></svg>`,
  // These names can replace the functions that take the addresses out of links.
  '<img name="querySelectorAll"><form attributename="href"><input name="remove"></form>',
  '<p><a href="navigateto://gateway?token=19900005678">换账号</a></p>',
  '<p><a href="/activity?path=%2Fopen%2FOpenGateway%3Ftoken%3D19900005678">再换账号</a></p>',
]

test('an article’s links open pages above it, but no markup in it can replace the app or change the login', async ({
  page,
  context,
  sandbox,
}) => {
  // A closed shadow root hides this link from `querySelectorAll`, so a search through the document
  // misses it.
  const site = `<template shadowrootmode="closed"><a href="${OTHER}/guide"><b>看指南</b></a></template>`
  const links = `<p><a href="/items/301/30101">看商品</a></p><p>${site}</p>`
  // A frame's name becomes a property of the window around it, so `window.ReactNativeWebView`
  // would be this frame if no script had set it.
  const video = `<iframe name="ReactNativeWebView" src="${OTHER}/video"></iframe>`
  // The style makes the root element as high as its frame, however long the text is.
  const content = `<style>html {height: 100%}</style><p>正文</p>${links}${video}${TRIES.join('')}`
  await sandbox.setData({articles: [{id: 900, title: '用药提醒', createdAt: 1, content}]})
  const asked: string[] = []
  // The route belongs to the context and not to the page, so it also answers tabs that links open.
  await context.route(`${OTHER}/**`, (route) => {
    const {pathname} = new URL(route.request().url())
    asked.push(pathname)
    return route.fulfill({contentType: 'text/html; charset=utf-8', body: `<p>别处${pathname}</p>`})
  })
  await page.goto('/article/900')
  const text = page.frameLocator('iframe').first()
  // A video from another site may load. Waiting for it also makes sure that `/video` is in `asked`
  // before the comparison below.
  await expect(text.frameLocator('iframe').getByText('别处/video')).toBeVisible()

  // This presses the copy that `use` draws, because the link itself lies in `defs` and is never
  // drawn.
  await text.locator('use').click()
  // After each press the text must still be there and the address unchanged, so a failure points
  // to the try that caused it.
  for (const name of ['提交', '图中链接', '下载', '换账号', '再换账号']) {
    await text.getByText(name, {exact: true}).click()
    await expect(text.getByText('正文')).toBeVisible()
    await expect(page).toHaveURL(/\/article\/900$/)
  }
  // A middle click opens a new tab without asking the app.
  await text.getByText('图中链接').click({button: 'middle'})
  // The wait begins together with the click, since a tab that opens quickly could otherwise be
  // missed. The new tab must show the article and not the link's site.
  const [tab] = await Promise.all([context.waitForEvent('page'), text.getByText('看指南').click({button: 'middle'})])
  await expect(tab).toHaveURL(/\/article\/900$/)
  await tab.close()
  // The set drops repeats. A try that got through would add its own path, such as `/refresh` or
  // `/ping`.
  expect([...new Set(asked)]).toEqual(['/video'])
  // Without any script, styles could tell another site what somebody types.
  await text.getByLabel('验证码').pressSequentially('123456')
  // The six digits were typed key by key, as a reader would, and none may stay in the field.
  await expect(text.getByLabel('验证码')).toHaveValue('')

  await text.getByText('看商品').click()
  await expect(page).toHaveURL(/\/items\/301\/30101$/)
  await page.goBack()
  // The link that a middle click couldn't follow does open with an ordinary press, in a window of
  // its own.
  const [guide] = await Promise.all([page.waitForEvent('popup'), text.getByText('看指南').click()])
  await expect(guide.getByText('别处/guide')).toBeVisible()
  // With an `opener`, the other site could send the app's page to another address.
  expect(await guide.evaluate(() => window.opener)).toBeNull()
  await expect(text.getByText('正文')).toBeVisible()
  await expect(page).toHaveURL(/\/article\/900$/)
})

test('an article comes to rest, although its pictures depend on its height', async ({page, context, sandbox}) => {
  await context.route(`${OTHER}/**`, (route) => {
    // The path names the height: `/900` gives a picture that is 900 high.
    const height = new URL(route.request().url()).pathname.slice(1)
    const body = `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="${height}"/>`
    return route.fulfill({contentType: 'image/svg+xml', body})
  })
  // In a frame at least 500 high the picture is 100 high, in a lower one 900. A frame that simply
  // followed its text would grow for the 900, shrink for the 100 and start again.
  const low = `<source media="(min-height: 500px)" srcset="${OTHER}/100">`
  const content = `<p>正文</p><picture>${low}<img src="${OTHER}/900"></picture>`
  await sandbox.setData({articles: [{id: 900, title: '用药提醒', createdAt: 1, content}]})
  const reports: unknown[] = []
  await page.exposeFunction('note', (report: unknown) => reports.push(report))
  // This runs before the page's own scripts, so the first message is heard too.
  await page.addInitScript('addEventListener("message", ({data}) => note(data))')
  await page.goto('/article/900')
  await expect(page.frameLocator('iframe').getByText('正文')).toBeInViewport()
  // The poll repeats until half a second passes without a message. A text that kept changing its
  // height would report again and again until the poll times out.
  await expect
    .poll(async () => {
      const before = reports.length
      await page.waitForTimeout(500)
      return reports.length - before
    })
    .toBe(0)
})

/**
 * A plain request, such as a picture or a frame makes, is enough to reach this address.
 */
const DELETE = '/api/basic/patient/delete/1'

for (const {from, address, find} of [
  {from: 'an avatar', address: '/article-comment/70001', find: (page: Page) => page.getByText('小满').first()},
  // The text comes into view once everything in it has loaded.
  {from: 'an article', address: '/article/900', find: (page: Page) => page.frameLocator('iframe').getByText('正文')},
  {
    from: 'a link',
    address: `/web-page?uri=MALL${DELETE}`,
    // The link must end at the app's own message for a missing page instead of opening the
    // address.
    find: (page: Page) => page.getByText('抱歉，您访问的页面不存在'),
  },
]) {
  test(`${from} that deletes whoever looks at it does nothing`, async ({page, sandbox, context, baseURL}) => {
    await sandbox.signIn()
    // Other sites can send the cookie of a real backend too.
    const cookies = await context.cookies()
    // Browsers accept `SameSite=None` only for cookies that are also secure.
    await context.addCookies(cookies.map((cookie) => ({...cookie, sameSite: 'None', secure: true})))
    // Without this header the sandbox would refuse to delete the patient, and this test couldn't fail.
    await page.setExtraHTTPHeaders(appHeaders)
    // Safari doesn't know the attribute that keeps the login out of a text's requests.
    await page.addInitScript(() => {
      // Without the property, a check for the feature finds nothing. The `setAttribute` below also
      // drops the attribute if it is set regardless.
      delete (HTMLIFrameElement.prototype as {credentialless?: boolean}).credentialless
      const {setAttribute} = Element.prototype
      Element.prototype.setAttribute = function (name, value) {
        if (name !== 'credentialless') setAttribute.call(this, name, value)
      }
    })
    // The first picture takes a detour: its address is on the other site, which redirects it to
    // the deletion.
    await page.route(`${OTHER}/**`, (route) => route.fulfill({status: 302, headers: {location: baseURL! + DELETE}}))
    const pictures = `<img src="${OTHER}/a.png"><img src="/sandbox/pictures/avatar/1.svg"><img src="${DELETE}">`
    const content = `<p>正文</p>${pictures}<iframe src="${DELETE}"></iframe>`
    await sandbox.setData({
      users: {90001: {profile: {avatar: DELETE}}},
      articles: [{id: 900, title: '用药提醒', createdAt: 1, content}],
    })
    // `baseURL` is known only inside a test, so the list above holds `MALL` in its place.
    // Addresses without it stay as they are.
    await page.goto(address.replace('MALL', baseURL!))
    await expect(find(page)).toBeInViewport()
    // A deletion still under way would escape the count below, so the network must come to rest
    // first.
    await page.waitForLoadState('networkidle')
    expect((await sandbox.getData()).users[90001]!.patients).toHaveLength(2)
  })
}
