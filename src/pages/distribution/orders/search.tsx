/*
 * Puts the search sheet of the orders together with the words searched for earlier. A typed text
 * and a pressed word take the same path: the sheet closes, the word is stored, and the page is
 * replaced by one for that keyword.
 */
import {SearchSheet} from '@/components/common/search-sheet'
import {SearchWords} from '@/components/common/search-words'
import {useSearchHistory} from '@/hooks/use-search-history'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

/**
 * The history is stored under this key, so another key would leave the words saved so far behind.
 */
const ORDER_SEARCH_KEY = 'distribution-order-search-his'

interface Props {
  word: string | undefined
  visible: boolean
  onClose: () => void
}

export function OrderSearch({word, visible, onClose}: Props) {
  const history = useSearchHistory(ORDER_SEARCH_KEY, Infinity, true)
  // An empty text isn't held back: it is stored, and the new page lists all orders. The
  // replacement comes last, because it gives this component's page away.
  const search = (keyword: string) => {
    onClose()
    history.add(keyword)
    NavigationService.replace('DistributionOrders', {keyword})
  }
  return (
    <SearchSheet
      visible={visible}
      defaultValue={word}
      placeholder={t('distribution.order.orderSearch')}
      onSearch={(_, typed) => search(typed)}
      onClose={onClose}
    >
      <SearchWords suggestions={[]} history={history} onSearch={search} />
    </SearchSheet>
  )
}
