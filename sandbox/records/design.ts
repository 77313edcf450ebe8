import type {DesignNode, ServiceData} from '@/api/design'
import type {PlacementPlan} from '@/api/mirb'

export interface Widget {
  /** What follows "design/". */
  key: string
  config?: DesignNode['config']
  /** In place of what the backend would prepare. */
  serviceData?: ServiceData
}

/** A page that the operator has laid out: its widgets stand one below the other. */
export interface DesignPage {
  path: string
  title: string
  /** The platform's own site has it, or those of the areas. Most pages are on all of them. */
  onlyOn?: 'platform' | 'areas'
  isIndex?: boolean
  widgets: Widget[]
  /** In place of the widgets, for a page that is broken: the text of its one part. */
  body?: string
}

/** What a widget shows without the page being laid out anew. */
export type LaunchSchedule = PlacementPlan & {id: number}

/** A list of products that the operator keeps. */
export interface Recommendation {
  id: number
  productIds: number[]
}
