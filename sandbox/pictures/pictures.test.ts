/** @jest-environment node */
import {MALL_NAME} from '@/constants/names'
import {watermarked} from '@/utils/picture-url'
import {picture} from '.'
import {createSandbox} from '..'
import {forms, type Form} from './forms'
import {printName} from './print'

const app = createSandbox()
/**
 * The checks read SVG text, so PHOTOGRAPHS must not be set here: it turns most addresses into
 * PNGs.
 */
const load = async (address: string) => (await app.request(address)).text()
/**
 * The texts stay escaped as they are in the markup, which the test with `<script>` relies on.
 */
const textsOf = (svg: string) => [...svg.matchAll(/<text[^>]*>(.*?)<\/text>/g)].map(([, text]) => text)

/**
 * The size has a "%" and a "/", the signs that are easily damaged in an address.
 */
const ointment = {form: 'tube', id: 301, name: '莫匹罗星软膏', size: '2%×0.5g/支'} as const

test('addresses of pictures begin with the host that the app asked', async () => {
  const answer = await app.request('/api/basic/mobile-app/startup', {headers: {'x-forwarded-host': '192.168.1.5:8080'}})
  expect((await answer.json()).data.image).toMatch('http://192.168.1.5:8080/sandbox/pictures/')
})

// A banner is 750 by 320. Width 300 gives height 128, and a height of 64 is the tighter limit, so
// the width falls to 150. Padding to a square adds (750 - 320) / 2 = 215 above and below.
test.each([
  {asked: 'resize,w_300', gets: 'width="300" height="128" viewBox="0 0 750 320"'},
  {asked: 'resize,w_300,h_64', gets: 'width="150" height="64" viewBox="0 0 750 320"'},
  {asked: 'resize,w_300,h_300,m_pad', gets: 'width="300" height="300" viewBox="0 -215 750 750"'},
  {asked: 'blur,r_24,s_18', gets: '<feGaussianBlur'},
])('a picture has the size and the blur that its address asks for: $asked', async ({asked, gets}) => {
  expect(await load(`${picture.banner('满减 低至5折')}?x-oss-process=image/${asked}`)).toContain(gets)
})

test('a certificate has the watermark that its address asks for', async () => {
  const url = watermarked.licence(picture.articleCover('certificate', 'teal'))
  expect(textsOf(await load(url))).toEqual([`仅限${MALL_NAME}展示使用`])
})

// The second case asks for more than the largest width, and gets that width instead of an error.
test.each([
  {asked: 138, gets: 138},
  {asked: 99_999, gets: 4096},
])('an icon is a PNG: asked for $asked pixels, it has $gets', async ({asked, gets}) => {
  const answer = await app.request(`${picture.entrance('pill', 'blue')}?x-oss-process=image/resize,w_${asked}`)
  const file = Buffer.from(await answer.arrayBuffer())
  // Bytes 1 to 3 of a PNG spell its name, and its width is stored at byte 16.
  expect([file.toString('ascii', 1, 4), file.readUInt32BE(16)]).toEqual(['PNG', gets])
})

test('the address of a prescription can’t be worked out from what is written there', async () => {
  const words = {hospital: '松果互联网医院', number: 'CF1', date: '2026-01-02', patient: '林小满', person: '女 34岁'}
  const sheet = {...words, department: '全科', diagnosis: '痛风', medicines: [], doctor: '顾明远'}
  // Asking for the address also stores the sheet, so this has to come before loading it.
  expect(textsOf(await load(picture.prescription(sheet)))).toContain('姓名：林小满')
  // A second copy of the module draws its own secret, so the same sheet gets another name there.
  await jest.isolateModulesAsync(async () => {
    const other = await import('.')
    expect(other.picture.prescription(sheet)).not.toBe(picture.prescription(sheet))
  })
})

test('every shape of product shows name and size, in a small and simple SVG', async () => {
  for (const form of Object.keys(forms) as Form[]) {
    // These ids are also the seeds, and five in a row reach each of the five label designs.
    for (const id of [1, 2, 3, 4, 5]) {
      const svg = await load(picture.product({...ointment, form, id}))
      // A name may be broken into several lines, so the texts are joined before the check. `form`
      // is on both sides to show in a failure which shape it was.
      expect({form, print: textsOf(svg).join('')}).toEqual({
        form,
        print: expect.stringContaining(ointment.name + ointment.size),
      })
      // NaN and undefined would come from a coordinate that was calculated from a missing value.
      expect(svg).not.toMatch(/filter|Gradient|NaN|undefined/)
      expect(Buffer.byteLength(svg)).toBeLessThan(3500)
    }
  }
})

// Slogans that end with different letters get different layouts.
test.each(['A', 'B', 'C'])('a banner shows a long slogan in smaller letters: layout %s', async (letter) => {
  const title = `换季安心购常备好物低至六折${letter}`
  const svg = await load(picture.banner(`${title} 今日开抢`))
  expect(textsOf(svg)).toEqual(expect.arrayContaining([title, '今日开抢']))
  const font = svg.match(new RegExp(`font-size="([\\d.]+)"[^>]*>${title}`))?.[1]
  // The 14 letters must take less than half of the width, so the font has to be below 26.8. If no
  // size was found, NaN fails the comparison too.
  expect(Number(font) * title.length).toBeLessThan(750 / 2)
})

test('a pack keeps its text after a link has decoded the address and dropped the query', async () => {
  const [address] = decodeURIComponent(picture.product(ointment)).split('?')
  expect(textsOf(await load(address))).toContain(ointment.size)
})

// The control character has to vanish altogether, since XML doesn't allow it even when escaped.
test.each([
  picture.product({...ointment, name: '<script>', size: 'A&B\u0000'}),
  picture.banner('<script> A&B\u0000'),
  picture.poster('<script> A&B\u0000'),
])('markup in an address is escaped: %#', async (address) => {
  expect(textsOf(await load(address)).join('')).toContain('&#60;script&#62;A&#38;B')
  expect(await load(address)).not.toContain('\u0000')
})

// Every object inherits `constructor`, so a careless lookup would find a form of that name.
test.each(['product/constructor-1', 'product/missing', 'nothing/1'])(
  'an unknown picture answers 404: %s',
  async (name) => {
    jest.spyOn(console, 'error').mockImplementationOnce(() => {})
    expect((await app.request(`/sandbox/pictures/${name}.svg`)).status).toBe(404)
  },
)

// Ten letters on one line would shrink to 16, while three lines of at most four letters allow
// almost 39. Only brackets at the end become a separate note.
test.each([
  {name: '陈皮', lines: ['陈皮']},
  {name: '维生素C咀嚼片（甜橙味）', lines: ['维生素C', '咀嚼片', '甜橙味']},
  {name: '琥珀酸美托洛尔缓释片', lines: ['琥珀酸', '美托洛尔', '缓释片']},
  {name: '复方（氨酚）烷胺片', lines: ['复方', '（氨酚）烷胺片']},
  {name: 'Omega Fish Oil', lines: ['Omega', 'Fish Oil']},
])('the name $name is broken at a natural place, and fits its area', ({name, lines}) => {
  const print = printName(name, [0, 0, 160, 140], {fill: '#000', font: 46})
  expect(textsOf(print)).toEqual(lines)
  for (const [, y, font, text] of print.matchAll(/ y="([\d.]+)" font-size="([\d.]+)"[^>]*>([^<]+)/g)) {
    // Only letters outside ASCII are counted, each as wide as the font size.
    expect(text.replace(/[ -~]/g, '').length * Number(font)).toBeLessThanOrEqual(160)
    expect(Number(y)).toBeLessThan(140)
  }
})
