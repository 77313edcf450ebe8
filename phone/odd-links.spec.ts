// Opens every page by links whose parameters have odd values, as anybody could send them, and looks for faults. It
// takes long, so it runs only with `npm run phone -- --odd-links`.
import {expect, test} from '@playwright/test'
import {groupBy} from 'es-toolkit'
import type {Look} from '../e2e/every-route/looks'
import {looks} from '../e2e/every-route/looks'
import {addressOf} from '../e2e/every-route/routes'
import {findFaults} from './inspect'
import {openLook} from './open'
import {isWatched} from './phone'
import {whereIs} from './screen'

const texts = [
  'W'.repeat(10_000),
  '\u202E反着读',
  `e${'\u0301\u0323'.repeat(200)}`,
  '一行\r\n二行\n\n\0三行',
  'undefined',
  'NaN',
  '__proto__',
  'constructor',
  '9007199254740993',
  '-1',
  '0',
  '1e9',
  '[]',
  '{}',
  '<img src=x onerror=alert(1)>',
  'javascript:alert(1)',
  '//evil.example',
  '..',
]
/**
 * The values as they stand in an address. Some can't be decoded, some are encoded twice, and the last one adds the
 * parameter a second time.
 */
const oddValues = [...texts.map(encodeURIComponent), '%', '%25', '%2500', '1&PARAM=2']

/** For parameters that must be a number or a flag. */
const ODD_NUMBERS = ['-1', '0', '0.5', '9007199254740991', 'none']

function linkTo({route, sample}: Look, params: string[], value: string) {
  const places = params.map((param) => [param, `odd-${param}.`] as const)
  const address = addressOf(route, {params: {...sample.params, ...Object.fromEntries(places)}})
  return `pkzr:/${places.reduce((link, [param, place]) => link.replace(place, value.replace('PARAM', param)), address)}`
}

/** The links carry a parameter of this name, by which one recognises them. All parameters have this value too. */
const MARK = 'mark'

/**
 * Parameters of pages with a list. These pages read all their parameters at once, so it can't be seen which ones they
 * use.
 */
const LIST_PARAMS = ['tab', 'status', 'keyword', 'pageSize']

/**
 * Finds out which parameters the page reads, and which of them may be any text. Parameters that must be a number or a
 * flag drop the test's text.
 */
async function findParams(look: Look) {
  const read = new Set<string>()
  const texts = new Set<string>()
  const onRead = (param: string, given: Record<string, unknown>) => {
    if (!(MARK in given)) return // A page below has asked for its own parameters.
    for (const one of param === 'toJSON' ? LIST_PARAMS : [param]) read.add(one)
    for (const one of read) if (given[one] === MARK) texts.add(one)
  }
  for (let times = 0; times < 2; times++) {
    const phone = await openLook(look, {link: linkTo(look, [MARK, ...read], MARK), onRead})
    phone.end()
  }
  return {read: [...read].filter((param) => param !== MARK), texts}
}

/** One phone opens many links, because starting the app takes longer than opening a page. */
async function createVisitor(look: Look) {
  const open = () => openLook(look, {link: undefined})
  let phone = await open()
  const home = whereIs(phone.look()).page
  return {
    async findFaults(link: string) {
      await phone.openLink(link)
      // A page may send what a link says, and the backend may refuse that.
      const faults = findFaults(phone).filter((fault) => !fault.startsWith('the sandbox refuses'))
      if (phone.hasBackKey) await phone.goBack()
      if (whereIs(phone.look()).page !== home) {
        phone.end()
        phone = await open()
      }
      return faults
    },
    leave: () => phone.end(),
  }
}

const signedIn = looks.filter(({way}) => way === 'signed-in')
for (const [route, samples] of Object.entries(groupBy(signedIn, ({route}) => route))) {
  test(`odd values in the address of ${route}`, async () => {
    test.setTimeout(0)
    expect(isWatched, 'phone.ts finds `useRouteParams` in the built app').toBe(true)
    const faults: string[] = []
    const tried = new Set<string>()
    for (const look of samples) {
      const {read, texts} = await findParams(look)
      const params = read.filter((param) => !tried.has(param))
      if (!params.length) continue
      for (const param of params) tried.add(param)
      const visitor = await createVisitor(look)
      for (const changed of [...params.map((param) => [param]), ...(params.length > 1 ? [params] : [])]) {
        for (const value of changed.some((param) => texts.has(param)) ? oddValues : ODD_NUMBERS) {
          const found = await visitor.findFaults(linkTo(look, changed, value))
          if (!found.length) continue
          // Some faults come with time and not from the parameters, such as a live broadcast that begins and covers a
          // button.
          const usual = await visitor.findFaults(linkTo(look, [], ''))
          const own = found.filter((fault) => !usual.includes(fault)).join('; ')
          if (own) faults.push(`${look.name} ${changed}=${value.slice(0, 40)}: ${own.slice(0, 400)}`)
        }
      }
      visitor.leave()
    }
    expect(faults).toEqual([])
  })
}
