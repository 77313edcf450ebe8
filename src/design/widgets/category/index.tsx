/*
 * Lets the shopper browse three levels of categories: a row at the top, a column at the side, and
 * a pane with the third level and its goods. The first level is awaited before the browser is
 * drawn; the branch below the current category follows. The choice is held as ids in one state,
 * and positions are worked out from the answers at each render. A tap in the row or the column, or
 * a pull in the pane, replaces that state.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {FrontCategory} from '@/api/item/category'
import {Answered} from '@/components/common/answered'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {CategoryChipsSkeleton} from '@/components/product/category/category-chips'
import {CategoryRowsSkeleton} from '@/components/product/category/category-row'
import {SideColumn, SideColumnSkeleton} from '@/components/product/category/side-column'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {parseUrl, readQuery} from '@/utils/url'
import {ItemPane, useWhereabouts} from './item-pane'
import {PullHint, usePull} from './pull'
import {getBranch, getTopLevel} from './queries'
import {SearchRow} from './search-row'
import {styles} from './style'
import {TopRow, TopRowSkeleton} from './top-row'

export interface Settings {
  showSearchRow: boolean
}

/**
 * The mall's categories in three levels, with the goods of the third. This widget fills its page, and scrolls by
 * itself.
 */
export default function Category({designContext}: DesignWidgetProps<Settings>) {
  const topLevel = useAnswer(getTopLevel, undefined, {once: 'half-hourly'})
  return (
    <View style={styles.fill}>
      {!!designContext.showSearchRow && <SearchRow />}
      <Answered answer={topLevel} skeleton={<BrowserSkeleton />}>
        {(tops) => <Browser tops={tops} />}
      </Answered>
    </View>
  )
}

/**
 * `findIndex` gives -1 for an id that is missing, undefined or NaN, and the maximum turns that
 * into 0. An unknown choice so falls back to the first entry. An empty list gives 0 too, though
 * nothing stands there.
 */
const indexOrFirst = (categories: FrontCategory[], wanted?: number) =>
  Math.max(
    0,
    categories.findIndex(({id}) => id === wanted),
  )

/**
 * Each change replaces the whole object. A new top category so drops the old `secondId` and
 * `isPulled`, and opens at its first second-level category.
 */
interface Choice {
  topId?: number
  secondId?: number
  isPulled?: boolean
}

function Browser({tops}: {tops: FrontCategory[]}) {
  const {path} = useRouteParams<'Activity'>()
  // The address of the page sets only the first choice; a later change of `path` does not move it.
  const [choice, setChoice] = useState((): Choice => {
    const {fId, subId} = readQuery(parseUrl(path).querystring)
    return {topId: Number(fId), secondId: Number(subId)}
  })
  const topIndex = indexOrFirst(tops, choice.topId)
  const top = tops[topIndex]

  const branch = useAnswer(getBranch, top.id, {once: 'half-hourly', exact: true})
  const seconds = branch.data
  const isLoading = !seconds && !branch.isError
  const secondIndex = indexOrFirst(seconds ?? [], choice.secondId)
  const second = seconds?.at(secondIndex)

  const whereabouts = useWhereabouts()
  // From position 2 a pull leads to position 1. Pulls at the first category do nothing, nor do
  // pulls during loading, so quick ones can't run past a branch that hasn't come yet.
  const pull = usePull(() => {
    if (topIndex > 0 && !isLoading) setChoice({topId: tops[topIndex - 1].id, isPulled: true})
  })

  // The order of the cases matters. An answer without a second or third level counts as empty, and
  // the error shows only if there is no answer to fall back on.
  const face = () => {
    if (second?.child?.length) {
      // ItemPane remembers the position of its chip. The key mounts it anew for each second-level
      // category, so that it starts at the first chip.
      return <ItemPane key={second.id} categories={second.child} whereabouts={whereabouts} listRef={pull.listRef} />
    }
    if (seconds) return <NoData kind="products" size="small" text={t('design.category.empty')} />
    if (!isLoading) return <LoadFailed size="small" error={branch.error} onRetry={branch.refetch} />
    return <PaneSkeleton pulledTo={choice.isPulled && topIndex > 0 ? top.name : undefined} />
  }

  return (
    <>
      <TopRow categories={tops} selected={topIndex} onSelect={({id}) => setChoice({topId: id})} />
      <View style={styles.body}>
        {isLoading ? (
          <SideColumnSkeleton />
        ) : (
          <SideColumn
            key={top.id}
            categories={seconds ?? []}
            selected={secondIndex}
            onSelect={({id}) => setChoice({topId: top.id, secondId: id})}
          />
        )}
        <View testID="category-pane" style={styles.pane} {...pull.handlers}>
          {face()}
        </View>
      </View>
    </>
  )
}

const PaneSkeleton = ({pulledTo}: {pulledTo?: string}) => (
  <>
    {pulledTo ? <PullHint name={pulledTo} /> : <CategoryChipsSkeleton />}
    <CategoryRowsSkeleton />
  </>
)

const BrowserSkeleton = () => (
  <>
    <TopRowSkeleton />
    <View style={styles.body}>
      <SideColumnSkeleton />
      <View style={styles.pane}>
        <PaneSkeleton />
      </View>
    </View>
  </>
)
