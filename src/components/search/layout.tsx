import {useState} from 'react'
import type {ReactNode} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {t} from '@/services/intl'
import {CampaignBand} from './campaign-band'
import {useSearch} from './context'
import {FilterQuick} from './filters'
import {SearchHeader} from './header'
import {SearchResults} from './results'
import {SortBar} from './sort-bar'

interface Props {
  /** The place is still looked for. */
  positionLoading?: boolean
  /** An order is gathered for a campaign. */
  gatherOrder?: {bottomBar: ReactNode; onAdded: () => void}
}

/** What a search has found, and all that changes it. Stands in a `SearchProvider`. */
export const SearchLayout = ({positionLoading, gatherOrder}: Props) => (
  <PageContainer trackTitle={t('member.search.trackTitle')} forceInset={gatherOrder ? undefined : {bottom: 'never'}}>
    <SearchHeader />
    {positionLoading ? <Skeleton kind="grid" /> : <SearchPanel gatherOrder={gatherOrder} />}
    {gatherOrder?.bottomBar}
  </PageContainer>
)

/** Before the search can begin. */
export const SearchWaiting = ({isDistribution}: {isDistribution?: boolean | undefined}) => (
  <PageContainer>
    <SearchHeader isDistribution={isDistribution} />
    <Skeleton kind={isDistribution ? 'products' : 'grid'} />
  </PageContainer>
)

interface PanelProps extends Pick<Props, 'gatherOrder'> {
  /** In which tab of its page it stands. The backend is told when the results are sorted. */
  currentIndex?: number
}

/** Without a page around it: how to sort and filter, and what was found. */
export function SearchPanel({gatherOrder, currentIndex}: PanelProps) {
  const {args} = useSearch()
  const [itemCols, setItemCols] = useState<1 | 2>(2)
  return (
    <>
      <SortBar {...{itemCols, setItemCols, currentIndex}} />
      {args.sortType !== 'shop' && <FilterQuick />}
      {gatherOrder && <CampaignBand />}
      <SearchResults itemCols={itemCols} onAdded={gatherOrder?.onAdded} />
    </>
  )
}
