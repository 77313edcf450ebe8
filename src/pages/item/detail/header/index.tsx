export type ItemTab = 'item' | 'comment' | 'detail' | 'recommend'

interface Props {
  /** The tabs show once the buyer has scrolled down. */
  showTab: boolean
  activeTab: ItemTab
  onTab: (tab: ItemTab) => void
}

export const ItemHeader = (_: Props) => null
