// Opens every route in English, with answers that hold no Chinese: what is Chinese all the same is the app's own text.
// A text that must stay Chinese, such as a legal one, says so: `<Text lang="zh-CN">`.
import {APP_NAME, MALL_NAME} from '../../src/constants/names'
import {places} from '../../src/platform/geocoding/places'
import {expect, test} from '../support'
import {changeAnswers} from './answers'
import {inspect} from './inspect'
import {looks} from './looks'
import {addressOf} from './routes'

test.skip(!!process.env.SCREENSHOTS)
test.use({viewport: {width: 360, height: 812}, locale: 'en-US'})

/** Letters, and the marks that Chinese sentences have. */
const CHINESE = /[\p{Script=Han}、。《》【】！（），：；？]/u

/** Different words stay different, as pages may take them for keys. */
const toLatin = (text: string) =>
  text.replace(new RegExp(CHINESE, 'gu'), (letter) => String.fromCharCode(97 + (letter.charCodeAt(0) % 26)))

/** The shop keeps its name, and the browser's map shows places of its own. */
const names = [MALL_NAME, APP_NAME, ...(JSON.stringify(places).match(/[^"]+/g) ?? [])]
  .filter((name) => CHINESE.test(name))
  .toSorted((one, other) => other.length - one.length) // longer ones hold shorter ones
const isOwnChinese = (text: string) => CHINESE.test(names.reduce((rest, name) => rest.replaceAll(name, ''), text))

/** What can be read or heard. Runs in the browser, and so uses nothing outside itself. */
function readTexts() {
  const elements = [...document.querySelectorAll('body *')].filter(
    (element) => element.checkVisibility({visibilityProperty: true}) && !element.closest('body [lang^=zh]'),
  )
  const texts = elements.flatMap((element) => {
    const own = [...element.childNodes].filter((node) => node instanceof Text).map(({data}) => data)
    const typed = element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement ? element.value : ''
    return [
      own.join(''),
      typed,
      ...['aria-label', 'placeholder', 'alt', 'title'].map((name) => element.getAttribute(name)),
    ]
  })
  return [...new Set(texts)].filter((text) => text !== null)
}

for (const {name, route, sample, way} of looks) {
  if (way !== 'signed-in') continue

  test(`${name}, in English`, async ({page, sandbox}) => {
    await sandbox.signIn(sample.as)
    await sample.before?.(sandbox)
    await changeAnswers(page, toLatin, /\/(api|sandbox\/web)\//) // other sites' pages, too
    const {params, stored} = JSON.parse(toLatin(JSON.stringify(sample))) as typeof sample
    if (stored) await page.addInitScript((texts) => void Object.assign(localStorage, texts), stored)

    const faults = await inspect(page, addressOf(route, {params}))
    const own = (await page.evaluate(readTexts)).filter(isOwnChinese)
    expect([...faults, ...own.map((text) => `Chinese: "${text}"`)]).toEqual([])
  })
}
