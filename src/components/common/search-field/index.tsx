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
  /**
   * Called with the submitted text, first without blanks around it and then as it was typed. Clearing the field submits
   * an empty text.
   */
  onSearch: (keyword: string, typed: string) => void
  /** Puts the bar in the place of the page's header, with a back button at its left. */
  isHeader?: boolean
  /** Adds a cancel button at the right. The back button then goes. */
  onCancel?: () => void
  children?: ReactNode
}

/** A search field, for the row below a page's header or for the header's place. */
export function SearchField({onSearch, isHeader, onCancel, children, ...props}: Props) {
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
      {!onCancel && <HeaderButton icon="left" label={t('common.modal.backBtn')} onPress={NavigationService.goBack} />}
      {bar}
      {onCancel && <HeaderButton label={t('common.action.cancel')} onPress={onCancel} />}
      {children}
    </View>
  )
}
