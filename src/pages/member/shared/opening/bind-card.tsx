import type {OldCard} from '@/api/member/card'
import {Text} from '@/kit/text'

interface Props {
  card: OldCard
  /** Of the card that is bound now. */
  boundCardNo?: string | undefined
  /** Where a new card would be opened: its name stands in for a missing one. */
  storeName?: string | undefined
  onBind: (card: OldCard) => void
}

/** A card that the user has at a merchant already. */
export const BindCard = ({card}: Props) => <Text>{card.cardNo}</Text>
