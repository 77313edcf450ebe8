import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

type Props = PropsWithChildren<{
  /** What was searched for. */
  word?: string | undefined
  /** Stands in for it: what to search for. */
  placeholder?: string
  onPress: () => void
}>

/** Above what a search has found, in place of a page's header: a press leads to where one types. Its children stand at the right. */
export const SearchBoxHeader = ({word, placeholder, onPress, children}: Props) => (
  <View style={[styles.header, !children && styles.alone]}>
    <HeaderButton icon="left" label={t('common.modal.backBtn')} onPress={NavigationService.pop} />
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
    {children}
  </View>
)
