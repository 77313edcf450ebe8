import type {ShopRecord} from '@/api/item/shop'
import {Text} from '@/kit/text'

interface Props {
  /** The chosen one. */
  store?: ShopRecord | undefined
  /** The gift that is joined afterwards, with whom, and which page the checkout is told of. */
  gift?: {
    campaignId: number
    merchantId: number | string | undefined
    from: 'MemberChooseRegisterStore' | 'MemberChooseRegisterShop'
  }
  /** Where the member centre's back arrow leads afterwards. */
  getBack?: string
}

/** The foot of both pages on which a card is opened. */
export const CardOpening = ({store}: Props) => <Text>{store?.name}</Text>
