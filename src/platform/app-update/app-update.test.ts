/*
 * Checks which way an update takes: through the browser, or through the native module's download.
 * `open` loads the code anew for a given system and native module, and returns the update function
 * with a spy on the opening of links.
 */
import type {links as Links} from '../links'

const gotAppUpdatePager = jest.fn()

function open(os: 'android' | 'ios', module: object = {gotAppUpdatePager}) {
  jest.resetModules()
  const {NativeModules, Platform} = require('react-native')
  NativeModules.KAVXAppUpdateModule = module
  Platform.OS = os
  // Must be required after the reset and from the same registry as the updater. Otherwise the spy
  // would sit on another `links` object than the one the updater calls.
  const {links}: {links: typeof Links} = require('../links')
  const {gotAppUpdatePagerDefault}: typeof import('.') = require('.')
  return {update: gotAppUpdatePagerDefault, openLink: jest.spyOn(links, 'open').mockResolvedValue()}
}

const downloadUrl = 'https://mall.example/app'

beforeEach(() => gotAppUpdatePager.mockClear())

test('the new version comes through the browser where asked for, on iOS, and without the native module', async () => {
  // The empty object replaces the default module, so there is no native method to call.
  const bare = open('android', {})
  await bare.update({downloadUrl})
  expect(bare.openLink).toHaveBeenCalledWith(downloadUrl)

  const android = open('android')
  await android.update({downloadUrl, isJumpToBrowser: true})
  expect(android.openLink).toHaveBeenCalledWith(downloadUrl)

  const ios = open('ios')
  await ios.update({downloadUrl})
  expect(ios.openLink).toHaveBeenCalledWith(downloadUrl)
  await ios.update({downloadUrl: ''})
  // Still the one call from before: an empty address opens nothing.
  expect(ios.openLink).toHaveBeenCalledTimes(1)
  expect(gotAppUpdatePager).not.toHaveBeenCalled()
})

test('otherwise the phone downloads it, in a window or among the notifications', async () => {
  const {update, openLink} = open('android')
  const customNotification = {title: '更新'}
  await update({downloadUrl, customNotification})
  const inWindow = {showDownloading: true, showNotification: false, directDownload: true, useInternalStorage: false}
  // The notification's texts were given, but undefined is passed on, because the download shows in
  // a window. Only `isUpdateInNotify` below swaps the two flags and hands the texts over.
  expect(gotAppUpdatePager).toHaveBeenLastCalledWith(expect.objectContaining(inWindow), downloadUrl, undefined)

  await update({downloadUrl, customNotification, isUpdateInNotify: true})
  const inNotify = {showDownloading: false, showNotification: true}
  expect(gotAppUpdatePager).toHaveBeenLastCalledWith(expect.objectContaining(inNotify), downloadUrl, customNotification)
  expect(openLink).not.toHaveBeenCalled()
})

test('a browser that does not open does not crash the app', async () => {
  const {update, openLink} = open('android')
  openLink.mockRejectedValue(new Error('no browser'))
  const log = jest.spyOn(console, 'error').mockImplementation()
  // The failed opening must not reject this promise, or the test would end here. It is only
  // logged, and the empty mock keeps that out of the test's output.
  await update({downloadUrl, isJumpToBrowser: true})
  expect(log).toHaveBeenCalledWith('An error occurred', expect.any(Error))
})
