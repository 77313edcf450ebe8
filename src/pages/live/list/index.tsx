/*
 * Shows the live rooms in a list that a header button switches between one and two columns, next
 * to a button for the search. The rooms are loaded by the page and not by the list, so a switch
 * keeps them.
 */
import {useState} from 'react'
import {postApiLiveStreamingPage} from '@/api/live'
import {HeaderButton} from '@/components/common/header/header-button'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Room, RoomSkeleton} from './room'
import {styles} from './style'

/** All live rooms, in one column with their goods or in two columns without. */
export default function LiveList() {
  // Also the key of the list: a switch mounts a new one, since React Native's FlatList can't
  // change `numColumns` while mounted.
  const [columns, setColumns] = useState(1)
  const rooms = usePagination({getData: postApiLiveStreamingPage, initArgs: {pageSize: 1000}})
  // Decides the button's icon and label as well; the label names the layout to which a press
  // leads, not the current one.
  const isSingle = columns === 1
  return (
    <PageContainer
      title={t('live.list.header')}
      rightContent={
        <>
          <HeaderButton
            icon={isSingle ? 'list-row' : 'list-card'}
            label={t(isSingle ? 'live.list.twoColumns' : 'live.list.oneColumn')}
            onPress={() => setColumns(isSingle ? 2 : 1)}
          />
          <HeaderButton
            icon="search"
            label={t('live.liveSearch.title')}
            onPress={() => NavigationService.navigate('LiveSearch')}
          />
        </>
      }
    >
      <PagedList
        key={columns}
        list={rooms}
        numColumns={columns}
        onEndReachedThreshold={0.2}
        contentContainerStyle={styles.list}
        skeleton={<RoomSkeleton />}
        empty={<NoData hasLink />}
        renderItem={({item}) => <Room room={item} isSingle={isSingle} />}
      />
    </PageContainer>
  )
}
