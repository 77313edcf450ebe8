/*
 * Puts a search field above its children and lays the results over them. The typed text passes
 * through a delay before it is sent, so a request isn't made for each letter.
 */
import {useState} from 'react'
import type {PropsWithChildren} from 'react'
import {ScrollView, View} from 'react-native'
import {SearchField} from '@/components/common/search-field'
import {useAnswer} from '@/hooks/use-answer'
import {useDebounced} from '@/hooks/use-debounced'
import {useBackKey} from '@/kit/overlay/use-back-key'
import type {Poi} from '@/platform/geocoding'
import {t} from '@/services/intl'
import {mapSearch} from '@/services/map'
import {Places} from './places'
import {styles} from './style'

const TYPING_MS = 500

const searchEverywhere = (keyword: string) => mapSearch.placeSearch(keyword)

type Props = PropsWithChildren<{
  isHeader?: boolean
  placeholder?: string
  onChoose: (poi: Poi) => void
}>

/** A search for places. The results cover the children until the field is cleared, which the back key does too. */
export function PoiAutocomplete({isHeader, placeholder, onChoose, children}: Props) {
  const [typed, setTyped] = useState('')
  // Serves as the key of the field. A change from 0 to 1 mounts a new, empty field, since `typed`
  // isn't passed back into it.
  const [searches, setSearches] = useState(0)
  const keyword = useDebounced(typed, TYPING_MS)
  // `keyword` trails `typed` by up to 500 ms, and without a keyword nothing is asked.
  const found = useAnswer(keyword ? searchEverywhere : null, keyword, {once: true})

  function close() {
    setTyped('')
    setSearches(searches + 1) // The next search begins with an empty field.
  }
  useBackKey(close, !!typed, true)

  // The results need both texts. After the first letter the children stay in sight until the
  // keyword follows; after clearing, `typed` is empty at once and hides the results while the old
  // keyword lingers.
  return (
    <>
      <SearchField
        key={searches}
        isHeader={isHeader}
        placeholder={placeholder ?? t('address.poiPicker.SearchPlaceholder')}
        onChange={(text) => setTyped(text.trim())}
        onSearch={setTyped}
      />
      <View style={styles.body}>
        {children}
        {!!typed && !!keyword && (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
            style={styles.results}
            contentContainerStyle={{flexGrow: 1}}
          >
            <Places answer={found} onChoose={onChoose} />
          </ScrollView>
        )}
      </View>
    </>
  )
}
