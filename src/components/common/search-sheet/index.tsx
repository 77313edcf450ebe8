import type {ComponentProps, PropsWithChildren} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SearchField} from '@/components/common/search-field'
import {styles} from './style'

type Field = Pick<
  ComponentProps<typeof SearchField>,
  'defaultValue' | 'placeholder' | 'onChange' | 'onClear' | 'onSearch'
>
type Props = PropsWithChildren<Field & {visible: boolean; onClose: () => void}>

/**
 * Covers the page while the user types a search. Clearing the field doesn't search yet, so that the user can type
 * another text. Children such as `SearchWords` stand below the field.
 */
export const SearchSheet = ({visible, onClose, children, ...field}: Props) => (
  <BottomSheet
    visible={visible}
    closable={false}
    needSafeTop
    style={styles.sheet}
    useScrollView={false}
    onClose={onClose}
  >
    <SearchField autoFocus onClear={undefined} {...field} onCancel={onClose} />
    {children}
  </BottomSheet>
)
