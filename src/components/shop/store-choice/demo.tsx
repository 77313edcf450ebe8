/*
 * Shows the store rows in two demos: one with a fixed pair of stores, one with the search over the
 * same pair. Each demo holds the chosen id itself and starts with the first store.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import type {Demos} from '@/kit/demo'
import {StoreSearch} from './search'
import {StoreChoice} from '.'

/**
 * The first store has hours and a full address. The second has no hours, and its long name and
 * address test the limit of two lines.
 */
const stores: ShopRecord[] = [
  {
    id: 301,
    name: '梧桐里店',
    distance: 0.25,
    openTime: '08:00:00',
    closeTime: '21:30:00',
    address: '上海市徐汇区',
    detailAddress: '梧桐里 21 号',
  },
  {id: 302, name: '晴雨巷药房与健康生活馆旗舰店', distance: 128.5, detailAddress: '晴雨巷 47 号商铺一层靠近东门的一间'},
]

function Choice() {
  const [chosen, setChosen] = useState(301)
  return (
    <DemoPage>
      {stores.map((store) => (
        <Section key={store.id} flush>
          <StoreChoice store={store} isChosen={store.id === chosen} onPress={() => setChosen(store.id)} />
        </Section>
      ))}
    </DemoPage>
  )
}

/**
 * The page arguments are ignored, so all matches come back at once. An empty name matches both
 * stores, and "晴雨" only 302.
 */
async function findStores({name = ''}: PageArgs & {name?: string}) {
  const data = stores.filter((store) => store.name?.includes(name))
  return {data, total: data.length}
}

function Search() {
  const list = usePagination({getData: findStores, initArgs: {name: ''}})
  const [chosen, setChosen] = useState(301)
  return (
    <View style={{height: 420}}>
      <StoreSearch list={list} chosenId={chosen} onChoose={({id}) => setChosen(id)} />
    </View>
  )
}

export default {门店: Choice, 搜索门店: Search} satisfies Demos
