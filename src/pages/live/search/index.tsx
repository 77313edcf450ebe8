/*
 * Searches live rooms and lists them page by page. The current keyword has no state of its own but
 * is read from the arguments of the list, so the header, the panel and the results agree. A press
 * on the header opens the panel, and a word from there goes through `search`, which closes the
 * panel, records the word and reloads the list.
 */
import {postApiLiveStreamingPage} from '@/api/live'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {SearchBoxHeader} from '@/components/common/search-box-header'
import {Skeleton} from '@/components/common/skeleton'
import {HorizontalItem} from '@/components/live/room-card'
import {LIVE_SEARCH_HISTORY_STORAGE_KEY, MAX_RECENT_WORDS} from '@/constants/search'
import {usePagination} from '@/hooks/use-pagination'
import {useSearchHistory} from '@/hooks/use-search-history'
import {useSheet} from '@/hooks/use-sheet'
import {t} from '@/services/intl'
import {SearchPanel} from './search-panel'
import {styles} from './style'

const lines = ['showName', 'showAnchorName']

export default function LiveSearch() {
  const rooms = usePagination({getData: postApiLiveStreamingPage})
  const history = useSearchHistory(LIVE_SEARCH_HISTORY_STORAGE_KEY, MAX_RECENT_WORDS)
  // The panel mounts only when `key` is above 0. Each new `key` mounts a fresh panel, whose text
  // starts again from the current keyword.
  const {key, open, ...sheet} = useSheet()
  const {searchWord = ''} = rooms.args

  // Blanks around a real word are kept: "  " becomes "", but " a " stays " a ". An empty word
  // still reloads the list, which is how a keyword is removed.
  function search(typed: string) {
    // A search text of only blanks is treated as empty. Otherwise the field and the history would show an empty
    // keyword.
    const word = typed.trim() && typed
    sheet.onClose()
    history.add(word)
    rooms.reload({searchWord: word})
  }

  return (
    <PageContainer trackTitle={t('live.liveSearch.title')}>
      <SearchBoxHeader word={searchWord} onPress={open} />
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
      {key > 0 && <SearchPanel key={key} {...sheet} word={searchWord} history={history} onSearch={search} />}
    </PageContainer>
  )
}
