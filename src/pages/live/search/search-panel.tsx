/*
 * Suggests room names while somebody types, and passes a submitted or chosen word to the page. The
 * typed text is trimmed and delayed before it is sent, and the names in the answer are shown along
 * with the history.
 */
import {useState} from 'react'
import {postApiLiveStreamingPage} from '@/api/live'
import {SearchSheet} from '@/components/common/search-sheet'
import {SearchWords} from '@/components/common/search-words'
import {useAnswer} from '@/hooks/use-answer'
import {useDebounced} from '@/hooks/use-debounced'
import type {useSearchHistory} from '@/hooks/use-search-history'
import {t} from '@/services/intl'

interface Props {
  visible: boolean
  word: string
  history: ReturnType<typeof useSearchHistory>
  onSearch: (word: string) => void
  onClose: () => void
}

export function SearchPanel({visible, word, history, onSearch, onClose}: Props) {
  const [text, setText] = useState(word)
  const searchWord = useDebounced(text.trim(), 300)
  // A hidden sheet or a blank text passes null in place of the request.
  const {data} = useAnswer(visible && searchWord ? postApiLiveStreamingPage : null, {searchWord}, {once: true})
  // This checks `text`, not the delayed `searchWord`, so clearing the field removes the
  // suggestions at once instead of 300 ms later.
  const names = text ? (data?.data ?? []).map(({name = ''}) => name) : []
  return (
    <SearchSheet
      visible={visible}
      defaultValue={word}
      placeholder={t('live.liveSearch.searchPlaceHolder')}
      onChange={setText}
      onClear={() => setText('')}
      onSearch={(_, typed) => onSearch(typed)}
      onClose={onClose}
    >
      <SearchWords suggestions={[...new Set(names)]} history={history} onSearch={onSearch} />
    </SearchSheet>
  )
}
