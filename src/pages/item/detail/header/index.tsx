import {memo} from 'react'
import {Actions} from './actions'
import {SearchBar} from './search-bar'
import {TabStrip} from './tab-strip'
import type {ItemTab} from './tab-strip'

export type {ItemTab}

interface Props {
  /** The tabs show once the buyer has scrolled down. */
  showTab: boolean
  activeTab: ItemTab
  onTab: (tab: ItemTab) => void
}

export const ItemHeader = ({showTab, activeTab, onTab}: Props) => (
  <>
    <Bar />
    {showTab && <TabStrip activeTab={activeTab} onTab={onTab} />}
  </>
)

/** It stays as it is while the tabs follow the scrolling. */
const Bar = memo(function Bar() {
  return (
    <SearchBar>
      <Actions />
    </SearchBar>
  )
})
