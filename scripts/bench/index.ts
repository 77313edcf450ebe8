// Prints each figure beside its yardstick, which is a comparable page, and its budget. The yardsticks are:
// - for the app's start and presses: a page with only the libraries.
// - for long lists: a list of a thousand names.
// - for an item's price and the checkout's total: Home's content.
// - for a start whose answers take a second: one whose answers take no time.
//
//   npm run bench               builds the release and measures it
//   npm run bench -- dist/web   measures a build that exists already
import {spawnSync} from 'node:child_process'
import {BUDGET, openFirstScreen, weighShared, weighStart} from '../first-screen'
import {serveBuild} from '../serve'
import {FIRST_WORDS, HOME_CONTENT} from '../watch'
import type {Sight} from '../watch'
import {ticks} from './cart'
import {checkoutTotal, itemPrice, mainRoad} from './main-road'
import {history} from './history'
import {orders} from './orders'
import {measurePress, pressAt} from './press'
import type {Press} from './press'
import {atMost, atMostLater, atMostTimes, report, sumUp} from './report'
import type {Measured} from './report'
import {measureScrolling} from './scroll'
import {measureSecondStart} from './second-start'
import {waterfall} from './waterfall'

const SLOWDOWN = 6
const SLOWED = `processor ${SLOWDOWN} times slower`

function build(folder: string, ...options: string[]) {
  const args = ['--import', 'tsx', 'scripts/build.ts', '--output', folder, ...options]
  const {status, stdout, stderr} = spawnSync(process.execPath, args, {encoding: 'utf8'})
  if (status) throw new Error(stdout + stderr)
  return folder
}

type Measure = () => Promise<number>

const quantile = (values: number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.round((values.length - 1) * share)]!

const geometricMean = (values: number[]) =>
  Math.exp(values.reduce((sum, value) => sum + Math.log(value), 0) / values.length)

/**
 * Measures app and yardstick in turns, so that other work on the machine slows both. The result is the mean of all
 * rounds, for two reasons. The browser slows its processor by anything from 4 to 9 times when asked for 6, so the best
 * round would only be the one with the least slowdown. And an answer shows in one frame or the next, so the middle
 * round would jump between the two.
 */
async function measureBoth(app: Measure, yardstick: Measure, rounds = 15): Promise<Measured> {
  const apps: number[] = []
  const yardsticks: number[] = []
  for (let round = 0; round < rounds; round++) {
    apps.push(await app())
    yardsticks.push(await yardstick())
  }
  const ratios = apps.map((value, round) => value / yardsticks[round]!)
  return {
    app: quantile(apps, 0.5),
    yardstick: quantile(yardsticks, 0.5),
    ratio: geometricMean(ratios),
    spread: [quantile(ratios, 0.25), quantile(ratios, 0.75)],
  }
}

const timeTo = (address: string, content: Sight, slowdown?: number) => async () =>
  (await openFirstScreen(address, content, slowdown)).time

async function measureStart(app: string, yardstick: string) {
  const script = {
    app: (await weighStart(app, HOME_CONTENT)).kB,
    yardstick: (await weighStart(yardstick, FIRST_WORDS)).kB,
  }
  await report("script before Home's content", 'kB, gzip', script, atMost(BUDGET.start, BUDGET.startAim))
  await report('__common', 'kB, gzip', {app: (await weighShared(app)).kB}, atMost(BUDGET.shared))

  // Slowed starts vary so much that even the mean of 15 would be off by a tenth.
  const time = measureBoth(timeTo(app, HOME_CONTENT, SLOWDOWN), timeTo(yardstick, FIRST_WORDS, SLOWDOWN), 35)
  await report(`Home's content, ${SLOWED}`, 'ms', time, atMostTimes(1.8))

  const again = measureBoth(
    () => measureSecondStart(app, 1000),
    () => measureSecondStart(app, 0),
    9,
  )
  await report("Home's content at a second start, each answer after 1 s", 'ms', again, atMostLater(200))
}

async function measurePresses(app: string, yardstick: string) {
  const barePage: Press = {reach: pressAt('/', 'button', 'Open'), shows: {css: '[role="heading"]', text: 'Next'}}
  for (const [route, press] of Object.entries(mainRoad)) {
    const time = measureBoth(
      () => measurePress(app, press),
      () => measurePress(yardstick, barePage),
      5,
    )
    await report(`opening ${route}`, 'ms', time, atMost(100))
  }

  for (const [way, press] of [
    ["a press on a card to the item's price", itemPrice],
    ["the cart's button to the checkout's total", checkoutTotal],
  ] as const) {
    const time = measureBoth(() => measurePress(app, press, SLOWDOWN), timeTo(app, HOME_CONTENT, SLOWDOWN))
    await report(`from ${way}, ${SLOWED}`, 'ms', time, atMostTimes(0.5))
  }

  const tab = (text: string): Press => ({
    reach: pressAt('/', 'tab', text),
    shows: {css: '[aria-selected="true"]', text},
  })
  const time = measureBoth(
    () => measurePress(app, tab('送药上门'), SLOWDOWN),
    () => measurePress(yardstick, tab('Second'), SLOWDOWN),
    60,
  )
  await report(`press on a tab, ${SLOWED}`, 'ms', time, atMostTimes(1.2))

  for (const {end, press, mostTimes} of ticks) {
    const time = measureBoth(
      () => measurePress(app, press, SLOWDOWN),
      () => measurePress(yardstick, tab('Second'), SLOWDOWN),
      45,
    )
    await report(`until a tick in a full cart ${end}, ${SLOWED}`, 'ms', time, atMostTimes(mostTimes))
  }
}

async function measureList(products: string) {
  const time = measureBoth(timeTo(products, FIRST_WORDS), timeTo(`${products}/?bare`, FIRST_WORDS))
  await report('first rows of 1000 products, before their pictures', 'ms', time, atMostTimes(1.5))
}

async function measureLongPages(app: string, products: string) {
  // The browser decodes photos in the background. The sandbox usually sends drawings, which would each block the page
  // for a moment.
  process.env.PHOTOGRAPHS = 'yes'
  for (const [figure, scroll, mostTimes] of [
    ['1000 products', () => measureScrolling(products), 2.55],
    ["Home's waterfall through 200 products", () => measureScrolling(app, waterfall), 1.8],
    ['200 orders', () => measureScrolling(app, orders), 1.8],
    ['200 items of the history', () => measureScrolling(app, history), 3.5],
  ] as const) {
    const work = measureBoth(scroll, () => measureScrolling(`${products}/?bare`), 9)
    await report(`scrolling ${figure}`, 'ms of processor time for 10,000 pixels', work, atMostTimes(mostTimes))
  }
}

async function main() {
  const app = await serveBuild(process.argv[2] ?? build('dist/web'))
  const yardstick = await serveBuild(build('dist/yardstick', '--app', 'scripts/bench/yardstick'))
  const products = await serveBuild(build('dist/product-list', '--app', 'scripts/bench/product-list'))
  await measureStart(app, yardstick)
  await measurePresses(app, yardstick)
  await measureList(products)
  await measureLongPages(app, products)
  sumUp()
  process.exit()
}

void main()
