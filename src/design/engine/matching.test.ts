import {queryFor} from './matching'

const pages = [
  {path: '/broken/([)'},
  {path: '/home', isIndex: true},
  {path: '/activity/:id'},
  {path: '/topics/(.*)?'},
  {path: '/a.b'},
  {path: '/shops/7/index'},
]
const parts = '[{"partKey":"body"}]'

test.each([
  ['/', {path: '/home?a=1', parts}],
  ['/activity/42', {path: '/activity/42?a=1', parts}],
  ['/activity', undefined],
  ['/activity/42/more', undefined],
  ['/topics', {path: '/topics?a=1', parts}],
  ['/topics/cold/children', {path: '/topics/cold/children?a=1', parts}],
  ['/a-b', undefined],
  ['/shops/12/index', {path: '/shops/12/index', owner: '12', parts: ''}],
  ['/shops/7/index', {path: '/shops/7/index?a=1', parts}],
])('what is asked for %s', (path, query) => expect(queryFor(pages, path, '?a=1')).toEqual(query))
