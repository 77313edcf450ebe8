import {useState} from 'react'
import {postApiLiveStreamingPage} from '@/api/live'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SearchHeaderBar} from '@/components/common/search-header-bar'
import {SearchWords} from '@/components/common/search-words'
import {useAnswer} from '@/hooks/use-answer'
import {useDebounced} from '@/hooks/use-debounced'
import type {useSearchHistory} from '@/hooks/use-search-history'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  isOpen: boolean
  /** What was searched for last. */
  word: string
  history: ReturnType<typeof useSearchHistory>
  onSearch: (word: string) => void
  onClose: () => void
}

/** Covers the page: a field, and below it the rooms that it suggests, or what was searched for before. */
export function SearchPanel(props: Props) {
  const {isOpen, onClose} = props
  useBackKey(onClose, isOpen)
  return (
    <BottomSheet
      visible={isOpen}
      closable={false}
      needSafeTop
      style={styles.sheet}
      useScrollView={false}
      onClose={onClose}
    >
      <Panel {...props} />
    </BottomSheet>
  )
}

function Panel({isOpen, word, history, onSearch, onClose}: Props) {
  const [text, setText] = useState(word)
  const searchWord = useDebounced(text.trim(), 300)
  const {data} = useAnswer(isOpen && searchWord ? postApiLiveStreamingPage : null, {searchWord}, {once: true})
  const names = text ? (data?.data ?? []).map(({name = ''}) => name) : []
  return (
    <>
      <SearchHeaderBar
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
