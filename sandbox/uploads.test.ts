/** @jest-environment node */
import {appHeaders} from './control-client'
import {mobiles} from './sample/accounts'
import {visitor} from './visitor'
import {createSandbox} from '.'

/**
 * With `latin1` each character becomes one byte. UTF-8 would turn `\xFF` into two, and the
 * beginning would no longer match.
 */
const JPEG = Buffer.from('\xFF\xD8\xFF\xE0', 'latin1')
const PNG = Buffer.from('\x89PNG\r\n\x1A\n', 'latin1')
/**
 * The type stands after four bytes of length, so these are just the twelve bytes that `keepUpload`
 * reads.
 */
const MP4 = Buffer.from('\0\0\0\x20ftypisom', 'latin1')
const ELSEWHERE = 'https://evil.example/1.svg'

/**
 * All files share one field and one name, so only their contents and the claimed `type` differ. A
 * refusal is JSON too and comes back the same way.
 */
async function upload(contents: BlobPart[], type = 'image/png') {
  const body = new FormData()
  for (const content of contents) body.append('file', new File([content], '药盒.png', {type}))
  return (await createSandbox().request('/api/mirb/files/upload', {method: 'POST', headers: appHeaders, body})).json()
}

test('an upload answers the addresses of the files in their order, and serves them with their true types', async () => {
  const addresses = Object.values<string>(await upload([JPEG, MP4, 'GIF89a<svg>'], 'image/svg+xml'))
  const served = addresses.map(async (address) => {
    // This is another sandbox than the one that took the upload. It can serve the file because the
    // map of files belongs to the module.
    const {headers} = await createSandbox().request(new URL(address).pathname)
    return [headers.get('content-type'), headers.get('x-content-type-options')]
  })
  expect(await Promise.all(served)).toEqual([
    ['image/jpeg', 'nosniff'],
    ['video/mp4', 'nosniff'],
    ['image/gif', 'nosniff'],
  ])
})

test.each([
  {what: 'an SVG that claims to be a PNG', content: '<svg xmlns="http://www.w3.org/2000/svg"/>'},
  {what: 'a page', content: '<!DOCTYPE html>'},
  {what: 'an empty file', content: ''},
])('$what is refused', async ({content}) => {
  // One bad file refuses the whole request, even beside a good PNG. An empty file matches none of
  // the beginnings.
  expect(await upload([PNG, content])).toMatchObject({success: false, message: '只能上传照片和视频'})
})

test('an upload of a text in place of a file is refused', async () => {
  const body = new FormData()
  body.append('file', '[object Object]')
  const answer = await createSandbox().request('/api/mirb/files/upload', {method: 'POST', headers: appHeaders, body})
  expect(await answer.json()).toMatchObject({success: false})
})

test('an article takes only pictures that were uploaded, and those that it already has', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  const old = 'https://old.example/1.png'
  const article = {id: 1, authorId: 90001, title: '药箱', content: '三格', pictures: [old], createdAt: 0}
  // The article is put into the data directly, so `old` is there without having passed the check
  // for new pictures.
  await ask('POST /sandbox/data', {articles: [article]})
  const save = async (url: string) =>
    (await ask('POST /api/item/content/article/update-UGC', {...article, images: {files: [{url}]}})).success

  const {file0} = await upload([PNG])
  // `old` goes first, while the article surely still has it. Comparing pairs makes a failure show
  // the address concerned.
  for (const url of [old, '/sandbox/pictures/avatar/1.svg', file0]) expect([url, await save(url)]).toEqual([url, true])
  // The check works on the parsed address. `//` leads to another host, and `..` is resolved first,
  // with backslashes read as slashes, so `/sandbox/pictures/../../api/…` becomes `/api/…` and has
  // lost the allowed beginning. A path under uploads counts only if a file is kept there.
  for (const url of [
    ELSEWHERE,
    file0.replace('localhost', 'evil.example'),
    '//evil.example/sandbox/pictures/1.svg',
    '/sandbox/pictures/../../api/basic/patient/delete/1',
    '/sandbox/pictures/..\\..\\api\\basic\\patient\\delete\\1',
    '/sandbox/uploads/1.png',
    'data:image/svg+xml,<svg/>',
  ]) {
    expect([url, await save(url)]).toEqual([url, false])
  }
})

test.each([
  [
    'POST /api/item/content/comment/create',
    {targetId: 70001, targetType: 'UGC_ARTICLE', images: {files: [{url: ELSEWHERE}]}},
  ],
  ['PUT /api/user/web/user-info', {avatar: ELSEWHERE}],
])('%s refuses a picture of another site', async (route, body) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  expect(await ask(route, body)).toMatchObject({success: false, message: '有图片无法使用，请删除后重新上传'})
})

test('a shared poster shows an uploaded picture', async () => {
  const {file0: imageUrl} = await upload([PNG])
  const app = createSandbox()
  const answer = await app.request(`/api/mirb/dis-shop-share/generate?${new URLSearchParams({imageUrl})}`)
  const poster = await app.request(new URL((await answer.json()).data.url).pathname)
  // The poster must contain the bytes of the picture, not its address.
  expect(await poster.text()).toContain(`data:image/png;base64,${PNG.toString('base64')}`)
})
