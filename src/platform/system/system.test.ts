/*
 * Feeds the system fixed language tags. `doMock` isn't hoisted, so the system is required only
 * after it.
 */
import type {System} from './types'

test('phones name their languages with the script, the app without', () => {
  jest.doMock('expo-localization', () => ({
    getLocales: () => ['zh-Hans-CN', 'zh-Hant-TW', 'en-US', 'zh'].map((languageTag) => ({languageTag})),
  }))
  const {system}: {system: System} = require('.')
  expect(system.getLocales()).toEqual(['zh-CN', 'zh-TW', 'en-US', 'zh'])
})
