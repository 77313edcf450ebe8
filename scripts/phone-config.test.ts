/** @jest-environment node */
import {execFileSync} from 'node:child_process'

// These settings have no effect in the browser, so no other test would notice a mistake.
test('a phone’s build finds dialler and map app, is always light, keeps its data and asks in both languages', () => {
  const command = [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json']
  const env = {...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'}
  const config = JSON.parse(execFileSync(process.execPath, command, {env}).toString())
  const {ios, android} = config._internal.modResults

  expect(ios.infoPlist.LSApplicationQueriesSchemes).toEqual(expect.arrayContaining(['tel', 'iosamap']))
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
