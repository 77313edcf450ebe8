/*
 * Checks how the environment follows from what the server names, or from the build if there is no
 * server. `toMatchObject` compares just the listed fields, so a row names only what matters to it.
 */
import {chooseEnv} from '.'

const url = 'http://localhost:8200'

test.each([
  [null, {envName: 'prod', url: 'https://mall.example.com', host: 'mall.example.com', enableTrack: true}],
  [
    {name: 'sandbox', url},
    {envName: 'sandbox', url, host: 'localhost', prefixes: [url, 'pkzr://']},
  ],
  [
    {name: 'test', url},
    {envName: 'test', url, prefixes: [url, 'kwzb://']},
  ],
  [
    {name: 'some other', url},
    {envName: 'prod', url},
  ],
])('a page from the server %j has the environment %j', (served, env) => expect(chooseEnv(served)).toMatchObject(env))

test('a phone uses the environment of its build, and a browser that of its server', () => {
  const phone = 'http://192.168.1.7:8080'
  Object.assign(process.env, {EXPO_PUBLIC_ENVIRONMENT: 'sandbox', EXPO_PUBLIC_SANDBOX_URL: phone})
  // Drops the modules loaded above, so that the `require` below evaluates them again with the new
  // variables. The `chooseEnv` imported at the top keeps its old ones.
  jest.resetModules()
  const built: typeof import('.') = require('.')
  expect(built.chooseEnv(null)).toMatchObject({envName: 'sandbox', url: phone})
  expect(built.chooseEnv({name: 'sandbox', url})).toMatchObject({envName: 'sandbox', url})
  expect(built.chooseEnv({name: '', url})).toMatchObject({envName: 'prod', url})
})
