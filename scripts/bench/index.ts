// Prints each figure beside its yardstick and its budget. The app's yardstick is a page with the libraries alone; that
// of a list with a thousand products is the same list with their names alone.
//   npm run bench               builds the release and measures it
//   npm run bench -- dist/test  measures a build that is there
import {spawnSync} from 'node:child_process'
import {BUDGET, openFirstScreen, weighShared, weighStart} from '../first-screen'
import {serveBuild} from '../serve'
import {FIRST_WORDS, HOME_CONTENT} from '../watch'
import type {Sight} from '../watch'
import {mainRoad} from './main-road'
import {measurePress, pressAt} from './press'
import type {Press} from './press'
import {atLeastTimes, atMost, atMostTimes, report, sumUp} from './report'
import {measureScrolling} from './scroll'

const SLOWDOWN = 6
const SLOWED = `processor ${SLOWDOWN} times slower`

function build(folder: string, ...options: string[]) {
  const args = ['--import', 'tsx', 'scripts/build.ts', '--output', folder, ...options]
  const {status, stdout, stderr} = spawnSync(process.execPath, args, {encoding: 'utf8'})
  if (status) throw new Error(stdout + stderr)
  return folder
}

type Measure = () => Promise<number>

/** In turns, so that whatever else the machine does slows both. The best round is the one that it disturbed least. */
async function measureBoth(app: Measure, yardstick: Measure, {rounds = 10, best = Math.min} = {}) {
  const apps: number[] = []
  const yardsticks: number[] = []
  for (let round = 0; round < rounds; round++) {
    apps.push(await app())
    yardsticks.push(await yardstick())
  }
  return {app: best(...apps), yardstick: best(...yardsticks)}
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

  const time = await measureBoth(timeTo(app, HOME_CONTENT, SLOWDOWN), timeTo(yardstick, FIRST_WORDS, SLOWDOWN))
  report(`Home's content, ${SLOWED}`, 'ms', time, atMostTimes(1.8))
}

async function measurePresses(app: string, yardstick: string) {
  const barePage: Press = {reach: pressAt('/', 'button', 'Open'), shows: {css: '[role="heading"]', text: 'Next'}}
  for (const [route, press] of Object.entries(mainRoad)) {
    const time = await measureBoth(
      () => measurePress(app, press),
      () => measurePress(yardstick, barePage),
      {rounds: 5},
    )
    report(`opening ${route}`, 'ms', time, atMost(100))
  }

  const tab = (text: string): Press => ({
    reach: pressAt('/', 'tab', text),
    shows: {css: '[aria-selected="true"]', text},
  })
  const time = await measureBoth(
    () => measurePress(app, tab('送药上门'), SLOWDOWN),
    () => measurePress(yardstick, tab('Second'), SLOWDOWN),
  )
  report(`press on a tab, ${SLOWED}`, 'ms', time, atMostTimes(1.2))
}

async function measureList(products: string) {
  const names = `${products}/?bare`
  const time = await measureBoth(timeTo(products, FIRST_WORDS), timeTo(names, FIRST_WORDS))
  report('first rows of 1000 products', 'ms', time, atMostTimes(1.5))

  const frames = await measureBoth(
    () => measureScrolling(products, SLOWDOWN),
    () => measureScrolling(names, SLOWDOWN),
    {rounds: 3, best: Math.max},
  )
  report(`scrolling them, ${SLOWED}`, 'frames a second', frames, atLeastTimes(0.85))
}

async function main() {
  const app = await serveBuild(process.argv[2] ?? build('dist/web'))
  const yardstick = await serveBuild(build('dist/yardstick', '--app', 'scripts/bench/yardstick'))
  const products = await serveBuild(build('dist/product-list', '--app', 'scripts/bench/product-list'))
  await measureStart(app, yardstick)
  await measurePresses(app, yardstick)
  await measureList(products)
  sumUp()
  process.exit()
}

void main()
