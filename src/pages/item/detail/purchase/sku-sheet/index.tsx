import type {BuyingGroup} from '@/api/trade/group-buying'
import type {PurchaseSource} from '../../data/vocabulary'

interface Props {
  visible: boolean
  source: PurchaseSource
  /** The group that was picked from the open ones. */
  groupInfo?: BuyingGroup | undefined
  addCart: (quantity: number) => Promise<void>
  /** Without a source, the sheet's own counts. */
  buyNow: (quantity: number, source?: PurchaseSource) => Promise<void>
  onClose: () => void
  /** Closes the list of groups too. */
  closeAllModal: () => void
}

export const SkuSheet = (_: Props) => null
