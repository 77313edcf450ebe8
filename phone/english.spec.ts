// Opens every route in English, with Latin letters in place of all Chinese from the backend. Chinese that still shows
// is a text of the app that lacks a translation. A text that must stay Chinese, such as a legal one, is marked: `<Text
// lang="zh-CN">`.
import {expect, test} from '@playwright/test'
import {looks} from '../e2e/every-route/looks'
import {APP_NAME, MALL_NAME} from '../src/constants/names'
import {places} from '../src/platform/geocoding/places'
import type {Seen} from './engine/types'
import {findFaults} from './inspect'
import {openLook} from './open'
import {listShown} from './screen'

const CHINESE = /[\p{Script=Han}、。《》【】！（），：；？]/u

/** Different texts must stay different, because pages may use them as keys. */
const toLatin = (text: string) =>
  text.replace(new RegExp(CHINESE, 'gu'), (letter) => String.fromCharCode(97 + (letter.charCodeAt(0) % 26)))

/** These names may stay Chinese: the shop's own, and the places on the phone's made-up map. */
const names = [MALL_NAME, APP_NAME, ...(JSON.stringify(places).match(/[^"]+/g) ?? [])]
  .filter((name) => CHINESE.test(name))
  // The longer names come first, because they may contain shorter ones.
  .toSorted((one, other) => other.length - one.length)
const isOwnChinese = (text: string) => CHINESE.test(names.reduce((rest, name) => rest.replaceAll(name, ''), text))

function readTexts({kind, props, lang, children}: Seen): string[] {
  if (lang === 'zh-CN') return []
  const parts = kind.endsWith('Text') ? children.flatMap(readTexts) : []
  return [props.text, props.placeholder, props.accessibilityLabel, ...parts].filter(Boolean).map(String)
}

for (const look of looks) {
  if (look.way !== 'signed-in') continue

  test(`${look.name}, in English`, async () => {
    const {params, stored} = JSON.parse(toLatin(JSON.stringify(look.sample))) as typeof look.sample
    const sample = {...look.sample, params, stored}
    const phone = await openLook({...look, sample}, {width: 360, language: 'en-US', change: (_, text) => toLatin(text)})
    const shown = Array.from(listShown(phone.look()), ({node}) => node)
    const own = new Set(shown.flatMap(readTexts).filter(isOwnChinese))
    expect([...findFaults(phone), ...Array.from(own, (text) => `Chinese: "${text}"`)]).toEqual([])
    phone.end()
  })
}
