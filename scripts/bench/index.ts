// Prints one line for each figure: of the app's start, beside a page with the libraries alone, and of a list with a
// thousand products, beside the same list with their names alone.
//   npm run bench               builds the release and measures it
//   npm run bench -- dist/test  measures a build that is there
import {spawnSync} from 'node:child_process'
import {openFirstScreen} from '../first-screen'
import {serveBuild} from '../serve'
import {measureScrolling} from './scroll'
import {measureTabPress} from './tab-press'

const SLOWDOWN = 6
const ROUNDS = 10

function build(folder: string, ...options: string[]) {
  const args = ['--import', 'tsx', 'scripts/build.ts', '--output', folder, ...options]
  const {status, stdout, stderr} = spawnSync(process.execPath, args, {encoding: 'utf8'})
  if (status) throw new Error(stdout + stderr)
  return folder
}

const print = (figure: string, unit: string, app: number, yardstick: number) =>
  console.log(
    JSON.stringify({
      figure,
      unit,
      app: Math.round(app),
      yardstick: Math.round(yardstick),
      ratio: +(app / yardstick).toFixed(2),
    }),
  )

/** In turns, so that whatever else the machine does slows both. */
async function measureBoth<Result>(measure: (address: string) => Promise<Result>, app: string, yardstick: string) {
  const rounds: {app: Result; yardstick: Result}[] = []
  for (let round = 0; round < ROUNDS; round++) {
    rounds.push({app: await measure(app), yardstick: await measure(yardstick)})
  }
  return rounds
}

async function measureStart() {
  const app = await serveBuild(process.argv[2] ?? build('dist/web'))
  const yardstick = await serveBuild(build('dist/yardstick', '--app', 'scripts/bench/yardstick'))
  const rounds = await measureBoth((address) => openFirstScreen(address, SLOWDOWN), app, yardstick)
  // The quickest round is the one that the machine disturbed least.
  const figure = (page: 'app' | 'yardstick', name: 'size' | 'time') =>
    Math.min(...rounds.map((round) => round[page][name]))
  print('script for the first screen', 'kB, gzip', figure('app', 'size') / 1000, figure('yardstick', 'size') / 1000)
  print(
    `time to the first screen, processor ${SLOWDOWN} times slower`,
    'ms',
    figure('app', 'time'),
    figure('yardstick', 'time'),
  )
  const presses = await measureBoth((address) => measureTabPress(address, SLOWDOWN), app, yardstick)
  const press = (page: 'app' | 'yardstick') => Math.min(...presses.map((round) => round[page]))
  print(`answer to a press on a tab, processor ${SLOWDOWN} times slower`, 'ms', press('app'), press('yardstick'))
}

async function measureList() {
  const products = await serveBuild(build('dist/product-list', '--app', 'scripts/bench/product-list'))
  const names = `${products}/?bare`
  const openings = await measureBoth(openFirstScreen, products, names)
  const time = (page: 'app' | 'yardstick') => Math.min(...openings.map((round) => round[page].time))
  print('time to the first rows of 1000 products', 'ms', time('app'), time('yardstick'))
  print(
    `scrolling through them, processor ${SLOWDOWN} times slower`,
    'frames a second',
    await measureScrolling(products, SLOWDOWN),
    await measureScrolling(names, SLOWDOWN),
  )
}

async function main() {
  await measureStart()
  await measureList()
  process.exit()
}

void main()
