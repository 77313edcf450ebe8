import {useState} from 'react'
import {ScrollView, View} from 'react-native'
import {postApiLiveStreamingPage} from '@/api/live'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {useDebounced} from '@/hooks/use-debounced'
import type {useSearchHistory} from '@/hooks/use-search-history'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {SearchBar} from '@/kit/search-bar'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {themes} from '@/utils/style'
import {panelStyles as styles, searchBarStyles} from './style'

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
  const suggestions = text ? (data?.data ?? []) : []
  return (
    <>
      <View style={styles.header}>
        <SearchBar
          autoFocus
          defaultValue={word}
          placeholder={t('live.liveSearch.searchPlaceHolder')}
          searchIcon={<Icon type="search" size={18} color={themes.$colorIconAssist} />}
          styles={searchBarStyles}
          onChange={setText}
          onClear={() => setText('')}
          onSubmit={onSearch}
        />
        <Touchable style={styles.cancel} onPress={() => onClose()}>
          <Text style={styles.cancelText}>{t('live.liveSearch.cancel')}</Text>
        </Touchable>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {suggestions.length > 0
          ? suggestions.map(({id, name = ''}) => (
              <Touchable key={id} style={styles.suggestion} onPress={() => onSearch(name)}>
                <Text numberOfLines={1} style={styles.suggestionText}>
                  {name}
                </Text>
              </Touchable>
            ))
          : history.words.length > 0 && <History {...history} onSearch={onSearch} />}
      </ScrollView>
    </>
  )
}

function History({words, clear, onSearch}: Props['history'] & Pick<Props, 'onSearch'>) {
  const ask = () =>
    showConfirmDialog(
      t('live.liveSearch.whetherToDeleteRecord'),
      '',
      () => {
        clear()
        Toast.info(t('live.liveSearch.successfullyClear'))
      },
      {activeOk: true},
    )
  return (
    <>
      <View style={styles.historyHead}>
        <Text role="heading" style={styles.historyTitle}>
          {t('live.liveSearch.recentlySearch')}
        </Text>
        <Touchable aria-label={t('common.action.delete')} style={styles.delete} onPress={ask}>
          <Icon type="delete" size={18} color={themes.$colorIconAssist} />
        </Touchable>
      </View>
      <View style={styles.words}>
        {words.map((word) => (
          <Touchable key={word} style={styles.wordReach} onPress={() => onSearch(word)}>
            <Text numberOfLines={1} style={styles.word}>
              {word}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  )
}
