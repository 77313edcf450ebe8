/*
 * Checks the picture addresses that the helpers build, both directly and through the articles that
 * embed them. Expected addresses extend one shared `src` and are mostly written out in full, so a
 * change in the order or spelling of the parameters fails here. No test calls `initCdnOptions`, so
 * the provider is "oss" wherever a row names no other.
 */
import {blurImage, pictureUrl, sharedPictureUrl, watermarked} from './picture-url'
import {formatHtmlString} from './rich-text'

const src = 'https://img.example.com/a.png'

// The ratio of 3 is spread first, so a row can replace it: 100.3 at ratio 2 is 200.6, rounded to
// 201. A width of 2000 would become 6000 and is capped at 4096. "100%" is no number and is
// dropped, and "oss" has no name for `quality`, so that address stays as it is.
test.each([
  [{src, width: 100, height: '80'}, `${src}?x-oss-process=image/resize,w_300,h_240`],
  [{src, width: 2000}, `${src}?x-oss-process=image/resize,w_4096`],
  [{src, width: 100.3, ratio: 2, type: 'webp'}, `${src}?x-oss-process=image/resize,w_201/format,webp`],
  [{src, width: 350, mode: 'pad', color: 'FFFFFF'}, `${src}?x-oss-process=image/resize,w_1050,m_pad,color_FFFFFF`],
  [{src: `${src}?v=2`, width: 10}, `${src}?v=2&x-oss-process=image/resize,w_30`],
  [{src: `${src}?x-oss-process=image/blur,r_24`, width: 10}, `${src}?x-oss-process=image/blur,r_24`],
  [{src, width: '100%', quality: 80}, src],
  [{src: 'data:image/png;base64,AA', width: 10}, 'data:image/png;base64,AA'],
  [{src: null, width: 10}, ''],
  [
    {src: '//img.example.com/a.png', width: 10, provider: 'cloudflare', cdn: 'https://cdn.example.com'},
    'https://cdn.example.com/cdn-cgi/image/dpr=1,w=30/https://img.example.com/a.png',
  ],
] as const)('%j is asked for as %s', (options, url) => expect(pictureUrl({ratio: 3, ...options})).toBe(url))

// An address that already has a process gets the blur after a comma, because a second
// `x-oss-process` parameter would compete with the first.
test.each([
  [src, `${src}?x-oss-process=`],
  [`${src}?v=2`, `${src}?v=2&x-oss-process=`],
  [`${src}?v=2&x-oss-process=image/resize,w_30`, `${src}?v=2&x-oss-process=image/resize,w_30,`],
])('the package of a prescription medicine is blurred, whatever its address %s asks for already', (url, start) =>
  expect(blurImage(url)).toBe(`${start}image/blur,r_24,s_18&x-image-process=image/blur,r_48,s_18`),
)

test('a shared picture loses its old parameters, but stays blurred', () => {
  const resize = {width: 350}
  const resized = `${src}?x-oss-process=image/resize,w_350,m_pad,color_FFFFFF`
  // Everything after "?" is cut off, the blur included, so it has to be found in the old address
  // and added again after the resizing.
  expect(sharedPictureUrl({src: blurImage(src), resize})).toBe(blurImage(resized))
  expect(sharedPictureUrl({src: `${src}?v=2`, resize: {width: 350}, format: 'jpg', imageslim: true, quality: 90})).toBe(
    `${src}?x-oss-process=image/resize,w_350,m_pad,color_FFFFFF/format,jpg/imageslim/quality,Q_90`,
  )
})

test('certificates have a watermark that says what they may be used for', () => {
  // Contains `MALL_NAME` in encoded form, so another name needs another constant here.
  const text = '5LuF6ZmQ5bKa56mG5YGl5bq35ZWG5Z-O5bGV56S65L2_55So'
  // The font keeps its "==", since only the text is encoded in the form for addresses.
  const look = 'size_30,color_999999,fill_1,rotate_330,type_ZmFuZ3poZW5nc2h1c29uZw=='
  expect(watermarked.registration(src)).toBe(`${src}?x-image-process=image/watermark,text_${text},${look}`)
  expect(watermarked.registration(null)).toBe('')
  expect(watermarked.licence(`${src}?v=2`)).toMatch(/\?v=2&x-image-process=image\/watermark,text_[^,]+,size_34,color_/)
})

test('an article full of unfinished pictures is ready at once', () => {
  const start = performance.now()
  // No tag is closed, so the first match runs to the end of the text and takes all 400 at once,
  // instead of searching again from each.
  formatHtmlString('<img src="a"'.repeat(400))
  expect(performance.now() - start).toBeLessThan(1000)
})

test('the pictures of an article fit the screen', () => {
  const html = `<p>药<br/>品</p><IMG data-src="x" class="big" src='${src}' width="900"/><img src="data:image/gif;base64,AA">`
  const style = 'style="max-width: 100%;width: 100px;"'
  // The width of 124 less the margins of 24 is 100. `data-src` is passed over because the pattern
  // wants a space before `src`, and each address keeps its own kind of quotation mark.
  expect(formatHtmlString(html, {imgWidth: 124})).toBe(
    `<p>药品</p><img ${style} src='${pictureUrl({src, width: 100})}'><img ${style} src="data:image/gif;base64,AA">`,
  )
})
