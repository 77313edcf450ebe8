/*
 * Shows a paged list in two layouts, as rows and as two columns under a heading. Both get their
 * products from the same request through `usePagination`, which holds the rows and the arguments.
 * A search passes its keyword to `reload`, and `PagedList` then draws whatever state the list is
 * in. Neither demo handles loading, failure or further pages itself.
 */
import {View} from 'react-native'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem} from '@/api/item/search'
import {SearchDemo} from '@/components/common/answered/search-demo'
import {NoData} from '@/components/common/no-data'
import {Price} from '@/components/common/price'
import {ProductImage} from '@/components/common/product-image'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'
import {PagedList} from '.'

/**
 * Shared by the rows and the tiles. It is spread into both inside `createStyle`, which is where
 * its `$white` gets resolved.
 */
const card = {gap: 8, padding: 12, borderRadius: 8, backgroundColor: '$white'} as const

const styles = createStyle({
  row: {...card, flexDirection: 'row', marginHorizontal: '$pageMargin', marginTop: '$cardGap'},
  words: {flex: 1, justifyContent: 'space-between'},
  tile: {...card, margin: 4},
  heading: {padding: 8, fontSize: 16, fontWeight: '500'},
})

/**
 * A product may lack a picture or come with null for it. The image then gets an empty address.
 */
const Product = ({item}: {item: FrontItem}) => (
  <View style={styles.row}>
    <ProductImage src={item.mainImage ?? ''} size={72} />
    <View style={styles.words}>
      <Text numberOfLines={2}>{item.name}</Text>
      <Price item={item} />
    </View>
  </View>
)

function Rows() {
  const products = usePagination({getData: postApiItemSearchFrontItem})
  return (
    <SearchDemo onSearch={(keyword) => products.reload({keyword})}>
      <PagedList list={products} renderItem={({item}) => <Product item={item} />} empty={<NoData kind="products" />} />
    </SearchDemo>
  )
}

/**
 * The heading takes its keyword from the list's `shownArgs` and not from a state of its own.
 * Before any keyword is set it says 全部商品.
 */
function Columns() {
  const products = usePagination({getData: postApiItemSearchFrontItem})
  return (
    <SearchDemo onSearch={(keyword) => products.reload({keyword})}>
      <PagedList
        list={products}
        masonry
        numColumns={2}
        skeleton={<Skeleton kind="grid" />}
        ListHeaderComponent={<Text style={styles.heading}>{products.shownArgs?.keyword ?? '全部商品'}</Text>}
        renderItem={({item}) => (
          <View style={styles.tile}>
            <ProductImage src={item.mainImage ?? ''} size={96} />
            <Text>{item.name}</Text>
            <Price item={item} />
          </View>
        )}
      />
    </SearchDemo>
  )
}

export default {分页的商品: Rows, 两列和标题: Columns} satisfies Demos
