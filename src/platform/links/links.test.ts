import {links} from './index.web'

test('the browser opens web pages, and nothing that would run inside the app', async () => {
  const open = jest.fn()
  Object.assign(window, {open})
  await links.open('https://mall.example/app')
  expect(open).toHaveBeenCalledTimes(1)
  for (const url of ['weixin://', 'javascript:alert(1)', ' javascript:alert(1)', '']) {
    expect(await links.canOpen(url)).toBe(false)
    await expect(links.open(url)).rejects.toMatchObject({reason: 'unavailable'})
  }
  expect(open).toHaveBeenCalledTimes(1)
})
