import {loadable, mayLoadByItself, setBackend} from '.'

beforeAll(() => setBackend('https://mall.example.com', 'mall.example.com'))

const DELETE = 'api/basic/patient/delete/1'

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
  `ht\ntps://mall.example.com/a\tpi/x`,
  `/pictures/../${DELETE}`,
  `/pictures/%2E%2e/${DELETE}`,
  `/pictures%2F..%2F${DELETE}`,
  `//mall.example.com//${DELETE}`,
  '/%61%2570i/x',
  '/api;a=1/x',
  '/%ff/%61pi/x',
])('the endpoint %j does not load by itself', (address) => expect(mayLoadByItself(address)).toBe(false))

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
