/*
 * Demonstrates the filter bar with made-up options and without a backend. Each demo keeps its own
 * `args`, and its `filter` merges changes into them, so the chips and the drawer react to presses.
 */
import {useState} from 'react'
import type {Demos} from '@/kit/demo'
import {SearchContext} from '../context'
import type {Search, SearchArgs} from '../context'
import {QuickFilters} from '.'

const valuesOf = (...names: string[]) => names.map((name) => ({name}))

const aggregations: Search['aggregations'] = {
  attributes: [
    {group: '剂型', nameAndCounts: valuesOf('胶囊', '片剂', '颗粒散剂', '口服液体', '软膏乳霜', '贴剂', '喷雾滴剂')},
    {group: '适用人群', nameAndCounts: valuesOf('成人', '儿童', '孕产妇')},
    {group: '药品类别', nameAndCounts: valuesOf('非处方药', '处方药', '中药饮片')},
  ],
  brands: ['鹿鸣谷制药', '青梧药业', '名字非常长的大药厂股份有限公司'].map((name, key) => ({key, name})),
  shopBusinessTypes: [{key: 'SELF_SUPPORT'}],
  shopTypes: [{key: 'O2O'}],
}

/**
 * `mode` is spread last and can replace any field. The cast is needed because only the fields that
 * the filters read are supplied.
 */
const demo = (mode: Partial<Search>) =>
  function Demo() {
    const [args, setArgs] = useState<SearchArgs>({inStock: true})
    const filter = (changes: Partial<SearchArgs>) => setArgs((now) => ({...now, ...changes}))
    return (
      <SearchContext value={{args, aggregations, filter, ...mode} as Search}>
        <QuickFilters />
      </SearchContext>
    )
  }

export default {一般: demo({}), 推广时: demo({isDistribution: true})} satisfies Demos
