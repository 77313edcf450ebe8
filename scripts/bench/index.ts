// Prints one line for each figure of the app's start, beside the same figure of a page with the libraries alone.
//   npm run bench               builds the release and measures it
//   npm run bench -- dist/test  measures a build that is there
import {spawnSync} from 'node:child_process'
import {openFirstScreen} from '../first-screen'
import {serveBuild} from '../serve'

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

async function main() {
  const app = await serveBuild(process.argv[2] ?? build('dist/web'))
  const yardstick = await serveBuild(build('dist/yardstick', '--app', 'scripts/bench/yardstick'))
  const rounds: {app: Screen; yardstick: Screen}[] = []
  // In turns, so that whatever else the machine does slows both.
  for (let round = 0; round < ROUNDS; round++) {
    rounds.push({app: await openFirstScreen(app, SLOWDOWN), yardstick: await openFirstScreen(yardstick, SLOWDOWN)})
  }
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
  process.exit()
}

type Screen = Awaited<ReturnType<typeof openFirstScreen>>

void main()
