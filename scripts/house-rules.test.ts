/** @jest-environment node */
import {spawnSync} from 'node:child_process'
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import path from 'node:path'

/**
 * Each key is a path within `src`, and each value is that file's text. The files form one project,
 * so an entry can change what is right for another. `components/order/line.tsx` may not import
 * `address` only because `components/address/card.tsx` imports `order`. `pages/order` counts as a
 * family of routes because it has no `index.tsx` here, and `components/video/player.tsx` may have
 * a default export because its neighbour loads it by `import(…)`. Most imported files don't exist,
 * as the house rules compare only their paths.
 */
const files = {
  'kit/tag/index.tsx': `
import '@/platform/system'
import '@/images/tab/home.png'
import '@/services/navigation' // refused: a room that comes later
import '../../services/navigation' // refused
import type {Route} from '@/services/navigation' // refused
export * from '@/services/navigation' // refused
void import('@/services/navigation') // refused`,
  'api/coupon.ts': `
import './endpoint'
import './uncalled/coupon' // refused: something would call it`,
  'api/uncalled/coupon.ts': `
import '../endpoint'`,
  'components/common/price/index.tsx': `
import '../tag'
import '@/components/coupon/ticket' // refused: every area uses this one`,
  'components/order/line.tsx': `
import '@/components/common/price'
import '@/components/coupon/ticket'
import '../address/row' // refused: two areas use each other`,
  'components/address/card.tsx': `
import '@/components/order/total' // refused`,
  'components/coupon/ticket.tsx': `
import '../common/tag'`,
  'pages/cart/index.tsx': `
import './row'
import '@/components/common/price'
import '../home/banner' // refused: another page
void import('@/pages/home') // refused`,
  'pages/cart/row/index.tsx': `
import '../style'
import '../../home/banner' // refused`,
  'app/pages.ts': `
void import('@/pages/cart')
import '@/pages/order/list' // refused: it would load at start
import '@/pages/home'
void import('@/pages/home') // refused: the start would wait for it`,
  'pages/order/list/index.tsx': `
import './row'
import '../shared/tabs'
import '../detail/steps' // refused: a sibling
import '@/pages/order/detail' // refused`,
  'pages/order/shared/tabs.tsx': `
import './style'
import '../list/row' // refused`,
  'pages/order/list/list.test.tsx': `
import '@/testing/open-page'
import '../../../../sandbox/sample/accounts'
import {sum} from 'es-toolkit'`,
  'testing/open-page.tsx': `
import '@/app/start'
import '../../sandbox'`,
  'app/mall.tsx': `
import '@/testing/open-page' // refused: only tests do
import '../../sandbox' // refused
import {sum} from 'es-toolkit' // refused: an index
import {isEqual} from 'es-toolkit/predicate' // refused
import {groupBy} from 'es-toolkit/array/groupBy'`,
  'hooks/use-orders.ts': `
const title = t('orders') // refused: while the module loads
const getTitle = () => t('orders')
const tabs = ids.map((id) => ({title: t(id)})) // refused
const getTabs = () => ids.map((id) => t(id))
const columns = ids.map((id) => ({getTitle: () => t(id)}))
const Row = memo(() => t('orders'))
const getOpen = (args) => getOrders({...args, isOpen: true})
export function useOrders(id, given) {
  const inner = () => getOrders(id)
  function declared() {}
  const kept = useCallback(() => getOrders(id), [id])
  const chosen = id ? getOpen : given
  useAnswer(id ? getOpen : null, {id})
  useAnswer(chosen)
  usePagination({getData: kept})
  useAnswer(() => getOrders(id)) // refused
  useAnswer(id ? inner : null) // refused
  useAnswer(getOrders.bind(null, id)) // refused
  usePagination({getData: declared}) // refused
  usePagination({async getData() {}}) // refused
  const options = {getData: () => getOrders(id)}
  usePagination(options) // refused
}`,
  'components/cart/total.tsx': `
const total = '¥12.50' // refused
const rest = \`\${count} × ¥\${amount}\` // refused
export const Total = () => <Text>￥{amount}</Text> // refused
const isSecret = /^[￥!]+$/`,
  'locales/en-us.ts': `
const texts = {condition: 'Spend ¥{fee}', tax: 'Tax ￥'} // refused`,
  'hooks/use-save.ts': `
import {openCheckout} from '@/services/checkout/input'
import {NavigationService, createStillShown} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
const {goBack} = NavigationService
const leave = () => goBack()
export async function save(form) {
  if ((await form.submitFields()).error) return NavigationService.navigate('Help')
  const isStillShown = createStillShown()
  const answer = await send(form)
  if (answer.isOld) return leave() // refused
  if (!answer) showConfirmDialog('', '', goBack) // refused
  if (!answer) showConfirmDialog('', '', goBack, {ofApp: true})
  setTimeout(() => leave(), 500) // refused
  if (await isStillShown(500)) leave()
  await refresh('saved', true)
  leave()
  if (answer.isNew) {
    await send(form)
    return
  }
  leave()
  try {
    await refresh('saved')
  } catch {
    return
  }
  leave() // refused
  if (!(await isStillShown())) return
  leave()
  await send(form)
  openCheckout(form) // refused
  await new Promise((resolve) => showConfirmDialog('', '', resolve)) // refused
  send(form).then(() => NavigationService.replace('Orders')) // refused
  send(form).then(() => NavigationService.openLink('/orders')) // refused
  isStillShown().then((isShown) => isShown && leave())
  return () => NavigationService.replace('Orders')
}`,
  'services/save.ts': `
import {NavigationService} from '@/services/navigation'
export const save = async () => NavigationService.navigate(await findPage()) // refused`,
  'services/login/index.ts': `
import {NavigationService} from '@/services/navigation'
export const open = async () => NavigationService.navigate(await findPage())`,
  'components/video/index.tsx': `
const Player = later(() => import('./player'))
export default function Video() {} // refused: nobody loads it later`,
  'components/video/player.tsx': `
export default function Player() {}`,
  'components/video/demo.tsx': `
export default {}`,
  'pages/order/detail/index.tsx': `
export default function OrderDetail() {}`,
  'pages/cart/total/index.tsx': `
export default function Total() {} // refused: a part of a page`,
  'pages/home/index.tsx': `
export default function Home() {}`,
  'app/start.ts': `
void import('@/pages/cart') // refused: this is not the route table`,
  'hooks/use-device.ts': `
require('@/images/device.png')
require('./use-window') // refused
import {Platform, View} from 'react-native' // refused
import {Text as Words} from 'react-native' // refused
import type {Text} from 'react-native'`,
  'kit/text/index.tsx': `
import {Text, TextInput} from 'react-native'`,
  'platform/system/index.ts': `
import {Platform} from 'react-native'`,
  'utils/here.ts': `
import type {There} from './there' // refused: a circle
export type Here = There`,
  'utils/there.ts': `
import type {Here} from '@/utils/here' // refused
export type There = Here`,
}

