/** @jest-environment jsdom */
import {NativeModules} from 'react-native'
import type {Storage} from './types'

// The real library runs in these tests, on top of the native module that `phoneDisk` imitates.
jest.unmock('@react-native-async-storage/async-storage')
globalThis.setImmediate ??= require('node:timers').setImmediate // jsdom lacks `setImmediate`, which phones have.

type Done<Result = void> = (error: null, result?: Result) => void

function phoneDisk() {
  const texts = new Map<string, string>()
  return {
    // The answer is sorted by key, not in the order asked, so nothing may rely on the native
    // order.
    multiGet: (keys: string[], done: Done<unknown>) =>
      done(
        null,
        keys.toSorted().map((key) => [key, texts.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], done: Done) {
      pairs.forEach(([key, text]) => texts.set(key, text))
      done(null)
    },
    multiRemove(keys: string[], done: Done) {
      keys.forEach((key) => texts.delete(key))
      done(null)
    },
    getAllKeys: (done: Done<string[]>) => done(null, [...texts.keys()]),
    clear(done: Done) {
      texts.clear()
      done(null)
    },
  }
}

/**
 * Each call loads the code anew, with an empty `ahead`. That acts like a restart of the app: only
 * what reached the disk is still known.
 */
function open(file: string): Storage {
  let storage!: Storage
  jest.isolateModules(() => ({storage} = require(file)))
  return storage
}

function openPhone() {
  // The library looks for its native module while it loads, so this must come before `open`.
  NativeModules.RNCAsyncStorage = phoneDisk()
  return open('.')
}

const openBrowser = () => open('./index.web')

function openFull() {
  // The callback is the last argument of both methods, whatever comes before it. Reading still
  // works on this phone; only writing and removing fail.
  const fail = (...given: unknown[]) => (given.at(-1) as (errors: Error[]) => void)([new Error('SQLITE_FULL')])
  NativeModules.RNCAsyncStorage = {...phoneDisk(), multiSet: fail, multiRemove: fail}
  return open('.')
}

function openForbidden() {
  // Only `localStorage` throws. The key "internal" belongs to a run and still reaches
  // `sessionStorage`, so this case mixes a working store with a forbidden one.
  jest.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new Error('SecurityError')
  })
  return open('./index.web')
}

// Without this the forbidden `localStorage` would stay in place for the next test.
afterEach(() => jest.restoreAllMocks())

test.each([
  ['a phone', openPhone, true],
  ['a full phone', openFull, false],
  ['a browser', openBrowser, true],
  ['a browser that forbids storage', openForbidden, false],
])('%s keeps texts as they are', async (_, openOne, isSound) => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue()
  const storage = openOne()
  await storage.setMultiple([
    ['finishGuide', '1'],
    ['advertisement', '{"a":'],
  ])
  // An empty text must come back as empty, and not as null like a key that was never stored.
  await storage.set('internal', '')
  expect(await storage.get('internal')).toBe('')
  expect(await storage.get('language')).toBeNull()
  expect(await storage.getMultiple(['finishGuide', 'language', 'advertisement'])).toEqual([
    ['finishGuide', '1'],
    ['language', null],
    ['advertisement', '{"a":'],
  ])
  await storage.remove('finishGuide')
  await storage.removeMultiple(['internal'])
  // On the full phone the disk never held these texts. The list then comes from `ahead` alone,
  // where the two removed keys are marked with null.
  expect(await storage.getKeys()).toEqual(['advertisement'])
  await storage.clearStorage()
  expect(await storage.getKeys()).toEqual([])
  // A warning must appear exactly where the disk refuses something, so failures are neither hidden
  // nor invented.
  expect(warn.mock.calls.length === 0).toBe(isSound)
})

test('a full browser keeps a new text until the app ends', async () => {
  jest.spyOn(console, 'warn').mockReturnValue()
  const storage = openBrowser()
  await storage.set('language', 'zh-CN')
  // This text is too long for the browser's store, so the write fails and the text lives only in
  // `ahead`.
  await storage.set('language', 'x'.repeat(9_000_000))
  expect(await storage.get('language')).toHaveLength(9_000_000)
  // A fresh copy sees just the store, which still has the last text that fitted.
  expect(await openBrowser().get('language')).toBe('zh-CN')
  // A shorter text replaces the refused one in `ahead` and reaches the store, so a failure doesn't
  // block later writes.
  await storage.set('language', 'en-US')
  expect(await openBrowser().get('language')).toBe('en-US')
})
