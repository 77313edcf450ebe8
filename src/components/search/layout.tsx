import {useState} from 'react'
import type {ReactNode} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {t} from '@/services/intl'
import {useSearch} from './context'
import {QuickFilters} from './filters'
import {SearchHeader} from './header'
import {PurposeBand} from './purpose-band'
import {SearchResults} from './results'
import {SortBar} from './sort-bar'

interface Props {
  /** The shopper's position isn't known yet. */
  positionLoading?: boolean
  /** Set if the buyer adds goods for a campaign. */
  gatherOrder?: {bottomBar: ReactNode; onAdded: () => void}
}

/** The whole page of a search. It needs a `SearchProvider` above it. */
export const SearchLayout = ({positionLoading, gatherOrder}: Props) => (
  <PageContainer trackTitle={t('member.search.trackTitle')} forceInset={gatherOrder ? undefined : {bottom: 'never'}}>
    <SearchHeader />
    {positionLoading ? <Skeleton kind="grid" /> : <SearchPanel gatherOrder={gatherOrder} />}
    {gatherOrder?.bottomBar}
  </PageContainer>
)

export const SearchSkeleton = ({isDistribution}: {isDistribution?: boolean | undefined}) => (
  <PageContainer>
    <SearchHeader isDistribution={isDistribution} />
    <Skeleton kind={isDistribution ? 'products' : 'grid'} />
  </PageContainer>
)

interface PanelProps extends Pick<Props, 'gatherOrder'> {
  /** The index of the tab that holds the panel. The backend gets it when the results are sorted. */
  currentIndex?: number
}

/** Sorting, filters and results, without a page's frame. */
export function SearchPanel({gatherOrder, currentIndex}: PanelProps) {
  const {args} = useSearch()
  const [itemCols, setItemCols] = useState<1 | 2>(2)
  return (
    <>
      <SortBar {...{itemCols, setItemCols, currentIndex}} />
      {args.sortType !== 'shop' && (
        <>
          <QuickFilters />
          <PurposeBand />
        </>
      )}
      <SearchResults itemCols={itemCols} onAdded={gatherOrder?.onAdded} />
    </>
  )
}
