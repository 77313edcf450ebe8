/** @jest-environment jsdom */
import {NativeModules} from 'react-native'
import type {Storage} from './types'

jest.unmock('@react-native-async-storage/async-storage')
globalThis.setImmediate ??= require('node:timers').setImmediate // phones have it, jsdom has not

type Done<Result = void> = (error: null, result?: Result) => void

/** What the library finds on a phone. */
function phoneDisk() {
  const texts = new Map<string, string>()
  return {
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

function openPhone(): Storage {
  NativeModules.RNCAsyncStorage = phoneDisk()
  return require('.').storage
}

function openBrowser() {
  let storage!: Storage
  jest.isolateModules(() => ({storage} = require('./index.web')))
  return storage
}

function openForbidden() {
  const disk = jest.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new Error('SecurityError')
  })
  const storage = openBrowser()
  disk.mockRestore()
  return storage
}

test.each([
  ['a phone', openPhone],
  ['a browser', openBrowser],
  ['a browser that forbids it', openForbidden],
])('%s keeps texts as they are', async (_, open) => {
  const storage = open()
  await storage.setMultiple([
    ['flag', '1'],
    ['broken', '{"a":'],
  ])
  await storage.set('empty', '')
  expect(await storage.get('empty')).toBe('')
  expect(await storage.get('absent')).toBeNull()
  expect(await storage.getMultiple(['flag', 'absent', 'broken'])).toEqual([
    ['flag', '1'],
    ['absent', null],
    ['broken', '{"a":'],
  ])
  await storage.remove('flag')
  await storage.removeMultiple(['empty'])
  expect(await storage.getKeys()).toEqual(['broken'])
  await storage.clearStorage()
  expect(await storage.getKeys()).toEqual([])
})

test('a full browser says so and keeps what it has', async () => {
  const storage = openBrowser()
  await storage.set('language', 'zh-CN')
  await expect(storage.set('language', 'x'.repeat(9_000_000))).rejects.toMatchObject({reason: 'failed'})
  expect(await storage.get('language')).toBe('zh-CN')
})
