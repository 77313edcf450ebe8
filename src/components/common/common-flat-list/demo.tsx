import {useState} from 'react'
import {View} from 'react-native'
import {post} from '@/api/endpoint'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem} from '@/api/item/search'
import {Empty} from '@/components/common/empty-block'
import {LoadFailed} from '@/components/common/load-failed'
import {Price} from '@/components/common/price'
import {ProductImage} from '@/components/common/product-image'
import {usePagination} from '@/hooks/use-pagination'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {CommonFlatList} from '.'

const row = {flexDirection: 'row', alignItems: 'center', gap: 8} as const
const screen = {height: 480, backgroundColor: '#F5F5F5'}

const Product = ({item}: {item: FrontItem}) => (
  <View style={{...row, padding: 12, marginBottom: 8, borderRadius: 8, backgroundColor: '#FFF'}}>
    <ProductImage src={item.mainImage ?? ''} size={72} />
    <View style={{flex: 1, gap: 8}}>
      <Text numberOfLines={2}>{item.name}</Text>
      <Price item={item} />
    </View>
  </View>
)

const postTrouble = post<void, object>('/sandbox/trouble', {quiet: true, ignoreJudgeSuccess: true})
const spoilNext = () => postTrouble({path: '/api/item/search/front-item', does: 'fail', times: 1})

function Products() {
  const list = usePagination({getData: postApiItemSearchFrontItem})
  const products = list.result.data
  const search = (keyword?: string) => list.setArgs({pageNo: 1, pageSize: 10, keyword})
  const body = () => {
    if (products.length) {
      return (
        <CommonFlatList
          key={list.args.keyword} // another search begins at the top
          data={products}
          renderItem={({item}) => <Product item={item} />}
          onEndReached={list.loadMore}
          ListFooterComponent={list.renderFooter()}
        />
      )
    }
    if (list.isError) return <LoadFailed onRetry={() => list.refresh()} />
    return list.loading ? <Loading style={{marginTop: 80}} /> : <Empty emptyLabel="没有找到商品" />
  }
  return (
    <View style={{gap: 12}}>
      <View style={{...row, flexWrap: 'wrap'}}>
        <Button size="small" onPress={() => search()}>
          全部
        </Button>
        <Button size="small" onPress={() => search('维生素')}>
          维生素
        </Button>
        <Button size="small" onPress={() => search('雨伞')}>
          雨伞
        </Button>
        <Button size="small" onPress={spoilNext}>
          下一次失败
        </Button>
      </View>
      <View style={screen}>{body()}</View>
    </View>
  )
}

const thousand = Array.from({length: 1000}, (_, index) => ({id: index + 1}))

function Rows() {
  const [rows, setRows] = useState(thousand)
  return (
    <View style={screen}>
      <CommonFlatList
        data={rows}
        renderItem={({item, index}) => (
          <View style={{...row, justifyContent: 'space-between', height: 56, paddingHorizontal: 12}}>
            <Text>{`第 ${index + 1} 行，编号 ${item.id}`}</Text>
            <Counter />
            <Button size="small" onPress={() => setRows(rows.toSpliced(index, 1))}>
              删除
            </Button>
          </View>
        )}
      />
    </View>
  )
}

/** What a row remembers stays with its item. */
function Counter() {
  const [count, setCount] = useState(0)
  return (
    <Button size="small" onPress={() => setCount(count + 1)}>
      {`已按 ${count} 次`}
    </Button>
  )
}

export default {分页的商品: Products, 一千行: Rows} satisfies Demos
