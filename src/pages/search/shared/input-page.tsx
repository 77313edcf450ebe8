import {useState} from 'react'
import type {ReactNode} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {SearchField} from '@/components/common/search-field'
import {SearchWords} from '@/components/common/search-words'
import {MAX_RECENT_WORDS, SEARCH_HISTORY_STORAGE_KEY} from '@/constants/search'
import {useSearchHistory} from '@/hooks/use-search-history'
import {useCommonData} from '@/services/common-data'
import type {CommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useSuggestions} from './use-suggestions'

interface Props {
  word?: string | undefined
  common: CommonData['searchCommonWords']
  /** Must replace this page with the results, so that "back" doesn't return to it. */
  onSearch: (keyword: string) => void
  /** Called by a cancel button. Without it, the page has a back arrow instead. */
  onCancel?: () => void
  children?: ReactNode
}

/** Searches for a customer aren't stored: the next customer must not see them, nor this one the employee's own. */
function useHistory() {
  const history = useSearchHistory(SEARCH_HISTORY_STORAGE_KEY, MAX_RECENT_WORDS)
  return useCommonData().customerId ? {...history, words: [], add() {}} : history
}

export function SearchInputPage({word, common, onSearch, onCancel, children}: Props) {
  const history = useHistory()
  const [typed, setTyped] = useState('')
  const suggestions = useSuggestions(typed)

  function submit(text: string) {
    const keyword = text.trim() || common.defaultWord
    onSearch(keyword)
    history.add(keyword)
  }

  return (
    <PageContainer trackTitle={t('member.searchPop.trackTitle')} name={t('home.search.label')}>
      <SearchField
        isHeader
        autoFocus
        defaultValue={word}
        placeholder={common.defaultWord}
        onChange={setTyped}
        onClear={undefined} // The suggestions stay until something else is typed.
        onSearch={submit}
        onCancel={onCancel}
      >
        {children}
      </SearchField>
      <SearchWords suggestions={suggestions} history={history} hotWords={common.hotWords} onSearch={submit} />
    </PageContainer>
  )
}
