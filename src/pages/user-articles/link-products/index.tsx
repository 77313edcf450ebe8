/*
 * Lets the writer of an article search for products and choose those that go with it. The choice
 * starts from the written article and lives in `chosen`, which the checkboxes, the count in the
 * bottom bar and the sheet all share. Nothing is written back until the button is pressed, so
 * leaving the page in another way drops the changes. A new search reloads the list but leaves the
 * choice alone, and the sheet can remove products that the list no longer shows.
 */
import {useState} from 'react'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem} from '@/api/item/search'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Icon} from '@/components/common/icon'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {SearchField} from '@/components/common/search-field'
import {Section} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {productNameOf} from '@/components/product/card-parts/name'
import {themes} from '@/constants/themes'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {changeWritten, getWritten} from '../shared/written-article'
import {ChosenSheet} from './chosen-sheet'
import {ProductRow} from './product-row'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The saved article that gets the goods. Without an id it is the new one. */
    AssociatedProduct: {id?: number | undefined}
  }
}

/**
 * The largest number of products with which the button can be pressed.
 */
const MOST = 9

export default function LinkProducts() {
  const {id} = useRouteParams<'AssociatedProduct'>({id: 'number'})
  const list = usePagination({getData: postApiItemSearchFrontItem})
  // The function runs only on the first render, so a later render doesn't replace the user's
  // choice with the stored one.
  const [chosen, setChosen] = useState<FrontItem[]>(() => getWritten(id).products ?? [])
  const [isOpen, setOpen] = useState(false)

  // Compares ids, because a product from the written article and the same one from the search can
  // be different objects. The checkboxes and the sheet both use it.
  const remove = (product: number) => setChosen((now) => now.filter((item) => item.id !== product))
  const [handBack, , isStillShown] = useSendOnce(async () => {
    // Stored before the wait, so the choice is kept even if the user leaves the page meanwhile.
    // Going back is then skipped, as it would close a different page.
    changeWritten(id, {products: chosen})
    // The button that publishes the article stands in the same place, so a double tap must not reach it.
    if (await isStillShown(DOUBLE_TAP_MS)) NavigationService.goBack()
  })
  // Nine products are fine; the tenth brings up the notice and disables the button until one is
  // removed. The checkboxes keep working, so users can add a product first and then decide which
  // one to give up.
  const isTooMany = chosen.length > MOST
  // The rows also depend on `chosen`, which isn't part of the list's data. `extraData` makes the
  // list draw them again when only the choice changes, for example after a removal in the sheet;
  // otherwise a checkbox could keep its old state.
  return (
    <PageContainer title={t('contentArea.associatedProduct.title')}>
      <SearchField placeholder={t('common.search.placeholder')} onSearch={(keyword) => list.reload({keyword})} />
      <PagedList
        list={list}
        extraData={chosen}
        renderItem={({item}) => (
          <Section>
            <Checkbox
              aria-label={productNameOf(item)}
              checked={chosen.some(({id}) => id === item.id)}
              onChange={(isChosen) => (isChosen ? setChosen((now) => [...now, item]) : remove(item.id))}
            >
              <ProductRow item={item} />
            </Checkbox>
          </Section>
        )}
        skeleton={<Skeleton kind="products" />}
        empty={<NoData kind="products" text={t('design.rankingList.temporarilyNoData')} />}
      />
      <BottomBar
        above={isTooMany && t('contentArea.associatedProduct.limit')}
        summary={
          <Touchable style={styles.summary} onPress={() => setOpen(true)}>
            <Text style={styles.summaryText}>
              {t('contentArea.associatedProduct.chosen', {
                count: <Text style={styles.count}>{chosen.length}</Text>,
              })}
            </Text>
            <Icon type="up" size={14} color={themes.$colorIconBase} />
          </Touchable>
        }
      >
        <BarButton disabled={isTooMany} onPress={handBack}>
          {t('user.updatePhone.nextStep')}
        </BarButton>
      </BottomBar>
      <ChosenSheet visible={isOpen} onClose={() => setOpen(false)} chosen={chosen} onRemove={remove} />
    </PageContainer>
  )
}
