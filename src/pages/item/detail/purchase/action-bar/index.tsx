import type {OpenSkuSheet} from '../../data/context'

interface Props {
  /** A gift can't be bought. */
  onShow?: OpenSkuSheet
}

export const ActionBar = (_: Props) => null
