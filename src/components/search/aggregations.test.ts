/*
 * Checks that chosen options fill in only for filters that have none on offer.
 */
import type {SearchAggregations} from '@/api/item/search'
import {withChosenOptions} from './aggregations'

test('a filter without options lists the ones that are already chosen', () => {
  // The offered brand 2 stays and the chosen brand 1 isn't added. Both values of 规格 join one group
  // although another attribute stands between them, and MERCHANT_CATEGORY is left out.
  const answer: SearchAggregations = {
    brands: [{key: 2, name: '云杉'}],
    attributes: [],
    chosen: [
      {type: 'ATTRIBUTE', key: '规格', name: '24粒'},
      {type: 'BRAND', key: 1, name: '松果湾'},
      {type: 'ATTRIBUTE', key: '剂型', name: '胶囊'},
      {type: 'MERCHANT_CATEGORY', key: 3, name: '感冒'},
      {type: 'ATTRIBUTE', key: '规格', name: '48粒'},
      {type: 'FRONT_CATEGORY', key: 5, name: '家庭常备'},
    ],
  }
  expect(withChosenOptions(answer)).toEqual({
    ...answer,
    attributes: [
      {group: '规格', nameAndCounts: [{name: '24粒'}, {name: '48粒'}]},
      {group: '剂型', nameAndCounts: [{name: '胶囊'}]},
    ],
    frontCategories: [{key: 5, name: '家庭常备'}],
  })
})