const refusedLines = (text: string) =>
  text.split('\n').flatMap((line, index) => (/ refused/.test(line) ? index + 1 : []))

/**
 * One run of the linter serves all cases: `beforeAll` fills this, and each test picks out the
 * findings of its own file.
 */
let output: string
beforeAll(() => {
  const project = mkdtempSync(path.join(tmpdir(), 'house-rules-'))
  // The house rules resolve `@/` themselves, but the linter's own import rules need this alias.
  // Without it, the import of `@/utils/here` in `utils/there.ts` would lead nowhere, and the
  // circle of the two files wouldn't show.
  writeFileSync(path.join(project, 'tsconfig.json'), '{"compilerOptions": {"paths": {"@/*": ["./src/*"]}}}')
  for (const [name, text] of Object.entries(files)) {
    const file = path.join(project, 'src', name)
    // `recursive` makes all missing parents, and accepts a folder that is there already, such as
    // `pages/order/list`, which holds two of the files.
    mkdirSync(path.dirname(file), {recursive: true})
    writeFileSync(file, text)
  }
  // These paths are made absolute here, while the working folder is still that of the tests,
  // because the linter runs in another one. The `unix` format puts a finding's file, line and rule
  // on one line, as the pattern in the test expects.
  const args = [path.resolve('node_modules/oxlint/bin/oxlint'), '-c', path.resolve('.oxlintrc.json'), '-f', 'unix']
  // The rules look for `src` in the working folder, both to name a file and to read the imports of
  // others, so the linter must run within the project. `spawnSync` doesn't throw if the linter
  // ends with an error code, and findings are what these tests want.
  output = spawnSync(process.execPath, args, {cwd: project, encoding: 'utf8'}).stdout
  rmSync(project, {recursive: true})
})

test.each(Object.entries(files))('%s is refused where it breaks a rule', (name, text) => {
  // Takes the file and the line from each finding, such as `api/coupon.ts` and 3 from a line that
  // begins with `src/api/coupon.ts:3:`. Only the rules of `house` and `import` count, so other
  // complaints about these short texts don't matter. The `import` rules are needed for the circle
  // in `utils`, which no house rule looks for.
  const found = output.matchAll(/^src\/(.+?):(\d+):.*\/(?:house|import)\(/gm)
  const lines = Array.from(found).flatMap(([, file, line]) => (file === name ? Number(line) : []))
  // The lists must be equal, so a missing report fails as well as a needless one, and so does a
  // second report for the same line. `app/mall.tsx`, for example, must give exactly [2, 3, 4, 5].
  // The numbers are sorted by value, because a plain `sort` compares them as text and would put 10
  // before 9.
  expect(lines.sort((a, b) => a - b)).toEqual(refusedLines(text))
})
