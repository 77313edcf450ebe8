/*
 * Checks which addresses may load by themselves, what a content policy lists for them, and when
 * http becomes https. `setBackend` changes state that the tests share, so the order counts: the
 * last two tables set their own backend, after the tests that rely on the first.
 */
import {system} from '../system'
import {loadable, mayLoadByItself, setBackend, sourcesOf} from '.'

beforeAll(() => setBackend('https://mall.example.com', 'mall.example.com'))

const DELETE = 'api/basic/patient/delete/1'

// The path is decoded without `decodeURIComponent`, which would throw at `%ff`. In "/%61%2570i/x",
// `%61` gives "a", and `%2570` gives "p" in one step because the pattern skips the `25`. So the
// path is checked as "/api/x".
test.each([
  `/${DELETE}`,
  `https://mall.example.com/${DELETE}?x-oss-process=image/resize,w_72`,
  `http://mall.example.com:8080/${DELETE}`,
  ` HTTPS://user@MALL.example.com./API/x`,
  `//m.mall.example.com/open/${DELETE}`,
  `https:/mall.example.com/${DELETE}`,
  `https:\\\\mall.example.com\\${DELETE}`,
  `https://other.example\\@mall.example.com/${DELETE}`,
  `https://ｍall.example.com/${DELETE}`,
  `https://%6dall.example.com/${DELETE}`,
  `https://m\u1806all.example.com/${DELETE}`,
  `ht\ntps://mall.example.com/a\tpi/x`,
  `/pictures/../${DELETE}`,
  `/pictures/%2E%2e/${DELETE}`,
  `/pictures%2F..%2F${DELETE}`,
  `//mall.example.com//${DELETE}`,
  '/%61%2570i/x',
  '/api;a=1/x',
  '/%ff/%61pi/x',
])('the endpoint %j does not load by itself', (address) => expect(mayLoadByItself(address)).toBe(false))

// These are near misses: "api-box.png" isn't a folder `api`, the query isn't looked at, and
// "mall.example.com.a.example" only begins like the backend's host.
test.each([
  '/sandbox/pictures/avatar/1.svg',
  'https://api.mall.example.com/pictures/api-box.png?from=/api/x',
  'https://doctor.example/api/photos/1',
  'https://mall.example.com.a.example/api/x',
  'https://other.example/a\\b@2x.png',
  'data:image/png;base64,/api/AAAA',
  'file:///data/api/1.png',
  '',
])('%j loads', (address) => expect(loadable(address)).toBe(address))

test('phones get the whole address of what loads', () =>
  expect(loadable('//doctor.example/a.png')).toBe('https://doctor.example/a.png'))

// In the second row the backend's file stays, because no other site is listed; its ";" is encoded,
// as it would end the directive. In the last row "other.example" is listed, so both files on the
// backend's own host go, while the one on "img" stays.
test.each([
  {
    addresses: ['//other.example/a.png', 'http://other.example:81/b'],
    lists: ['https://other.example', 'http://other.example:81'],
  },
  {addresses: ['/a;b.png?c', `/${DELETE}`], lists: ['https://mall.example.com/a%3Bb.png']},
  {addresses: ['/', '/pictures/', '/%2F', '/open%2f', 'https://*/a.png', 'data:,a'], lists: []},
  // Another site's picture can redirect to an endpoint of the backend.
  {
    addresses: ['/a.png', 'http://mall.example.com./b.png', '//img.mall.example.com/c.png', '//other.example/d.png'],
    lists: ['https://other.example', 'https://img.mall.example.com/c.png'],
  },
])('a text that names $addresses may load $lists', ({addresses, lists}) =>
  expect(sourcesOf(addresses, true)).toEqual(lists),
)

test('where the login isn’t sent, the mall’s pictures load beside those of other sites', () =>
  expect(sourcesOf(['/a.png', '//other.example/d.png'], false)).toEqual([
    'https://other.example',
    'https://mall.example.com/a.png',
  ]))

test.each([
  {backend: 'https://mall.example.com', isBrowser: false, loaded: 'https://doctor.example:81/a.png?from=http://b'},
  {backend: 'http://192.168.1.2:8080', isBrowser: false, loaded: 'http://doctor.example:81/a.png?from=http://b'},
  {backend: 'https://mall.example.com', isBrowser: true, loaded: 'http://doctor.example:81/a.png?from=http://b'},
])('with the backend $backend, and isBrowser $isBrowser, a picture loads from $loaded', (given) => {
  jest.replaceProperty(system, 'isBrowser', given.isBrowser)
  setBackend(given.backend, 'mall.example.com')
  expect(loadable('http://doctor.example:81/a.png?from=http://b')).toBe(given.loaded)
  expect(loadable(`http://mall.example.com/${DELETE}`)).toBe('data:,')
})

// The pattern drops ":80" only before "/", "?", "#" or the end, so 8080 stays whole.
test.each([
  ['http://mall.example.com:80/a.png', 'https://mall.example.com/a.png'],
  ['http://mall.example.com:8080/a.png', 'https://mall.example.com:8080/a.png'],
])('the port of plain http goes with it: %s loads from %s', (address, loaded) => {
  jest.replaceProperty(system, 'isBrowser', false)
  setBackend('https://mall.example.com', 'mall.example.com')
  expect(loadable(address)).toBe(loaded)
})
