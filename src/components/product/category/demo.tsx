/*
 * Gallery demo of the category chips above a product row and its loading state, in a box of fixed
 * height.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {CategoryChips} from './category-chips'
import {CategoryRow, CategoryRowsSkeleton} from './category-row'

/**
 * Seven names fill three rows of the panel's grid, and the long one tests wrapping.
 */
const names = ['退烧药', '物理降温', '成人感冒', '儿童感冒', '清热解毒', '止咳化痰与咽喉护理用药', '鼻炎']
const item = {
  id: 1,
  shopId: 1,
  name: '家用医用级静音制氧机（带雾化功能） 5升机',
  advertise: '两年质保，只换不修',
  mainImage: '/sandbox/pictures/product/concentrator-706.svg',
  salePrc: 12_899,
  originalPrc: 15_999,
}

export default {
  很多分类: function Many() {
    // `CategoryChips` keeps no selection, so the demo must.
    const [selected, setSelected] = useState(0)
    return (
      <View style={{height: 340, marginLeft: 100, backgroundColor: '#FFF'}}>
        <CategoryChips names={names} selected={selected} onSelect={setSelected}>
          <CategoryRow item={item} />
          <CategoryRowsSkeleton />
        </CategoryChips>
      </View>
    )
  },
} satisfies Demos
