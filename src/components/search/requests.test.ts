/*
 * Checks how `toServiceArgs` turns a search's arguments into the backend's query. It is called
 * directly, so no request is sent.
 */
import type {SearchArgs} from './context'
import {toServiceArgs} from './requests'

/**
 * The page that is filled in when the arguments name none.
 */
const page = {pageNo: 1, pageSize: 20}

// `toEqual` ignores properties that are undefined, so `geoLocation: {}` also matches a record
// whose `lon` and `lat` are undefined. The price 0 must survive while empty texts go, which a
// plain check for truthy values would break.
test.each<{why: string; args: SearchArgs; sent: object}>([
  {why: 'an empty search', args: {}, sent: {...page, geoLocation: {}}},
  {
    why: 'a place and a page, without the unknown `selectKey`',
    args: {pageNo: 3, lon: 121.4, lat: 31.2, selectKey: 'item', optionalParams: '{}'},
    sent: {pageNo: 3, pageSize: 20, geoLocation: {lon: 121.4, lat: 31.2}, optionalParams: '{}'},
  },
  {
    why: 'chosen attributes, without empty groups',
    args: {attributes: {规格: ['24粒', '48粒'], 剂型: []}},
    sent: {...page, geoLocation: {}, attributes: ['规格:24粒', '规格:48粒']},
  },
  {
    why: 'several categories, of which it takes only one',
    args: {frontCategoryId: [5, 6]},
    sent: {...page, geoLocation: {}, frontCategoryId: 5},
  },
  {
    why: 'filters that are off, which it doesn’t get',
    args: {frontCategoryId: [], inStock: '', lowPrc: 0, highPrc: '', keyword: '', areaMerchantId: ''},
    sent: {...page, geoLocation: {}, lowPrc: 0},
  },
  {
    why: 'ids from a link, which are texts or not in a list',
    args: {campaignId: '801', shopIds: 7, brandIds: '12'},
    sent: {...page, geoLocation: {}, campaignId: 801, shopIds: [7], brandIds: ['12']},
  },
])('the backend gets the right arguments for $why', ({args, sent}) => expect(toServiceArgs(args)).toEqual(sent))
