/*
 * Checks which request `queryFor` makes for a path: first against a finished list whose entries
 * hold patterns, then with an empty list before and after it has arrived. Both tables spread the
 * same `site` and override just what they vary.
 */
import type {DesignPageInfo} from '@/api/design'
import {queryFor} from './matching'

const site = {host: 'a.test', hasInitial: true, pages: [] as DesignPageInfo[]}
/**
 * The class `[` in the first pattern isn't closed, so building its RegExp throws. Each path that
 * matches a later entry also proves that the search goes on after it.
 */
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
])('the path %s is requested as %j', (path, query) => expect(queryFor({...site, pages}, path, '?a=1')).toEqual(query))

test.each([
  {why: 'any page may exist', path: '/index', early: '/index?a=1', late: '/index?a=1'},
  {why: 'only the list names the first page', path: '/', early: undefined, late: undefined},
  {
    why: 'only the list tells a shop’s page from the site’s',
    path: '/shops/7/index',
    early: undefined,
    late: '/shops/7/index',
  },
])('before the list of pages has come, and after it has failed, $why', ({path, early, late}) => {
  // False stands for a list that is still awaited, true for one that has failed.
  const asked = [false, true].map((hasInitial) => queryFor({...site, hasInitial}, path, '?a=1')?.path)
  expect(asked).toEqual([early, late])
})
