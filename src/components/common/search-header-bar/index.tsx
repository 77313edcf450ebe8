import type {ComponentProps, ReactNode} from 'react'
import {View} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {SearchBar} from '@/kit/search-bar'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props extends Omit<ComponentProps<typeof SearchBar>, 'onSubmit' | 'onCancel' | 'styles'> {
  /** Gets what is submitted, without blanks around it and as it was typed; and an empty text when the field is cleared. */
  onSearch: (keyword: string, typed: string) => void
  /** It stands in the place of the page's header, with the way back at its left. */
  isHeader?: boolean
  /** In place of that arrow: leads away from the search, with a word at the right. */
  onCancel?: () => void
  /** At the right of a header. */
  children?: ReactNode
}

/** The row below a page's header in which its content is searched. */
export function SearchHeaderBar({onSearch, isHeader, onCancel, children, ...props}: Props) {
  const bar = (
    <SearchBar
      aria-label={`${t('home.search.label')} ${props.placeholder ?? ''}`.trim()}
      searchIcon={<Icon type="search" size={18} color={themes.$colorIconAssist} />}
      wrapperStyle={onCancel ? styles.besideWord : isHeader && (children ? styles.betweenButtons : styles.besideArrow)}
      onClear={() => onSearch('', '')}
      {...props}
      styles={styles}
      onSubmit={(text) => onSearch(text.trim(), text)}
    />
  )
  if (!isHeader && !onCancel) return bar
  return (
    <View style={[styles.row, isHeader && styles.header]}>
      {!onCancel && <HeaderButton icon="left" label={t('common.modal.backBtn')} onPress={NavigationService.pop} />}
      {bar}
      {onCancel && <HeaderButton label={t('common.action.cancel')} onPress={onCancel} />}
      {children}
    </View>
  )
}
