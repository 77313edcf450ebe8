import type {NodeStyles, ServiceData} from '@/api/design'
import type {ShopRecord} from '@/api/item/shop'

/** What a screen tells all widgets of its page. */
export interface PageFacts {
  /** On a shop's own pages. */
  shopInfo?: Partial<ShopRecord>
  /** The screen's address and title, for analytics. */
  currentUrl?: string
  currentPageName?: string
  /** What the shopper searches the page's goods for. */
  activityKeyword?: string
  /** Each widget that searches tells whether it has found nothing: the page says so once, if no widget has found anything. */
  onSearched?: (widgetId: string, isEmpty: boolean) => void
  /** The page as the operator has it, released or not. */
  preview?: boolean
}

export type GotoPage = (link: string, params?: object) => void

/** What a widget is drawn with. Any of its `Settings` may be missing, and numbers may come as texts. */
export interface DesignWidgetProps<Settings = {}, Data = never> extends PageFacts {
  /** The node's. */
  id: string
  /** The node's settings. */
  designContext: Partial<Settings> & {__styles?: NodeStyles}
  serviceDatas: ServiceData<Data>
  gotoPage: GotoPage
}

/** A picture that the operator chose. */
export interface Picture {
  src?: string
}
