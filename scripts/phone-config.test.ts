/** @jest-environment node */
import {execFileSync} from 'node:child_process'

// No browser shows this: on a phone `links.canOpen` says no to every scheme that the build hasn't named.
test('a phone’s build may look for the dialler and the map app', () => {
  const command = [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json']
  const env = {...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'}
  const {ios, android} = JSON.parse(execFileSync(process.execPath, command, {env}).toString())._internal.modResults

  expect(ios.infoPlist.LSApplicationQueriesSchemes).toEqual(expect.arrayContaining(['tel', 'iosamap']))
  const queries = JSON.stringify(android.manifest.manifest.queries)
  for (const scheme of ['tel', 'amapuri']) expect(queries).toContain(`"android:scheme":"${scheme}"`)
})
