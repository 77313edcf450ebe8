import type {ComponentProps} from 'react'
import {Icon} from '@/components/common/icon'
import {SearchBar} from '@/kit/search-bar'
import {themes} from '@/utils/style'
import {styles} from './style'

interface Props extends Omit<ComponentProps<typeof SearchBar>, 'onSubmit' | 'onClear' | 'styles'> {
  /** Gets what is submitted, without blanks around it; and an empty text when the field is cleared. */
  onSearch: (keyword: string) => void
}

/** The row below a page's header in which its content is searched. */
export const SearchHeaderBar = ({onSearch, ...props}: Props) => (
  <SearchBar
    searchIcon={<Icon type="search" size={18} color={themes.$colorIconAssist} />}
    {...props}
    styles={styles}
    onSubmit={(text) => onSearch(text.trim())}
    onClear={() => onSearch('')}
  />
)
