/*
 * Draws a header row with a back button, a box in the look of a search field, and room for
 * buttons. The box takes no typing: it shows `word`, else `placeholder`, else the general search
 * label, and a press on it calls `onPress`.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {useFollowStatusBar} from '@/components/common/header/use-follow-status-bar'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

type Props = PropsWithChildren<{
  /**
   * An empty string counts as no word, so the placeholder and its colour show.
   */
  word?: string | undefined
  placeholder?: string
  onPress: () => void
}>

/**
 * The header of a page with search results. A press on the box opens the page where the user types. `children` show at
 * the right.
 */
export function SearchBoxHeader({word, placeholder, onPress, children}: Props) {
  useFollowStatusBar()
  // The label read aloud joins the search label with the word or placeholder. With neither, `trim`
  // drops the blank left at its end.
  return (
    <View style={styles.header}>
      <HeaderButton icon="left" label={t('common.modal.backBtn')} onPress={NavigationService.goBack} />
      <Touchable
        aria-label={`${t('home.search.label')} ${word || placeholder || ''}`.trim()}
        style={styles.reach}
        onPress={onPress}
      >
        <View style={styles.box}>
          <Icon type="search" size={18} style={styles.icon} />
          <Text numberOfLines={1} style={[styles.word, !word && styles.placeholder]}>
            {word || placeholder || t('home.search.label')}
          </Text>
        </View>
      </Touchable>
      <View style={styles.right}>{children}</View>
    </View>
  )
}
