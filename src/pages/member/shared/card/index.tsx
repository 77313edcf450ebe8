import type {MemberCardInfo} from '@/api/member/card'
import {Text} from '@/kit/text'

export type CardData = Partial<MemberCardInfo>

interface Props {
  card: CardData
  /** Where it stands: the member centre's own card, its list to choose another, the list of all cards, or its choice for an exchange. */
  place: 'center' | 'switch' | 'list' | 'exchange'
  isChosen?: boolean
  /** In the centre: opens the list. Elsewhere: this card was chosen. */
  onChoose?: () => void
  pointTypeId?: number | undefined
  ownerId?: number | undefined
  retailFormatId?: number | undefined
}

/** A member card, with what can be done with it. */
export const MemberCardFace = ({card}: Props) => <Text>{card.cardNo}</Text>
