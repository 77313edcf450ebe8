// Prints each figure beside its yardstick and its budget. The app's yardstick is a page with the libraries alone; that
// of a list with a thousand products is the same list with their names alone; that of an item's price, and of what a
// checkout comes to, Home's content; that of a start whose answers take a second, one whose answers take no time.
//   npm run bench               builds the release and measures it
//   npm run bench -- dist/web   measures a build that is there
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
import {atLeastTimes, atMost, atMostLater, atMostTimes, report, sumUp} from './report'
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
 * In turns, so that whatever else the machine does slows both. All rounds count, not the best: asked for 6 times, the
 * browser slows its processor anything from 4 to 9 times, and the best round is only the one that it slowed least. Nor
 * does the middle one: an answer comes with this frame or the next, and the middle would jump from one to the other.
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
  report("script before Home's content", 'kB, gzip', script, atMost(BUDGET.start, BUDGET.startAim))
  report('__common', 'kB, gzip', {app: (await weighShared(app)).kB}, atMost(BUDGET.shared))

  // Slowed starts scatter so widely that 15 of them are still off by a tenth.
  const time = await measureBoth(timeTo(app, HOME_CONTENT, SLOWDOWN), timeTo(yardstick, FIRST_WORDS, SLOWDOWN), 35)
  report(`Home's content, ${SLOWED}`, 'ms', time, atMostTimes(1.8))

  const again = await measureBoth(
    () => measureSecondStart(app, 1000),
    () => measureSecondStart(app, 0),
    9,
  )
  report("Home's content at a second start, each answer after 1 s", 'ms', again, atMostLater(200))
}

async function measurePresses(app: string, yardstick: string) {
  const barePage: Press = {reach: pressAt('/', 'button', 'Open'), shows: {css: '[role="heading"]', text: 'Next'}}
  for (const [route, press] of Object.entries(mainRoad)) {
    const time = await measureBoth(
      () => measurePress(app, press),
      () => measurePress(yardstick, barePage),
      5,
    )
    report(`opening ${route}`, 'ms', time, atMost(100))
  }

  for (const [way, press] of [
    ["a press on a card to the item's price", itemPrice],
    ["the cart's button to the checkout's total", checkoutTotal],
  ] as const) {
    const time = await measureBoth(() => measurePress(app, press, SLOWDOWN), timeTo(app, HOME_CONTENT, SLOWDOWN))
    report(`from ${way}, ${SLOWED}`, 'ms', time, atMostTimes(0.5))
  }

  const tab = (text: string): Press => ({
    reach: pressAt('/', 'tab', text),
    shows: {css: '[aria-selected="true"]', text},
  })
  const time = await measureBoth(
    () => measurePress(app, tab('送药上门'), SLOWDOWN),
    () => measurePress(yardstick, tab('Second'), SLOWDOWN),
    35,
  )
  report(`press on a tab, ${SLOWED}`, 'ms', time, atMostTimes(1.2))

  for (const {end, press, mostTimes} of ticks) {
    const time = await measureBoth(
      () => measurePress(app, press, SLOWDOWN),
      () => measurePress(yardstick, tab('Second'), SLOWDOWN),
      9,
    )
    report(`until a tick in a full cart ${end}, ${SLOWED}`, 'ms', time, atMostTimes(mostTimes))
  }
}

async function measureList(products: string) {
  const names = `${products}/?bare`
  const time = await measureBoth(timeTo(products, FIRST_WORDS), timeTo(names, FIRST_WORDS))
  report('first rows of 1000 products, before their pictures', 'ms', time, atMostTimes(1.5))

  const frames = await measureBoth(
    () => measureScrolling(products, SLOWDOWN),
    () => measureScrolling(names, SLOWDOWN),
    7,
  )
  report(`scrolling them, ${SLOWED}`, 'frames a second that are full of rows', frames, atLeastTimes(0.85))
}

async function measureLongPages(app: string, products: string) {
  // A browser decodes photographs aside. For each of the sandbox's drawings it would build a document, and hold the page.
  process.env.PHOTOGRAPHS = 'yes'
  for (const [figure, list] of [
    ["Home's waterfall through 200 products", waterfall],
    ['200 orders', orders],
    ['200 items of the history', history],
  ] as const) {
    const frames = await measureBoth(
      () => measureScrolling(app, SLOWDOWN, list),
      () => measureScrolling(`${products}/?bare`, SLOWDOWN),
      3,
    )
    report(`scrolling ${figure}, ${SLOWED}`, 'frames a second that are full of rows', frames, atLeastTimes(0.85))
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
