/*
 * Loads the tab counts of a store, then shows two rows of tabs with the matching list below. The
 * page owns the type, while `OrderTabs` remembers the sub-tab for each type and holds the one
 * reason sheet that all cards share. The counts decide which sub-tabs exist, and they are fetched
 * again whenever staff change a tab or a card refreshes its data.
 */
import {useState} from 'react'
import {queryTabNumber} from '@/api/order-management/orders'
import type {OmsTabCounts} from '@/api/order-management/orders'
import type {Id} from '@/api/types'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useSheet} from '@/hooks/use-sheet'
import {Tabs} from '@/kit/tabs'
import {formatCount, ORDER_TABS} from '@/pages/order-management/shared/vocabulary'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {ReasonSheet} from './actions/reason-sheet'
import type {ReasonQuestion} from './actions/reason-sheet'
import {OrderList} from './list'
import {subTabsOf} from './sub-tabs'
import {styles} from './style'
import {TabsSkeleton} from './tabs-skeleton'

interface Props {
  storeId: Id<'store'>
  type: OrderType
  onTypeChange: (type: OrderType) => void
  /** The text that staff have searched for. */
  word: string | undefined
  /** The number of searches. Each one begins in the first tabs. */
  searches: number
  pageSize: number | undefined
}

/** The orders of one store: a tab for each way of delivery, and in it one for each thing to do. */
export function StoreOrders(props: Props) {
  // The counts depend on the store alone, not on `word`, so a search doesn't narrow the numbers in
  // the tabs.
  const counts = useAnswer(queryTabNumber, {storeId: props.storeId}, {isLive: true})
  // An answer without a single key counts as empty and shows no tabs at all. `OrderTabs` is keyed
  // by `searches`, so a new search drops the chosen sub-tabs but leaves `type`, which the page
  // holds.
  return (
    <Answered
      answer={counts}
      skeleton={<TabsSkeleton />}
      isEmpty={(data) => !Object.keys(data).length}
      empty={<NoData kind="orders" />}
    >
      {(data) => <OrderTabs key={props.searches} {...props} counts={data} refreshCounts={counts.refetch} />}
    </Answered>
  )
}

function OrderTabs({
  type,
  onTypeChange,
  counts,
  refreshCounts,
  ...query
}: Props & {counts: OmsTabCounts; refreshCounts: () => unknown}) {
  // The sub-tab chosen for each type, by key. A type without an entry shows its first sub-tab.
  const [chosen, setChosen] = useState<Partial<Record<OrderType, string>>>({})
  // `key` is taken out because React treats it as the element's identity, and it has to be passed
  // by itself rather than in a spread.
  const {key, open, ...sheet} = useSheet()
  // Undefined until a card first asks, and until then no `ReasonSheet` is mounted.
  const [question, setQuestion] = useState<ReasonQuestion>()
  // Goes down to each card, so it keeps its identity between renders. Otherwise `renderItem` and
  // the memoized cards would be renewed each time.
  const askReason = usePersistFn((asked: ReasonQuestion) => {
    setQuestion(asked)
    open()
  })
  // Computed anew from the latest counts. If no sub-tab is left, `tabType` is an empty text, the
  // second row is hidden and the list still loads with the type alone.
  const subTabs = subTabsOf(type, counts)
  // The chosen tab may disappear with its last order.
  const tabType = (subTabs.find(({key}) => key === chosen[type]) ?? subTabs[0])?.key ?? ''
  // The list's key joins type, sub-tab and search text, so changing one of them mounts a new list
  // with fresh pages instead of keeping the rows of the former one.
  return (
    <>
      <Tabs
        type="segmentation"
        tabTextStyle={styles.type}
        tabs={ORDER_TABS.map(({key, title, counts: map}) => ({
          title: t('orderManagement.desk.type', {type: t(title), count: formatCount(counts[map]?.[key])}),
        }))}
        page={ORDER_TABS.findIndex(({key}) => key === type)}
        onChange={(index) => {
          onTypeChange(ORDER_TABS[index]!.key)
          void refreshCounts()
        }}
      />
      {subTabs.length > 0 && (
        <Tabs
          key={type}
          tabs={subTabs}
          page={subTabs.findIndex(({key}) => key === tabType)}
          onChange={(_, {key}) => {
            // Keeps the choices of the other types: after `EXPRESS` is set to `WAIT_REVIEW`, a
            // choice in `FLASH` leaves it there for the way back.
            setChosen({...chosen, [type]: key})
            void refreshCounts()
          }}
        />
      )}
      <OrderList
        key={`${type} ${tabType} ${query.word}`}
        {...query}
        orderType={type}
        tabType={tabType}
        refreshCounts={refreshCounts}
        askReason={askReason}
      />
      {question && <ReasonSheet key={key} {...sheet} {...question} />}
    </>
  )
}
