import type {NodeStyles, ServiceData} from '@/api/design'
import type {ShopRecord} from '@/api/item/shop'

export interface PageFacts {
  /** Set on a shop's own pages. */
  shopInfo?: Partial<ShopRecord>
  /** The screen's address and title, for analytics. */
  currentUrl?: string
  currentPageName?: string
  /** The words for which the shopper searches the page's goods. */
  activityKeyword?: string
  /**
   * Each widget that searches reports whether it has found nothing. The page says so once, if no widget has found
   * anything.
   */
  onSearched?: (widgetId: string, isEmpty: boolean) => void
  /** Shows the page as the operator is editing it, released or not. */
  preview?: boolean
}

export type GotoPage = (link: string, params?: object) => void

/** The props of a widget. Any of its `Settings` may be missing, and numbers may come as texts. */
export interface DesignWidgetProps<Settings = {}, Data = never> extends PageFacts {
  id: string
  designContext: Partial<Settings> & {__styles?: NodeStyles}
  serviceDatas: ServiceData<Data>
  gotoPage: GotoPage
}

export interface Picture {
  src?: string
}
