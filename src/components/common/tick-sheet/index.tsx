import {useState} from 'react'
import type {ComponentProps} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {SearchBar} from '@/kit/search-bar'
import {t} from '@/services/intl'
import {styles} from './style'
import {TickRow} from './tick-row'

interface Props<Row> {
  title: string
  list: ComponentProps<typeof PagedList<Row>>['list']
  keyOf: (row: Row) => number | string
  placeholder: string
  /** Called with an empty text to show all rows again. */
  onSearch: (words: string) => void
  /** Searches after every letter, and not only when the text is submitted. */
  whileTyping?: boolean
  chosen: readonly Row[]
  onChoose: (rows: Row[]) => void
  buttonText?: string
  visible: boolean
  onClose: () => void
}

/** Lets the user search a list and tick several of its rows. Ticked rows stay in sight during the next searches. */
export function TickSheet<Row extends {name: string}>({chosen, onChoose, keyOf, list, ...props}: Props<Row>) {
  const {title, placeholder, onSearch, whileTyping, buttonText, ...sheet} = props
  const [ticked, setTicked] = useState(() => [...chosen])
  /** The ticked rows that stand above the search results. */
  const [kept, setKept] = useState<Row[]>([])
  const isAmong = (rows: readonly Row[], row: Row) => rows.some((one) => keyOf(one) === keyOf(row))

  const search = (words = '') => {
    setKept(words ? ticked.filter(({name}) => name) : [])
    onSearch(words)
  }
  const tick = (row: Row) => {
    const others = ticked.filter((one) => keyOf(one) !== keyOf(row))
    setTicked(others.length < ticked.length ? others : [...ticked, row])
  }
  const choose = () => {
    onChoose(ticked)
    sheet.onClose()
  }

  return (
    <BottomSheet {...sheet} title={title} useScrollView={false} footerProps={{btnText: buttonText, onPress: choose}}>
      <SearchBar
        placeholder={placeholder}
        showCancelButton
        cancelText={t('common.action.cancel')}
        wrapperStyle={styles.search}
        onChange={whileTyping ? search : undefined}
        onSubmit={search}
        onClear={search}
        onCancel={search}
      />
      <PagedList
        list={{...list, rows: [...kept, ...list.rows.filter((row) => !isAmong(kept, row))]}}
        extraData={ticked}
        keyExtractor={(row) => String(keyOf(row))}
        empty={<NoData kind="search" size="small" />}
        size="small"
        renderItem={({item}) => (
          <TickRow isTicked={isAmong(ticked, item)} onPress={() => tick(item)}>
            {item.name}
          </TickRow>
        )}
      />
    </BottomSheet>
  )
}
