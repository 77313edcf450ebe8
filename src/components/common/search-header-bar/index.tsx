import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import {SearchBar} from '@/kit/search-bar'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {themes} from '@/utils/style'
import {styles} from './style'

interface Props extends Omit<ComponentProps<typeof SearchBar>, 'onSubmit' | 'onClear' | 'styles'> {
  /** Gets what is submitted, without blanks around it; and an empty text when the field is cleared. */
  onSearch: (keyword: string) => void
  /** It stands in the place of the page's header, with the way back at its left. */
  isHeader?: boolean
}

/** The row below a page's header in which its content is searched. */
export function SearchHeaderBar({onSearch, isHeader, ...props}: Props) {
  const bar = (
    <SearchBar
      searchIcon={<Icon type="search" size={18} color={themes.$colorIconAssist} />}
      wrapperStyle={isHeader && styles.besideArrow}
      {...props}
      styles={styles}
      onSubmit={(text) => onSearch(text.trim())}
      onClear={() => onSearch('')}
    />
  )
  if (!isHeader) return bar
  return (
    <View style={styles.header}>
      <HeaderButton icon="left" label={t('common.modal.backBtn')} onPress={NavigationService.pop} />
      {bar}
    </View>
  )
}
