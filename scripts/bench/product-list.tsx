/*
 * Fetches products once after mounting, stretches the answer to the full count and hands it to the
 * app's own list. The same page serves as subject and as yardstick: the address decides whether
 * rows are drawn as product cards or as plain text.
 */
import {useEffect, useState} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import type {FrontItem} from '@/api/item/search'
import {CommonFlatList} from '@/components/common/common-flat-list'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {Portal} from '@/kit/portal'
import {Text} from '@/kit/text'

// Shows a thousand products as in a store. With "?bare" in the address, the list shows only their names.

const COUNT = 1000
const isBare = window.location.search === '?bare'
const store = {key: 'store', name: 'ShopHome', params: {shopId: 301}}

async function getItems() {
  const body = JSON.stringify({pageSize: COUNT})
  const headers = {'design-site-locale': 'zh-CN'}
  const answer = await fetch('/api/item/search/front-item', {method: 'POST', headers, body})
  const {data}: {data: FrontItem[]} = (await answer.json()).data
  // The answer may hold fewer products than asked for. With 30, index 30 takes the first product
  // again but gets id 31, so no two rows share an id.
  return Array.from({length: COUNT}, (_, index) => ({...data[index % data.length]!, id: index + 1}))
}

const drawName = ({item}: {item: FrontItem}) => <Text style={{height: 148}}>{item.name}</Text>
const drawCard = ({item}: {item: FrontItem}) => <ProductHorizontal item={item} wrapStyle={{marginBottom: 8}} />

export function App() {
  const [items, setItems] = useState<FrontItem[]>()
  // `void` drops the promise, since React would take a returned value for the effect's cleanup.
  useEffect(() => void getItems().then(setItems), [])
  return (
    <Portal.Host>
      <NavigationRouteContext.Provider value={store}>
        {items && <CommonFlatList data={items} renderItem={isBare ? drawName : drawCard} />}
      </NavigationRouteContext.Provider>
    </Portal.Host>
  )
}
