import {useState} from 'react'
import type {ReactNode} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {SearchHeaderBar} from '@/components/common/search-header-bar'
import {SearchWords} from '@/components/common/search-words'
import {RECENT_WORDS, SEARCH_HISTORY_STORAGE_KEY} from '@/constants/search'
import {useSearchHistory} from '@/hooks/use-search-history'
import {useCommonData} from '@/services/common-data'
import type {CommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useSuggestions} from './use-suggestions'

interface Props {
  /** What was searched for last. */
  word?: string | undefined
  common: CommonData['searchCommonWords']
  /** Puts the results in the place of this page. */
  onSearch: (keyword: string) => void
  /** Unless given, an arrow leads back. */
  onCancel?: () => void
  /** At the right of the field. */
  children?: ReactNode
}

/** What staff look for with a customer is the customer's: the next one must not find it, nor this one the staff's own. */
function useHistory() {
  const history = useSearchHistory(SEARCH_HISTORY_STORAGE_KEY, RECENT_WORDS)
  return useCommonData().customerId ? {...history, words: [], add() {}} : history
}

/** A field, and below it what it suggests, or what the shopper and others have searched for. */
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
      <SearchHeaderBar
        isHeader
        autoFocus
        defaultValue={word}
        placeholder={common.defaultWord}
        onChange={setTyped}
        onClear={undefined} // the words stay until something else is typed
        onSearch={submit}
        onCancel={onCancel}
      >
        {children}
      </SearchHeaderBar>
      <SearchWords suggestions={suggestions} history={history} hotWords={common.hotWords} onSearch={submit} />
    </PageContainer>
  )
}
