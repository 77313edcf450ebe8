import type {PropsWithChildren} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {styles} from './style'

type Props = PropsWithChildren<{visible: boolean; onClose: () => void}>

/**
 * Covers the page while the user types a search. Put a `SearchField` into it, and `SearchWords` if there are any.
 */
export function SearchSheet({visible, onClose, children}: Props) {
  return (
    <BottomSheet
      visible={visible}
      closable={false}
      needSafeTop
      style={styles.sheet}
      useScrollView={false}
      onClose={onClose}
    >
      {children}
    </BottomSheet>
  )
}
