import type {SearchArgs} from './context'
import {toServiceArgs} from './requests'

const page = {pageNo: 1, pageSize: 20}

test.each<{why: string; args: SearchArgs; sent: object}>([
  {why: 'nothing is asked', args: {}, sent: {...page, geoLocation: {}}},
  {
    why: 'a place, a page and what the search has no use for',
    args: {pageNo: 3, lon: 121.4, lat: 31.2, selectKey: 'item', optionalParams: '{}'},
    sent: {pageNo: 3, pageSize: 20, geoLocation: {lon: 121.4, lat: 31.2}, optionalParams: '{}'},
  },
  {
    why: 'chosen attributes, and a group without any',
    args: {attributes: {规格: ['24粒', '48粒'], 剂型: []}},
    sent: {...page, geoLocation: {}, attributes: ['规格:24粒', '规格:48粒']},
  },
  {why: 'one category', args: {frontCategoryId: [5, 6]}, sent: {...page, geoLocation: {}, frontCategoryId: 5}},
  {
    why: 'filters that are off',
    args: {frontCategoryId: [], inStock: '', lowPrc: 0, highPrc: '', keyword: '', areaMerchantId: ''},
    sent: {...page, geoLocation: {}, lowPrc: 0},
  },
  {
    why: 'ids that came as texts, or alone',
    args: {campaignId: '801', shopIds: 7, brandIds: '12'},
    sent: {...page, geoLocation: {}, campaignId: 801, shopIds: [7], brandIds: ['12']},
  },
])('$why', ({args, sent}) => expect(toServiceArgs(args)).toEqual(sent))
