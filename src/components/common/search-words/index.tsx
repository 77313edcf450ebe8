/*
 * Lists words that start a search when pressed: the suggestions while there are any, else the
 * recent searches followed by the popular ones. A pressed word goes to `onSearch` and isn't added
 * to the history here. The delete button beside the recent words asks first, and then clears them
 * all.
 */
import type {ReactNode} from 'react'
import {ScrollView, View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import type {useSearchHistory} from '@/hooks/use-search-history'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

interface Props {
  /** Suggestions for the text that is being typed. While there are any, nothing else shows. */
  suggestions: readonly string[]
  history: ReturnType<typeof useSearchHistory>
  /** Popular searches. The first one is highlighted. */
  hotWords?: readonly string[]
  onSearch: (word: string) => void
}

/**
 * Words serve as React keys, so no list may hold the same word twice. Taps persist so that the
 * first press reaches a word while the keyboard is open.
 */
export const SearchWords = ({suggestions, history, hotWords = [], onSearch}: Props) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
    {suggestions.length > 0 ? (
      suggestions.map((word) => (
        <Touchable key={word} style={styles.suggestion} onPress={() => onSearch(word)}>
          <Text numberOfLines={1} style={styles.suggestionText}>
            {word}
          </Text>
        </Touchable>
      ))
    ) : (
      <>
        <Words title={t('order.manage.recentlySearch')} words={history.words} onSearch={onSearch}>
          <Touchable aria-label={t('common.action.delete')} style={styles.delete} onPress={() => askToClear(history)}>
            <Icon type="delete" size={18} color={themes.$colorIconAssist} />
          </Touchable>
        </Words>
        <Words isFirstHot title={t('member.searchPop.hotSearch')} words={hotWords} onSearch={onSearch} />
      </>
    )}
  </ScrollView>
)

interface WordsProps extends Pick<Props, 'onSearch'> {
  title: string
  words: readonly string[]
  /**
   * Highlights the word at index 0. The recent words leave it out.
   */
  isFirstHot?: boolean
  children?: ReactNode
}

/**
 * An empty list gives `false`, which React draws as nothing. The title and the delete button thus
 * go together with the last word.
 */
const Words = ({title, words, isFirstHot, onSearch, children}: WordsProps) =>
  words.length > 0 && (
    <>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
      <View style={styles.words}>
        {words.map((word, index) => (
          <Touchable key={word} style={styles.reach} onPress={() => onSearch(word)}>
            <Text numberOfLines={1} style={[styles.word, isFirstHot && !index && styles.hot]}>
              {word}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  )

/**
 * Nothing is cleared by calling this: `clear` and the toast run in the callback that is handed to
 * the dialog.
 */
const askToClear = ({clear}: Props['history']) =>
  showConfirmDialog(
    t('member.searchPop.whetherToDeleteRecord'),
    '',
    () => {
      clear()
      Toast.info(t('member.searchPop.successfullyClear'))
    },
    {okText: t('common.action.delete'), isOkFilled: true},
  )
