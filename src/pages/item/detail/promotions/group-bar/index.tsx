import type {OpenSkuSheet} from '../../data/context'

interface Props {
  isListOpen: boolean
  setListOpen: (isOpen: boolean) => void
  openSkuSheet: OpenSkuSheet
}

export const GroupBar = (_: Props) => null
