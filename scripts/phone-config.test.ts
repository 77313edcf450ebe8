/** @jest-environment node */
import {execFileSync} from 'node:child_process'

const readJson = (command: string, ...args: string[]) => {
  const env = {...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'}
  return JSON.parse(execFileSync(process.execPath, [require.resolve(command), ...args, '--json'], {env}).toString())
}

// These settings have no effect in the browser, so no other test would notice a mistake.
test('a phone’s build finds dialler and map app, is always light, keeps its data and asks in both languages', () => {
  const config = readJson('expo/bin/cli', 'config', '--type', 'introspect')
  const {ios, android} = config._internal.modResults

  expect(ios.infoPlist.LSApplicationQueriesSchemes).toEqual(expect.arrayContaining(['tel', 'iosamap', 'weixinULAPI']))
  // These schemes open the app: its own, and its id at WeChat.
  expect(JSON.stringify(ios.infoPlist.CFBundleURLTypes)).toMatch(/"pkzr","kwzb","wx\w+"/)
  // An iPhone asks for permissions with these texts.
  const questions = Object.keys(ios.infoPlist).filter((key) => key.includes('UsageDescription'))
  expect(Object.keys(config.locales.en.ios).toSorted()).toEqual(questions.toSorted())

  const queries = JSON.stringify(android.manifest.manifest.queries)
  for (const scheme of ['tel', 'amapuri']) expect(queries).toContain(`"android:scheme":"${scheme}"`)

  expect(JSON.stringify(android.strings)).toContain('"expo_system_ui_user_interface_style"')
  expect(android.manifest.manifest.application[0].$).toMatchObject({
    'android:allowBackup': 'false',
    'android:dataExtractionRules': '@xml/data_extraction_rules',
  })
})

test('Android hands each link over to React Native, also after a second prebuild', async () => {
  const file = 'package/android/app/src/main/java/com/helloworld/MainActivity.kt'
  const written = execFileSync('tar', ['-xzOf', require.resolve('expo/template.tgz'), file]).toString()
  const prebuild = async (contents: string): Promise<string> => {
    const {mods} = require('./android-links')({name: '', slug: ''})
    return (await mods.android.mainActivity({modRequest: {}, modResults: {contents}})).modResults.contents
  }
  const once = await prebuild(written)
  expect(once).toMatch(
    /class MainActivity : ReactActivity\(\) \{\n.*\n +override fun onNewIntent\(.*\{\n +setIntent\(intent\)/,
  )
  expect(await prebuild(once)).toBe(once)
})

// Apple wants an explanation from every app with this library, because it can ask for the position at any time.
test('iPhones do without the library that finds Android phones', () => {
  const {dependencies} = readJson('expo/bin/autolinking', 'react-native-config', '--platform', 'ios')
  expect(Object.keys(dependencies)).not.toContain('@react-native-community/geolocation')
  expect(Object.keys(dependencies)).toContain('react-native-maps')
})
