/*
 * Checks how a source is completed before loading: addresses become https, a backend endpoint
 * becomes an empty data address unless the caller vouches for it, and a source without an address
 * stays as it is.
 */
import {completeSource} from '.'

test.each([
  [
    {uri: '//pictures.test/a.png', headers: {}},
    {uri: 'https://pictures.test/a.png', headers: {}},
  ],
  [{uri: 'http://pictures.test/a.png'}, {uri: 'https://pictures.test/a.png'}],
  [{uri: '/api/basic/patient/delete/1'}, {uri: 'data:,'}],
  [{}, {}],
  [7, 7],
  [null, null],
])('the source %j becomes %j', (source, asked) => expect(completeSource(source)).toEqual(asked))

test('an endpoint that the backend itself names loads, and by https too', () =>
  expect(completeSource({uri: 'http://mall.test/api/captcha'}, true)).toEqual({uri: 'https://mall.test/api/captcha'}))
