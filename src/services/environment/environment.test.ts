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
])('served by %j, the app knows %j', (served, env) => expect(chooseEnv(served)).toMatchObject(env))
