// Opens every route in English, with Latin letters in place of all Chinese from the backend. Chinese that still shows
// is a text of the app that lacks a translation. A text that must stay Chinese, such as a legal one, is marked: `<Text
// lang="zh-CN">`.
import {APP_NAME, MALL_NAME} from '../../src/constants/names'
import {places} from '../../src/platform/geocoding/places'
import {expect, test} from '../support'
import {changeAnswers} from './answers'
import {inspect} from './inspect'
import {looks} from './looks'
import {addressOf} from './routes'

test.skip(!!process.env.SCREENSHOTS)
test.use({viewport: {width: 360, height: 812}, locale: 'en-US'})

const CHINESE = /[\p{Script=Han}、。《》【】！（），：；？]/u

/** Different texts must stay different, because pages may use them as keys. */
const toLatin = (text: string) =>
  text.replace(new RegExp(CHINESE, 'gu'), (letter) => String.fromCharCode(97 + (letter.charCodeAt(0) % 26)))

/** These names may stay Chinese: the shop's own, and the places on the browser's made-up map. */
const names = [MALL_NAME, APP_NAME, ...(JSON.stringify(places).match(/[^"]+/g) ?? [])]
  .filter((name) => CHINESE.test(name))
  // The longer names come first, because they may contain shorter ones.
  .toSorted((one, other) => other.length - one.length)
const isOwnChinese = (text: string) => CHINESE.test(names.reduce((rest, name) => rest.replaceAll(name, ''), text))

/** This function runs in the browser, so it can't use anything outside itself. */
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
    await changeAnswers(page, toLatin, /\/(api|sandbox\/web)\//) // Pages of other sites get Latin letters too.
    const {params, stored} = JSON.parse(toLatin(JSON.stringify(sample))) as typeof sample
    if (stored) await page.addInitScript((texts) => void Object.assign(localStorage, texts), stored)

    const faults = await inspect(page, addressOf(route, {params}))
    const own = (await page.evaluate(readTexts)).filter(isOwnChinese)
    expect([...faults, ...own.map((text) => `Chinese: "${text}"`)]).toEqual([])
  })
}
