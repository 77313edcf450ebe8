// Refuses a built app that needs too much script for its first screen.
import {openFirstScreen} from './first-screen'
import {serveBuild} from './serve'

const MOST = 450

/** They are half of what a start with them weighs. Each names itself so in its messages. */
const LATER = ['[Reanimated]', '[react-native-gesture-handler]']

async function main() {
  const {size, scripts} = await openFirstScreen(await serveBuild('dist/test'))
  const texts = await Promise.all(scripts.map(async (url) => (await fetch(url)).text()))
  const tooEarly = LATER.filter((name) => texts.some((text) => text.includes(name)))
  const kB = Math.round(size / 1000)

  console.log(`The first screen needs ${kB} kB of script; at most ${MOST} kB are allowed.`)
  if (tooEarly.length) console.log(`${tooEarly.join(' and ')} must load later, with the pages that need them.`)
  process.exit(kB > MOST || tooEarly.length ? 1 : 0)
}

void main()
