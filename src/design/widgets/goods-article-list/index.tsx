/*
 * Shows products and articles in two tabs. One hook finds the goods for the source settings,
 * another asks for a single page of articles, and both run whichever tab is selected. The selected
 * tab only decides which draw function is called. Each of these chooses between failure, skeletons
 * and rows by its own answer, so a failure in one tab leaves the other usable.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {getApiItemContentArticlePage} from '@/api/item/article'
import type {ArticleRecord} from '@/api/item/article'
import {ARTICLE_ITEM_HEIGHT, ARTICLE_PICTURE, ArticleItem} from '@/components/article/article-item'
import {LoadFailed} from '@/components/common/load-failed'
import {FlowList} from '@/components/common/scroller/flow-list'
import {ItemList} from '@/components/product/item-list'
import {RowSkeletons} from '@/design/blocks/row-skeletons'
import {useItemByType} from '@/design/blocks/use-item-by-type'
import type {ItemSource, PickedItems} from '@/design/blocks/use-item-by-type'
import {countExpected} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {styles} from './style'

interface Settings extends PickedItems, Pick<ItemSource, 'type' | 'number'> {
  goodsListTitle: string
  articleTitle: string
  /** Other widgets call this `idsStr`. */
  goodsIds: string
  articleIdsStr: string
  /** Only the length of this list counts. */
  articleList: unknown[]
}

/**
 * The options are fixed for this widget and stand outside the component, so the list gets the same
 * object on each render.
 */
const OPTIONS = {itemListType: 'twoInLine', showName: true, showLowPrice: true, showHighPrice: true}

const drawArticle = (article: ArticleRecord) => <ArticleItem item={article} />

/** Two tabs with goods and articles. Both are loaded at once, so that a change of tab doesn't have to wait. */
export default function GoodsArticleList({designContext, shopInfo}: DesignWidgetProps<Settings>) {
  const {type = 'ITEMS', SHOP, MERCHANT, VARIETY, goodsIds: idsStr, articleIdsStr, articleList} = designContext
  // Only the intelligent source gets a number; one that is left in the settings of another type is
  // dropped.
  const number = type === 'INTELLIGENT' ? designContext.number : undefined
  const source = {type, SHOP, MERCHANT, VARIETY, idsStr, number, inStock: true, shopInfo}
  const goods = useItemByType(source)
  // Three entries give a page of 3. A missing or empty list gives 1, so that the request doesn't
  // ask for a page of no rows.
  const pageSize = articleList?.length || 1
  const articles = useAnswer(
    getApiItemContentArticlePage,
    {id: articleIdsStr ?? '', pageNo: 1, pageSize},
    {once: 'half-hourly'},
  )

  // This must be one of the keys below, because `onChange` stores the key of the pressed tab.
  const [selected, setSelected] = useState('GOODS')
  const tabs = [
    {key: 'GOODS', title: designContext.goodsListTitle || t('design.goodsArticleList.goods')},
    {key: 'ARTICLE', title: designContext.articleTitle || t('design.articleCenter.compName')},
  ]

  function drawGoods() {
    // An error takes the place of the list only if there are no goods; goods that are already
    // there stay visible.
    if (goods.isError && !goods.items.length) {
      return <LoadFailed size="small" error={goods.error} onRetry={goods.refetch} />
    }
    return (
      <ItemList
        data={goods.items}
        skeletons={goods.isPending ? countExpected(source) : 0}
        options={OPTIONS}
        borderRadius={8}
        itemWrap={styles.card}
        contentContainerStyle={styles.goods}
      />
    )
  }

  function drawArticles() {
    // The check is for undefined, so an answer of null counts as an answer and gives an empty list
    // instead of endless skeletons. It comes before the error check, so rows that are there win
    // over a failure.
    if (articles.data !== undefined) {
      const rows = articles.data?.data ?? []
      return <FlowList data={rows} renderRow={drawArticle} rowHeight={ARTICLE_ITEM_HEIGHT} />
    }
    if (articles.isError) return <LoadFailed size="small" error={articles.error} onRetry={articles.refetch} />
    // As many grey rows appear as the request asks for, so the page changes little when the
    // articles arrive.
    return <RowSkeletons count={pageSize} picture={ARTICLE_PICTURE} rowStyle={styles.greyArticle} />
  }

  // The other tab's content isn't mounted, but its answer is held by the hooks above, so it is
  // there at once when the tab is selected again.
  return (
    <>
      <Tabs
        tabs={tabs}
        onChange={(_, {key}) => setSelected(key)}
        tabsBarWrapStyle={styles.bar}
        tabStyle={styles.tab}
        tabTextStyle={styles.tabText}
        tabActiveTextStyle={styles.selectedText}
      />
      {selected === 'GOODS' ? drawGoods() : <View style={styles.articles}>{drawArticles()}</View>}
    </>
  )
}
