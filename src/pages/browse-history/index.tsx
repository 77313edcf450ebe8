/*
 * Lists the items that the user has looked at, under a title for each day, and lets them be
 * deleted one by one or several at once. usePagination loads the pages, and useEditing adds the
 * edit mode around that list and deleteHistory. The button in the header, the rows and the footer
 * all get the same `editing`, which is how they share the mode and the ticks.
 */
import {getApiItemContentUpPageUPItem, postApiItemContentUpBatchCancel} from '@/api/item/user-operations'
import type {ItemOfUser} from '@/api/item/user-operations'
import {EditableRow} from '@/components/common/editable-list'
import {EditButton, EditFooter} from '@/components/common/editable-list/controls'
import {useEditing} from '@/components/common/editable-list/use-editing'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {productNameOf} from '@/components/product/card-parts/name'
import {SavedItem} from '@/components/product/saved-item'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {getDayLabel} from './days'
import {styles} from './style'

/**
 * Goes with both the reading and the deleting, so that both mean the same kind of record.
 */
const VIEWS = {targetType: 'ITEM', opType: 'LOOK'} as const

const getHistory = ({pageNo = 1, pageSize = 10}: PageArgs) =>
  getApiItemContentUpPageUPItem({pageNo, pageSize, ...VIEWS})

/**
 * Takes a list, so one row and many go the same way in a single request. If it fails, the error
 * leaves before the toast, and nothing claims success.
 */
async function deleteHistory(views: readonly ItemOfUser[]) {
  await postApiItemContentUpBatchCancel({id: views.map(({id}) => id), ...VIEWS})
  Toast.info(t('member.browserRecord.deleteOk'))
}

/**
 * Stands outside the component, so each render passes the same function to the rows.
 */
const drawItem = (item: ItemOfUser) => <SavedItem item={item} />

export default function BrowseHistory() {
  // The list to draw is the one that useEditing returns, not the one that goes in.
  const {editing, list} = useEditing(usePagination({getData: getHistory, refreshOnReturn: true}), deleteHistory)
  return (
    <PageContainer
      title={t('member.browserRecord.browserLog')}
      rightContent={list.rows.length > 0 && <EditButton editing={editing} />}
    >
      <PagedList
        list={list}
        empty={<NoData text={t('member.browserRecord.noRecord')} hasLink />}
        skeleton={<Skeleton kind="products" />}
        contentContainerStyle={styles.list}
        renderItem={({item, index}) => {
          // The first row has no row before it: `rows[-1]` is undefined, so it gets a title. Since
          // the title depends on the neighbour, it passes to the next item when the first of a day
          // is deleted.
          const day = getDayLabel(item, list.rows[index - 1])
          return (
            <>
              {!!day && (
                <Text role="heading" style={styles.day}>
                  {day}
                </Text>
              )}
              <EditableRow editing={editing} row={item} name={productNameOf(item)} drawCard={drawItem} />
            </>
          )
        }}
      />
      <EditFooter editing={editing} />
    </PageContainer>
  )
}
