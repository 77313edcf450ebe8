import {laterSheet} from '@/components/common/later-sheet'
import {useSheet} from '@/hooks/use-sheet'
import type {ShownCard} from './card-modal'

const CardModal = laterSheet(() => import('./card-modal'))

/**
 * Returns the dialog with a card's codes, and the function that opens it. Without `card`, the dialog shows the card of
 * the user's area.
 */
export function useMemberCode(card?: ShownCard) {
  const {key, open: openMemberCode, ...sheet} = useSheet()
  const closeMemberCode = sheet.onClose
  return {openMemberCode, closeMemberCode, memberCode: key > 0 && <CardModal key={key} {...sheet} card={card} />}
}
