/*
 * Draws the bar of quick filters above the results. Its scrolling part holds attribute panels for
 * users who sell for a commission and service chips for others, and the button for the full drawer
 * stays beside it.
 */
import {useRef} from 'react'
import {View} from 'react-native'
import type {ViewInstance} from 'react-native'
import {SideScroller} from '@/components/common/side-scroller'
import {t} from '@/services/intl'
import {useSearch} from '../context'
import {AttributeFilters} from './attribute-filters'
import {FilterButton} from './filter-button'
import {FilterChip} from './filter-chip'
import {offeredServices} from './services'
import {styles} from './style'

export function QuickFilters() {
  const {isDistribution} = useSearch()
  // The attribute panels use this view as their container. `collapsable={false}` keeps React
  // Native from flattening it away.
  const bar = useRef<ViewInstance>(null)
  return (
    <View ref={bar} collapsable={false} style={styles.bar}>
      <SideScroller contentContainerStyle={styles.chips}>
        {isDistribution ? <AttributeFilters bar={bar} /> : <Services />}
      </SideScroller>
      <FilterButton />
    </View>
  )
}

function Services() {
  const {args, aggregations, filter} = useSearch()
  // Switching a chip on stores the service's key in its field, and switching it off stores an
  // empty text.
  return offeredServices(aggregations).map(({fieldName, key, message}) => (
    <FilterChip key={fieldName} isOn={!!args[fieldName]} onChange={(isOn) => filter({[fieldName]: isOn ? key : ''})}>
      {t(message)}
    </FilterChip>
  ))
}
