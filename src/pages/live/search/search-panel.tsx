import {useState} from 'react'
import {postApiLiveStreamingPage} from '@/api/live'
import {SearchField} from '@/components/common/search-field'
import {SearchSheet} from '@/components/common/search-sheet'
import {SearchWords} from '@/components/common/search-words'
import {useAnswer} from '@/hooks/use-answer'
import {useDebounced} from '@/hooks/use-debounced'
import type {useSearchHistory} from '@/hooks/use-search-history'
import {t} from '@/services/intl'

interface Props {
  isOpen: boolean
  word: string
  history: ReturnType<typeof useSearchHistory>
  onSearch: (word: string) => void
  onClose: () => void
}

export const SearchPanel = (props: Props) => (
  <SearchSheet visible={props.isOpen} onClose={props.onClose}>
    <Panel {...props} />
  </SearchSheet>
)

function Panel({isOpen, word, history, onSearch, onClose}: Props) {
  const [text, setText] = useState(word)
  const searchWord = useDebounced(text.trim(), 300)
  const {data} = useAnswer(isOpen && searchWord ? postApiLiveStreamingPage : null, {searchWord}, {once: true})
  const names = text ? (data?.data ?? []).map(({name = ''}) => name) : []
  return (
    <>
      <SearchField
        autoFocus
        defaultValue={word}
        placeholder={t('live.liveSearch.searchPlaceHolder')}
        onChange={setText}
        onClear={() => setText('')}
        onSearch={(_, typed) => onSearch(typed)}
        onCancel={onClose}
      />
      <SearchWords suggestions={[...new Set(names)]} history={history} onSearch={onSearch} />
    </>
  )
}
