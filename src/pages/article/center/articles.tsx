/*
 * Shows the articles of one category at a time, under tabs for the first level and a row for the
 * second. The chosen first level is state of the component, while the chosen second level lives in
 * the query of the list. Choosing in either row reloads the list with a category of the second
 * level.
 */
import {useState} from 'react'
import {getApiItemContentArticlePage} from '@/api/item/article'
import type {ArticleCategory} from '@/api/item/article'
import {ArticleItem} from '@/components/article/article-item'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {t} from '@/services/intl'
import {CategoryTabs} from './category-tabs'
import {RelatedGoods} from './related-goods'
import {styles} from './style'
import {SubCategories} from './sub-categories'

interface Query extends PageArgs {
  /** A category of the second level. */
  categoryId: number | undefined
  title?: string
}

/** Categories of the first level have no articles of their own. */
const getArticles = async ({categoryId, ...query}: Query) =>
  categoryId === undefined ? null : getApiItemContentArticlePage({categoryId, ...query})

/**
 * Undefined if there is no second level, which makes getArticles give null without a request.
 */
const firstOf = ({subCategories}: ArticleCategory) => subCategories?.[0]?.id

interface Props {
  categories: ArticleCategory[]
  keyword: string
}

export function Articles({categories, keyword}: Props) {
  // The list of categories must not be empty, because the first one is taken unchecked.
  const [category, setCategory] = useState(categories[0]!)
  const list = usePagination({
    getData: getArticles,
    initArgs: {categoryId: firstOf(category), ...(keyword && {title: keyword})},
    refreshOnReturn: true,
    endText: 'order.manage.noMore',
  })

  // Both steps belong together: without the reload, the tabs would show the new category above the
  // articles of the old one.
  const choose = (next: ArticleCategory) => {
    setCategory(next)
    list.reload({categoryId: firstOf(next)})
  }
  // The related goods follow the first level, so a choice in the second row leaves them as they
  // are.
  return (
    <>
      <CategoryTabs categories={categories} selectedId={category.id} onChange={choose} />
      {!!category.subCategories?.length && (
        <SubCategories
          categories={category.subCategories}
          selectedId={list.args.categoryId}
          onChange={(categoryId) => list.reload({categoryId})}
        />
      )}
      <PagedList
        list={list}
        ListHeaderComponent={<RelatedGoods categoryId={category.id} />}
        contentContainerStyle={styles.list}
        renderItem={({item}) => <ArticleItem item={item} wrapStyle={styles.article} />}
        empty={<NoData kind="articles" text={t('design.rankingList.temporarilyNoData')} />}
      />
    </>
  )
}
