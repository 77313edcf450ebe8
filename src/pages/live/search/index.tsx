import {useState} from 'react'
import {View} from 'react-native'
import {postApiLiveStreamingPage} from '@/api/live'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {HorizontalItem} from '@/components/live/room-card'
import {LIVE_SEARCH_HISTORY_STORAGE_KEY} from '@/constants/search'
import {usePagination} from '@/hooks/use-pagination'
import {useSearchHistory} from '@/hooks/use-search-history'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {SearchPanel} from './search-panel'
import {styles} from './style'

const lines = ['showName', 'showAnchorName']

/** All live rooms, or those that a word is found in. */
export default function LiveSearch() {
  const rooms = usePagination({getData: postApiLiveStreamingPage})
  const history = useSearchHistory(LIVE_SEARCH_HISTORY_STORAGE_KEY, 5)
  const [isOpen, setOpen] = useState(false)
  const {searchWord = ''} = rooms.args

  function search(typed: string) {
    const word = typed.trim() && typed // of blanks alone, box and history would show nothing
    setOpen(false)
    history.add(word)
    rooms.reload({searchWord: word})
  }

  return (
    <PageContainer trackTitle={t('live.liveSearch.title')}>
      <View style={styles.header}>
        <HeaderButton icon="left" label={t('common.modal.backBtn')} onPress={NavigationService.pop} />
        <Touchable
          aria-label={`${t('home.search.label')} ${searchWord}`}
          style={styles.reach}
          onPress={() => setOpen(true)}
        >
          <View style={styles.box}>
            <Icon type="search" size={18} style={styles.searchIcon} />
            <Text numberOfLines={1} style={[styles.word, !searchWord && styles.placeholder]}>
              {searchWord || t('home.search.label')}
            </Text>
          </View>
        </Touchable>
      </View>
      <PagedList
        list={rooms}
        onEndReachedThreshold={0.2}
        contentContainerStyle={styles.rooms}
        skeleton={<Skeleton kind="products" />}
        empty={<NoData kind="search" />}
        renderItem={({item}) => (
          <HorizontalItem data={item} contentShow={lines} numberOfLines={2} style={styles.room} />
        )}
      />
      <SearchPanel
        isOpen={isOpen}
        word={searchWord}
        history={history}
        onSearch={search}
        onClose={() => setOpen(false)}
      />
    </PageContainer>
  )
}
