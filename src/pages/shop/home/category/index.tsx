/*
 * Shows a store's goods in a side column of top categories and a pane with chips for the second
 * level. Data comes in two steps: the top level is loaded first, then the children of the selected
 * top category, and both must be known before goods are requested. The isPlatform flag of the
 * first answer travels down to the second request, so that both levels come from the same source,
 * the store or the mall. The choice at each level is kept as an id in the state of the component
 * that draws it.
 */
import {memo, useState} from 'react'
import {View} from 'react-native'
import type {ShopCategory} from '@/api/item/category'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {CategoryChips, CategoryChipsSkeleton} from '@/components/product/category/category-chips'
import {CategoryItems} from '@/components/product/category/category-items'
import {CategoryRowsSkeleton} from '@/components/product/category/category-row'
import {SideColumn, SideColumnSkeleton} from '@/components/product/category/side-column'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'
import {findNamed, getSecondLevel, getTopLevel} from './queries'
import type {TopLevel} from './queries'

const styles = createStyle({
  body: {flex: 1, flexDirection: 'row', backgroundColor: '$white'},
  pane: {flex: 1},
})

/** The id of an additional category that holds all goods in stock. */
const EVERYTHING = 10000

interface Props {
  shopId: number
  /** The names or ids of the categories that a link opens, one for each level. */
  shopFId?: string
  shopSId?: string
}

/**
 * The store's goods by category, in two levels. It is memoized, because the cart changes often and these lists are
 * long.
 */
export const StoreCategories = memo(function StoreCategories(props: Props) {
  const topLevel = useAnswer(getTopLevel, props.shopId, {once: true})
  return (
    <Answered answer={topLevel} skeleton={<BrowserSkeleton />}>
      {(found) => <Browser {...found} {...props} />}
    </Answered>
  )
})

function Browser({categories, shopFId, ...props}: TopLevel & Props) {
  // The added category comes last and makes sure that the list is never empty, so the fallback to
  // the first entry below finds one even without any other category.
  const tops = [...categories, {id: EVERYTHING, name: t('shop.category.everything')}]
  // The link is looked up once, when the browser is mounted. A later change of shopFId doesn't
  // move the selection.
  const [chosen, setChosen] = useState(() => findNamed(tops, shopFId)?.id)
  const top = tops.find(({id}) => id === chosen) ?? tops[0]
  // The key on the pane mounts a new one for each top category, so a second-level choice doesn't
  // carry over to the next. The new shelf looks up shopSId again among its own categories.
  return (
    <View style={styles.body}>
      <SideColumn categories={tops} selected={tops.indexOf(top)} onSelect={({id}) => setChosen(id)} />
      <View style={styles.pane}>
        <Pane key={top.id} top={top} {...props} />
      </View>
    </View>
  )
}

function Pane({top, isPlatform, ...props}: Props & {top: ShopCategory; isPlatform: boolean}) {
  const seconds = useAnswer(getSecondLevel, {shopId: props.shopId, parentId: top.id, isPlatform}, {once: true})
  // A top category without children is a valid answer, not an empty one: its shelf still offers
  // the chip for all and lists the goods of the category itself.
  return (
    <Answered answer={seconds} isEmpty={() => false} skeleton={<PaneSkeleton />}>
      {(found) => <Shelf top={top} seconds={found} {...props} />}
    </Answered>
  )
}

function Shelf({top, seconds, shopId, shopSId}: Props & {top: ShopCategory; seconds: ShopCategory[]}) {
  const [chosen, setChosen] = useState(() => findNamed(seconds, shopSId)?.id)
  // Without a choice, or with an id that isn't in the list, the index is -1 and second is
  // undefined. The chips have one more entry in front, so -1 selects chip 0, the one for all, and
  // the category at index 1 selects chip 2. A press on chip 0 reads place -1, which clears the
  // choice again.
  const index = seconds.findIndex(({id}) => id === chosen)
  const second = seconds[index]

  // For top category 3012 with the children 30121 and 30122, the chip for all gives the three ids
  // together. The category of all goods must send no ids, because its own id is made up here.
  const getFilters = () => {
    if (second) return {shopCategoryId: second.id, shopCategoryIds: [second.id]}
    return top.id === EVERYTHING ? {} : {shopCategoryIds: [top.id, ...seconds.map(({id}) => id)]}
  }
  // Only an empty categoryIdList counts as not linked. If the field is absent, the goods are
  // requested as usual. The key mounts a new list for each chip, with 0 for the one for all.
  return (
    <CategoryChips
      names={[t('shop.category.all'), ...seconds.map(({name}) => name)]}
      selected={index + 1}
      onSelect={(place) => setChosen(seconds[place - 1]?.id)}
    >
      {second?.categoryIdList?.length === 0 ? (
        // The category isn't linked to any of the mall's, so it has no goods yet.
        <NoData kind="products" size="small" text={t('design.category.empty')} />
      ) : (
        <CategoryItems key={second?.id ?? 0} filters={{shopId, ...getFilters()}} />
      )}
    </CategoryChips>
  )
}

const PaneSkeleton = () => (
  <>
    <CategoryChipsSkeleton />
    <CategoryRowsSkeleton />
  </>
)

/**
 * The pane looks the same while either level loads, so it doesn't jump when the top level arrives
 * and the second is still on its way.
 */
const BrowserSkeleton = () => (
  <View style={styles.body}>
    <SideColumnSkeleton />
    <View style={styles.pane}>
      <PaneSkeleton />
    </View>
  </View>
)
