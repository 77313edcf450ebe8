import {execFileSync} from 'node:child_process'
import {readdirSync} from 'node:fs'
import path from 'node:path'
import {test} from '@playwright/test'
import {folderOf, system} from './build'

const FOLDERS: Record<string, string> = {linux: 'linux', darwin: 'osx', win32: 'win'}

// The tests on this phone run in Node's engine, which accepts more than Hermes, the engine of real phones.
test('the compiler of real phones takes the code', () => {
  test.skip(process.platform === 'linux' && process.arch !== 'x64', 'There is no compiler for this processor.')
  const compilers = path.join(require.resolve('hermes-compiler/package.json'), '../hermesc')
  const folder = readdirSync(compilers).find((name) => name.startsWith(FOLDERS[process.platform]!))!
  const app = path.join(folderOf(system), 'app.js')
  execFileSync(path.join(compilers, folder, 'hermesc'), ['-O0', '-w', '-emit-binary', '-out', `${app}.hbc`, app])
})
