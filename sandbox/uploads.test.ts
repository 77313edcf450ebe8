/** @jest-environment node */
import {createSandbox} from '.'

test('an upload answers the addresses of the files in their order, without an envelope', async () => {
  const app = createSandbox()
  const body = new FormData()
  for (const name of ['药盒.jpg', '处方.png']) body.append('file', new File([name], name, {type: 'image/jpeg'}))
  const answer = await app.request('/api/mirb/files/upload', {method: 'POST', body})
  const addresses = Object.values<string>(await answer.json())
  const contents = addresses.map(async (address) => (await app.request(new URL(address).pathname)).text())
  expect(await Promise.all(contents)).toEqual(['药盒.jpg', '处方.png'])
})

test('an upload of a text in place of a file is refused', async () => {
  const body = new FormData()
  body.append('file', '[object Object]')
  const answer = await createSandbox().request('/api/mirb/files/upload', {method: 'POST', body})
  expect(await answer.json()).toMatchObject({success: false})
})

test('a shared poster shows an uploaded picture', async () => {
  const app = createSandbox()
  const body = new FormData()
  body.append('file', new File(['logo'], 'logo.png', {type: 'image/png'}))
  const [imageUrl] = Object.values<string>(
    await (await app.request('/api/mirb/files/upload', {method: 'POST', body})).json(),
  )
  const answer = await app.request(`/api/mirb/dis-shop-share/generate?${new URLSearchParams({imageUrl})}`)
  const poster = await app.request(new URL((await answer.json()).data.url).pathname)
  expect(await poster.text()).toContain(`data:image/png;base64,${btoa('logo')}`)
})
